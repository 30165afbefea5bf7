import {service, text} from '../../../core/http/service';
import {webPage} from '../../../core/http/webPage';
import {http} from '../../../core/http/http';
import {EAgreementType} from '../../common/agreement/EAgreementType';
import type {ContentIds} from '../../common/agreement/treaties';
import {useAnswer} from '../../widget/page/useAnswer';

class EContractBeforeDetailName {
  contractNameCustomer = '';
  contractBeforeDetailUrl = '';
}

class ReqQueryContractBeforeDetailName extends service(
  'oms-app/order/contract/queryContractBeforeDetailName',
  {orderType: text},
  EContractBeforeDetailName,
) {}

interface PreviewOptions {
  /** The platform's page for the contract of this role. */
  page?: 'logisticsCompany' | 'carBoss' | 'driver';
  orderType?: string;
  /** A contract that the platform's own list already has. */
  listed?: string;
}

/** The contract that the pick will make, to be read beforehand. */
export const useContractPreview = (
  orderId?: string,
  {page = 'logisticsCompany', orderType, listed}: PreviewOptions = {},
): ContentIds[] => {
  const contract = useAnswer(new ReqQueryContractBeforeDetailName({orderType}));
  const name = contract?.contractNameCustomer ?? '';
  if (listed && name.trim() === listed) return [];
  // Only a driver's contract may have an address of its own.
  const ownAddress = page === 'driver' && contract?.contractBeforeDetailUrl;
  return [
    {
      contentId: EAgreementType.LOCAL,
      hookShow: true,
      url: ownAddress || webPage('contract', `${page}?orderId=${orderId}`, http.url()),
      contentDescAlias: name || '电子合同预览',
    },
  ];
};
