/*
 * Plays the notices against fraud through two small screens, from the reply of the back end to
 * what the user ends up with. Each test sets the reply before it opens a screen, since the notice
 * is asked for as the screen is drawn. The callbacks of the screens only show toasts, so
 * `accepted` and `left` in `host.toasts` tell which way the user went. Waits stand for the reading
 * time that keeps the buttons shut.
 */
import {fireEvent} from '@testing-library/react-native';
import {View} from 'react-native';
import {goBack, host, openScreen, pages, press, screen, wait} from '../../../../host/testing/openScreen';
import type {ScreenProps} from '../../../core/navigation/RouteEntry';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {Method} from '../../../core/Method';
import {AntiDraudDialog, type AntiDraudDialogProps} from './AntiDraudDialog';
import {PickAntiDraudAction} from './PickAntiDraudAction';

const NOTICE = 'oms-app/order/common/antiFraudNotice';
const CHOICE = 'oms-app/order/common/addRiskDriverOperationHistory';
const CONFIRM = '同意我已确认该地址';

const mockPages = {
  // Passes no `onFinish`, so leaving the notice closes the screen itself, which shows in
  // `pages()`.
  PickPage: (props: ScreenProps) => (
    <View>
      <AntiDraudDialog
        {...RouterUtils.getParams<AntiDraudDialogProps>(props)}
        onClose={() => Method.showToast('accepted')}
      />
    </View>
  ),
  // Passes its own `onFinish`, so leaving shows as the toast `left` and the screen stays.
  AssignPage: () => (
    <PickAntiDraudAction
      orderId="7"
      selectNode="3"
      setId="70"
      onClose={() => Method.showToast('accepted')}
      onFinish={() => Method.showToast('left')}
    />
  ),
};

// Jest lifts this call above the constants, and its factory may only use outer names that start
// with `mock`.
jest.mock('../../../app/RouteTable', () => ({
  RouteTable: ['PickPage', 'AssignPage'].map(name => ({
    title: '',
    name,
    // Looked up in a function, because `mockPages` has no value yet if the factory runs before
    // that constant is set.
    component: () => mockPages[name as keyof typeof mockPages],
  })),
}));

/**
 * One flag is the number 1 and the others are strings: the comparison has to take both forms.
 */
const addressList = [
  {addressStr: '合肥市肥东县撮镇镇合马路', trueFlag: '0'},
  {addressStr: '南京市江宁区将军大道129号', trueFlag: 1},
  {addressStr: '苏州市工业园区葑亭大道668号', trueFlag: '0'},
  {addressStr: '邯郸市永年区标准件大道16号', trueFlag: '0'},
];

/**
 * Joins event and table id of each record, so one list checks what was recorded and in which
 * order.
 */
const usage = () =>
  host
    .called('UITrackingPostAction.onEvent')
    .map(([record]) => record as {event: string; tableId: string})
    .map(({event, tableId}) => `${event} ${tableId}`);

test('the driver reads, chooses the real address and goes on', async () => {
  // The screen's own `goodsSource` is empty, so the "4" of this reply counts and brings the
  // wording about one of several places.
  host.backEnd.reply(NOTICE, {alertFlag: 2, goodsSource: '4', addressList});
  await openScreen('PickPage', {orderId: '7', selectNode: '2', goodsSource: ''});
  screen.getByText('请您选择该运单的其中一个实际卸货地址');
  // Going back must not close the notice: the steps below still find its buttons.
  await goBack();

  await press(`${CONFIRM}(5s)`);
  await wait(5000);
  await press(CONFIRM);
  expect(host.toasts).toEqual(['请选择地址！']);

  // The second tap replaces the first, so only B, the real address, is sent.
  await press('D');
  await press('B');
  await press(CONFIRM);
  expect(host.sent(NOTICE)).toEqual([{orderId: '7'}]);
  expect(host.sent(CHOICE)).toEqual([
    {orderId: '7', selectState: 1, selectNode: '2', selectAddress: '南京市江宁区将军大道129号'},
  ]);
  expect(host.toasts).toEqual(['请选择地址！', 'accepted']);
  expect(screen.queryByText('防诈骗提示')).toBeNull();
  // The press without a chosen address is recorded too, hence `yjy_fzpts_ty` twice.
  expect(usage()).toEqual([
    'view yjy_fzpts',
    'click yjy_fzpts_ty',
    'click yjy_fzpts_c',
    'click yjy_fzpts_b',
    'click yjy_fzpts_ty',
    'duration yjy_fzpts',
  ]);
});

