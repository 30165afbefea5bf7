/*
 * Lets the user choose the vehicle for an order and keeps that choice in the form. Choices from
 * the sheet, and the automatic choice of an only vehicle, travel as one event, are checked with
 * the franchisee and only then stored. Changes of vehicle or driver start the notices about what
 * is lacking, and the overload is passed on as an event. When the user submits, the check at the
 * end refuses a missing vehicle or a contracted one and otherwise puts the vehicle into the pick.
 * Since answers may come late, the code asks after its waits whether the result is still wanted.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {Method} from '../../../core/Method';
import {onEvent} from '../../../core/tracking/Tracking';
import {TextUtils} from '../../../core/utils/TextUtils';
import {NO_NETWORK} from '../../../core/words';
import {UserType} from '../../common/login/UserType';
import {EVehicle} from '../../common/pick/EVehicle';
import {PickSourceTools} from '../../common/pick/PickSourceTools';
import {query, quiet} from '../../widget/page/exchange';
import {useFallback} from '../../widget/page/useFallback';
import {useNeededAnswer} from '../../widget/page/useNeededAnswer';
import {usePickCheck, useChoice, useDecision, useEvent, useForm, useTurn} from '../form/FormContext';
import {driverIdOf, loadVehicles, type VehicleQuery, vehicleRole} from './loadVehicles';
import {overloadOf} from './overload';
import {BARRED, ReqQueryCheckFranchiseesBlack} from './franchisee';
import {noteDocuments, noteDriving, noteVehicle} from './vehicleNotices';
import {ReqQueryVehicleV1, ReqQueryVipContractCapacity, VipContractCapacity} from './vehicleRequests';
import {VehicleRow} from './VehicleRow';
import {VehicleSheet} from './VehicleSheet';

/**
 * The inherited fields are not read here but handed on to loadVehicles as they are.
 */
interface OrderPickOfferCarViewV1Props extends VehicleQuery {
  /** The user hears at once what his driver and vehicle lack, also on the form of a bid. */
  asForPick?: boolean;
  /** The order is the user's already: what speaks against a pick takes no vehicle away. */
  isAssigned?: boolean;
}

