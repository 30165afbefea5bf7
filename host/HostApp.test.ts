import {BaseRequest} from '../src/core/http/BaseRequest';
import {Method} from '../src/core/Method';
import {allReplies} from './backEnd/replies';
import {Failure, paged, refuse} from './backEnd/reply';
import {host} from './testing/host';

const PATH = 'oms-app/order/query';
const FORM = 'application/x-www-form-urlencoded;charset=utf-8';

/**
 * `fields` replace whole properties, so a test that gives `params` loses the default ones. The "="
 * in the remark would split a form or a query that is not encoded.
 */
const request = (fields: Partial<BaseRequest> = {}) =>
  Object.assign(new BaseRequest(), {params: {orderId: '1', remark: '发货=是'}}, fields);

test.each([
  ['JSON', () => request().post(`//${PATH}`)],
  ['a form', () => request({mediaType: FORM}).post(PATH)],
  ['a query', () => request().get(PATH)],
  ['an encrypted body', () => request().postCashEncryptStringWithBase64(PATH)],
])('reads the inputs from %s', async (_, send) => {
  // The number is beyond 2^53, where doubles of this size lie 16 apart. It reaches the app as bare
  // digits, so a plain JSON.parse would change its end; the app must read it as text.
  host.backEnd.reply(`/${PATH}`, ({remark}) => ({remark, orderId: 102506120831045001n}));
  const reply = await send();
  expect(host.sent(PATH)).toEqual([{orderId: '1', remark: '发货=是'}]);
  expect(reply.isSuccess()).toBe(true);
  expect(reply.data).toMatchObject({remark: '发货=是', orderId: '102506120831045001'});
});

// Needs a back end without an earlier test's reply to this path, since the first message is that
// of an unknown path.
test('tells an outcome, a failure of the gateway, a missing reply and a broken network apart', async () => {
  const message = async () => (await request().post(PATH)).getMsg();
  expect(await message()).toBe(`没有此接口的示例数据：${PATH}`);
  host.backEnd.reply(PATH, refuse('1111', '已被摘单'));
  expect(await message()).toBe('已被摘单');
  host.backEnd.reply(PATH, new Failure('500', '服务繁忙'));
  expect(await message()).toBe('服务繁忙');
  host.faults.network = 'down';
  expect(await message()).toBe('网络连接失败，请检查网络后重试');
  host.faults.network = 'rejects';
  await expect(message()).rejects.toThrow('timeout');
});

test('answers a list page by page', async () => {
  host.backEnd.reply(PATH, body => paged(body, ['a', 'b', 'c']));
  // Three entries at two a page make two pages, and the second holds only "c".
  const reply = await request({params: {nowPage: 2, pageSize: '2'}}).post(PATH);
  expect(reply.data).toMatchObject({nowPage: 2, totalSize: 3, totalPage: 2, rootArray: ['c']});
});

test('has one sample reply for each path', () => {
  // The back end merges all features into one record, where a later reply to the same path would
  // silently replace the earlier one.
  const paths = allReplies.flatMap(feature =>
    Object.keys(feature(host.backEnd.story)).map(path => path.replace(/^\//, '')),
  );
  expect(paths.filter((path, index) => paths.indexOf(path) !== index)).toEqual([]);
});

test('shows a switched role in the login record, and the own one after it', async () => {
  const actFor = (logisticsEnterpriseId: string) =>
    Method.transferNativeMethod('OrderPickReactNativeExtension', 'switchUserLogisticsEnterprise', {
      logisticsEnterpriseId,
    });
  await actFor('7');
  expect(Method.getLogin().userType).toBe('3');
  await actFor('');
  expect(Method.getLogin().userType).toBe('2');
});

test('answers also when it finds no position', async () => {
  host.position = null;
  expect(await Method.getLocation()).toEqual({longitude: '', latitude: ''});
});