test('a wrong address ends the pick, even when the choice cannot be recorded', async () => {
  host.backEnd.reply(NOTICE, {alertFlag: '2', addressList});
  await openScreen('PickPage', {orderId: '7', selectNode: '5'});
  // Set only after the notice has arrived, so it is the record of the choice that fails and not
  // the question whether a notice is due.
  host.faults.network = 'rejects';
  await wait(5000);
  await press('A');
  await press(CONFIRM);
  await goBack();
  await press('点击联系在线客服');
  expect(host.called('openLineServer')).toHaveLength(1);
  await press('我知道了');
  // No `onFinish` was given, so the button of the mismatch dialog closes the screen; the empty
  // toasts show that the order was not accepted.
  expect(pages()).toEqual([]);
  expect(host.toasts).toEqual([]);
  expect(usage()).toEqual([]);
});

test.each(['PickPage', 'AssignPage'])(
  '%s: the plain notice can be accepted after six seconds',
  async page => {
    host.backEnd.reply(NOTICE, {alertFlag: '1'});
    await openScreen(page);
    // The countdown starts at 6 and the clock shows one less: after four seconds 2 are left, which
    // reads "01".
    await wait(4000);
    screen.getByText('01');
    // At 5.5 seconds the clock has gone but 1 is still left, so the first press does nothing. The
    // one at six seconds counts.
    await wait(1500);
    await press('我已知晓');
    expect(host.toasts).toEqual([]);
    await wait(500);
    await press('我已知晓');
    expect(host.toasts).toEqual(['accepted']);
    expect(screen.queryByText('防诈骗提示')).toBeNull();
  },
);

test.each([
  ['none is due', () => host.backEnd.reply(NOTICE, {alertFlag: ''})],
  ['the back end refuses', () => host.backEnd.reply(NOTICE, {resultCode: '1111', alertFlag: '1'})],
  ['no answer comes', () => (host.faults.network = 'rejects')],
])('there is no notice when %s', async (_case, prepare) => {
  prepare();
  await openScreen('PickPage', {orderId: '7'});
  // Longer than either reading time. The empty toasts also show that `onClose` does not run by
  // itself when there was no notice to accept.
  await wait(6000);
  expect(screen.queryByText(/防诈骗|谨防/)).toBeNull();
  expect(host.toasts).toEqual([]);
});

// The last case taps A before it goes back: a mere selection decides nothing until it is
// confirmed.
test.each([
  ['the real address', 'B', [CONFIRM], 'accepted'],
  ['a wrong address', 'C', [CONFIRM, '我知道了'], 'left'],
  ['nothing', 'A', ['返回我再看看地址'], 'left'],
])('an owner who assigns an order confirms %s', async (_name, letter, buttons, outcome) => {
  host.backEnd.reply(NOTICE, {alertFlag: '2', addressList});
  await openScreen('AssignPage');
  screen.getByText('栖木衡远风险提示');
  await wait(5000);
  await press(letter);
  for (const button of buttons) await press(button);
  expect(host.sent(NOTICE)).toEqual([{orderId: '7', setId: '70'}]);
  expect(host.toasts).toEqual([outcome]);
  expect(screen.queryByText('栖木衡远风险提示')).toBeNull();
});

test('of two buttons tapped in a hurry only the first counts', async () => {
  host.backEnd.reply(NOTICE, {alertFlag: '2', addressList});
  await openScreen('AssignPage');
  await wait(5000);
  await press('B');
  // Looked up before the first press, so that both presses follow each other without a wait, even
  // if the notice is already closing.
  const confirm = screen.getByText(CONFIRM);
  fireEvent.press(screen.getByText('返回我再看看地址'));
  fireEvent.press(confirm);
  await wait(300);
  expect(host.toasts).toEqual(['left']);
  // The second press stops at `isAnswered` before the choice is sent.
  expect(host.sent(CHOICE)).toEqual([]);
});

// Flag "2" without a list still brings the address notice, and confirming accepts it without
// asking for an address.
test('without addresses there is nothing to choose', async () => {
  host.backEnd.reply(NOTICE, {alertFlag: '2'});
  await openScreen('AssignPage');
  expect(screen.queryByText('请选择')).toBeNull();
  await wait(5000);
  await press(CONFIRM);
  expect(host.toasts).toEqual(['accepted']);
  expect(host.sent(CHOICE)).toEqual([]);
});
