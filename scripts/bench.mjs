// Compares the app's start-up with that of an app of one screen on the same libraries, and with itself when it has
// many more screens. The apps to compare are generated under build/bench.
import {execFileSync} from 'node:child_process';
import {mkdirSync, rmSync, statSync, writeFileSync} from 'node:fs';
import {bundle} from './bundle.mjs';

const RUNS = 25;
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
  thisApp: appWith(['Start']),
  largerApp: appWith(['Start', ...moreScreens]),
};

const starts = [
  {title: 'an app of this one screen', app: 'oneScreenApp', page: 'Start', text: 'Start'},
  {title: 'this app, the same screen', app: 'thisApp', page: 'Start', text: 'Start'},
  {title: `with ${MORE_SCREENS} more screens`, app: 'largerApp', page: 'Start', text: 'Start'},
  {title: 'this app, a screen of its own', app: 'thisApp', page: 'TestPage', text: '测试页面'},
];

const open = ({app, page, text}) => {
  const args = [
    // The phone's engine does not compile at run time either.
    '--jitless',
    '--no-expose-wasm',
    // Room enough, or a run's time would hang on whether a garbage collection falls into it.
    '--min-semi-space-size=16',
    'scripts/phone.mjs',
    `${FOLDER}/${app}.bundle`,
    page,
    text,
    `${FOLDER}/${app}-${page}.compiled`,
  ];
  return JSON.parse(execFileSync(process.execPath, args, {encoding: 'utf8'}));
};

const median = numbers => numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)];

rmSync(FOLDER, {recursive: true, force: true});
mkdirSync(FOLDER, {recursive: true});
for (const name of ['Start', ...moreScreens]) write(name, screen(name));
for (const [app, source] of Object.entries(apps)) {
  write(app, source);
  await bundle(`${FOLDER}/${app}.tsx`, 'android', `${FOLDER}/${app}`);
}

// The first run of each also compiles.
const modules = starts.map(start => open(start).moduleCount);
// By turns, so that whatever else the machine does meets all of them.
const rounds = Array.from({length: RUNS}, () => starts.map(start => open(start).milliseconds));
const times = starts.map((_, index) => median(rounds.map(round => round[index])));

console.table(
  Object.fromEntries(
    starts.map(({title, app}, index) => [
      title,
      {
        'modules evaluated': modules[index],
        'ms to first screen': Number(times[index].toFixed(1)),
        'times the first': Number((times[index] / times[0]).toFixed(2)),
        'bundle KB': Math.round(statSync(`${FOLDER}/${app}.bundle`).size / 1024),
      },
    ]),
  ),
);
console.log(`Median of ${RUNS} runs, each in a new process: the compiled Android release bundle in Node, interpreted,
from the host's call until the start screen's views are handed to the native side. Layout and drawing come on top, and
a phone is slower, alike for all rows.`);
