// Compares this app with plain apps on the same libraries: at the start, in its longest list and in its largest form. The
// apps to compare are generated under build/bench.
import {execFileSync} from 'node:child_process';
import {mkdirSync, rmSync, statSync, writeFileSync} from 'node:fs';
import {build} from 'vite';
import {apps, MORE_SCREENS, screens} from './benchApps.mjs';
import {bundle} from './bundle.mjs';

const ROUNDS = 11;
const FOLDER = 'build/bench';

/**
 * What is compared with what: a plain app first, then this one, each in a process of its own. Each step with a title is a
 * row of the table; one without only leads to the next.
 */
const comparisons = [
  [
    {app: 'oneScreenApp', steps: [{title: 'an app of one plain screen', open: 'Start', shows: 'Start'}]},
    {
      app: 'thisApp',
      steps: [
        {title: 'this app, the same screen', open: 'Start', shows: 'Start'},
        {title: '- a further screen', open: 'Further', shows: 'Further'},
      ],
    },
    {
      app: 'largerApp',
      steps: [
        {title: `with ${MORE_SCREENS} more screens`, open: 'Start', shows: 'Start'},
        {title: '- a further screen of these', open: 'Further', shows: 'Further'},
      ],
    },
  ],
  [
    {
      app: 'plainListApp',
      steps: [
        {title: 'an app of one plain list', open: 'PlainList', shows: '1-10'},
        {scrolls: true, shows: '2-300'},
        {title: '- 10 more of its rows, after 310', scrolls: true, shows: '3-10'},
      ],
    },
    {
      app: 'thisApp',
      steps: [
        {title: "this app, the wallet's records", open: 'RevenueRecordPage', shows: '1-10'},
        {scrolls: true, shows: '2-300'},
        {title: '- 10 more records, after 310', scrolls: true, shows: '3-10'},
      ],
    },
  ],
  [
    {
      app: 'plainFormApp',
      steps: [
        {title: 'an app of one plain form', open: 'PlainForm', shows: '第20项'},
        {title: '- a number typed into it', type: '2450', shows: '2450'},
      ],
    },
    {
      app: 'thisApp',
      steps: [
        {title: 'this app, the form of a bid', open: 'OrderCyrOfferPage', shows: '诚意金'},
        {title: '- a price typed into it, and all that follows', type: '2450', shows: '2450'},
      ],
    },
  ],
];
const runs = comparisons.flat();

const run = ({app, steps}, ...options) => {
  const args = [
    // The phone's engine does not compile at run time either.
    '--jitless',
    '--no-expose-wasm',
    // Room enough, or a run's time would hang on whether a garbage collection falls into it.
    '--expose-gc',
    '--min-semi-space-size=32',
    '--max-semi-space-size=32',
    'scripts/phone.mjs',
    `${FOLDER}/${app}.bundle`,
    JSON.stringify(steps),
    `--host=${FOLDER}/benchHost.mjs`,
    ...options,
  ];
  return JSON.parse(execFileSync(process.execPath, args, {encoding: 'utf8'}));
};
const timed = (each, index) => run(each, `--compiled=${FOLDER}/${index}.compiled`);

const median = numbers => numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)];

rmSync(FOLDER, {recursive: true, force: true});
mkdirSync(FOLDER, {recursive: true});
for (const [name, source] of Object.entries({...screens, ...apps})) {
  writeFileSync(`${FOLDER}/${name}.tsx`, source);
}
for (const app of Object.keys(apps)) await bundle(`${FOLDER}/${app}.tsx`, 'android', `${FOLDER}/${app}`);
await build({
  configFile: false,
  logLevel: 'warn',
  build: {ssr: 'host/benchHost.ts', outDir: FOLDER, emptyOutDir: false},
});

const counts = runs.flatMap(each => run(each, '--count'));
// The first run of each also compiles.
runs.forEach(timed);
// By turns, so that whatever else the machine does meets all of them.
const rounds = Array.from({length: ROUNDS}, () => runs.flatMap(timed));

const allSteps = runs.flatMap(({steps}) => steps);
const timeOf = step => median(rounds.map(round => round[allSteps.indexOf(step)].milliseconds));
const rowOf = (app, step, plain) => {
  const {modules, characters} = counts[allSteps.indexOf(step)];
  return {
    'modules evaluated': modules,
    'code run (KB)': Math.round(characters / 1024),
    'ms computed': Number(timeOf(step).toFixed(1)),
    'times the plain app': Number((timeOf(step) / timeOf(plain)).toFixed(2)),
    'bundle (KB)': Math.round(statSync(`${FOLDER}/${app}.bundle`).size / 1024),
  };
};
const table = {};
for (const [plain, ...others] of comparisons) {
  for (const {app, steps} of [plain, ...others]) {
    steps.forEach((step, index) => {
      if (step.title) table[step.title] = rowOf(app, step, plain.steps[index] ?? plain.steps[0]);
    });
  }
}
console.table(table);
console.log(`The compiled Android release bundle in Node, interpreted, until the screen is filled and at rest: from the host's
call, from the end of the scroll or from the key. Layout and drawing come on top, and a phone is slower, alike for all rows.
The code that ran, each piece as often as it did, is the same at every bench; the time is the median of ${ROUNDS} runs, each in a
new process.`);
