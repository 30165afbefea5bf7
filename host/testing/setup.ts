import {NativeModules} from 'react-native';
import {host} from './host';
import {phone} from './phone';

// The app takes its host once, when its modules load.
Object.assign(NativeModules, phone(host), {OpenNativeModule: host.module});

// Screens hand each other functions among their parameters, which the navigator would rather keep on disk; and a host
// that answers garbage is what many tests want.
const expected = /^(Non-serializable values|SafeJson.parse failed)/;
const {warn} = console;
console.warn = (...words: unknown[]) => {
  if (!expected.test(String(words[0]))) warn(...words);
};

jest.mock('react-native-webview', () => require('./webPage'));

beforeEach(() => {
  host.platform.store.clear();
  host.reset();
});
