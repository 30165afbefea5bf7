import {ResultData} from '../../../core/http/ResultData';
import {service} from '../../../core/http/service';
import {useAnswer} from '../../widget/page/useAnswer';

class TmsContractDto extends ResultData {
  /** "1" signed, "2" it has yet to be drawn up. */
  signStatus = '';
  /** The address of its document. */
  signatureFileUrl = '';
  templateTypeName = '';
}

class QueryTmsContractShow extends service(
  'oms-app/carrier/ord/contract/queryOrdSignatureContractData',
  {},
  TmsContractDto,
) {}

class QueryTmsContractCreate extends service(
  'oms-app/carrier/ord/contract/carrierOrdSignContract',
  {},
  TmsContractDto,
) {}

/** The contract that the user enters into with the payment, unless he has signed it before. */
export const useTmsContract = () => {
  const shown = useAnswer(new QueryTmsContractShow());
  const isMissing = shown?.signStatus === '2';
  const created = useAnswer(isMissing && new QueryTmsContractCreate());
  return shown?.signStatus === '1' ? undefined : isMissing ? created : shown;
};
