import {useEffect, useState} from 'react';
import type {BaseResponse} from '../../../core/http/BaseResponse';
import {quietly} from './exchange';

/**
 * What a widget shows only if there is any. It is asked for once.
 *
 *   const [stars] = useOptionalData(() => new ReqStars({orderId}));
 */
export const useOptionalData = <Data>(makeRequest: () => {request: () => Promise<BaseResponse<Data>>}) => {
  const [request] = useState(makeRequest);
  const [data, setData] = useState<Data>();

  useEffect(() => {
    quietly(() => request.request()).then(reply => reply?.isSuccess() && setData(reply.data));
  }, [request]);

  return [data, setData] as const;
};
