/*
 * Opens each screen of the real route table under a series of good and bad conditions of host and
 * back end, and once more with neither data nor login. The preview's samples supply the start data
 * and the kind of user.
 */
import type {ScreenSample} from '../../host/preview/samples/ScreenSamples';
import {screens} from '../../host/preview/screens';
import {users} from '../../host/backEnd/story/people';
import {host, openScreen, wait} from '../../host/testing/openScreen';
import {RouteTable} from './RouteTable';

/**
 * Flattens the groups into one map by screen name; of two samples with the same name the later one
 * wins.
 */
const samples: Record<string, ScreenSample | undefined> = Object.assign({}, ...Object.values(screens));

const names = RouteTable.map(({name}) => name);

test('no name stands twice, and the preview knows how to open every screen', () => {
  expect(new Set(names).size).toBe(names.length);
  expect(names.filter(name => !samples[name])).toEqual([]);
});

const conditions: [string, () => void][] = [
  ['sample data', () => {}],
  ['a back end without data', () => (host.faults.network = 'empty')],
  ['numbers where texts are expected', () => (host.faults.network = 'numbers')],
  ['nulls in all fields', () => (host.faults.network = 'nulls')],
  ['a back end that fails', () => (host.faults.network = 'down')],
  ['a back end that does not answer', () => (host.faults.network = 'rejects')],
  ['a host that answers garbage', () => (host.faults.garbage = true)],
  ['an old host, and nobody signed in', () => host.lack()],
];

// `openScreen` fails when the error boundary has taken over.
describe.each(names)('%s opens', name => {
  const {data = {}, user = 'carrier'} = samples[name] ?? {};

  test.each(conditions)('with %s', async (_, arrange) => {
    // A copy keeps the shared user unchanged for later tests. The login is set before `arrange`,
    // since the last condition takes it away again.
    host.login = {...users[user]};
    arrange();
    await openScreen(name, data);
    // Leaves time for late answers and timers, which may break a screen that opened well.
    await wait(3000);
  });

  test('without its data', async () => {
    host.login = null;
    await openScreen(name, '');
    await wait(3000);
  });
});
