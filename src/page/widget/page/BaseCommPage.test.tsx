/*
 * Drives `BaseCommPage` through a small form whose button runs whatever action the test has put
 * into `start`. The action gets the page itself, so a test can show dialogs or open other screens
 * from within a mounted page, then press, go back and look at the screen, the page stack and the
 * host's reports. Many cases are about timing: taps that come too fast, dialogs that replace each
 * other, and answers that must count once. The last test does the same through a `BaseServerDto`,
 * with and without a page.
 */
import {act, fireEvent} from '@testing-library/react-native';
import type {ComponentType} from 'react';
import {Text, TextInput, View} from 'react-native';
import {
  goBack,
  host,
  openScreen,
  pageData,
  pages,
  press,
  screen,
  type,
  wait,
} from '../../../../host/testing/openScreen';
import type {ScreenProps} from '../../../core/navigation/RouteEntry';
import {BaseCommPage} from './BaseCommPage';
import {BaseServerDto} from './BaseServerDto';
import {DialogBuilder} from './DialogBuilder';
import {DialogViewBuilder} from './DialogViewBuilder';
import {UIButton} from '../UIButton';

/** What the button of the form does in the test. */
let start: (page: FormPage) => unknown;

/**
 * `start` is read at the press and not at render, so a test may set it before or after the form
 * opens. The typed weight lives in the page's state, which shows whether a dialog has disturbed
 * the form.
 */
class FormPage extends BaseCommPage<{weight: string}> {
  state = {weight: ''};

  render() {
    return (
      <View>
        <TextInput
          placeholder="请输入吨位"
          value={this.state.weight}
          onChangeText={weight => this.setState({weight})}
        />
        <UIButton text="提交" onPress={() => start(this)} />
        {this.initCommView()}
      </View>
    );
  }
}

class OrderCarListPage extends BaseCommPage {
  params = this.getParams<{orderId?: string}>();

  render() {
    return (
      <View>
        <Text>{`选择车辆 ${this.params.orderId}`}</Text>
        <UIButton text="苏E88888" onPress={() => this._setResultGoBack('苏E88888')} />
      </View>
    );
  }
}

/**
 * The prefix `mock` is needed: Jest lifts `jest.mock` above the imports and lets its factory use
 * outer variables only with such a name. Two routes share one class, since their tests need only
 * the route name to differ.
 */
const mockPages: Record<string, ComponentType<ScreenProps>> = {
  FormPage,
  OrderCarListPage,
  SettingPayPasswordThree: OrderCarListPage,
};

jest.mock('../../../app/RouteTable', () => ({
  RouteTable: ['FormPage', 'OrderCarListPage', 'SettingPayPasswordThree'].map(name => ({
    title: '',
    name,
    // Looked up when the component is asked for. Read directly in the factory, `mockPages` could
    // still be uninitialised, as the imports run first.
    component: () => mockPages[name],
  })),
}));

/**
 * Fields that are not given keep the defaults of `DialogBuilder`.
 */
const dialog = (fields: Partial<DialogBuilder>) => Object.assign(new DialogBuilder(), fields);

/** Opens the form, and does with it what `action` says. */
const submit = async (action: typeof start) => {
  start = action;
  await openScreen('FormPage', {orderId: '1'});
  await press('提交');
};

