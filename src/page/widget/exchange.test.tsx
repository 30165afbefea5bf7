/*
 * Checks how `send`, `waiting` and `leave` cope with answers that come late or fail, and with a
 * user who has moved on meanwhile. Three small pages stand in the mocked route table: one opens
 * the form, the form sends a request and then leaves, and the third loads records. The tests press
 * buttons as a user would, let the time of the late answer pass with `wait`, and then compare what
 * `host` has recorded with the screens that are open.
 */
import type {ComponentType} from 'react';
import {View} from 'react-native';
import {
  goBack,
  host,
  isWaiting,
  openScreen,
  pages,
  press,
  screen,
  wait,
} from '../../../host/testing/openScreen';
import {service, text} from '../../core/http/service';
import {ResultData} from '../../core/http/ResultData';
import type {ScreenProps} from '../../core/routes/RouteEntry';
import {BaseCommPage} from './BaseCommPage';
import {leave, send, waiting} from './exchange';
import {UIButton} from './UIButton';

const PATH = 'test/withdraw';

class ReqWithdraw extends service(PATH, {money: text}, ResultData) {}

class ReqRecords extends service('test/records', {}, ResultData) {}

class WithdrawPage extends BaseCommPage {
  submit = async () => {
    // Without a reply the method stops here, so an unknown outcome brings no toast and the form
    // stays open. A reply that refuses does go on: it shows its message and leaves as well.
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

/**
 * Jest moves `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`.
 */
const mockPages: Record<string, ComponentType<ScreenProps>> = {WalletPage, WithdrawPage, RecordPage};

jest.mock('../../core/RouteTable', () => ({
  RouteTable: ['WalletPage', 'WithdrawPage', 'RecordPage'].map(name => ({
    title: '',
    name,
    // Looked up when the route is opened, since the page classes may not exist yet when the
    // factory runs.
    component: () => mockPages[name],
  })),
}));

const sent = () => host.sent(PATH).length;
const reports = () => host.reports.filter(report => report.includes('"stack"'));

// The delay of 5000 ms gives a test time to close the overlay or change screens before the answer
// comes.
beforeEach(() => {
  host.backEnd.reply(PATH, {});
  host.faults.late = 5000;
});

const openForm = async () => {
  await openScreen('WalletPage');
  await press('去提现');
};

// Three presses fall within the 5000 ms of the first request, the last of them on a newly opened
// form. They must lead to one request and one toast, and the late answer must leave the new form
// open, as the next press needs its button.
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
  expect(host.toasts).toEqual(['提现成功']);
  expect(isWaiting()).toBe(false);
  await press('提现');
  expect(sent()).toBe(2);
  await wait(5000);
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
  expect(host.surface('dialog').content.text).toMatch(/无法确认.*请先查看相关记录/);
  expect(host.toasts).toEqual([]);
  expect(isWaiting()).toBe(false);
  expect(pages()).toEqual(['WalletPage', 'WithdrawPage']);
  expect(reports()).toHaveLength(1);

  await press('确定');
  // Ends the fault, and the reply is then set up again for the second try.
  host.reset();
  host.backEnd.reply(PATH, {});
  await press('提现');
  expect(host.toasts).toEqual(['提现成功']);
});

// In both cases the first `goBack` closes just the overlay. When the answer comes, the form is
// covered or gone, so `leave` must not close the screen that shows instead.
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
  // The message of `lost` is found in the page itself, while the host no longer shows a loading
  // indicator.
  screen.getByText('加载失败');
  expect(host.surfaces.map(({kind}) => kind)).toEqual(['toast']);
  expect(reports()).toHaveLength(2);
});
