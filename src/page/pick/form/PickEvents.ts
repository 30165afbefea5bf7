import {Constant} from '../../../core/Constant';
import {EventBus} from '../../../core/EventBus';
import type {EBoss} from '../../common/pick/EBoss';
import type {EPickUserCoupon} from '../../common/coupon/EPickUserCoupon';
import type {EDriverUser} from '../../common/pick/EDriverUser';
import type {ELogisticsEnterprise} from '../../common/pick/ELogisticsEnterprise';
import type {EVehicle} from '../../common/pick/EVehicle';
import type {MoneyWeightEvent} from '../../common/pick/MoneyWeightEvent';
import type {Plan} from '../../common/pick/presetPlans';
import type {EBondMoney} from '../money/EBondMoney';

/** What the sections of a form, the screens for a choice and the host tell each other. */
export interface PickEvents {
  /** The payee is a vehicle owner, or with `EBoss.EMPTY` the user himself. */
  event_order_boss_select: EBoss;
  event_order_logistics_enterprise_select: ELogisticsEnterprise;
  event_order_driver_select: EDriverUser;
  event_order_car_select: EVehicle | undefined;
  /** The order joins others on their vehicle. */
  event_order_lingdan_car: EVehicle;
  event_order_heavy_change: MoneyWeightEvent;
  event_order_pick_person_view: object;
  event_order_bondmoney: EBondMoney | undefined;
  event_get_driver_info: undefined;
  event_get_vehicle_info: undefined;
  event_vehicle_management_refresh_overload: number | undefined;
  event_vehicle_management_refresh_list: unknown;
  event_pick_change_car: object;
  event_platform_selected_plan_status: {isPlatformSelectedScene: boolean; hasSelectedPlan: boolean};
  event_change_order_price: Plan;
  /** False: the cargo protection has to go. */
  event_pick_insurance_select: boolean;
  /** 1 for the cargo, 0 for the driver himself. Without a coupon, its id is ''. */
  event_insurance_coupon_select: {type: 0 | 1; value: EPickUserCoupon};
  event_freight_insurance_coupon: {key: 'coupon'; data: {type: 1; value: EPickUserCoupon}};
  event_service_fee_coupon: {type: 1; value: EPickUserCoupon; orderId?: string};
  event_red_envelope_select: {couponIds: string; money: string};
  event_bound_money_coupon_select: EPickUserCoupon | undefined;
  event_pay_success_dialog: unknown;
}

/** The form whose section speaks at this moment. */
let speaker: object | undefined;

/**
 * A section speaks for its form, by `fire` of that form. A screen for a choice, or the host, speaks to the form that the
 * user has come from.
 */
export const fire = <Name extends keyof PickEvents>(name: Name, payload: PickEvents[Name], from?: object) => {
  const earlier = speaker;
  speaker = from;
  try {
    EventBus.getInstance().fireEvent(Constant[name], payload);
  } finally {
    speaker = earlier;
  }
};

/** How the sections of one form speak to each other. */
export type FormFire = <Name extends keyof PickEvents>(name: Name, payload: PickEvents[Name]) => void;

/** Whether what is said at this moment is meant for the form. */
export const isMeant = (form: {isNewest: () => boolean}) => (speaker ? speaker === form : form.isNewest());
