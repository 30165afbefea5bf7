import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {tellOfAccount} from '../../common/account/tellOfAccount';
import {isShown} from '../../widget/page/exchange';
import {finish} from '../../widget/page/finish';
import type {Vehicle} from './papers';
import type {ReqCarOwnerNewVehicle, ReqEnterPriseNewVehicle} from './savedVehicle';
import type {VehicleStep} from './VehicleForm';

interface Addition {
  request: (vehicle: Vehicle) => ReqCarOwnerNewVehicle | ReqEnterPriseNewVehicle;
  /** Repeats what the back end says of a success. */
  isTold?: boolean;
}

/** Saves the vehicle of an owner or an enterprise, and leaves the form for the host's screen of success. */
export const added =
  ({request, isTold = false}: Addition): VehicleStep =>
  async run => {
    const reply = await run.send(request(run.form));
    if (reply?.isSuccess()) {
      const told = reply.getMsg();
      // A user who has gone on to another screen meanwhile stays there.
      if (isShown(run.page)) void RouterUtils.skipRouter(RouterUrl.CarOwnerAddcarSubmitSuccessActivity, {});
      finish(run.page, {say: isTold ? told : undefined, sayIfAway: told});
    } else if (reply) {
      tellOfAccount(run.page, reply.getMsg());
    }
    return Boolean(reply?.isSuccess());
  };
