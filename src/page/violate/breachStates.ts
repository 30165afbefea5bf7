import {Constant} from '../../core/Constant';
import {EventBus} from '../../core/EventBus';

export const SETTLED = '处理完成';

interface Turn {
  /** "1": the platform did not settle it in time. */
  timeoutPlatformInterveneFlag: string;
  /** Who must deal with it now, by the role codes of the login. */
  dealUserType: string;
}

/** A carrier, a logistics enterprise, a vehicle owner. */
const carrierRoles = ['2', '3', '10'];

/** The platform has left the decision to the carrier's side. */
export const isLeftToCarrier = ({timeoutPlatformInterveneFlag, dealUserType}: Turn) =>
  timeoutPlatformInterveneFlag === '1' && carrierRoles.includes(dealUserType);

/** Under this name an application is decided, taken back or handed to the platform: only one of these at a time. */
export const breachKey = (breachApplyId?: string) => `breach ${breachApplyId}`;

/** All lists load anew: an application moves from one to the other. */
export const fireRefreshEvent = () => EventBus.getInstance().fireEvent(Constant.event_violate_refresh, true);
