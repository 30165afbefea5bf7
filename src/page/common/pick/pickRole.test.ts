/*
 * Runs the role switches against a simulated host and compares their answers with the login record
 * and the notices shown. A truthy answer means that the role is in force, '' that it is not. Tests
 * either let the simulated host change the login or replace its `transferNativeMethod`, so that
 * its word and the login disagree. Waiting runs on Jest's simulated clock, which `timed` moves
 * forward.
 */
import {host} from '../../../../host/testing/openScreen';
import {Method} from '../../../core/Method';
import {users} from '../../../../host/backEnd/story/people';
import {mapTo} from '../../../core/utils/objectMapper';
import {EBoss} from './EBoss';
import {OrderPickReactExtension} from './OrderPickReactExtension';

const chen = {carrierBossId: '102938470012'};
const shunheng = {ownerUserId: '102938460003'};

const {switchUserBoss, switchUserLogisticsEnterprise, ensureCarrierPickRole, ensurePickRole} =
  OrderPickReactExtension;

/**
 * User type and owner id, read afresh at each call: '2' with an id for a vehicle owner, '2' with
 * '' for himself, '3' for an enterprise.
 */
const role = () => [Method.getLogin().userType, Method.getLogin().carrierBossId];

/** The answer, and after how many milliseconds it came. */
const timed = async <Answer>(operation: Promise<Answer>) => {
  const start = Date.now();
  // Attached before the clock moves, so that the time is taken when the answer comes and not after
  // the whole 20 seconds.
  const end = operation.then(answer => [answer, Date.now() - start] as const);
  await jest.advanceTimersByTimeAsync(20_000);
  return end;
};

/** From now on the host agrees to every switch, and the login record follows so much later. */
const followLate = (milliseconds: number) => {
  // Taken out before it is replaced; otherwise the delayed call would run the replacement again
  // and the login would never change.
  const {transferNativeMethod} = host.module;
  host.module.transferNativeMethod = async (...call) => {
    setTimeout(() => transferNativeMethod(...call), milliseconds);
    return 'success';
  };
};

/**
 * Replaces the host's function altogether, so a 'success' from here leaves the login as it was.
 * The mock is returned for checks on whether it was called.
 */
const hostAnswers = (answer: () => Promise<unknown>) => {
  host.module.transferNativeMethod = jest.fn(answer);
  return host.module.transferNativeMethod;
};

test('the driver picks for a vehicle owner, for an enterprise, for another one, and for himself again', async () => {
  expect(await switchUserBoss(chen)).toBeTruthy();
  expect(role()).toEqual(['2', chen.carrierBossId]);
  expect(await switchUserLogisticsEnterprise(shunheng)).toBeTruthy();
  expect(role()).toEqual(['3', '']);

  // The spy lets the calls through, so the role still changes while the ids are recorded.
  const entered = jest.spyOn(host.module, 'transferNativeMethod');
  expect(await switchUserLogisticsEnterprise({userId: '102938460028'})).toBeTruthy();
  const ids = entered.mock.calls.map(
    ([, , params]) => (params as {logisticsEnterpriseId?: string}).logisticsEnterpriseId,
  );
  // Going from one enterprise to another takes two calls: the first leaves the old one with an
  // empty id, the second enters the new one.
  expect(ids).toEqual(['', '102938460028']);

  expect(await switchUserBoss(EBoss.EMPTY)).toBeTruthy();
  expect(role()).toEqual(['2', '']);
  expect(host.toasts).toEqual([]);
});

test('a vehicle owner who picks for himself needs no change', async () => {
  host.login = {...users.boss};
  const asked = hostAnswers(async () => '');
  expect(await ensureCarrierPickRole()).toBeTruthy();
  expect(asked).not.toHaveBeenCalled();
});

test.each([
  ['a vehicle owner', {bossUserId: chen.carrierBossId}, {userType: '2', carrierBossId: ''}],
  ['an enterprise', shunheng, {userType: '2', carrierBossId: ''}],
  ['an enterprise while he acts for another', shunheng, {userType: '3', carrierBossId: ''}],
  ['himself', {bossUserId: ''}, {userType: '2', carrierBossId: chen.carrierBossId}],
])('a form that shows %s sends nothing while the login says otherwise', async (_, payee, login) => {
  host.login = login;
  // Agreement without effect, an empty answer and one that never comes must all end alike: '' and
  // a single notice, in less than 7 simulated seconds.
  for (const answer of ['success', '', new Promise(() => {})]) {
    // Emptied on each round, or the notices of earlier answers would add up.
    host.toasts.length = 0;
    hostAnswers(async () => answer);
    const [ensured, after] = await timed(ensurePickRole(payee));
    expect(ensured).toBe('');
    expect(after).toBeLessThan(7000);
    expect(host.toasts).toEqual(['身份切换尚未生效，请稍后再试！']);
  }
});

