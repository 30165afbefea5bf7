import {LOST, type Refusal} from '../form/outcome';
import {ShipmentsErrorDialog} from './ShipmentsErrorDialog';

/** More was loaded than the shipper has paid a deposit for. */
export const tonnageRefused: Refusal = (run, reply) => {
  const message = reply.getMsg() || LOST.lost;
  return run.refuseView(message, give => <ShipmentsErrorDialog content={message} onClose={give} />);
};
