import {reportError} from '../../../core/errorReport';
import {Method} from '../../../core/Method';
import {TextUtils} from '../../../core/utils/TextUtils';
import {waiting} from '../../widget/page/exchange';
import {UserType} from '../login/UserType';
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

const loginText = () => JSON.stringify(Method.getLogin());

// ---- The switches themselves. Each gives the host's answer, which is empty when it has refused. ----

/** Longer than any host takes. One that never answers must not keep the user from ever picking again. */
const LONGEST_ANSWER = 30_000;

const noAnswer = async () => {
  await sleep(LONGEST_ANSWER);
  throw new Error('The host did not answer a switch of the role');
};

const switchTo = async (
  operation: string,
  params: Record<string, string>,
  condition: RoleTest,
  timeout: number,
) => {
  const answer = await Promise.race([askOrderPick<string | null>(operation, params), noAnswer()]);
  if (answer) await waitForLoginState(condition, timeout);
  return answer || '';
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

const toCarrier = async () => {
  const answer = await toSelf();
  const isShown = await waitForLoginState(isCarrierPickLogin, 3000);
  return answer || (isShown ? loginText() : '');
};

// ---- One at a time ----

let lastSwitch: Promise<unknown> = Promise.resolve();

/** Two switches at a time would wait for two roles, of which the login record can show one. */
const inTurn = (turn: () => Promise<string>) => {
  const answer = lastSwitch.then(turn);
  lastSwitch = answer.catch(() => {});
  return answer;
};

/** A lost answer counts as a refusal, except that the user is told. */
const change = (switching: () => Promise<string>) => inTurn(async () => (await waiting(switching)) ?? '');

const ensure = (condition: RoleTest, switching: () => Promise<string>) =>
  inTurn(async () => {
    if (condition()) return loginText();
    const answer = await waiting(switching, {lost: () => {}});
    if (condition()) return answer || loginText();
    Method.showToast('身份切换尚未生效，请稍后再试！');
    return '';
  });

/**
 * In whose name the user picks: his own, that of a vehicle owner, or that of a logistics enterprise. The role lives in
 * the host's login record alone.
 *
 * A switch answers a text, which is empty when the host has refused: then nothing on the screen changes. Otherwise the
 * switch counts, even when the login record is slow to show it. So a form has to make sure of its role before it sends
 * anything: see `ensurePickRole`.
 */
export const pickRole = {
  isEnterprisePickLogin,
  isCarrierPickLogin,
  isSelfPickLogin,

  /**
   * The host takes any owner. A form that refuses one who has not passed (`EBoss.isNoExamineType`) does so before it
   * asks for him, or the freight goes to somebody whom the driver does not see.
   */
  switchUserBoss: ({carrierBossId}: {carrierBossId?: string}) => change(() => toBoss(carrierBossId)),
  switchUserLogisticsEnterprise: ({ownerUserId}: {ownerUserId?: string}) =>
    change(() => toEnterprise(ownerUserId)),

  restoreSelfPickRole: () => change(toSelf),
  restoreCarrierPickRole: () => change(toCarrier),

  // These answer a text only once the login record shows the role. On an empty answer the user has been told.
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