/** The vehicle for the order. */
export const OrderPickOfferCarViewV1 = ({
  asForPick = false,
  isAssigned = false,
  ...vehicles
}: OrderPickOfferCarViewV1Props) => {
  const form = useForm();
  const {record, choices, fire} = form;
  // Zero stands for a pick here and 1 for a bid. With asForPick a bid is treated as a pick in the
  // tracking, the label and the notice about driving.
  const source = asForPick ? 0 : form.source;
  const {orderId} = record;
  const vehicle = useChoice('vehicle');
  /** Already shown while a franchisee is asked about it. A press waits for the answer. */
  const [candidate, setCandidate] = useDecision<EVehicle | undefined>(undefined);
  const driver = useChoice('driver');
  const payee = useChoice('payee');
  // A shared vehicle fixes the choice: the row can't be pressed, and events that would choose or
  // reload are ignored.
  const isLocked = Boolean(useChoice('sharedVehicle'));
  const [isMissing, setMissing] = useState(false);
  const ownVip = vehicle?.isVipContractCapacity;
  // Asked only if there is a vehicle that does not itself say whether it is contracted.
  const [vip, askForVip] = useNeededAnswer(
    Boolean(vehicle && !ownVip) && new ReqQueryVipContractCapacity({plateNumber: vehicle?.plateNumber}),
  );
  const orNone = useFallback(new VipContractCapacity());
  const isVip = (ownVip || vip?.isVipContractCapacity) === '1';
  const overload = useChoice('amount', amount => overloadOf(vehicle, record, amount));
  const beginTurn = useTurn();
  // Counted apart from beginTurn, so the search for an only vehicle does not outdate a franchisee
  // check that is still running.
  const beginSearch = useTurn();

  const forget = () => choices.put({vehicle: undefined});
  const take = (chosen: EVehicle) => {
    setMissing(false);
    choices.put({vehicle: chosen});
    if (isAssigned) void noteDocuments(chosen);
    else noteVehicle(form, chosen);
  };

  /** A franchisee may bar the vehicle. */
  const takeIfAllowed = async (chosen: EVehicle) => {
    const {plateNumber} = chosen;
    const isLatest = beginTurn();
    setCandidate(chosen);
    const reply = await query(new ReqQueryCheckFranchiseesBlack({orderId, plateNumber}), quiet);
    // A newer choice has taken over. The candidate is now that one's, so it must not be cleared
    // here, and true keeps this outdated check from failing the press.
    if (!isLatest()) return true;
    setCandidate(undefined);
    // The form may have received a shared vehicle during the query, and that one must not be
    // replaced.
    if (choices.now.sharedVehicle) return true;
    // Silence counts as a refusal: '0' in a successful reply lets the vehicle in, '1' bars it, and
    // a failed or absent reply ends in a toast. In the last two cases the earlier vehicle stays.
    const isAllowed = Boolean(reply?.isSuccess() && reply.data.isFranchiseesBlack !== '1');
    if (isAllowed) take(chosen);
    else if (reply?.isSuccess()) Method.showDialogToast(BARRED);
    else Method.showToast(reply?.getMsg() || NO_NETWORK);
    return isAllowed;
  };

  const open = async () => {
    const tableId = source === 1 ? 'yjy_xzcldj' : 'qdy_xzcldj';
    onEvent({pageId: source === 1 ? 'yjy' : 'qdy', tableId, requestParam: {orderid: orderId}});
    // Another form may have changed the login to its own payee: then that one's vehicles would come.
    if (!(await form.nameOwnPayee())) return;
    // Begun before the loading, so that isAwaited can tell afterwards whether this sheet is still
    // wanted.
    const sheet = form.beginSheet();
    const found = await loadVehicles(form, vehicles);
    if (!found || !sheet.isAwaited()) return;
    // Both arrays count. A chosen vehicle that has become abnormal is kept, and only one that is
    // in neither list is forgotten.
    const isKnown = [...found.rootArray1, ...found.rootArray2].some(({vehicleId}) =>
      TextUtils.equals(vehicleId, choices.now.vehicle?.vehicleId),
    );
    if (!isKnown) forget();
    const chosen = await sheet.ask<EVehicle>(give => (
      <VehicleSheet
        chosen={choices.now.vehicle}
        orderId={orderId}
        vehicles={found}
        onChoose={give}
        onClose={give}
      />
    ));
    // Closing gives no vehicle, so nothing is fired and the old choice stays. A chosen one goes
    // through the event, where the lock and the franchisee check apply.
    if (chosen) fire('event_order_car_select', chosen);
  };

  /** A user who has one vehicle need not choose. */
  const takeOnlyOne = async () => {
    const {ACTION_PICK, ACTION_OFFER} = PickSourceTools;
    const isNew = ([ACTION_PICK, ACTION_OFFER] as (string | undefined)[]).includes(record.action);
    // True on each path: finding no single vehicle is no failure, and the check of the pick
    // reports an empty row itself.
    if (!isNew || !UserType.isCarrier() || UserType.relevanceBoss()) return true;
    const {specialOrderDelistType = ''} = record;
    const isLatest = beginSearch();
    const reply = await query(new ReqQueryVehicleV1({orderId, specialOrderDelistType}), quiet);
    // Two names are enough to tell one vehicle from several: with two in the list, another is set
    // and none is taken.
    const [only, another] = reply?.data?.rootArray1 ?? [];
    const isOnlyOne = only && !another && only.vehicleChooseState !== '1';
    // The choice is read again after the query, since the user may have chosen by hand in the
    // meantime.
    if (isOnlyOne && isLatest() && !choices.now.vehicle) fire('event_order_car_select', only);
    return true;
  };

  useEvent('event_order_car_select', chosen => {
    if (isLocked) return;
    // The event may carry a plain object, so it is copied into an EVehicle to have the methods of
    // the class.
    if (chosen) form.choose('vehicle', takeIfAllowed(Object.assign(new EVehicle(), chosen)));
    else forget();
  });
  // Stored directly, without the question to the franchisee and without regard to the lock.
  useEvent('event_order_lingdan_car', take);
  useEvent('event_order_boss_select', ({carrierBossId}) => {
    if (!carrierBossId) form.choose('vehicle', takeOnlyOne());
  });
  useEvent('event_pick_change_car', () => void open());
  useEvent('event_vehicle_management_refresh_list', () => {
    if (isLocked) return;
    forget();
    void open();
  });

  const role = vehicleRole(form);
  const driverUserId = role === 'self' ? Method.getLogin().userId : driverIdOf({driver, payee});
  const vehicleId = vehicle?.vehicleId;
  // Reads the current form, source and isAssigned without making them dependencies, so the notice
  // is repeated only when the vehicle or the driver changes.
  const note = useEffectEvent(() => {
    if (!vehicleId) fire('event_get_vehicle_info', undefined);
    else if (!isAssigned && source === 0 && driverUserId) void noteDriving(form, driverUserId, vehicleId);
  });
  useEffect(() => note(), [vehicleId, driverUserId]);
  useEffect(() => fire('event_vehicle_management_refresh_overload', overload), [fire, overload]);

  usePickCheck('vehicle', async (pick, run) => {
    if (!vehicleId) {
      // The shared one was taken away for a risk, and the row is locked.
      Method.showToast(isLocked ? '拼车车辆存在风险，请更换司机' : '请选择车辆');
      setMissing(true);
      return false;
    }
    if (role === 'self') {
      // A vehicle's own '0' or '1' is used as it is, and otherwise the answer is awaited. '1'
      // shows the dialog and stops the pick, and no answer stops it too.
      const isUnderContract = ownVip || (await orNone(told => askForVip(run, told)))?.isVipContractCapacity;
      if (isUnderContract === '1') {
        Method.showDialogToast('当前司机或车辆为平台VIP签约运力，无法提交，请更换其它司机或车辆！');
      }
      if (isUnderContract === undefined || isUnderContract === '1') return false;
    }
    pick.vehicle = vehicle;
    return true;
  });

  return (
    <VehicleRow
      isMissing={isMissing}
      label={source === 1 ? '承运车辆' : '选择我的车辆'}
      {...(candidate && !isLocked ? {vehicle: candidate} : {vehicle, isVip, overload})}
      onPress={isLocked ? undefined : open}
    />
  );
};
