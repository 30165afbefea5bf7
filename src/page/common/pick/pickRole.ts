import {reportError} from '../../../core/errorReport';
import {Method} from '../../../core/Method';
import {TextUtils} from '../../../core/utils/TextUtils';
import {query} from '../../widget/page/exchange';
import {UserType} from '../login/UserType';
import {askOrderPick} from './orderPickHost';

/** Whom the freight goes to. An id of '' is the user himself; without any id the role stays as it is. */
export interface PickPayee {
  bossUserId?: string;
  /** A logistics enterprise. It comes before a vehicle owner. */
  ownerUserId?: string;
}

const isEnterprisePickLogin = UserType.isCys;
const isCarrierPickLogin = () => !UserType.relevanceBoss() && UserType.isCarrier();
const isSelfPickLogin = () => !UserType.relevanceBoss() && !UserType.isCys() && !UserType.isBoss();

/**
 * The account that is an enterprise itself. Its login record looks like that of a driver who picks for one. The difference:
 * after the host has let it leave that role, the record still shows it.
 */
let enterpriseAccount = '';
const isEnterpriseItself = () => UserType.isCys() && enterpriseAccount === Method.getLogin().userId;
/** Vehicle owners and enterprises pick for themselves, too. */
const isHimself = () => !UserType.relevanceBoss() && (!UserType.isCys() || isEnterpriseItself());

const sleep = (milliseconds: number) => new Promise<void>(resolve => setTimeout(resolve, milliseconds));

/** Whether the condition holds before the time is up. */
const waitForLoginState = async (condition: () => boolean, timeout = 1500, interval = 80) => {
  const end = Date.now() + timeout;
  while (Date.now() < end) {
    if (condition()) return true;
    await sleep(interval);
  }
  return condition();
};

/** The login record tells that it stands for an enterprise, but not for which: this is the one last confirmed. */
let enterprise = '';

const standsFor = ({bossUserId, ownerUserId}: PickPayee) => {
  if (ownerUserId) return UserType.isCys() && enterprise === ownerUserId;
  // Some hosts leave the owner in the record while the driver stands for an enterprise.
  if (bossUserId) return !UserType.isCys() && TextUtils.equals(Method.getLogin().carrierBossId, bossUserId);
  return isHimself();
};

/** The limit for the whole change, whatever the host does: a driver must not wait longer. */
const LONGEST_MS = 6000;

/** A newer choice ends the older one's wait: the host may never answer that. */
let latestChange = 0;
/** The button, and the form that comes back into view, may ask for the same payee at once. */
let underWay: {payee: string; change: Promise<{isLatest: boolean}>} | undefined;

const changeOnce = (payee: PickPayee) => {
  const name = JSON.stringify(payee);
  if (underWay?.payee !== name) {
    const begun = {payee: name, change: change(payee)};
    underWay = begun;
    void begun.change.finally(() => {
      if (underWay === begun) underWay = undefined;
    });
  }
  return underWay.change;
};

async function change(payee: PickPayee) {
  const turn = ++latestChange;
  const end = Date.now() + LONGEST_MS;
  const left = () => (turn === latestChange ? Math.max(end - Date.now(), 0) : 0);

  const ask = async (operation: string, id: Record<string, string>, isDone: () => boolean) => {
    const answer = await Promise.race([askOrderPick<string | null>(operation, id), sleep(left())]).catch(
      reportError,
    );
    const hasChanged = answer ? await waitForLoginState(isDone, left()) : isDone();
    return {hasChanged, isAnswered: Boolean(answer)};
  };
  const enter = (logisticsEnterpriseId: string) =>
    ask(
      'switchUserLogisticsEnterprise',
      {logisticsEnterpriseId},
      () => UserType.isCys() === (logisticsEnterpriseId !== ''),
    );

  const {bossUserId = '', ownerUserId} = payee;
  // From one enterprise to another the record would look the same before and after.
  if (UserType.isCys() && !isEnterpriseItself()) {
    const {hasChanged, isAnswered} = await enter('');
    const isLatest = turn === latestChange;
    if (!hasChanged) {
      const mayBeItself = isAnswered && isLatest && !enterprise;
      if (mayBeItself) enterpriseAccount = Method.getLogin().userId ?? '';
      return {isLatest};
    }
    enterprise = '';
  }
  if (ownerUserId) {
    enterprise = (await enter(ownerUserId)).hasChanged ? ownerUserId : '';
  } else if (!standsFor(payee)) {
    await ask('switchUserBoss', {carrierBossId: bossUserId}, () => standsFor(payee));
  }
  return {isLatest: turn === latestChange};
}

/**
 * Makes the login stand for the payee that the form shows: the back end books a pick or a bid for the login, whatever the
 * form shows. An empty answer means that this failed: the user has been told, and nothing may be sent.
 */
const ensurePickRole = async (payee: PickPayee) => {
  const isGiven = payee.bossUserId !== undefined || Boolean(payee.ownerUserId);
  // The host may still be changing it for a form that the user has left.
  while (isGiven && underWay && standsFor(payee) && underWay.payee !== JSON.stringify(payee)) {
    const {change: earlier} = underWay;
    await query(() => earlier);
  }
  if (isGiven && !standsFor(payee)) {
    const changed = await query(() => changeOnce(payee));
    if (!changed?.isLatest) return '';
    if (!standsFor(payee)) {
      Method.showToast('身份切换尚未生效，请稍后再试！');
      return '';
    }
  }
  return JSON.stringify(Method.getLogin());
};

const becomeHimself = () => ensurePickRole({bossUserId: ''});

/**
 * In whose name the user picks: his own, that of a vehicle owner, or that of a logistics enterprise. The role lives in
 * the host's login record alone. All changes answer a text once the record shows the role, and else an empty one.
 */
export const pickRole = {
  isEnterprisePickLogin,
  isCarrierPickLogin,
  isSelfPickLogin,
  ensurePickRole,

  /**
   * The host takes any owner. So a form has to refuse one who has not passed (`EBoss.isNoExamineType`) before it calls this,
   * or the freight goes to somebody whom the driver does not see.
   */
  switchUserBoss: ({carrierBossId = ''}: {carrierBossId?: string}) =>
    ensurePickRole({bossUserId: carrierBossId}),
  /** Some records know the enterprise by `userId` alone. */
  switchUserLogisticsEnterprise: ({ownerUserId, userId}: {ownerUserId?: string; userId?: string}) =>
    ensurePickRole({ownerUserId: ownerUserId || userId, bossUserId: ''}),

  restoreSelfPickRole: becomeHimself,
  restoreCarrierPickRole: becomeHimself,
  ensureSelfPickRole: becomeHimself,
  ensureCarrierPickRole: becomeHimself,

  sleep,
  waitForLoginState,
};
