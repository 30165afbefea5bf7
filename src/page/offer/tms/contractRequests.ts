import {useEffect, useEffectEvent, useRef, useState} from 'react';
import type {BaseResponse} from '../../../core/http/BaseResponse';
import {isHandled} from '../../../core/http/http';
import {ResultData} from '../../../core/http/ResultData';
import {service} from '../../../core/http/service';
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

/** It is drawn up once: whether that worked although no answer came, the first query tells the next time. */
const findContract = async () => {
  const shown = await answerTo(new QueryTmsContractShow());
  return shown?.data?.signStatus === '2' ? answerTo(new QueryTmsContractCreate()) : shown;
};

/**
 * The contract that the user enters into with the payment, unless he has signed it before. As long as it is not known,
 * `ask` may ask again.
 */
export const useTmsContract = () => {
  const [reply, setReply] = useState<BaseResponse<TmsContractDto>>();
  const isAsking = useRef(false);
  const ask = async () => {
    if (isAsking.current) return;
    isAsking.current = true;
    setReply(await findContract());
    isAsking.current = false;
  };
  const open = useEffectEvent(ask);
  useEffect(() => void open(), []);
  const contract = reply?.isSuccess() && reply.data.signStatus !== '1' ? reply.data : undefined;
  return {isKnown: reply !== undefined, contract, ask};
};
