import {useEffect, useState} from 'react';
import {waiting} from '../../widget/exchange';
import {ReqAntiDraud, type RespAntiDraud} from './antiFraudRequests';

/** The notice that is due for the order, if any. It is asked for once. */
export const useAntiFraudNotice = (orderId?: string, setId?: string) => {
  const [request] = useState(() => new ReqAntiDraud({orderId, setId}));
  const [notice, setNotice] = useState<RespAntiDraud>();

  useEffect(() => {
    // Without an answer the driver goes on as if no notice were due.
    waiting(() => request.request(), {indicator: 'none', lost: () => {}}).then(
      reply => reply?.isSuccess() && setNotice(reply.data),
    );
  }, [request]);

  return {notice, forget: () => setNotice(undefined)};
};
