/*
 * Shows the chosen driver on the pick form, opens the list to choose another and checks him before
 * the pick is sent. The driver lives in the form's state: `appointDriver` fires events on the
 * form, and the row reads the result back through `useChoice`. A new choice runs through `take`,
 * which may first have to ask whether the driver can carry a shared load. Choices can overlap, so
 * what comes after a wait asks whether its turn is still the latest.
 */
import {useEffect, useState} from 'react';
import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import {UserType} from '../../common/login/UserType';
import type {EDriverUser} from '../../common/pick/EDriverUser';
import {FormRow} from '../../widget/form/FormRow';
import {load} from '../../widget/page/exchange';
import {ChosenValue} from '../form/ChosenValue';
import {usePickCheck, useChoice, useForm, useTurn} from '../form/FormContext';
import type {PickForm} from '../form/PickForm';
import {licenceNotice, ReqCarrierLicenseTransitionPeriod} from '../vehicle/licenceNotice';
import {ReqQueryVehicleCarrierRelation} from './driverRequests';

interface Appointment {
  withVehicle?: boolean;
  notesLicence?: boolean;
}

/** Tells the form who drives, and what he drives at present. */
export const appointDriver = (
  form: PickForm,
  driver: EDriverUser,
  {withVehicle = true, notesLicence = true}: Appointment = {},
) => {
  // The driver is told before his vehicle. The licence question comes last and is not awaited, so
  // its answer does not delay the choice.
  form.fire('event_order_driver_select', driver);
  const vehicle = withVehicle && driver.getVehicle();
  if (vehicle) form.fire('event_order_car_select', vehicle);
  if (notesLicence) noteLicence(form, driver);
};

const noteLicence = (form: PickForm, driver: EDriverUser) => {
  const {plateNumber = '', vehicleId = ''} = driver;
  void licenceNotice(
    form,
    new ReqCarrierLicenseTransitionPeriod({
      driverUserId: driver.getCarrierId(),
      plateNumber,
      vehicleId,
      checkDelistType: '0',
      orderId: form.record.orderId,
    }),
  );
};

const INCOMPLETE = '尊敬的会员：您指派的司机会员资料未完善，请尽快联系司机完善资料，以免影响您的运费转出。';

interface OrderPickOfferDriverViewProps {
  /** The order shares a vehicle with others. Not every driver may carry them, and it need not be his present vehicle. */
  isLingDanShow?: boolean;
  /** The order is the user's already: what speaks against a pick does not count, and the chosen vehicle stays. */
  isAssigned?: boolean;
  /** False: nothing is said about the driver's licences. */
  notesLicence?: boolean;
}

/** Who drives for a vehicle owner or an enterprise. */
export const OrderPickOfferDriverView = ({
  isLingDanShow = false,
  isAssigned = false,
  notesLicence = !isAssigned,
}: OrderPickOfferDriverViewProps) => {
  const form = useForm();
  const {page, record, fire} = form;
  const {orderId} = record;
  const driver = useChoice('driver');
  const [isMissing, setMissing] = useState(false);
  const isVip = driver?.isVipContractCapacity === '1';

  // Asks the form for a driver as long as there is none, and again if the chosen one is taken
  // away.
  useEffect(() => {
    if (!driver) fire('event_get_driver_info', undefined);
  }, [driver, fire]);

  // A driver without an id counts as none, and the row is then marked. The contract stops a
  // vehicle owner on a new pick, but neither an enterprise nor an order already assigned. When the
  // check passes, the driver is written into the pick.
  usePickCheck('driver', pick => {
    if (!driver?.getCarrierId()) {
      Method.showToast('请选择司机');
      setMissing(true);
      return false;
    }
    if (isVip && !isAssigned && !UserType.isCys()) {
      Method.showDialogToast('当前司机或车辆为平台VIP签约运力，无法提交，请更换其它司机或车辆！');
      return false;
    }
    pick.driverUser = driver;
    return true;
  });

  const beginChoice = useTurn();
  // Without an answer the driver is not let through, just as when he is barred. The dialog is left
  // out for a choice that has been overtaken, so the user hears nothing about a driver he has
  // given up.
  const mayShare = async (chosen: EDriverUser, isLatest: () => boolean) => {
    const request = new ReqQueryVehicleCarrierRelation({driverUserId: chosen.getCarrierId()});
    const relation = await load(page, request, {refused: 'toast'});
    const isBarred = relation?.carrierCarpoolingState === '1';
    if (isBarred && isLatest()) Method.showDialogToast(relation.resultMsg);
    return Boolean(relation) && !isBarred;
  };
  // Yields false when the sharing check fails. A choice that was overtaken after passing it yields
  // true but leaves the form untouched.
  const take = async (chosen: EDriverUser) => {
    const isLatest = beginChoice();
    setMissing(false);
    if (isLingDanShow && !(await mayShare(chosen, isLatest))) return false;
    if (!isLatest()) return true;
    // On an assigned order with the default props both options are false, so the driver event
    // alone is fired. On a shared order the vehicle stays too, but the licences are still asked
    // about.
    appointDriver(form, chosen, {withVehicle: !isLingDanShow && !isAssigned, notesLicence});
    return true;
  };
  // The list calls back before it leaves, so `take` begins while the list is still open. The form
  // is handed the promise, not a finished result.
  const choose = () =>
    openPage('OrderDriverListPage', {orderId}, {callBack: chosen => form.choose('driver', take(chosen))});
  // A hint for vehicle owners; the pick check does not look at it, so it does not stop the pick.
  const isIncomplete = UserType.isBoss() && driver?.carrierFinalPass === '0';
  return (
    <FormRow error={isMissing} label="选择司机" note={isIncomplete ? INCOMPLETE : undefined} onPress={choose}>
      <ChosenValue isVip={isVip} name={driver?.getCarrierName()} />
    </FormRow>
  );
};
