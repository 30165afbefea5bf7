/*
 * Defines a set of tests that opens each screen of a feature with sample data, with a failing or
 * odd back end, with distorted data and with none. Each test signs a user in, arranges its fault
 * and only then opens the screen, because the faults are read from the shared `host` while the
 * screen loads. Only the first test compares what is drawn; the others just ask that something can
 * be seen.
 */
import type {RouteEntry} from '../../src/core/navigation/RouteEntry';
import {users} from '../backEnd/story/people';
import {distort, type Distortion} from '../backEnd/distort';
import {samples} from '../preview/screens';
import {isAnythingShown} from './contents';
import {isDrawnAs} from './layers';
import {host, openScreen, screen, wait} from './openScreen';

const conditions: [string, () => void][] = [
  ['a back end without data', () => (host.faults.network = 'empty')],
  ['nulls in all fields', () => (host.faults.network = 'nulls')],
  ['fields of another shape', () => (host.faults.network = 'shapes')],
  ['a back end that fails', () => (host.faults.network = 'down')],
  ['a back end that does not answer', () => (host.faults.network = 'rejects')],
  ['a host that answers garbage', () => (host.faults.garbage = true)],
  ['an old host, and nobody signed in', () => host.lack()],
];

/**
 * Data that is already a text passes through unchanged, so a screen with such a sample is opened
 * with the same data in the distorted runs too.
 */
const distorted = (data: object | string, kind: Distortion) =>
  typeof data === 'string' ? data : distort(JSON.stringify(data), kind);

/** All words and pictures, those of a dialog included. */
const shown = () =>
  screen.UNSAFE_root.findAll(element =>
    ['Text', 'TextInput', 'Image'].some(name => isDrawnAs(element, name)),
  ).map(({children, props}) => [...children.filter(isText), props.value, props.source?.uri].join(''));
/**
 * Leaves out child elements: `findAll` reaches them by themselves, so the words of a nested text
 * are not listed twice.
 */
const isText = (child: unknown) => typeof child === 'string';

/** Opens all screens of a feature. None may crash: `openScreen` fails when the error boundary has taken over. */
export const openInAllConditions = (routes: RouteEntry[]) => {
  describe.each(routes.map(({name}) => name))('%s opens', name => {
    // A screen without a sample still runs in all the other tests, with empty data and as a
    // carrier; only the first test insists on an entry.
    const {data = {}, user = 'carrier'} = samples[name] ?? {};

    // Three seconds on, the screen must have closed itself, shown a toast, brought up a surface of
    // the host or drawn some content. A page with nothing but its title fails.
    const open = async (given = data) => {
      await openScreen(name, given);
      await wait(3000);
      expect(host.closed || host.toasts.length > 0 || host.surfaces.length > 0 || isAnythingShown()).toBe(
        true,
      );
      return shown();
    };

    beforeEach(() => {
      host.login = {...users[user]};
    });

    test('with sample data, and shows the same for numbers in the place of texts', async () => {
      if (!(name in samples)) throw new Error(`Add ${name} to host/preview/samples/`);
      const start = Date.now();
      const expected = await open();
      const {unknown} = host.backEnd;
      if (unknown.length)
        throw new Error(`No sample reply in host/backEnd/replies.ts for ${unknown.join(', ')}`);
      // The second opening has to start like the first: same user, empty store, and the clock set
      // back to `start`. Otherwise times or remembered values on the screen could differ for
      // reasons that have nothing to do with the numbers.
      host.reset();
      host.login = {...users[user]};
      host.platform.store.clear();
      jest.setSystemTime(start);
      host.faults.network = 'numbers';
      expect(await open(distorted(data, 'numbers'))).toEqual(expected);
    });

    test.each(conditions)('with %s', async (_, arrange) => {
      arrange();
      await open();
    });

    test('with fields of another shape from the host', async () => {
      await open(distorted(data, 'shapes'));
    });

    test('without its data', async () => {
      host.login = null;
      await open(
        typeof data === 'object' ? Object.fromEntries(Object.keys(data).map(field => [field, null])) : '',
      );
    });
  });
};
