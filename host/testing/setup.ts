import {NativeModules} from 'react-native';
import {host} from './host';
import {phone} from './phone';

// The app takes its host once, when its modules load.
Object.assign(NativeModules, phone(host), {OpenNativeModule: host.module});

// Screens hand each other functions among their parameters; the navigator would rather keep those on disk.
const {warn} = console;
console.warn = (...words: unknown[]) => {
  if (!String(words[0]).startsWith('Non-serializable values')) warn(...words);
};

beforeEach(() => {
  host.platform.store.clear();
  host.reset();
});