describe('message dialog', () => {
  test('a notice closes by the back key, and the form keeps what was typed', async () => {
    start = page => page._showMsgDialog('请填写装货吨位');
    await openScreen('FormPage');
    await type('请输入吨位', '31.5');
    await press('提交');
    screen.getByText('提示');
    screen.getByText('请填写装货吨位');
    expect(screen.queryByText('取消')).toBeNull();

    // The back key is spent on the dialog: the form stays the only page and is not left.
    await goBack();
    expect(screen.queryByText('请填写装货吨位')).toBeNull();
    screen.getByDisplayValue('31.5');
    expect(pages()).toEqual(['FormPage']);
  });

  test('a failure without a message still says something', async () => {
    await submit(page => page._showMsgDialog(undefined));
    screen.getByText('操作失败，请稍后重试！');
  });

  test('one that must be answered stays up until a button closes it', async () => {
    const onOkEvent = jest.fn();
    await submit(page => page._showDialog(dialog({msg: '确认抢单？', canBack: false, onOkEvent})));
    await goBack();
    // The backdrop is hidden from accessibility, so the query finds it only with this option.
    await press(screen.getByTestId('modalBackdrop', {includeHiddenElements: true}));
    screen.getByText('确认抢单？');

    await press('确定');
    expect(screen.queryByText('确认抢单？')).toBeNull();
    expect(onOkEvent).toHaveBeenCalledTimes(1);
  });

  // The taps come at about 0, 200 and 300 ms. The first one answers the question and brings up
  // `next`; the others must neither pay in the new dialog nor cancel the old one.
  test('hurried taps answer once, and the next dialog waits for its own answer', async () => {
    const pay = jest.fn();
    const cancel = jest.fn();
    const next = dialog({msg: '需支付保证金', onOkEvent: pay});
    await submit(page =>
      page._showDialog(
        dialog({msg: '确认抢单？', onCancelEvent: cancel, onOkEvent: () => page._showDialog(next)}),
      ),
    );
    fireEvent.press(screen.getByText('确定'));
    await wait(200);
    fireEvent.press(screen.getByText('确定'));
    await wait(100);
    fireEvent.press(screen.getByText('取消'));
    await wait(1000);
    screen.getByText('需支付保证金');
    expect(pay).not.toHaveBeenCalled();
    expect(cancel).not.toHaveBeenCalled();
  });

  test('a slip of the thumb beside it does not take back the answer', async () => {
    const answer = jest.fn();
    await submit(page => page.ask({msg: '确认抢单？', cancel: '取消'}).then(answer));
    // Found before the answer, because the backdrop may be gone once the dialog closes. The tap on
    // it then arrives after the answer was given, and the promise must still yield true.
    const beside = screen.getByTestId('modalBackdrop', {includeHiddenElements: true});
    fireEvent.press(screen.getByText('确定'));
    fireEvent(beside, 'pressIn');
    fireEvent.press(beside);
    await wait(1000);
    expect(answer).toHaveBeenCalledWith(true);
  });

  test('a late notice takes the place of a question without taking over its tap', async () => {
    const agree = jest.fn();
    const close = jest.fn();
    await submit(page => {
      page._showDialog(dialog({msg: '确认抢单？', onOkEvent: agree}));
      // The notice comes 200 ms after the question and has a button with the same text, so a tap
      // meant for one could land on the other. Neither event may run.
      setTimeout(() => page._showDialog(dialog({msg: '该货源已被他人摘单', onOkEvent: close})), 200);
    });
    await press('确定');
    await wait(1000);
    screen.getByText('该货源已被他人摘单');
    expect(screen.queryByText('确认抢单？')).toBeNull();
    expect([agree, close].flatMap(event => event.mock.calls)).toEqual([]);
  });

  test('an event that fails is reported and leaves the screen working', async () => {
    await submit(page =>
      page.showDialogFromParams({
        msg: '确认抢单？',
        rightOnClick: () => {
          throw new Error('no order');
        },
      }),
    );
    await press('确定');
    // Opening a screen with parameters can write a report of its own, so the failure is picked out
    // by its text.
    expect(host.reports.filter(report => report.includes('no order'))).toHaveLength(1);
    await press('提交');
    screen.getByText('确认抢单？');
  });
});

// `onDismiss` runs in the same press as the showing, before React has rendered the dialog. It must
// not appear afterwards.
test('a dialog may close as soon as it was shown', async () => {
  await submit(page => {
    const view = new DialogViewBuilder(() => <Text>正在核对</Text>);
    page._showViewDialog(view);
    view.onDismiss();
  });
  expect(screen.queryByText('正在核对')).toBeNull();
});

test('a dialog that draws itself stands beside a message and closes from its content', async () => {
  const view = new DialogViewBuilder();
  view.canBack = false;
  view.views = <TextInput placeholder="请输入车牌号" />;
  await submit(page => {
    page._showViewDialog(view);
    page._showMsgDialog('请核对车牌号');
  });
  // Closes the message first, so that the back key then meets the dialog with `canBack` false,
  // which has to stay.
  await press('确定');
  await goBack();
  screen.getByPlaceholderText('请输入车牌号');
  act(() => view.onDismiss());
  expect(screen.queryByPlaceholderText('请输入车牌号')).toBeNull();
});

