import {LOST, type Refusal} from '../form/outcome';
import {ShipmentsErrorDialog} from './ShipmentsErrorDialog';

/** More was loaded than the shipper has paid a deposit for. */
export const tonnageRefused: Refusal = async (run, reply) => {
  const message = reply.getMsg() || LOST.lost;
  if (!run.page.isUIWorking()) return run.refuse(message);
  await run.askView(give => <ShipmentsErrorDialog content={message} onClose={() => give()} />);
  return false;
};
