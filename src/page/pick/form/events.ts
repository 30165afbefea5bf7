import {useContext, useEffectEvent, useLayoutEffect, useRef} from 'react';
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
import {FormContext} from './FormContext';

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
  event_service_fee_coupon: {type: 1; value: EPickUserCoupon};
  event_red_envelope_select: {couponIds: string; money: string};
  event_bound_money_coupon_select: EPickUserCoupon | undefined;
  event_pay_success_dialog: unknown;
  event_pick_success_page: unknown;
}

export const fire = <Name extends keyof PickEvents>(name: Name, payload: PickEvents[Name]) =>
  EventBus.getInstance().fireEvent(Constant[name], payload);

/**
 * Hears an event of the form in which the section stands. The host can open a further form above it, whose choices are
 * none of this one's: only the form opened last hears.
 */
export const useEvent = <Name extends keyof PickEvents>(
  name: Name,
  handle: (payload: PickEvents[Name]) => void,
) => {
  const form = useContext(FormContext);
  const hear = useEffectEvent((payload: PickEvents[Name]) => {
    if (form?.isNewest() !== false) handle(payload);
  });
  // Earlier than an ordinary effect: then all listen before the first one speaks.
  useLayoutEffect(
    () => EventBus.getInstance().addListener(Constant[name], (payload: PickEvents[Name]) => hear(payload)),
    [name],
  );
};

/** Hears that the form is for another vehicle owner, or for the user himself again. It begins as his. */
export const useOtherOwner = (handle: () => void) => {
  const owner = useRef('');
  useEvent('event_order_boss_select', ({carrierBossId}) => {
    if ((carrierBossId || '') === owner.current) return;
    owner.current = carrierBossId || '';
    handle();
  });
};
