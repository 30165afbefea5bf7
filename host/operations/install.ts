/*
 * Joins the groups of operations into one object and installs them on the host's module, each
 * wrapped so that host.calls records its arguments and answer. newHost passes this installer to
 * HostApp. When two groups share a name, the one spread later wins.
 */
import type {OpenNativeModule} from '../../src/core/host/OpenNativeModule';
import {HostApp, type HostCall, type Platform} from '../HostApp';
import {transferNativeMethod} from '../extensions/transferNativeMethod';
import {channels} from './channels';
import {files} from './files';
import {hostData} from './hostData';
import {identity} from './identity';
import {location} from './location';
import {messages} from './messages';
import {notices} from './notices';
import {payments} from './payments';
import {pictures} from './pictures';
import {screens} from './screens';
import {transport} from './transport';

const operationsOf = (host: HostApp): Required<OpenNativeModule> => ({
  ...transport(host),
  ...messages(host),
  ...pictures(host),
  ...files(host),
  ...hostData(host),
  ...location(host),
  ...screens(host),
  ...notices(),
  ...payments(host),
  ...channels(host),
  ...identity(host),
  transferNativeMethod: transferNativeMethod(host),
});

/** Puts every operation into the host's module, each noting its calls and what it answered. */
const installOperations = (host: HostApp): void => {
  const module = host.module as unknown as Record<string, unknown>;
  for (const [name, operation] of Object.entries(operationsOf(host))) {
    module[name] = (...args: unknown[]) => {
      // The call is recorded before the operation runs, so one that throws still leaves its entry,
      // without an answer.
      const call = callOf(name, args);
      host.calls = [...host.calls, call];
      // Leaving out undefined keeps an answer already noted by a callback from being overwritten.
      const note = (answer: unknown) => {
        if (answer !== undefined) call.answer = [answer];
        return answer;
      };
      // Each callback notes its arguments before it passes them on; if it is called again, the
      // later answer replaces the earlier.
      const heard = args.map(arg =>
        typeof arg === 'function'
          ? (...answer: unknown[]) => {
              call.answer = answer;
              arg(...answer);
            }
          : arg,
      );
      const answer = (operation as (...args: unknown[]) => unknown)(...heard);
      // A promise's answer is noted only once it resolves, and a rejection passes through to the
      // caller.
      return answer instanceof Promise ? answer.then(note) : note(answer);
    };
  }
};

export const newHost = (platform: Platform) => new HostApp(platform, installOperations);

const callOf = (name: string, args: unknown[]): HostCall => {
  // The round trip through JSON takes a copy, so later changes to an argument do not alter the
  // record.
  const crossed = JSON.parse(JSON.stringify(args.filter(arg => typeof arg !== 'function')));
  if (name !== 'transferNativeMethod') return {name, args: crossed};
  const [extension, operation, ...rest] = crossed;
  // OrderPickReactNativeExtension with the operation pick is recorded as OrderPick.pick, and
  // FaceInfoActionNativeExtension is cut to FaceInfoAction.
  return {name: `${extension.replace(/(React)?NativeExtension$/, '')}.${operation}`, args: rest};
};
