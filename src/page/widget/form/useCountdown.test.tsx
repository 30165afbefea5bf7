/*
 * Tests the countdown through a button that is locked from the start and a text that starts it on
 * a tap, with fake timers and a clock that jumps.
 */
import {render} from '@testing-library/react-native';
import {Text} from 'react-native';
import {press, screen, wait} from '../../../../host/testing/openScreen';
import {CountdownButton} from './CountdownButton';
import {useCountdown} from './useCountdown';

test('a locked button', async () => {
  const agree = jest.fn();
  render(<CountdownButton seconds={3} text="我知道了" onPress={agree} />);
  await press('我知道了(3s)');
  await wait(700);
  screen.getByText('我知道了(2s)');
  await wait(2000);
  expect(agree).not.toHaveBeenCalled();
  await press('我知道了');
  expect(agree).toHaveBeenCalledTimes(1);
});

const Resend = () => {
  const {left, start} = useCountdown();
  return <Text onPress={() => start(120)}>{left ? `${left}秒后重新获取` : '获取验证码'}</Text>;
};

test('the wait for another text message, on a phone that sleeps and sets its clock', async () => {
  render(<Resend />);
  await press('获取验证码');
  await wait(700);
  screen.getByText('119秒后重新获取');

  // The clock moves without firing timers. At the next tick 120 - 62 = 58 seconds remain by the
  // clock, fewer than 119 - 1, so 58 shows.
  jest.setSystemTime(Date.now() + 60_000);
  await wait(1000);
  screen.getByText('58秒后重新获取');
  jest.setSystemTime(Date.now() - 3_600_000);
  await wait(1000);
  screen.getByText('57秒后重新获取');

  // Starting again midway sets a new end, which replaces the running interval.
  await press('57秒后重新获取');
  await wait(700);
  screen.getByText('119秒后重新获取');
  await wait(119_000);
  screen.getByText('获取验证码');
  expect(jest.getTimerCount()).toBe(0);
});
