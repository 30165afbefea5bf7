import {DeviceEventEmitter, Platform} from 'react-native';
import {host} from '../../../host/testing/host';
import {onHostEvent} from './hostEvents';

test('on iOS the module hears who listens, and sends nothing before', () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  let listeners = 0;
  const send = () => listeners && DeviceEventEmitter.emit('NativeEventBus', {eventName: 'event_paid'});
  Object.assign(host.module, {
    addListener: () => listeners++,
    removeListeners: (count: number) => (listeners -= count),
  });
  const listener = jest.fn();
  const end = onHostEvent(listener);
  send();
  expect(listener).toHaveBeenCalledWith({eventName: 'event_paid'});
  end();
  expect(listeners).toBe(0);
});