describe('the notice of a yard', () => {
  const pick = jest.fn();

  beforeEach(async () => {
    pick.mockReset();
    await submit(page => page.showTarvoPrivacyDialog('进场须戴安全帽', pick));
    screen.getByText('进场须戴安全帽');
  });

  test('agreeing closes it and goes on', async () => {
    await press('同意并摘单');
    expect(screen.queryByText('进场须戴安全帽')).toBeNull();
    // `pick` follows a little after the dialog has closed, not in the press itself.
    expect(pick).not.toHaveBeenCalled();
    await wait(100);
    expect(pick).toHaveBeenCalledTimes(1);
  });

  // The second tap comes about 100 ms after the refusal, when the button may still be on the
  // screen. The long wait would reveal a delayed `pick`.
  test('a refusal holds, even when a tap on the other button follows at once', async () => {
    fireEvent.press(screen.getByText('放弃摘单'));
    await wait(100);
    await press('同意并摘单');
    await wait(1000);
    expect(screen.queryByText('进场须戴安全帽')).toBeNull();
    expect(pick).not.toHaveBeenCalled();
  });
});

describe('other screens', () => {
  test('the opened screen gets its parameters and hands its result back', async () => {
    const params = {orderId: '102506120831045'};
    const choose = jest.fn();
    await submit(page => page._openPageWithCallBackAndParams('OrderCarListPage', params, choose));
    screen.getByText('选择车辆 102506120831045');
    // `toBe` asks for the very object that was handed over, not an equal one.
    expect(pageData()).toBe(params);

    await press('苏E88888');
    expect(choose).toHaveBeenCalledWith('苏E88888');
    expect(pages()).toEqual(['FormPage']);
  });

  // The second screen gets no parameters of its own, so it falls back on the data the form was
  // started with. Single quotes are accepted as well as proper JSON. A bare number holds no
  // `orderId`, hence "undefined" in the title.
  test.each([
    ['{"orderId":"2"}', '选择车辆 2'],
    ["{'orderId':'3'}", '选择车辆 3'],
    ['6600120470183', '选择车辆 undefined'],
    ['', '选择车辆 undefined'],
  ])('a screen opened without parameters reads the start data %s', async (data, title) => {
    start = page => page._openPageWithParams('OrderCarListPage');
    await openScreen('FormPage', data);
    await press('提交');
    screen.getByText(title);
  });

  test('a screen can be replaced beneath others, and once it is closed nothing is replaced in its stead', async () => {
    let form: BaseCommPage | undefined;
    // Kept so that the test can still call the page after it was replaced. The first call swaps it
    // beneath the open list; the second comes from a page no longer on the stack and must leave
    // the others alone.
    await submit(page => {
      form = page;
      page._openPageWithParams('OrderCarListPage', {orderId: '1'});
    });
    await act(() => form?._openPageExit('SettingPayPasswordThree'));
    expect(pages()).toEqual(['SettingPayPasswordThree', 'OrderCarListPage']);
    await act(() => form?._openPageExit('SettingPayPasswordThree'));
    expect(pages()).toEqual(['SettingPayPasswordThree', 'OrderCarListPage']);
  });

  test('the log keeps the parameters, but no pay password', async () => {
    await openScreen('SettingPayPasswordThree', {orderId: '4', code: '135790', token: 'secret'});
    // Compared whole, so it shows that `token` is left out along with `code`, and that nothing
    // else was reported.
    expect(host.reports).toEqual(['页面传参:{"orderId":"4"}']);
  });
});

test('a controller takes its overlay down before it speaks, and is silent without a screen', async () => {
  // `submit` passes the page to `run`; the call at the end passes none, and the same steps must
  // then go by without an error.
  const run = (page?: BaseCommPage) => {
    const controller = new BaseServerDto(page);
    controller.showWaitDialog();
    controller.showDialog({
      message: '余额不足',
      hideCancel: true,
      cancelable: false,
      okAction: controller.goBack,
    });
  };
  await submit(run);
  expect(screen.queryByTestId('waitLoading')).toBeNull();
  // With `cancelable` false the back key leaves the message standing. Only its button runs
  // `goBack`, which closes the sole page and empties the stack.
  await goBack();
  screen.getByText('余额不足');
  await press('确定');
  expect(pages()).toEqual([]);

  expect(() => run()).not.toThrow();
});
