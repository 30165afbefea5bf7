/*
 * Runs the same checks on both title bars: going back, moving below the status bar, and counting
 * hurried taps once. Each test mounts a bar in a safe-area provider whose top inset starts at 0.
 * Fake timers let the tests decide how much time passes between taps.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import type {ReactElement} from 'react';
import {StyleSheet} from 'react-native';
import {type Metrics, SafeAreaProvider} from 'react-native-safe-area-context';
import {host} from '../../../../host/testing/host';
import {UITitleView} from './UITitleView';
import {UITitleWhiteView} from './UITitleWhiteView';

beforeEach(() => jest.useFakeTimers());

const metrics = (top: number): Metrics => ({
  frame: {x: 0, y: 0, width: 390, height: 844},
  insets: {top, right: 0, bottom: 0, left: 0},
});
const open = (bar: ReactElement) =>
  render(
    <SafeAreaProvider initialMetrics={metrics(0)} testID="window">
      {bar}
    </SafeAreaProvider>,
  );

/**
 * The clock stands still between the two presses, so the second is a hurried one. The 300 ms
 * afterwards run out before the next pair of taps begins.
 */
const tapTwice = (text: string) => {
  fireEvent.press(screen.getByText(text));
  fireEvent.press(screen.getByText(text));
  jest.advanceTimersByTime(300);
};

describe.each([
  ['UITitleView', UITitleView],
  ['UITitleWhiteView', UITitleWhiteView],
])('%s', (_name, Bar) => {
  test('the back area leaves the only screen', () => {
    open(<Bar title="抢单" />);
    tapTwice('返回');
    expect(host.closed).toBe(true);
  });

  test('it moves below the status bar once the phone has told how high that is', () => {
    open(<Bar title="抢单" />);
    const phone = screen.getByTestId('window');
    // Looks through the whole tree for a flattened `paddingTop` of 32, so it does not matter which
    // view carries the padding.
    const isBelow = () =>
      phone.findAll(({props}) => StyleSheet.flatten(props.style)?.paddingTop === 32).length > 0;
    expect(isBelow()).toBe(false);
    // Plays the native inset event by hand. `act` lets the bar render with the new inset before
    // the next check reads the tree.
    act(() => phone.props.onInsetsChange({nativeEvent: metrics(32)}));
    expect(isBelow()).toBe(true);
  });

  test('a screen with its own way back stays, and hurried taps count once on both sides', () => {
    const clickBack = jest.fn();
    const clickRight = jest.fn();
    open(<Bar clickBack={clickBack} clickRight={clickRight} rightText="客服" title="抢单" />);
    tapTwice('返回');
    tapTwice('客服');
    expect(clickBack).toHaveBeenCalledTimes(1);
    expect(clickRight).toHaveBeenCalledTimes(1);
    expect(host.closed).toBe(false);
  });
});