test('an enterprise picks as itself, though its login looks like that of a driver who picks for one', async () => {
  host.login = {...users.enterprise};
  expect((await timed(ensureCarrierPickRole()))[0]).toBeTruthy();
  const asked = hostAnswers(async () => 'success');
  // The second request must be settled from what the first one found out, without a call to the
  // host.
  expect(await ensureCarrierPickRole()).toBeTruthy();
  expect(asked).not.toHaveBeenCalled();
  expect(host.toasts).toEqual([]);
});

test('a driver whose role the host fails to change back is not taken for an enterprise', async () => {
  expect(await switchUserLogisticsEnterprise(shunheng)).toBeTruthy();
  // The host claims success but the login stays with the enterprise, so its word alone must not
  // count.
  hostAnswers(async () => 'success');
  expect((await timed(ensureCarrierPickRole()))[0]).toBe('');
});

test('a vehicle owner whom the login still names is not the payee while it stands for an enterprise', async () => {
  expect(await switchUserBoss(chen)).toBeTruthy();
  expect(await switchUserLogisticsEnterprise(shunheng)).toBeTruthy();
  // The login now has type '3' together with the owner's id. Comparing ids alone would find
  // nothing to switch.
  host.login = {...host.login, ...chen};
  expect(await switchUserBoss(chen)).toBeTruthy();
  expect(role()).toEqual(['2', chen.carrierBossId]);
});

test('a form that says nothing of the payee leaves the role as it is', async () => {
  host.login = {userType: '2', carrierBossId: chen.carrierBossId};
  const asked = hostAnswers(async () => '');
  // A missing `bossUserId` differs from an empty one, which stands for the driver himself and
  // would call for a switch.
  expect(await ensurePickRole({})).toBeTruthy();
  expect(asked).not.toHaveBeenCalled();
});

test('a login that follows late is waited for', async () => {
  followLate(2000);
  const [answer, after] = await timed(switchUserBoss(chen));
  expect(answer).toBeTruthy();
  expect(after).toBeGreaterThanOrEqual(2000);
  expect(host.toasts).toEqual([]);
});

test('a new choice does not wait for an earlier one that the host never answers', async () => {
  const {transferNativeMethod} = host.module;
  hostAnswers(() => new Promise(() => {}));
  const lost = switchUserLogisticsEnterprise(shunheng);
  // Gives the first switch time to get under way before the working host is put back.
  await jest.advanceTimersByTimeAsync(100);
  host.module.transferNativeMethod = transferNativeMethod;
  expect((await timed(switchUserBoss(chen)))[1]).toBeLessThan(500);
  // The overtaken switch ends with '' and, as the last check shows, without a notice, since the
  // user has already chosen anew.
  expect(await lost).toBe('');
  expect(role()).toEqual(['2', chen.carrierBossId]);
  expect(host.toasts).toEqual([]);
});

// A limit set by the shipper is a proper answer and brings no notice; a failure shows the server's
// message, or a fixed text if there is none.
test.each([
  ['the shipper sets no limit', {isConsignorLimitFlag: '0'}, true, []],
  ['the shipper limits it', {isConsignorLimitFlag: '1'}, false, []],
  ['the check fails', {resultCode: '1001', resultMsg: '运单已完结'}, false, ['运单已完结']],
  ['it fails without a word', {resultCode: '1001'}, false, ['检查失败']],
])('whether the carrier can be changed when %s', async (_, reply, canChange, toasts) => {
  host.backEnd.reply('oms-app/orderChange/checkOrderCarrierCanChange', reply);
  const onError = jest.fn();
  expect(await OrderPickReactExtension.checkOrderCarrierCanChange('1025', undefined, onError)).toBe(
    canChange,
  );
  expect(host.toasts).toEqual(toasts);
  // The caller's `onError` gets the same message as the notice, and is not called when there is no
  // failure.
  expect(onError.mock.calls.flat()).toEqual(toasts);
});

// The number 1 passes like the text; null must survive the mapping, as the start value '1' would
// count as passed.
test.each([
  [{examineType: 1}, true],
  [{examineType: '2'}, false],
  [{examineType: null}, false],
])('an owner known as %j has passed his examination: %p', (owner, hasPassed) => {
  expect(mapTo(EBoss, owner).isNoExamineType()).toBe(!hasPassed);
});
