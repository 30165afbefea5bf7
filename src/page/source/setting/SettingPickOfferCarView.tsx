/*
 * Shows the vehicle row of the setting form and decides which vehicle may be taken. The role read
 * from the form picks the vehicle request and, for `boss`, whether the trade state is asked for
 * first. A tapped vehicle then passes two checks, the order's own and that for other settings,
 * before it is noted on the form.
 */
import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import {UserType} from '../../common/login/UserType';
import type {EVehicle} from '../../common/pick/EVehicle';
import {useForm} from '../../pick/form/FormContext';
import type {PickForm} from '../../pick/form/PickForm';
import {ListedVehicleView} from '../../pick/vehicle/ListedVehicleView';
import {ownersTrade, vehicleRole} from '../../pick/vehicle/loadVehicles';
import {isLetIn} from '../../pick/vehicle/franchisee';
import {TRADED_TOO_MUCH} from '../../pick/vehicle/vehicleListPages';
import {noteDriving, noteVehicle} from '../../pick/vehicle/vehicleNotices';
import {ReqQueryBigCarrierVehicleV1, ReqQueryVehicle} from '../../pick/vehicle/vehicleRequests';
import {Empty} from '../../widget/list/Empty';
import {query} from '../../widget/page/exchange';
import {UIPopup} from '../../widget/UIPopup';
import {ReqCheckVehicleUsed} from './settingRequests';

/** Another setting may have the vehicle already. */
const checkVehicleUsed = async (form: PickForm, plateNumber: string | undefined, isLatest: () => boolean) => {
  const reply = await query(new ReqCheckVehicleUsed({plateNumber}));
  // A lost reply gives false, so the vehicle is not taken. Success gives true, and so does an
  // answer to an outdated choice, which merely ends here without a question about a vehicle the
  // user has moved on from.
  if (!reply || reply.isSuccess() || !isLatest()) return Boolean(reply);
  const msg = reply.getMsg();
  const code = String(reply.getCode());
  // Only this code leaves the decision to the user. Code 3333 waits until the message is closed,
  // any other code shows a toast, and both end in false.
  if (code === '1111') return form.ask({msg, cancel: '返回修改', ok: '确认无误'});
  if (code === '3333') await form.ask({msg, ok: '我知道了'});
  else Method.showDialogToast(msg);
  return false;
};

/** The vehicle for the automatic picks. */
export const SettingPickOfferCarView = () => {
  const form = useForm();
  const {page, record} = form;
  const {orderId} = record;
  const role = vehicleRole(form);
  const isOwners = role === 'boss';

  const prepare = async () => {
    if (!isOwners) return {};
    const trade = await ownersTrade(page);
    // A missing answer is passed on as it is, without a notice. State "1" gives the notice, which
    // `openList` turns back into the "1" for the list page.
    return trade && {notice: trade.bossCarrierDelistState === '1' ? TRADED_TOO_MUCH : undefined};
  };
  const tellNone = (message: string) => {
    if (!isOwners || UserType.isBoss()) Method.showToast(message);
    else {
      void page.askView(close => (
        <UIPopup title="选择我的车辆" onClose={close}>
          <Empty picture="pick_offer_boss_car_no_icon" style={NONE} title="车老板名下无可用车辆" />
        </UIPopup>
      ));
    }
  };

  // The order matters: a vehicle that is not let in ends here, and the user is not asked about
  // other settings for nothing.
  const mayTake = async ({plateNumber}: EVehicle, isLatest: () => boolean) =>
    (await isLetIn(page, {orderId, plateNumber})) && checkVehicleUsed(form, plateNumber, isLatest);
  const note = (vehicle: EVehicle) => {
    noteVehicle(form, vehicle);
    if (UserType.isCarrier()) void noteDriving(form, Method.getLogin().userId, vehicle.vehicleId);
  };

  return (
    <ListedVehicleView
      mayTake={mayTake}
      openList={(vehicleList, notice) =>
        openPage('OrderCarListPage', {vehicleList, orderId, bossCarrierDelistState: notice ? '1' : ''})
      }
      prepare={prepare}
      request={
        role === 'enterprise'
          ? new ReqQueryBigCarrierVehicleV1({nowPage: 1, pageSize: 100, plateNumber: ''})
          : new ReqQueryVehicle({orderId})
      }
      tellNone={tellNone}
      onTake={note}
    />
  );
};

const NONE = {paddingTop: 0, paddingBottom: 20};
