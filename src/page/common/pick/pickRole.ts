import {reportError} from '../../../core/errorReport';
import {Method} from '../../../core/Method';
import {TextUtils} from '../../../core/utils/TextUtils';
import {waiting} from '../../widget/exchange';
import {UserType} from '../login/UserType';
import type {EBoss} from './EBoss';
import type {ELogisticsEnterprise} from './ELogisticsEnterprise';
import {askOrderPick} from './orderPickHost';

type RoleTest = () => boolean;

const isEnterprisePickLogin = UserType.isCys;
const isCarrierPickLogin = () => !UserType.relevanceBoss() && UserType.isCarrier();
const isSelfPickLogin = () => !UserType.relevanceBoss() && !UserType.isCys() && !UserType.isBoss();

const sleep = (milliseconds: number) => new Promise<void>(resolve => setTimeout(resolve, milliseconds));

/** Whether the condition holds before the time is up. */
const waitForLoginState = async (condition: RoleTest, timeout = 1500, interval = 80) => {
  const end = Date.now() + timeout;
  while (Date.now() < end) {
    if (condition()) return true;
    await sleep(interval);
  }
  return condition();
};

interface Outcome {
  /** Empty when the host has refused. */
  answer: string;
  /** Whether the login record shows the role by now. With a slow host it may do so only later. */
  isShown: boolean;
}

const loginText = () => JSON.stringify(Method.getLogin());

// ---- The switches themselves ----

const switchTo = async (
  operation: string,
  params: Record<string, string>,
  condition: RoleTest,
  timeout: number,
): Promise<Outcome> => {
  const answer = (await askOrderPick<string | null>(operation, params)) ?? '';
  return {answer, isShown: answer !== '' && (await waitForLoginState(condition, timeout))};
};

const isActingFor = (carrierBossId: string) => () =>
  TextUtils.equals(Method.getLogin().carrierBossId, carrierBossId);

const toBoss = (carrierBossId = '') => {
  const condition = carrierBossId ? isActingFor(carrierBossId) : isSelfPickLogin;
  return switchTo('switchUserBoss', {carrierBossId}, condition, 1500);
};

const toEnterprise = (logisticsEnterpriseId = '') => {
  const condition = () => isEnterprisePickLogin() === (logisticsEnterpriseId !== '');
  return switchTo('switchUserLogisticsEnterprise', {logisticsEnterpriseId}, condition, 3000);
};

const toSelf = async () => {
  // Whatever becomes of this, the vehicle owner's role has to go.
  await toEnterprise().catch(reportError);
  return toBoss();
};

const toCarrier = async (): Promise<Outcome> => {
  const {answer} = await toSelf();
  const isShown = await waitForLoginState(isCarrierPickLogin, 3000);
  return {answer: answer || (isShown ? loginText() : ''), isShown};
};

// ---- One at a time ----

const LONGEST_SWITCH = 10_000;

let lastSwitch: Promise<unknown> = Promise.resolve();

/** A host that never answers must not keep the user from ever picking again. */
const untilSwitched = () => Promise.race([lastSwitch, sleep(LONGEST_SWITCH)]);

/** Two switches at a time would wait for two roles, of which the login record can show one. */
const inTurn = (change: () => Promise<Outcome>): Promise<Outcome> => {
  const outcome = untilSwitched().then(async () => {
    const {answer, isShown} = (await waiting(change, {lost: () => {}})) ?? {answer: '', isShown: false};
    if (!isShown) {
      Method.showToast(answer ? '身份切换尚未生效，请稍后再试！' : '身份切换失败，请稍后重试！');
    }
    return {answer, isShown};
  });
  lastSwitch = outcome;
  return outcome;
};

const answerOf = async (change: () => Promise<Outcome>) => (await inTurn(change)).answer;

const ensure = async (condition: RoleTest, change: () => Promise<Outcome>) => {
  await untilSwitched();
  if (condition()) return loginText();
  const {answer, isShown} = await inTurn(change);
  return isShown ? answer : '';
};

/**
 * In whose name the user picks: his own, that of a vehicle owner, or that of a logistics enterprise. The role lives in
 * the host's login record alone.
 *
 * A switch answers a text, which is empty when the host has refused. The user has then been told, and nothing on the
 * screen changes. When the host has agreed but the login record is slow to show it, the switch counts, and the user is
 * told as well. So a form has to make sure of its role before it sends anything: see `ensurePickRole`.
 */
export const pickRole = {
  isEnterprisePickLogin,
  isCarrierPickLogin,
  isSelfPickLogin,

  switchUserBoss: async ({carrierBossId, examineType = '1', tip}: Partial<EBoss>) => {
    if (!TextUtils.equals(examineType, '1')) {
      // The form keeps its former choice, so the login has to keep it too.
      Method.showToast(tip || '该车老板暂不可选！');
      return '';
    }
    return answerOf(() => toBoss(carrierBossId));
  },
  switchUserLogisticsEnterprise: ({ownerUserId}: Partial<ELogisticsEnterprise>) =>
    answerOf(() => toEnterprise(ownerUserId)),

  restoreSelfPickRole: () => answerOf(toSelf),
  restoreCarrierPickRole: () => answerOf(toCarrier),

  // These answer a text only once the login record shows the role.
  ensureSelfPickRole: () => ensure(isSelfPickLogin, toSelf),
  ensureCarrierPickRole: () => ensure(isCarrierPickLogin, toCarrier),
  /**
   * For a carrier's form that is about to send a pick or a bid. The back end books it for whom the login record names,
   * whatever the form shows: on an empty answer nothing may be sent.
   */
  ensurePickRole: ({bossUserId, ownerUserId}: {bossUserId?: string; ownerUserId?: string}) => {
    if (ownerUserId) return ensure(isEnterprisePickLogin, () => toEnterprise(ownerUserId));
    if (bossUserId) return ensure(isActingFor(bossUserId), () => toBoss(bossUserId));
    return pickRole.ensureCarrierPickRole();
  },

  sleep,
  waitForLoginState,
};
