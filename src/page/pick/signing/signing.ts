import {ResultData} from '../../../core/http/ResultData';
import {service, text, texts} from '../../../core/http/service';
import {webPage} from '../../../core/http/webPage';
import {Method} from '../../../core/Method';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {onEvent} from '../../../core/tracking/Tracking';
import {orderOrigin} from '../../common/orderOrigin';
import {dataOf} from '../../widget/page/exchange';
import {type PickRun, type PickStep, when} from '../check/Pick';
import {role} from '../check/role';

class CheckCarrierETC extends ResultData {
  signFlag = '';
}

export class ReqQueryCheckCarrierETC extends service(
  'oms-app/carrier/etc/queryEtcSignFlag',
  {orderId: text, plateNumber: text},
  CheckCarrierETC,
) {}

/** The driver allows the platform to fetch his toll invoices. */
export const signEtc: PickStep = async run => {
  const {record, plateNumber} = run.form;
  const etc = await run.load(new ReqQueryCheckCarrierETC({orderId: record.orderId ?? '', plateNumber}));
  return etc?.signFlag === '1' ? run.through('OrderPickSignETCPage', {}) : Boolean(etc);
};

class RspQueryCheckCarrierContract extends ResultData {
  carrierContractState = '';
}

class ReqQueryCheckCarrierContract extends service(
  'oms-app/carrier/common/queryCheckCarrierContract',
  {},
  RspQueryCheckCarrierContract,
) {}

/** A carrier who drives for a vehicle owner needs a contract with him. */
export const queryCheckCarrierContract = when(
  pick => pick.drivesForOwner(),
  async run => {
    const contract = await run.load(new ReqQueryCheckCarrierContract());
    if (contract?.carrierContractState !== '1') return Boolean(contract);
    return run.refuse({
      title: '成交失败',
      msg: '需完成与车老板雇佣合同签署后摘单，您可点击【去处理】进行合同签署。',
      ok: '去处理',
      onOk: () => void RouterUtils.skipRouter(RouterUrl.CarOwnerListActivity),
    });
  },
);

class RspQueryDelistUserElectronicSignState extends ResultData {
  electronicSignState = '';
  cycleState = '';
}

export class ReqQueryDelistUserElectronicSignState extends service(
  'oms-app/carrier/common/queryDelistUserElectronicSignState',
  {orderId: text, ...texts('setId')},
  RspQueryDelistUserElectronicSignState,
) {}

class RspQueryCheckCarrierBoosDriverSign extends ResultData {
  carrierContractSignState = '';
}

class ReqQueryCheckCarrierBoosDriverSign extends service(
  'oms-app/carrier/common/queryCheckCarrierBoosDriverSign',
  {},
  RspQueryCheckCarrierBoosDriverSign,
) {}

/** "0" and "1": a contract for this order is due. "2": the letter for a whole period. */
const esignFlagOf = ({electronicSignState, cycleState}: RspQueryDelistUserElectronicSignState) => {
  if (electronicSignState !== '1') return '0';
  return cycleState === '1' ? '2' : '1';
};

/**
 * Notes in the record which contract is due. A refusal leaves that open, and the user signs the letter, which covers any
 * order. False: no answer came, and the user knows.
 */
const askWhichContract = async (run: PickRun, bySet: boolean) => {
  const {record} = run.form;
  const {orderId, setId} = record;
  const reply = await run.query(
    new ReqQueryDelistUserElectronicSignState({orderId, setId: bySet ? setId : undefined}),
  );
  if (!reply) return false;
  const state = dataOf(run.page, reply, {refused: 'toast'});
  record.esignFlag = state && esignFlagOf(state);
  if (run.form.drivesForOwner()) {
    const driver = await run.query(new ReqQueryCheckCarrierBoosDriverSign(), {lost: () => {}});
    if (driver?.data?.carrierContractSignState === '0') record.esignFlag = '0';
  }
  return true;
};

type Query = [name: string, value: string | null | undefined][];

/** The web pages take the values as they are. */
export const queryOf = (query: Query) => query.map(([name, value]) => `${name}=${value ?? ''}`).join('&');

interface ContractOptions {
  /**
   * The page for the contract of this order, for a carrier who picks for himself: "driver", or the vehicle owner's
   * "carBoss".
   */
  page?: 'driver' | 'carBoss';
  /** Also sends how the user came to the order. */
  tellsWay?: boolean;
  /** Also asks by the set of the order whether it was signed. */
  bySet?: boolean;
  /** The platform writes the invoice in the carrier's place. */
  isInvoiced?: boolean;
}

const contractAddress = ({form}: PickRun, {page = 'carBoss', tellsWay, isInvoiced}: ContractOptions) => {
  const {record, plateNumber, premium} = form;
  const isForOwner = form.drivesForOwner();
  const isSingle = ['0', '1'].includes(record.esignFlag ?? '');
  const isDriver = page === 'driver' && !isForOwner;
  const common: Query = [
    ['biddingMoney', form.isBid ? record.carrierBidingMoney : ''],
    ['plateNumber', plateNumber],
    ['heavy', record.batchType ? record.bacthWeight : record.weight],
    ['orderId', record.orderId],
  ];
  const sign: Query = isDriver
    ? [
        ['platform', 'XXX'],
        ['isSign', '1'],
      ]
    : [['isSign', '1']];
  const letter: Query = [['userType', isDriver ? '2' : '10']];
  const {startpage, viewsource} = orderOrigin.get();
  const way: Query = [
    ['viewsource', viewsource],
    ['startpage', startpage],
  ];
  const query: Query = [
    ...(isSingle ? sign : letter),
    ...common,
    ...(!isSingle && isForOwner ? ([['bossUserId', Method.getLogin().carrierBossId]] as Query) : []),
    ...(tellsWay ? way : []),
    ...(isInvoiced ? ([['modeType', '1']] as Query) : []),
    ['platformOrDifferenceFee', record.platformDispatchMoney],
    ...(form.isBid || isInvoiced ? [] : ([['premiumAmount', premium?.amount]] as Query)),
    ['newCarrier', '1'],
  ];
  const route = isSingle ? (isDriver ? 'driver' : 'carBoss') : 'cycleCommitmentLetter';
  return webPage('contract', `${route}?${queryOf(query)}`);
};

/** The transport contract, on the platform's own page. */
export const signContract =
  (options: ContractOptions = {}): PickStep =>
  async run => {
    if (!(await role(run))) return false;
    const {form} = run;
    const {record} = form;
    if (!(await askWhichContract(run, options.bySet ?? false))) return false;
    if (options.tellsWay) {
      const requestParam = {orderid: record.orderId, ...orderOrigin.get()};
      onEvent({pageId: 'ysxyy', event: 'view', requestParam});
    }
    const url = contractAddress(run, options);
    return run.through('OrderPickSignContractPage', {url});
  };
