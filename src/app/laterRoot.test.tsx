/*
 * Renders a second App root above an open form, as the host does, and checks which root gets the
 * toasts, questions, overlays, wheels and events. The form is a small page made here, whose
 * buttons each start a Run with other steps. Before each test it is opened and answers are set to
 * come late, so that a test can press, open the second root and let the answer arrive meanwhile.
 */
import {act, render} from '@testing-library/react-native';
import {View} from 'react-native';
import {goBack, host, openScreen, pages, press, run, screen, wait} from '../../host/testing/openScreen';
import {EventBus} from '../core/EventBus';
import {ResultData} from '../core/http/ResultData';
import {service, text} from '../core/http/service';
import {WheelPicker} from '../core/wheel/WheelPicker';
import {BaseCommPage} from '../page/widget/page/BaseCommPage';
import {leave} from '../page/widget/page/exchange';
import {hearOnTop} from '../page/widget/page/hearOnTop';
import {Run, type Step} from '../page/widget/page/Run';
import {whenBack} from '../page/widget/page/whenBack';
import {UIButton} from '../page/widget/UIButton';
import {App} from './App';

class ReqWithdraw extends service('test/withdraw', {money: text}, ResultData) {}

const withdraw: Step = async run => {
  // A falsy result makes the step answer false, and accept is never reached, so no success is
  // told.
  const done = await run.submit(new ReqWithdraw({money: '500.00'}));
  // Takes the page from the run that it is given, so it closes the form and not whatever is on
  // top.
  const closed: Step = ({page}) => {
    leave(page);
    return true;
  };
  return Boolean(done) && run.accept('提现成功', [closed]);
};

const allowed: Step = async run => Boolean(await run.load(new ReqWithdraw({money: '0'})));
const confirmed: Step = run => run.ask({msg: '确定提现吗？', cancel: '再想想'});

/** The user is on a screen of the host. */
let comeBack = (_isAllowed: boolean) => {};
/**
 * The promise stays open until a test calls comeBack; comeBack(true) lets the next step of the run
 * begin.
 */
const allowedByHost: Step = run =>
  run.askBy(() => new Promise<boolean>(resolve => (comeBack = resolve))).then(Boolean);

const refresh = jest.fn();
const hear = jest.fn();

class WithdrawalPage extends BaseCommPage {
  componentDidMount() {
    super.componentDidMount();
    this.whenLeft(whenBack(this.props.navigation, refresh));
    this.whenLeft(hearOnTop(this.props.navigation, 'chosen', hear));
  }

  render() {
    return (
      <View>
        <UIButton text="提现" onPress={() => Run.start(this, 'withdraw', [withdraw])} />
        <UIButton text="核对后提现" onPress={() => Run.start(this, 'withdraw', [allowed, confirmed])} />
        <UIButton text="授权后提现" onPress={() => Run.start(this, 'withdraw', [allowedByHost, withdraw])} />
        {this.initCommView()}
      </View>
    );
  }
}

/**
 * The name must begin with "mock": jest lifts jest.mock above the imports, and its factory may
 * refer only to outer variables named so.
 */
const mockPages: Record<string, unknown> = {WithdrawalPage, HelpPage: () => null};

jest.mock('./RouteTable', () => ({
  RouteTable: ['WithdrawalPage', 'HelpPage'].map(name => ({
    title: '',
    name,
    // Looked up when the component is asked for, since the factory can run before mockPages has
    // its value.
    component: () => mockPages[name],
  })),
}));

/** The host opens it above the form, while an answer is on its way there. */
const openLater = async () => {
  const later = render(<App page="HelpPage" />);
  // As long as the delay of the answers, so what was pressed just before is answered while
  // HelpPage is on top.
  await wait(5000);
  return later;
};

beforeEach(async () => {
  host.backEnd.reply('test/withdraw', {});
  host.faults.late = 5000;
  await openScreen('WithdrawalPage');
});

test('a success that comes while the host has other screens above the form is told there, and closes only the form', async () => {
  await press('提现');
  const later = await openLater();
  expect(host.toasts).toEqual(['提现成功']);
  expect(pages()).toEqual(['HelpPage']);
  later.unmount();
  expect(host.closed).toBe(true);
});

test('neither the wait overlay of a press nor open wheels cover the screens that the host opens above the form', async () => {
  const onHide = jest.fn();
  await press('提现');
  await run('open wheels', () =>
    WheelPicker.show({title: '请选择时间', columns: [['08:00']], onConfirm: () => {}, onHide}),
  );
  // Both must be there first, or their absence from the second root would prove nothing.
  expect(screen.queryByTestId('waitLoading')).not.toBeNull();
  screen.getByText('请选择时间');
  const later = render(<App page="HelpPage" />);
  // Only 1000 ms against a delay of 5000, so the overlay is not missing merely because the answer
  // has come.
  await wait(1000);
  expect(later.queryByTestId('waitLoading')).toBeNull();
  expect(later.queryByText('请选择时间')).toBeNull();
  // Their row can open them again.
  expect(onHide).toHaveBeenCalled();
});

test('a question that comes while the host has other screens above the form waits until they are gone', async () => {
  // Taken before the second root is rendered, so that the query stays with the form's root.
  const {queryByText} = screen;
  await press('核对后提现');
  const later = await openLater();
  expect(queryByText('确定提现吗？')).toBeNull();
  later.unmount();
  // No time passes, only what is already due runs: the question must follow at once when the other
  // root is gone.
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(queryByText('确定提现吗？')).not.toBeNull();
});

test('a user who comes back to the form through other screens of the host goes on where he was', async () => {
  await press('授权后提现');
  const later = await openLater();
  await goBack();
  host.closed = false;
  later.unmount();
  await act(async () => comeBack(true));
  expect(host.sent('test/withdraw')).toHaveLength(1);
});

test('a screen hears that the user is back from those that the host had above it, and not that it opens', async () => {
  const later = render(<App page="WithdrawalPage" />);
  await wait(1000);
  expect(refresh).not.toHaveBeenCalled();
  later.unmount();
  // Both roots show the same page and share this mock, so one call in all means that the upper
  // page adds none.
  expect(refresh).toHaveBeenCalledTimes(1);
});

test('what the user chooses in the screens above is not heard beneath', async () => {
  const later = await openLater();
  EventBus.getInstance().fireEvent('chosen', 'above');
  later.unmount();
  EventBus.getInstance().fireEvent('chosen', 'here');
  // The event fired while the form was covered is dropped, not kept for later.
  expect(hear.mock.calls).toEqual([['here']]);
});
