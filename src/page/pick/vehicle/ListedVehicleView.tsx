/*
 * Lets the user choose a vehicle for the order from a list that the caller's request supplies.
 * Pressing the row loads the vehicles and shows them in a popup, or on a separate screen if there
 * are many. A choice from the popup, or the automatic one for a user with a single vehicle, is
 * fired as an event; the handler here checks it and puts it into the form's shared choices. The
 * pick check at the end refuses to go on without a vehicle.
 */
import {useState} from 'react';
import type {PageList} from '../../../core/http/PageList';
import {Method} from '../../../core/Method';
import {UserType} from '../../common/login/UserType';
import {EVehicle} from '../../common/pick/EVehicle';
import {OrderPickReactExtension} from '../../common/pick/OrderPickReactExtension';
import {Notice} from '../../widget/Notice';
import {load, query, quiet} from '../../widget/page/exchange';
import type {Asked} from '../../widget/page/useAsked';
import {UIPopup} from '../../widget/UIPopup';
import {usePickCheck, useChoice, useEvent, useForm, useTurn} from '../form/FormContext';
import {NO_VEHICLES} from './loadVehicles';
import {overloadOf} from './overload';
import {VehicleGrid} from './VehicleGrid';
import {VehicleRow} from './VehicleRow';
import {type EResList, vehiclesOf} from './vehicleRequests';

/** More vehicles have a screen of their own. */
const MOST_IN_SHEET = 9;

interface ListedVehicleViewProps {
  /** Asks for the vehicles. The reply does not tell which of them can be chosen. */
  request: Asked<PageList<EVehicle> | EResList>;
  note?: string;
  /** What stands over the vehicles. Undefined: the user has been told why he can't choose. */
  prepare?: () => Promise<{notice?: string} | undefined>;
  /** Opens the screen for many. */
  openList: (vehicles: EVehicle[], notice?: string) => void;
  /**
   * Gets the message of the reply, or a general one if that is empty. A toast unless the caller
   * gives something else.
   */
  tellNone?: (message: string) => void;
  /** Whether the vehicle can be taken. If not, the user has been told, unless he has chosen another one meanwhile. */
  mayTake?: (vehicle: EVehicle, isLatest: () => boolean) => Promise<boolean>;
  /**
   * Runs once the vehicle is in the choices, before the reminder about a pending examination.
   */
  onTake?: (vehicle: EVehicle) => void;
}

/** The vehicle for an order, out of a plain list. */
export const ListedVehicleView = ({
  request,
  note,
  prepare = () => Promise.resolve({}),
  openList,
  tellNone = Method.showToast,
  mayTake,
  onTake,
}: ListedVehicleViewProps) => {
  const form = useForm();
  const {page, record, choices, fire, source} = form;
  const isSetting = source === 2;
  const vehicle = useChoice('vehicle');
  // Depends on the vehicle and the amount, so a change of either is reflected in the row.
  const overload = useChoice('amount', amount => overloadOf(vehicle, record, amount));
  const [isMissing, setMissing] = useState(false);
  // Two separate turns: finding the only vehicle fires the event that begins a turn of taking, and
  // neither should make the other outdated.
  const beginTurn = useTurn();
  const beginSearch = useTurn();

  const draw = (give: (chosen?: EVehicle) => void, vehicles: EVehicle[], notice?: string) => (
    <UIPopup disableScrollView title="选择我的车辆" onClose={give}>
      <Notice text={notice} />
      <VehicleGrid
        chosen={choices.now.vehicle}
        purpose={isSetting ? '查看' : undefined}
        vehicles={vehicles}
        onChoose={give}
        onManage={() => {
          // Answers the sheet with no vehicle first, so that it is not left waiting while the user
          // manages his vehicles.
          give();
          OrderPickReactExtension.gotoVehicleManagement();
        }}
      />
    </UIPopup>
  );

  const open = async () => {
    // Begun before anything is awaited, so that after both waits it can still tell whether the
    // user wants this sheet.
    const sheet = form.beginSheet();
    const prepared = await prepare();
    // If prepare gives undefined, the vehicles are not even requested, since the user already
    // knows the reason.
    const found = prepared && (await load(page, request, {refused: 'toast'}));
    if (!found || !sheet.isAwaited()) return;
    const vehicles = vehiclesOf(found);
    if (!vehicles.length) {
      // 9 vehicles still fit the popup, 10 go to the separate screen, and none at all ends in a
      // message.
      tellNone(found.resultMsg || NO_VEHICLES);
    } else if (vehicles.length > MOST_IN_SHEET) {
      openList(vehicles, prepared.notice);
    } else {
      const chosen = await sheet.ask<EVehicle>(give => draw(give, vehicles, prepared.notice));
      // The choice is fired, not stored here, so it passes the same checks as one that arrives by
      // the event from elsewhere.
      if (chosen) fire('event_order_car_select', chosen);
    }
  };

  /** A user who has one vehicle need not choose. */
  const takeOnlyOne = async () => {
    // For anyone but a carrier without a vehicle owner nothing is searched, and the result is
    // true.
    if (!UserType.isCarrier() || UserType.relevanceBoss()) return true;
    const isLatest = beginSearch();
    const reply = await query(request, quiet);
    const [only, another] = reply?.data ? vehiclesOf(reply.data) : [];
    // The list [A] takes A, while [A, B] leaves the choice to the user. The last two conditions
    // are read after the wait, so a newer search or a vehicle chosen meanwhile is not overridden.
    if (only && !another && !only.isScrapOrFrozen() && isLatest() && !choices.now.vehicle) {
      fire('event_order_car_select', only);
    }
    return true;
  };

  // False means that the vehicle was refused. True also covers a choice overtaken by a later one,
  // which then stores nothing.
  const take = async (chosen: EVehicle) => {
    const isLatest = beginTurn();
    if (mayTake && !(await mayTake(chosen, isLatest))) return false;
    // The permission may take a while; without this an older choice could replace the newer one.
    if (!isLatest()) return true;
    setMissing(false);
    choices.put({vehicle: chosen});
    onTake?.(chosen);
    if (chosen.showExamineTypeIconV1()) {
      Method.showDialog({
        title: '友好提醒',
        message: '您选择的车辆还未审核通过，请尽快提交审核，以免影响运费结算，谢谢！',
        hideCancel: true,
        okText: '知道了',
      });
    }
    return true;
  };

  useEvent('event_order_boss_select', ({carrierBossId}) => {
    // With no vehicle owner chosen, the user's own vehicles count, so the search for a single one
    // starts. If an owner is given, nothing happens here.
    if (!carrierBossId) form.choose('vehicle', takeOnlyOne());
  });
  useEvent('event_order_car_select', chosen => {
    // The event may carry plain data without methods; copying it into a new EVehicle provides
    // those that taking it calls. An event without a vehicle clears the choice.
    if (chosen) form.choose('vehicle', take(Object.assign(new EVehicle(), chosen)));
    else choices.put({vehicle: undefined});
  });

  usePickCheck('vehicle', pick => {
    // A vehicle without an id counts as none. The row stays marked as missing until a vehicle is
    // taken.
    if (!vehicle?.vehicleId) {
      Method.showToast('请选择车辆');
      setMissing(true);
      return false;
    }
    pick.vehicle = vehicle;
    return true;
  });

  return (
    <VehicleRow
      isMissing={isMissing}
      label="选择我的车辆"
      note={note}
      overload={overload}
      required={isSetting ? 'before' : undefined}
      vehicle={vehicle}
      onPress={open}
    />
  );
};
