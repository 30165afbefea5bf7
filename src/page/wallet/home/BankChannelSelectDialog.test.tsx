/*
 * Draws the bank dialog on its own, without a screen around it, and checks the mark on the chosen
 * bank, the report of a tap and the text for an empty list.
 */
import type {ReactNode} from 'react';
import {fireEvent, render, screen} from '@testing-library/react-native';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {BankChannelSelectDialog} from './BankChannelSelectDialog';

const banks = [
  {channelCode: 'ABC', channelName: '中国农业银行'},
  {channelCode: 'CMB', channelName: '招商银行'},
];

/**
 * With the measures given up front the provider draws its children at once; otherwise it would
 * wait for them from the device.
 */
const wrapper = ({children}: {children: ReactNode}) => (
  <SafeAreaProvider
    initialMetrics={{
      frame: {x: 0, y: 0, width: 360, height: 640},
      insets: {top: 0, left: 0, right: 0, bottom: 0},
    }}
  >
    {children}
  </SafeAreaProvider>
);

test('the chosen bank is marked, and a tap tells another one', () => {
  jest.useFakeTimers();
  const choose = jest.fn();
  render(
    <BankChannelSelectDialog data={banks} selectedChannelCode="ABC" onClose={() => {}} onSelect={choose} />,
    {wrapper},
  );
  expect(screen.getAllByRole('radio').map(row => row.props.accessibilityState.checked)).toEqual([
    true,
    false,
  ]);
  fireEvent.press(screen.getByText('招商银行'));
  // Lets waiting timers run first, so a choice that is reported with a delay counts too.
  jest.runOnlyPendingTimers();
  expect(choose).toHaveBeenCalledWith(banks[1]);

  // No data at all, not even an empty list, must bring the notice.
  screen.rerender(<BankChannelSelectDialog onClose={() => {}} />);
  screen.getByText('暂无银行渠道');
  jest.useRealTimers();
});
