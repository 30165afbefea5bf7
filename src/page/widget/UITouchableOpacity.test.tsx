import {fireEvent, render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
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
  jest.advanceTimersByTime(299);
  expect(after).not.toHaveBeenCalled();

  jest.advanceTimersByTime(1000);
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
