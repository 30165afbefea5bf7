import {DeviceEventEmitter} from 'react-native';
import {newHost} from '../operations/install';

const texts = new Map<string, string>();

/** The host app around the screens under test. It starts anew for each test. */
export const host = newHost({
  store: {
    getItem: key => texts.get(key) ?? null,
    setItem: (key, text) => texts.set(key, text),
    removeItem: key => texts.delete(key),
    clear: () => texts.clear(),
  },
  deliver: event => DeviceEventEmitter.emit('NativeEventBus', event),
  album: ['0832', '0833', '0835', '0841', '0902', '0917'].map(
    time => `/storage/emulated/0/DCIM/Camera/IMG_20250612_${time}.jpg`,
  ),
  late: 0,
  web: 'https://web.carrier.example/',
});
