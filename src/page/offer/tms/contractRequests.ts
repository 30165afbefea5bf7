import {useEffect, useEffectEvent, useRef, useState} from 'react';
import type {BaseResponse} from '../../../core/http/BaseResponse';
import {isHandled} from '../../../core/http/http';
import {ResultData} from '../../../core/http/ResultData';
import {service} from '../../../core/http/service';
import {tryAgain} from '../../widget/page/askAgain';
import {query, quiet} from '../../widget/page/exchange';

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

const answerTo = async (request: QueryTmsContractShow | QueryTmsContractCreate) => {
  const reply = await query(request, quiet);
  return reply && isHandled(reply) ? reply : undefined;
};

/**
 * The contract that the user enters into with the payment, unless he has signed it before. As long as it is not known,
 * `ask` may ask again.
 */
export const useTmsContract = () => {
  const [reply, setReply] = useState<BaseResponse<TmsContractDto>>();
  const isAsking = useRef(false);
  /** The contract is drawn up once, and again only at a press. After a lost answer the next look tells whether it worked. */
  const isDrawnUp = useRef(false);
  const find = async (isPress: boolean) => {
    const shown = await answerTo(new QueryTmsContractShow());
    if (shown?.data?.signStatus !== '2') return shown;
    if (isDrawnUp.current && !isPress) return undefined;
    isDrawnUp.current = true;
    return answerTo(new QueryTmsContractCreate());
  };
  const ask = async (isPress = true) => {
    if (isAsking.current) return false;
    isAsking.current = true;
    const found = await find(isPress);
    if (found) setReply(found);
    isAsking.current = false;
    return Boolean(found);
  };
  const askByItself = useEffectEvent(async () => reply !== undefined || ask(false));
  useEffect(() => tryAgain(() => askByItself()), []);
  const contract = reply?.isSuccess() && reply.data.signStatus !== '1' ? reply.data : undefined;
  return {isKnown: reply !== undefined, contract, ask};
};
