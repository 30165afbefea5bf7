import {host} from '../../../../host/testing/openScreen';
import {Method} from '../../../core/Method';
import {OrderPickReactExtension} from './OrderPickReactExtension';

const chen = {carrierBossId: '102938470012'};
const shunheng = {ownerUserId: '102938460003'};

const {switchUserBoss, switchUserLogisticsEnterprise, restoreCarrierPickRole, ensurePickRole} =
  OrderPickReactExtension;

const role = () => [Method.getLogin().userType, Method.getLogin().carrierBossId];

/** The answer, and after how many milliseconds it came. */
const timed = async <Answer>(operation: Promise<Answer>) => {
  const start = Date.now();
  const end = operation.then(answer => [answer, Date.now() - start] as const);
  await jest.advanceTimersByTimeAsync(20_000);
  return end;
};

/** From now on the host agrees to every switch, and the login record follows so much later. */
const followLate = (milliseconds: number) => {
  const {transferNativeMethod} = host.module;
  host.module.transferNativeMethod = async (...call) => {
    setTimeout(() => transferNativeMethod(...call), milliseconds);
    return 'success';
  };
};

const hostAnswers = (answer: () => Promise<unknown>) => {
  host.module.transferNativeMethod = jest.fn(answer);
  return host.module.transferNativeMethod;
};

test('the driver picks for a vehicle owner, for an enterprise, and for himself again', async () => {
  expect(await switchUserBoss(chen)).toBeTruthy();
  expect(role()).toEqual(['2', chen.carrierBossId]);
  expect(await switchUserLogisticsEnterprise(shunheng)).toBeTruthy();
  expect(role()).toEqual(['3', '']);
  expect(await restoreCarrierPickRole()).toBeTruthy();
  expect(role()).toEqual(['2', '']);
  expect(host.toasts).toEqual([]);
});

test.each([
  ['refuses', async () => '', []],
  ['fails', () => Promise.reject(new Error('binder died')), ['网络异常，请稍后重试！']],
])('when the host %s, nothing is switched, and only a failure needs words', async (_, answer, toasts) => {
  hostAnswers(answer);
  expect(await timed(switchUserBoss(chen))).toEqual(['', 0]);
  expect(host.toasts).toEqual(toasts);
});

test('a driver who cannot leave the role of an owner does not pass for himself', async () => {
  host.login = {userType: '2', carrierBossId: chen.carrierBossId};
  hostAnswers(async () => '');
  expect((await timed(restoreCarrierPickRole()))[0]).toBe('');
});

test('a host that has nothing to leave still has the driver pick for himself', async () => {
  const {transferNativeMethod} = host.module;
  host.module.transferNativeMethod = async (extension, operation, params) => {
    if (operation === 'switchUserBoss') return '';
    return transferNativeMethod(extension, operation, params);
  };
  await switchUserLogisticsEnterprise(shunheng);
  expect((await timed(OrderPickReactExtension.ensureSelfPickRole()))[0]).toBeTruthy();
  expect(host.toasts).toEqual([]);
});

test('a slow host counts as agreeing, but nothing is sent before the login shows the role', async () => {
  followLate(2000);
  const switching = switchUserBoss(chen);
  await jest.advanceTimersByTimeAsync(1600);
  expect(await switching).toBe('success');

  const [ensured, after] = await timed(ensurePickRole({bossUserId: chen.carrierBossId}));
  expect(ensured).toBeTruthy();
  expect(after).toBeGreaterThanOrEqual(400);
  expect(host.toasts).toEqual([]);
});

test.each([
  ['a vehicle owner', {bossUserId: chen.carrierBossId}, {userType: '2', carrierBossId: ''}],
  ['an enterprise', shunheng, {userType: '2', carrierBossId: ''}],
  ['himself', {bossUserId: ''}, {userType: '2', carrierBossId: chen.carrierBossId}],
])('a form that shows %s sends nothing while the login says otherwise', async (_, choice, login) => {
  host.login = login;
  hostAnswers(async () => 'success');
  expect((await timed(ensurePickRole(choice)))[0]).toBe('');
  expect(host.toasts).toEqual(['身份切换尚未生效，请稍后再试！']);
});

test('a form in its right role asks nothing of the host', async () => {
  const asked = hostAnswers(async () => '');
  expect(await ensurePickRole({})).toBeTruthy();
  expect(asked).not.toHaveBeenCalled();
});

test('one switch waits for the other, and the last choice holds', async () => {
  host.faults.late = 500;
  const first = timed(switchUserLogisticsEnterprise(shunheng));
  const last = timed(switchUserBoss(chen));
  expect(await first).toEqual(['success', 500]);
  expect(await last).toEqual(['success', 1000]);
  expect(role()).toEqual(['2', chen.carrierBossId]);
});

test('an answer that never comes does not keep the driver from picking for good', async () => {
  const {transferNativeMethod} = host.module;
  hostAnswers(() => new Promise(() => {}));
  const lost = switchUserLogisticsEnterprise(shunheng);
  await jest.advanceTimersByTimeAsync(100);
  host.module.transferNativeMethod = transferNativeMethod;
  const next = switchUserBoss(chen);
  await jest.advanceTimersByTimeAsync(30_000);
  expect([await lost, await next]).toEqual(['', 'success']);
  expect(role()).toEqual(['2', chen.carrierBossId]);
});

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
  expect(onError.mock.calls.flat()).toEqual(toasts);
});
