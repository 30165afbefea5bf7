import {DialogNewBuilder} from '../../../core/overlay/DialogNewBuilder';
import {Method} from '../../../core/Method';
import {UserType} from '../../common/login/UserType';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {dataOf, load, query} from '../../widget/page/exchange';
import type {Choices, PickForm} from '../form/PickForm';
import {
  EResList,
  ReqCheckChengchuanOrderBossCarrierDeList,
  ReqQueryBigCarrierVehicleV1,
  ReqQueryVehicleV1,
} from './vehicleRequests';

export const NO_VEHICLES = '暂未查询到相关车辆信息';

export interface VehicleQuery {
  /** A carpool order. */
  hasZeroAssume?: boolean;
  /** The owner's vehicles whatever the order. */
  anyOrder?: boolean;
}

/** Whose vehicles the form offers: those of an enterprise, of a vehicle owner, or the user's own. */
export const vehicleRole = ({choices}: PickForm) => {
  const {payee} = choices.now;
  if (payee.enterprise || (!payee.boss?.carrierBossId && UserType.isCys())) return 'enterprise';
  const drivesForOwner = payee.boss ? payee.boss.carrierBossId : UserType.relevanceBoss();
  return drivesForOwner || UserType.isBoss() ? 'boss' : 'self';
};

/** Who will drive. An enterprise for which the user picks stands for its owner. */
export const driverIdOf = ({driver, payee}: Pick<Choices, 'driver' | 'payee'>) =>
  driver?.getCarrierId() ?? payee.enterprise?.ownerUserId;

/** How much a vehicle owner has traded this month. Undefined: too much to pick, and the user has been told. */
export const ownersTrade = async (page: BaseCommPage) => {
  const reply = await query(new ReqCheckChengchuanOrderBossCarrierDeList());
  const state = reply && dataOf(page, reply, {refused: 'toast'});
  if (state?.bossCarrierDelistState !== '2') return state;
  // This service gives the reason beside its data.
  Method.showDialogToast(reply?.msg || state.resultMsg);
  return undefined;
};

/** The vehicles to choose from. Undefined: the user has been told why there are none. */
export const loadVehicles = async (
  form: PickForm,
  {hasZeroAssume = false, anyOrder = false}: VehicleQuery,
): Promise<EResList | undefined> => {
  const {page, record} = form;
  const hasZero = hasZeroAssume ? '1' : '';
  const driverUserId = driverIdOf(form.choices.now) ?? '';
  const role = vehicleRole(form);

  if (role === 'self') {
    const {orderId, specialOrderDelistType = ''} = record;
    const own = await load(page, new ReqQueryVehicleV1({orderId, specialOrderDelistType, hasZero}));
    return own;
  }
  if (role === 'boss' && !(await ownersTrade(page))) return undefined;
  const found = await load(
    page,
    role === 'enterprise'
      ? new ReqQueryBigCarrierVehicleV1({plateNumber: '', driverUserId, hasZero})
      : new ReqQueryVehicleV1({orderId: anyOrder ? '' : record.orderId, driverUserId, hasZero}),
    {refused: 'toast'},
  );
  if (!found || found.rootArray1.length || found.rootArray2.length) return found;
  if (role === 'boss' && UserType.isCarrier() && UserType.relevanceBoss()) {
    new DialogNewBuilder().setTitle('提示').setMsg('无可用车辆，请先联系车老板添加车辆！').setModel(1).show();
  } else {
    Method.showToast(found.resultMsg || NO_VEHICLES);
  }
  return undefined;
};
