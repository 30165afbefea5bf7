// Compares the app's start-up with that of an app of one screen on the same libraries, and start-up and the opening of a
// further screen with the same app when it has many more screens. The apps to compare are generated under build/bench.
import {execFileSync} from 'node:child_process';
import {mkdirSync, rmSync, statSync, writeFileSync} from 'node:fs';
import {bundle} from './bundle.mjs';

const ROUNDS = 25;
const MORE_SCREENS = 250;
const FOLDER = 'build/bench';

const write = (name, text) => writeFileSync(`${FOLDER}/${name}.tsx`, text);

const screen = name => `
import {StyleSheet, Text, TouchableOpacity, View} from 'react-native';

export const ${name} = () => (
  <View style={styles.page}>
    <Text style={styles.title}>${name}</Text>
    <TouchableOpacity style={styles.button}>
      <Text>确认</Text>
    </TouchableOpacity>
  </View>
);

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: '#ffffff'},
  title: {fontSize: 16, color: '#333333'},
  button: {padding: 12, borderRadius: 6, backgroundColor: '#5086fc'},
});
`;

const oneScreenApp = `
import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {AppRegistry} from 'react-native';
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context';
import {Start} from './Start';

const Stack = createNativeStackNavigator();

const App = () => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>
    <NavigationContainer>
      <Stack.Navigator screenOptions={{headerShown: false}}>
        <Stack.Screen name="Start" component={Start} />
      </Stack.Navigator>
    </NavigationContainer>
  </SafeAreaProvider>
);

AppRegistry.registerComponent('ReactHost', () => App);
`;

const appWith = names => `
import '../../index';
import {RouteTable} from '../../src/app/RouteTable';
${names.map(name => `import {${name}} from './${name}';`).join('\n')}

RouteTable.push(
${names.map(name => `  {title: '', name: '${name}', component: () => ${name}},`).join('\n')}
);
`;

const moreScreens = Array.from({length: MORE_SCREENS}, (_, index) => `Screen${index}`);

const apps = {
  oneScreenApp,
  thisApp: appWith(['Start', 'Further']),
  largerApp: appWith(['Start', 'Further', ...moreScreens]),
};

/** What each run opens, one after the other: the row of the table, the screen, and its text if that isn't its name. */
const runs = [
  {app: 'oneScreenApp', opens: [['an app of this one screen', 'Start']]},
  {
    app: 'thisApp',
    opens: [
      ['this app, the same screen', 'Start'],
      ['- a further screen', 'Further'],
    ],
  },
  {
    app: 'largerApp',
    opens: [
      [`with ${MORE_SCREENS} more screens`, 'Start'],
      ['- a further screen of these', 'Further'],
    ],
  },
  {app: 'thisApp', opens: [['this app, a screen of its own', 'TestPage', '测试页面']]},
];

const run = ({app, opens}, ...options) => {
  const args = [
    // The phone's engine does not compile at run time either.
    '--jitless',
    '--no-expose-wasm',
    // Room enough, or a run's time would hang on whether a garbage collection falls into it.
    '--min-semi-space-size=16',
    'scripts/phone.mjs',
    `${FOLDER}/${app}.bundle`,
    ...opens.flatMap(([, page, text = page]) => [page, text]),
    ...options,
  ];
  return JSON.parse(execFileSync(process.execPath, args, {encoding: 'utf8'}));
};
const timed = (each, index) => run(each, '--compiled', `${FOLDER}/${index}.compiled`);

const median = numbers => numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)];

rmSync(FOLDER, {recursive: true, force: true});
mkdirSync(FOLDER, {recursive: true});
for (const name of ['Start', 'Further', ...moreScreens]) write(name, screen(name));
for (const [app, source] of Object.entries(apps)) {
  write(app, source);
  await bundle(`${FOLDER}/${app}.tsx`, 'android', `${FOLDER}/${app}`);
}

const counts = runs.flatMap(each => run(each, '--count'));
// The first run of each also compiles.
runs.forEach(timed);
// By turns, so that whatever else the machine does meets all of them.
const rounds = Array.from({length: ROUNDS}, () => runs.flatMap(timed));
const times = counts.map((_, index) => median(rounds.map(round => round[index].milliseconds)));

const rows = runs.flatMap(({app, opens}) => opens.map(([title]) => ({title, app})));
console.table(
  Object.fromEntries(
    rows.map(({title, app}, index) => [
      title,
      {
        'modules evaluated': counts[index].modules,
        'code run (KB)': Math.round(counts[index].characters / 1024),
        'ms until it shows': Number(times[index].toFixed(1)),
        'times the first': Number((times[index] / times[0]).toFixed(2)),
        'bundle (KB)': Math.round(statSync(`${FOLDER}/${app}.bundle`).size / 1024),
      },
    ]),
  ),
);
console.log(`The compiled Android release bundle in Node, interpreted, from the host's call until the screen's views are handed
to the native side. Layout and drawing come on top, and a phone is slower, alike for all rows. The code that ran, each
piece as often as it did, is the same at every bench; the time is the median of ${ROUNDS} runs, each in a new process.`);
