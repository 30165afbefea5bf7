/*
 * Mounts the dialog host by itself and drives it as other code does: a builder's `show` reaches
 * the host through the shared ref, and buttons are found by their labels. Timers are fake, so each
 * test decides how much time passes between taps.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {DialogNewBuilder} from './DialogNewBuilder';
import {UIDialogHost} from './UIDialogHost';

const show = (builder: DialogNewBuilder) => act(() => builder.show());
const press = (label: string) => {
  fireEvent.press(screen.getByText(label));
  // Lets the time after a tap run out, so that the next press counts as a new one.
  act(() => jest.advanceTimersByTime(300));
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// Stands outside the group below, whose `beforeEach` mounts the host and so fills the ref.
test('without the screens there is no dialog', () => {
  expect(new DialogNewBuilder().show()).toBeUndefined();
});

describe('a dialog', () => {
  beforeEach(() => void render(<UIDialogHost />));

  test.each(['取消', '确定'])('with a message alone is closed by "%s"', label => {
    const dismiss = jest.fn();
    show(new DialogNewBuilder().setMsg('运单已取消').setDismiss(dismiss));
    screen.getByText('温馨提示');
    screen.getByText('运单已取消');
    press(label);
    expect(screen.queryByText('运单已取消')).toBeNull();
    expect(dismiss).not.toHaveBeenCalled();
  });

  test('stays open until the handler of a button closes it', () => {
    const rightOnClick = jest.fn();
    show(new DialogNewBuilder().setModel(1).setRightTxt('我知道了').setRightOnClick(rightOnClick));
    expect(screen.queryByText('取消')).toBeNull();
    press('我知道了');
    // The handler gets the dialog's handle as its first argument. Nothing else closes the dialog
    // here.
    const [[dialog]] = rightOnClick.mock.calls;
    screen.getByText('我知道了');
    act(() => dialog.dismiss());
    expect(screen.queryByText('我知道了')).toBeNull();
  });

  test.each([true, false])('is left by the back key and by a tap beside it: %s', cancel => {
    const dismiss = jest.fn();
    const builder = new DialogNewBuilder().setMsg('超出限制').setCancel(cancel).setDismiss(dismiss);
    // The event rises from the text to the nearest ancestor that handles it, here the layer's
    // `onRequestClose`.
    const ways = [
      () => fireEvent(screen.getByText('超出限制'), 'requestClose'),
      () => fireEvent.press(screen.getByTestId('modalBackdrop')),
    ];
    // The same builder is shown for both ways. With `cancel` true each way closes it and calls
    // `dismiss`, twice in all; with false it stays up and `dismiss` is never called.
    for (const leave of ways) {
      show(builder);
      leave();
      expect(screen.queryByText('超出限制') === null).toBe(cancel);
    }
    expect(dismiss).toHaveBeenCalledTimes(cancel ? 2 : 0);
  });

  test('gives way to a later one, also to the same one after a change', () => {
    const first = new DialogNewBuilder().setMsg('第一');
    show(first);
    // It is the same object with another message, so the host can't tell the change by the
    // builder's identity.
    show(first.setMsg('第二'));
    screen.getByText('第二');
    show(new DialogNewBuilder().setMsg('第三').setViews(<Text>自定义</Text>));
    screen.getByText('自定义');
    // Finds both 第二 and 第三: the earlier dialog is gone, and `views` stands in place of the
    // message.
    expect(screen.queryByText(/第/)).toBeNull();
  });

  test('is answered once: a hurried second tap does not answer the next one', () => {
    const pay = jest.fn();
    const next = () => new DialogNewBuilder().setMsg('支付500元？').setRightOnClick(pay).show();
    show(new DialogNewBuilder().setMsg('接单').setRightOnClick(next));
    fireEvent.press(screen.getByText('确定'));
    act(() => jest.advanceTimersByTime(200));
    // Comes 200 ms after the first tap. Both dialogs have a button 确定, so this tap could reach
    // `pay` if it counted.
    press('确定');
    screen.getByText('支付500元？');
    expect(pay).not.toHaveBeenCalled();
  });
});
