import {fireEvent} from '@testing-library/react-native';
import type {ComponentType} from 'react';
import {View} from 'react-native';
import {Failure, refuse} from '../../../../host/backEnd/reply';
import {
  goBack,
  host,
  isWaiting,
  openScreen,
  pages,
  press,
  screen,
  wait,
} from '../../../../host/testing/openScreen';
import {service, text} from '../../../core/http/service';
import {ResultData} from '../../../core/http/ResultData';
import type {ScreenProps} from '../../../core/navigation/RouteEntry';
import {BaseCommPage} from './BaseCommPage';
import {leave, send, waiting} from './exchange';
import {UIButton} from '../UIButton';

const PATH = 'test/withdraw';

class ReqWithdraw extends service(PATH, {money: text}, ResultData) {}

class ReqRecords extends service('test/records', {}, ResultData) {}

class WithdrawPage extends BaseCommPage {
  submit = async () => {
    const reply = await send('withdraw', () => new ReqWithdraw({money: '500.00'}).request());
    if (!reply) return;
    this._showToast(reply.isSuccess() ? '提现成功' : reply.getMsg());
    leave(this);
  };

  render() {
    return (
      <View>
        <UIButton text="提现" onPress={this.submit} />
        <UIButton text="提现记录" onPress={() => this._openPageWithParams('RecordPage')} />
      </View>
    );
  }
}

class RecordPage extends BaseCommPage {
  load = () => new ReqRecords().request();

  componentDidMount() {
    super.componentDidMount();
    waiting(this.load);
  }

  reload = () => waiting(this.load, {indicator: 'host', lost: () => this._showMsgDialog('加载失败')});

  render() {
    return (
      <View>
        <UIButton text="刷新" onPress={this.reload} />
        {this.initCommView()}
      </View>
    );
  }
}

class WalletPage extends BaseCommPage {
  render() {
    return <UIButton text="去提现" onPress={() => this._openPageWithParams('WithdrawPage')} />;
  }
}

const mockPages: Record<string, ComponentType<ScreenProps>> = {WalletPage, WithdrawPage, RecordPage};

jest.mock('../../../app/RouteTable', () => ({
  RouteTable: ['WalletPage', 'WithdrawPage', 'RecordPage'].map(name => ({
    title: '',
    name,
    component: () => mockPages[name],
  })),
}));

const STILL_RUNNING = '上一次操作还在处理中，本次操作未提交，请稍候。';
const LOOK_FIRST = '请先查看相关记录，确认没有成功后再重新操作。';

const sent = () => host.sent(PATH).length;
const reports = () => host.reports.filter(report => report.includes('"stack"'));

beforeEach(() => {
  host.backEnd.reply(PATH, {});
  host.faults.late = 5000;
});

const openForm = async () => {
  await openScreen('WalletPage');
  await press('去提现');
};

test('there is one exchange at a time, also after the overlay and the screen were closed', async () => {
  await openForm();
  await press('提现');
  await goBack();
  expect(isWaiting()).toBe(false);
  await press('提现');
  expect(isWaiting()).toBe(true);

  await goBack();
  await goBack();
  await press('去提现');
  await press('提现');
  expect(sent()).toBe(1);

  await wait(5000);
  expect(host.toasts).toEqual([STILL_RUNNING, STILL_RUNNING, '提现成功']);
  expect(isWaiting()).toBe(false);
  await press('提现');
  expect(sent()).toBe(2);
  await wait(5000);
});

test('a tap made before the answer came starts nothing after it', async () => {
  await openForm();
  await press('提现');
  await goBack();
  await wait(4800);
  fireEvent.press(screen.getByText('提现'));
  await wait(1000);
  expect(host.toasts).toEqual(['提现成功']);
  expect(sent()).toBe(1);
});

test('a host that never answers does not keep the user from going on', async () => {
  host.module.httpReuest = () => new Promise(() => {});
  await openForm();
  await press('提现');
  await goBack();
  await wait(110_000);
  await press('提现');
  expect(host.toasts).toEqual([STILL_RUNNING]);
  await goBack();
  await wait(10_000);
  await press('提现');
  expect(host.surface('dialog').content.text).toContain(LOOK_FIRST);
  await press('确定');

  host.reset();
  host.backEnd.reply(PATH, {});
  await press('提现');
  expect(host.toasts).toEqual(['提现成功']);
});

test.each([
  ['the connection breaks', () => (host.faults.network = 'rejects')],
  ['the answer cannot be read', () => (host.faults.network = 'garbage')],
  ['the answer has no code', () => (host.module.httpReuest = async () => '{}')],
  ['the answer has no data', () => (host.module.httpReuest = async () => '{"code":"200"}')],
])('when %s, the outcome counts as unknown, and another try is possible', async (_fault, fail) => {
  fail();
  await openForm();
  await press('提现');
  await wait(5000);
  expect(host.surface('dialog').content.text).toContain(LOOK_FIRST);
  expect(host.toasts).toEqual([]);
  expect(isWaiting()).toBe(false);
  expect(pages()).toEqual(['WalletPage', 'WithdrawPage']);
  expect(reports()).toHaveLength(1);

  await press('确定');
  host.reset();
  host.backEnd.reply(PATH, {});
  await press('提现');
  expect(host.toasts).toEqual(['提现成功']);
});

test.each([
  ['of the network', new Failure('-1', '连接失败，请重试'), `连接失败，请重试\n${LOOK_FIRST}`],
  ['of a gateway', new Failure('504', ''), `网络异常，暂时无法确认操作是否成功。${LOOK_FIRST}`],
  ['of the service', refuse('1111', '余额不足'), '余额不足'],
  ['of the service, told by the envelope', new Failure('OD023058', '账户已冻结'), '账户已冻结'],
])('a failure %s sends the user to his records unless it is certain', async (_where, reply, told) => {
  host.backEnd.reply(PATH, reply);
  await openForm();
  await press('提现');
  await wait(5000);
  expect(host.toasts).toEqual([told]);
});

test.each([
  ['stays on the next screen', async () => press('提现记录'), ['WalletPage', 'WithdrawPage', 'RecordPage']],
  ['stays on the screen before', async () => goBack(), ['WalletPage']],
])('a late success %s', async (_name, moveOn, shown) => {
  await openForm();
  await press('提现');
  await goBack();
  await moveOn();
  await wait(5000);
  expect(host.toasts).toEqual(['提现成功']);
  expect(pages()).toEqual(shown);
});

test('a load that brings nothing says so, and its indicator goes', async () => {
  host.faults.network = 'rejects';
  await openScreen('RecordPage');
  expect(isWaiting()).toBe(true);
  await wait(5000);
  expect(isWaiting()).toBe(false);
  expect(host.toasts).toEqual(['网络异常，请稍后重试！']);

  await press('刷新');
  host.surface('loading');
  await wait(5000);
  screen.getByText('加载失败');
  expect(host.surfaces.map(({kind}) => kind)).toEqual(['toast']);
  expect(reports()).toHaveLength(2);
});
