import type {ScreenSample} from '../../preview/samples/ScreenSamples';
import {screens} from '../../preview/screens';
import type {ScreenName} from '../../../src/core/navigation/ScreenName';
import {NavigationRef} from '../../../src/core/navigation/NavigationRef';
import {users} from '../../backEnd/story/people';
import {isAnythingShown} from '../contents';
import {isDrawnAs, topLayer} from '../layers';
import {host, isWaiting, openScreen, screen, wait} from '../openScreen';
import {BackEndWatch} from './BackEndWatch';
import {Chance} from './Chance';
import {ImpatientUser} from './ImpatientUser';
import {fillIn, preparations} from './preparations';

/**
 * A random user on every screen, before a back end that answers late, wrongly or not at all. The same seed does the same
 * again, and a failure tells the last steps. With an odd seed he gets the costliest forms filled in, with an even one
 * empty. For a wider search, or to look into one failure:
 *
 *   IMPATIENT_SEEDS=100-119 IMPATIENT_STEPS=60 npx jest src/app/impatient
 *   IMPATIENT_SEEDS=104 IMPATIENT_SCREEN=WithdrawalPage npx jest src/app/impatient/wallet
 */
const {IMPATIENT_SEEDS = '1', IMPATIENT_STEPS = '25', IMPATIENT_SCREEN} = process.env;

/** "3" is one seed, "10-19" are ten. */
const seeds = () => {
  const [first, last = first] = IMPATIENT_SEEDS.split('-').map(Number);
  return Array.from({length: last - first + 1}, (_, index) => first + index);
};

/** Sends the impatient user to all screens of a feature. */
export const walkThrough = (feature: string) => {
  const samples = Object.entries(screens[feature]);
  const chosen = samples.filter(([name]) => !IMPATIENT_SCREEN || name === IMPATIENT_SCREEN);
  const cases = chosen.flatMap(([name, sample]) => seeds().map(seed => [name, seed, sample] as const));
  test.each(cases)('%s, seed %i', walk);
};

const walk = async (name: string, seed: number, {data = {}, user: role = 'carrier'}: ScreenSample) => {
  const chance = new Chance(
    [...name].reduce((sum, letter) => Math.imul(sum, 31) + letter.charCodeAt(0), seed),
  );
  const preparation = seed % 2 ? preparations[name as ScreenName] : undefined;
  // Some thirty questions stand between a filled in form and its end.
  const trouble = chance.pick(preparation ? [0, 0, 0.01, 0.03] : [0, 0, 0.05, 0.2]);
  const latest = chance.pick(preparation ? [100, 500, 2000] : [500, 5000, 20_000]);
  host.login = {...users[role]};
  let visits = 0;
  const backEnd = new BackEndWatch(
    chance,
    trouble,
    latest,
    () => `${visits} ${NavigationRef.getCurrentRoute()?.key}`,
  );
  const user = new ImpatientUser(chance, preparation?.aim);
  const steps: string[] = [];
  const told = new Set<string>();
  let sawReports = 0;
  let sawToasts = 0;
  let lastLook = 0;

  const lastSteps = () => `The last steps:\n  ${steps.slice(-15).join('\n  ')}`;
  const fail = (what: string) => {
    const changes = backEnd.changes.slice(-6).map(({path, outcome, fate}) => `${path} ${outcome} (${fate})`);
    throw new Error([what, `The user sees: ${topLayer()}`, 'What was changed:', ...changes].join('\n'));
  };

  const watch = () => {
    for (const report of host.reports.slice(sawReports))
      if (isFault(report)) fail(`An exception: ${report.replace(/\\n/g, '\n')}`);
    sawReports = host.reports.length;
    if (backEnd.repeated.length) fail(`Sent again: ${backEnd.repeated.join('\n')}`);
    const toasts = host.toasts.slice(sawToasts);
    sawToasts = host.toasts.length;
    const fresh = [...toasts, ...wordsShown().filter(text => !told.has(text))].filter(text =>
      SUCCESS.test(text),
    );
    // A message may speak of any change that was open or settled since the last look.
    const news = backEnd.changes.filter(({settled = Infinity}) => settled >= lastLook);
    lastLook = Date.now();
    // The app may have found out that what seemed lost was done.
    const mayBeDone = news.some(
      ({outcome, fate}) => outcome === 'accepted' || fate === 'loses' || fate === 'silent',
    );
    if (fresh.length && news.length && !mayBeDone) fail(`Told as a success: ${fresh.join(' | ')}`);
    fresh.forEach(text => told.add(text));
  };

  try {
    if (!preparation) backEnd.begin();
    await openScreen(name, data);
    if (preparation) {
      await fillIn(preparation);
      backEnd.begin();
    }
    watch();
    for (let count = 0; count < Number(IMPATIENT_STEPS); count++) {
      if (host.closed) {
        steps.push('open it again');
        // Not before the user's last tap there has taken effect.
        await wait(400);
        visits++;
        await openScreen(name, data);
      }
      steps.push(await user.step());
      watch();
    }
    backEnd.end();
    for (let count = 0; count < 20; count++) {
      const surface = host.surfaces.filter(({kind}) => kind !== 'toast' && kind !== 'loading').at(-1);
      if (!surface) break;
      await surface.answer(undefined);
    }
    await wait(22_000);
    steps.push('(all answered)');
    watch();
    if (!host.closed && isWaiting()) fail('The wait overlay stays up');
    const mayBeEmpty = EMPTY_IF_REFUSED.includes(NavigationRef.getCurrentRoute()?.name ?? '');
    if (!host.closed && !mayBeEmpty && !isAnythingShown()) fail('Nothing to see');
  } catch (failure) {
    if (failure instanceof Error) failure.message += `\n${lastSteps()}`;
    throw failure;
  }
};

/** The user is told why, and then there is nothing but the way back. */
const EMPTY_IF_REFUSED = ['ContractCapacityDetailPage', 'ContractDetailsOfDefaultPage'];

/** It begins with its news, as in "提交成功！您可以…"; a question or a condition does not. */
const SUCCESS = /^(?!.*(是否|没有|未|不|确保|成功后|复制))[^，。,：:]{1,12}成功/;

/** Words beneath a dialog count, too: they are no news once it closes. */
const wordsShown = () =>
  screen.UNSAFE_root.findAll(element => isDrawnAs(element, 'Text')).map(({children}) =>
    children.filter(child => typeof child === 'string').join(''),
  );

/** What a lost answer leaves in the report is no fault of the app. */
const isFault = (report: string) => {
  if (!/"stack"/.test(report)) return false;
  const {message, stack} = JSON.parse(report) as {message: string; stack: string};
  return !(
    message === 'timeout' ||
    message === 'The host has not answered' ||
    message === 'A reply came without a code, or without data' ||
    message === 'A paged reply came without data' ||
    /largeIntegerJson|lossless-json/.test(stack)
  );
};
