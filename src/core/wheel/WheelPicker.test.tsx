/*
 * Drives the wheel picker from outside: `show` hands wheels to `WheelPicker`, the mounted
 * `WheelHost` draws them, and presses, accessibility actions and scroll events stand in for the
 * user. Time is faked because a wheel reports its rest only after a stretch of silence. What is
 * shown lives in the picker's module and outlasts a test, so it is hidden after each one.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {WheelHost} from './WheelHost';
import {WheelPicker, type Wheel} from './WheelPicker';

const metrics = {
  frame: {x: 0, y: 0, width: 390, height: 844},
  insets: {top: 0, right: 0, bottom: 0, left: 0},
};

const show = (wheel: Partial<Wheel>) => {
  let hide = () => {};
  act(() => {
    hide = WheelPicker.show({columns: [['普通货车', '半挂车', '冷藏车']], onConfirm: () => {}, ...wheel});
  });
  return hide;
};

beforeEach(() => {
  jest.useFakeTimers();
  render(<WheelHost />, {
    wrapper: ({children}) => <SafeAreaProvider initialMetrics={metrics}>{children}</SafeAreaProvider>,
  });
});

afterEach(() => {
  act(WheelPicker.hide);
  jest.useRealTimers();
});

test('wheels that took the place of others are not hidden along with those', () => {
  const hideFirst = show({title: '车型', selected: ['冷藏车']});
  const onConfirm = jest.fn();
  show({title: '挂车', onConfirm});
  // The first wheels have been replaced by now, so their function finds another opening in place
  // and must leave it alone.
  act(hideFirst);
  expect(WheelPicker.isShowing()).toBe(true);
  fireEvent.press(screen.getByText('确定'));
  expect(onConfirm.mock.calls).toEqual([[['普通货车']]]);
  expect(WheelPicker.isShowing()).toBe(false);
  expect(screen.queryByText('挂车')).toBeNull();
});

test('a screen reader steps from entry to entry and stops at the ends', () => {
  const onConfirm = jest.fn();
  show({onConfirm});
  const step = (actionName: string) =>
    fireEvent(screen.getByRole('adjustable'), 'accessibilityAction', {nativeEvent: {actionName}});
  // From row 0 the steps lead to 0, 1, 2, 2 and 1: the first and the fourth run into an end.
  ['decrement', 'increment', 'increment', 'increment', 'decrement'].forEach(step);
  expect(screen.getByRole('adjustable')).toHaveAccessibilityValue({text: '半挂车'});
  fireEvent.press(screen.getByText('确定'));
  expect(onConfirm.mock.calls).toEqual([[['半挂车']]]);
});

test('wheels are corrected when they have come to rest, not under the finger', () => {
  show({correct: ([entry]) => [entry === '冷藏车' ? '半挂车' : entry]});
  const wheel = screen.getByRole('adjustable');
  const list = screen.getByText('普通货车');
  fireEvent(list, 'scrollBeginDrag');
  // Two rows of 44 put the third entry into the marked row, the one that `correct` replaces.
  fireEvent.scroll(list, {nativeEvent: {contentOffset: {y: 2 * 44}}});
  act(() => jest.advanceTimersByTime(1000));
  // No rest is awaited while the finger holds the list, however much time passes.
  expect(wheel).toHaveAccessibilityValue({text: '普通货车'});
  fireEvent(list, 'scrollEndDrag');
  act(() => jest.advanceTimersByTime(1000));
  expect(wheel).toHaveAccessibilityValue({text: '半挂车'});
});
