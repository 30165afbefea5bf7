import {fireEvent, render, screen} from '@testing-library/react-native';
import {host} from '../../../../host/testing/host';
import {UITitleView} from './UITitleView';
import {UITitleWhiteView} from './UITitleWhiteView';

beforeEach(() => jest.useFakeTimers());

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
    render(<Bar title="抢单" />);
    tapTwice('返回');
    expect(host.closed).toBe(true);
  });

  test('a screen with its own way back stays, and hurried taps count once on both sides', () => {
    const clickBack = jest.fn();
    const clickRight = jest.fn();
    render(<Bar clickBack={clickBack} clickRight={clickRight} rightText="客服" title="抢单" />);
    tapTwice('返回');
    tapTwice('客服');
    expect(clickBack).toHaveBeenCalledTimes(1);
    expect(clickRight).toHaveBeenCalledTimes(1);
    expect(host.closed).toBe(false);
  });
});
