import {Failure} from '../../../host/backEnd/reply';
import {host} from '../../../host/testing/host';
import {BaseRequest} from './BaseRequest';
import {NativeHttpRequest} from './NativeHttpRequest';
import {ResultData} from './ResultData';
import {flag, list, optional, pagedService, service, text, texts} from './service';

const PATH = 'oms-app/order/weigh';

class Goods {
  name = '';
  packages = '0';
  label() {
    return `${this.name} ${this.packages}件`;
  }
}

class RspWeigh extends ResultData {
  weight = '';
  goods: Goods[] = [];
  first?: Goods;
  photos: string[] = [];
  static nested = {goods: Goods, first: Goods};
}

class ReqWeigh extends service(
  PATH,
  {orderId: text, remark: optional(text), type: '1', ids: list<string>(), urgent: flag},
  RspWeigh,
) {}

const weigh = () =>
  new ReqWeigh({orderId: '102506120831045', type: undefined, ids: ['7'], urgent: undefined}).request();

beforeEach(() => host.reset());

test('a declared request sends its inputs in their order, with start values and without absent ones', async () => {
  host.backEnd.reply(PATH, {weight: '32.5'});
  await weigh();
  const [request] = host.requests;
  expect(JSON.stringify(request.body)).toBe('{"orderId":"102506120831045","type":"1","ids":["7"]}');
  expect(request).toMatchObject({
    path: PATH,
    method: 'POST',
    mediaType: 'application/json;charset=utf-8',
    headers: {reactNativeCode: 7144},
    encryption: true,
    decheck: false,
  });
});

test('a request without inputs sends the JSON text null', async () => {
  const exchange = jest.spyOn(host.module, 'httpReuest');
  host.backEnd.reply(PATH, {});
  await new (class extends service(PATH, {}, ResultData) {})().request();
  expect(exchange.mock.calls[0][3]).toBe('null');
});

test('the reply becomes real records down to the nested ones, and long integers keep every digit', async () => {
  host.module.httpReuest = async () =>
    `{"code":200,"data":{"resultCode":0,"weight":null,"remark":null,"orderNo":123456789012345678901,"count":12,"photos":"",
      "goods":[{"name":"大米","packages":"640"},null,{"name":"面粉"}],"first":{"name":"玉米"}}}`;
  const reply = await weigh();
  expect(reply.isSuccess()).toBe(true);
  expect(reply.data).toMatchObject({
    weight: '',
    remark: null,
    orderNo: '123456789012345678901',
    count: 12,
    photos: [],
  });
  expect(reply.data!.goods.map(goods => goods.label())).toEqual(['大米 640件', '面粉 0件']);
  expect(reply.data!.first!.label()).toBe('玉米 0件');
});

test('a list as data is offered as a list', async () => {
  host.backEnd.reply(PATH, [{weight: '1'}, {weight: '2'}]);
  const reply = await weigh();
  expect(reply.data).toBeUndefined();
  expect(reply.dataArray!.map(({weight}) => weight)).toEqual(['1', '2']);
});

test.each([
  ['a business failure', {resultCode: '1111', resultMsg: '订单已被抢'}, '1111', '订单已被抢'],
  ['a failure of the gateway', new Failure('500', '系统繁忙'), '500', '系统繁忙'],
])('%s is a reply with its code and message', async (_, answer, code, message) => {
  host.backEnd.reply(PATH, answer);
  const reply = await weigh();
  expect([reply.isSuccess(), reply.getCode(), reply.getMsg()]).toEqual([false, code, message]);
});

test.each(['rejects', 'garbage'] as const)('an exchange that %s fails', async network => {
  host.faults.network = network;
  await expect(weigh()).rejects.toBeTruthy();
});

test('a page holds its rows, whichever field they come in', async () => {
  class ReqPage extends pagedService(PATH, {nowPage: 1}, Goods) {}
  host.backEnd.reply(PATH, {totalPage: 3, rootArray: [{name: '大米'}], data: [{name: '面粉'}]});
  const {data} = await new ReqPage({nowPage: 2}).request();
  expect(data).toMatchObject({nowPage: 0, pageSize: 1, totalPage: 3, resultCode: '0000'});
  expect(data!.rootArray!.map(goods => goods.label())).toEqual(['面粉 0件']);
  expect(data!.list).toBeUndefined();
});

test('a signed request signs the plain body and sends it encrypted', async () => {
  class ReqWithdraw extends service(PATH, {money: text}, ResultData, 'signed') {}
  const sign = jest.spyOn(host.module, 'getEncryptHeader');
  host.backEnd.reply(PATH, {});
  await new ReqWithdraw({money: '500.00'}).request();
  expect(sign).toHaveBeenCalledWith('{"money":"500.00"}');
  expect(host.sent(PATH)).toEqual([{money: '500.00'}]);
  expect(Object.keys(host.requests[0].headers)).toEqual([
    'whiteboxFlag',
    'reactNativeCode',
    'timestamp',
    'nonceStr',
    'signature',
    'udid',
  ]);
});

test('a GET carries its inputs in the address, behind a query that is already there', async () => {
  const exchange = jest.spyOn(host.module, 'httpReuest');
  host.backEnd.reply('weather', {});
  const request = new BaseRequest();
  request.url = 'https://weather.example/?key=1&path=';
  request.params = {city: '郑州', day: 2};
  await request.get('weather');
  expect(exchange.mock.calls[0].slice(0, 4)).toEqual([
    'https://weather.example/?key=1&path=weather&city=郑州&day=2',
    '',
    'GET',
    '',
  ]);
});

test('a request without parameters is reported and not sent', async () => {
  const reply = await new BaseRequest().post(PATH);
  expect(reply.isSuccess()).toBe(false);
  expect(host.requests).toEqual([]);
  expect(host.reports).toEqual([`接口${PATH}参数未定义，请定义参数`]);
  await expect(new BaseRequest().getList(PATH)).rejects.toContain(PATH);
});

test('the callback form ends its busy state before it hands over the result, also after a failure', async () => {
  host.faults.network = 'rejects';
  const events: unknown[] = [];
  await new Promise<void>(resolve => {
    new NativeHttpRequest(PATH).sendRequest2(
      ({code}) => resolve(void events.push(code)),
      busy => events.push(busy),
    );
  });
  expect(events).toEqual([true, false, -1]);
});

test('texts are texts, null says something where the record wants it, and one service has two paths', async () => {
  class Listening {
    static nullable = ['config'];
    config?: string | null = '';
    mode = '';
    count = 0;
  }
  class ReqListening extends service(
    ({isBatch}) => (isBatch ? 'test/batch' : 'test/single'),
    {isBatch: flag, ...texts('planId', 'remark')},
    Listening,
  ) {}
  host.backEnd.reply('test/batch', {config: null, mode: 1, count: 2});
  const form = {isBatch: true, remark: '加急', money: '12'};
  const {data} = await new ReqListening(form).request();
  expect(data).toMatchObject({config: null, mode: '1', count: 2});
  expect(host.sent('test/batch')).toEqual([{isBatch: true, remark: '加急'}]);
});
