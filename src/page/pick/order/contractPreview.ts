/*
 * Supplies the single contract entry that the user can read before he picks: a link to the
 * contract page for the order, under the name that the service answers, or under a fixed title as
 * long as there is no such name.
 */
import {service, text} from '../../../core/http/service';
import {webPage} from '../../../core/http/webPage';
import {http} from '../../../core/http/http';
import {EAgreementType} from '../../common/agreement/EAgreementType';
import type {ContentIds} from '../../common/agreement/treaties';
import {useAnswer} from '../../widget/page/useAnswer';

class EContractBeforeDetailName {
  /**
   * Starts empty, and `||` below treats an empty name like no answer, so the fixed title covers
   * both.
   */
  contractNameCustomer = '';
  contractBeforeDetailUrl = '';
}

export class ReqQueryContractBeforeDetailName extends service(
  'oms-app/order/contract/queryContractBeforeDetailName',
  {orderType: text},
  EContractBeforeDetailName,
) {}

/** The contract that the pick will make, to be read beforehand. */
export const useContractPreview = (orderId?: string): ContentIds[] => {
  const contract = useAnswer(new ReqQueryContractBeforeDetailName({orderType: undefined}));
  return [
    {
      contentId: EAgreementType.LOCAL,
      hookShow: true,
      url: webPage('contract', `logisticsCompany?orderId=${orderId}`, http.url()),
      contentDescAlias: contract?.contractNameCustomer || '电子合同预览',
    },
  ];
};
