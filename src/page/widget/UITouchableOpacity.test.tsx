/*
 * Checks when a tap on the area turns into a press, and which handler that press calls. Fake
 * timers stand in for the clock, so a press runs only once a test has moved the time on by 300 ms.
 * `area` draws one area with the given handler, and drawing it again with another handler imitates
 * a screen that changes between tap and press.
 */
import {act, fireEvent, render, screen, userEvent} from '@testing-library/react-native';
import {useState} from 'react';
import {Text} from 'react-native';
import {taps} from '../../core/usePress';
import {UITouchableOpacity} from './UITouchableOpacity';

beforeEach(() => jest.useFakeTimers());

const area = (onPress: () => void) => (
  <UITouchableOpacity onPress={onPress}>
    <Text>抢单</Text>
  </UITouchableOpacity>
);
const tap = () => fireEvent.press(screen.getByText('抢单'));

test('hurried taps make one press, 300 ms after the last one, also when the screen redraws between them', () => {
  const before = jest.fn();
  const after = jest.fn();
  const {rerender} = render(area(before));
  tap();
  jest.advanceTimersByTime(200);
  rerender(area(after));
  tap();
  // The taps fall at 0 and 200 ms, so the press is due at 500; this stops at 499.
  jest.advanceTimersByTime(299);
  expect(after).not.toHaveBeenCalled();

  jest.advanceTimersByTime(1000);
  // A separate timer for the first tap would have called `before` at 300 ms.
  expect(before).not.toHaveBeenCalled();
  expect(after).toHaveBeenCalledTimes(1);
});

test('a tap counts even if its widget is gone before the press runs', () => {
  const onPress = jest.fn();
  const {unmount} = render(area(onPress));
  tap();
  unmount();
  jest.advanceTimersByTime(300);
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a tap means what stood there when the user tapped', () => {
  const tapped = jest.fn();
  const newcomer = jest.fn();
  const {rerender} = render(area(tapped));
  tap();
  rerender(area(newcomer));
  jest.advanceTimersByTime(300);
  expect(tapped).toHaveBeenCalledTimes(1);
  expect(newcomer).not.toHaveBeenCalled();
});

test('a tap counts from the moment the finger goes down: what appears after that was not seen', () => {
  const onPress = jest.fn(taps.handled);
  render(area(onPress));
  fireEvent(screen.getByText('抢单'), 'pressIn');
  // Read between finger down and tap, since `fireEvent.press` alone sends no `pressIn`. The press
  // must later return this same value, although it runs 300 ms after the tap.
  const whenAnswered = taps.latest();
  tap();
  jest.advanceTimersByTime(300);
  expect(onPress).toHaveReturnedWith(whenAnswered);
});

test('a user who taps a choice and the button below it at once confirms his choice', async () => {
  const confirm = jest.fn();
  const Sheet = () => {
    // Each choice builds on the `chosen` of its own render. If the press on 8元 were still waiting
    // when 10元 is tapped, the second would start from 5元 alone and 8元 would be lost.
    const [chosen, setChosen] = useState(['5元']);
    return (
      <>
        {['8元', '10元'].map(coupon => (
          <UITouchableOpacity key={coupon} onPress={() => setChosen([...chosen, coupon])}>
            <Text>{coupon}</Text>
          </UITouchableOpacity>
        ))}
        <UITouchableOpacity onPress={() => confirm(chosen)}>
          <Text>确定</Text>
        </UITouchableOpacity>
      </>
    );
  };
  render(<Sheet />);
  const user = userEvent.setup({advanceTimers: jest.advanceTimersByTime});
  for (const words of ['8元', '10元', '确定']) await user.press(screen.getByText(words));
  // No further tap follows the last one, so its press needs the full wait to run.
  act(() => jest.advanceTimersByTime(300));
  expect(confirm.mock.calls).toEqual([[['5元', '8元', '10元']]]);
});
