/*
 * Pins down when a press of UIButton counts and how its disabled look is coloured. A press runs
 * with a delay, so the tests move a fake clock on by 300 ms before they look at the callback.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {UIButton} from './UIButton';

beforeEach(() => jest.useFakeTimers());

test('only taps on the enabled button count, whatever it is when the press runs', () => {
  const onPress = jest.fn();
  const button = (enabled: boolean) => <UIButton enabled={enabled} text="确认发货" onPress={onPress} />;
  const tap = () => fireEvent.press(screen.getByText('确认发货'));

  // Tapped while disabled: enabling the button before the delay ends must not revive the tap.
  const {rerender} = render(button(false));
  tap();
  rerender(button(true));
  jest.advanceTimersByTime(300);
  expect(onPress).not.toHaveBeenCalled();

  // The reverse: a tap on the enabled button still counts after it is disabled, as when a form
  // locks itself.
  tap();
  rerender(button(false));
  jest.advanceTimersByTime(300);
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('the disabled button is grey, unless its style sets a colour', () => {
  const {rerender} = render(<UIButton enabled={false} backgroundColor="red" text="提交" />);
  expect(screen.getByRole('button')).toHaveStyle({backgroundColor: '#CCCCCC', borderColor: '#CCCCCC'});

  // The style replaces only the ground; the border keeps the grey. The backgroundColor prop above
  // gives way to it entirely.
  rerender(<UIButton enabled={false} style={{backgroundColor: '#999'}} text="提交" />);
  expect(screen.getByRole('button')).toHaveStyle({backgroundColor: '#999', borderColor: '#CCCCCC'});
});

test('a greyed button looks disabled and still tells on a tap what is missing', () => {
  const onPress = jest.fn();
  render(<UIButton greyed text="提交" onPress={onPress} />);
  expect(screen.getByRole('button')).toHaveStyle({backgroundColor: '#CCCCCC'});
  fireEvent.press(screen.getByText('提交'));
  jest.advanceTimersByTime(300);
  expect(onPress).toHaveBeenCalledTimes(1);
});
