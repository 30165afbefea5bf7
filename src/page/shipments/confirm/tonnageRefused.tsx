import {LOST, type ShipmentRefusal} from '../form/outcome';
import {ShipmentsErrorDialog} from './ShipmentsErrorDialog';

/** More was loaded than the shipper has paid a deposit for. */
export const tonnageRefused: ShipmentRefusal = (run, reply) => {
  const message = reply.getMsg() || LOST.lost;
  return run.refuseView(message, give => <ShipmentsErrorDialog content={message} onClose={give} />);
};
