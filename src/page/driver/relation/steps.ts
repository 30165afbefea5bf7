import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {Method} from '../../../core/Method';
import {ReqQueryMemberSilentSignState} from '../../certification/identity/authRequests';
import type {Step} from '../../widget/page/Run';
import {
  type EmploymentContractInfoBean,
  ReqIsCarrierFinalPass,
  ReqQueryEmploymentContractInfo,
} from './relationRequests';

const SETTLEMENT =
  '在您收到平台结算的运费后应及时与车队司机进行结算或分配，若您与车队司机之间有任何纠纷，请您与司机自行协商解决，平台不承担任何责任。';

const notices = {
  complete: `尊敬的会员:\n您即将与司机进行关联，${SETTLEMENT}`,
  incomplete: `尊敬的会员:\n1、您即将与司机进行关联，该司机的会员资料还未完善，关联后请尽快联系司机完善资料。\n2、${SETTLEMENT}`,
};

interface Notices {
  /** Without it nothing is said of a driver whose papers are complete. */
  complete?: string;
  incomplete: string;
}

/** Tells the owner what a relation means, and whether the driver still has papers to give. */
export const driverKnown =
  (
    driver: {carrierMobile?: string; carrierUserId?: string},
    {complete, incomplete}: Notices = notices,
  ): Step =>
  async run => {
    const check = await run.load(new ReqIsCarrierFinalPass(driver), {refused: 'toast'});
    if (!check) return false;
    const msg = check.data ? complete : incomplete;
    return !msg || run.ask({title: '温馨提示', msg, cancel: '取消', ok: '我知道了'});
  };

/** Nobody employs a driver before he has signed with the platform. */
export const electronicallySigned: Step = async run => {
  const state = await run.load(new ReqQueryMemberSilentSignState({userId: Method.getLogin().userId}), {
    refused: 'toast',
  });
  if (!state) return false;
  if (state.silentSignState !== '1') return true;
  const isGoing = await run.ask({
    title: '温馨提示',
    msg: '您尚未完成电签认证不可进行业务，请优先完成电签认证。',
    cancel: '取消',
    ok: '前往电签认证',
  });
  if (isGoing) {
    void RouterUtils.skipRouter(RouterUrl.SilentProtocolWeActivity, {type: 'openElectorn', json: null});
  }
  return false;
};

/** From where a contract is signed, as the host calls it. */
export const contractOpeners = {driver: '1', relation: '2', newDriver: '3'} as const;

interface Contract {
  relationId: string;
  from: (typeof contractOpeners)[keyof typeof contractOpeners];
  prePayType?: string;
}

/** The host has the contract signed, or a video taken in its place. */
const openContract = (
  {relationId, from, prePayType = ''}: Contract,
  {riskSubmit}: Pick<EmploymentContractInfoBean, 'riskSubmit'>,
) => {
  const isVideo = riskSubmit === '1' && from !== contractOpeners.driver;
  void RouterUtils.skipRouter(
    isVideo ? RouterUrl.CommVidioDetailRouter : RouterUrl.EmploymentContractWebActivity,
    isVideo
      ? {faceReason: '9', FromFrag: '9', isLogin: '0', relationId, jumpType: '0', prePayType}
      : {faceReason: '9', relationId, from, prePayType},
  );
};

/** Goes on by itself where no contract has to be signed; else the host takes over. `always`: it is signed afterwards. */
export const contractSettled =
  (contract: Contract, always = false): Step =>
  async run => {
    const info = await run.load(new ReqQueryEmploymentContractInfo({relationId: contract.relationId}), {
      refused: 'toast',
    });
    if (!info) return false;
    if (info.employmentContractState !== '1' && !always) return true;
    if (await run.untilShown()) openContract(contract, info);
    return false;
  };
