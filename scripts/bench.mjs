// Compares the app's start-up with that of an app of one screen on the same libraries, and with itself when it has
// many more screens. The apps to compare are generated under build/bench.
import {execFileSync} from 'node:child_process';
import {mkdirSync, rmSync, statSync, writeFileSync} from 'node:fs';
import {bundle} from './bundle.mjs';

const RUNS = 15;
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
import {RouteTable} from '../../src/core/RouteTable';
${names.map(name => `import {${name}} from './${name}';`).join('\n')}

RouteTable.push(
${names.map(name => `  {title: '', name: '${name}', component: () => ${name}},`).join('\n')}
);
`;

const moreScreens = Array.from({length: MORE_SCREENS}, (_, index) => `Screen${index}`);

const apps = [
  {title: 'one-screen app', file: 'oneScreenApp', source: oneScreenApp},
  {title: 'this app, the same screen', file: 'app', source: appWith(['Start'])},
  {
    title: `the same with ${MORE_SCREENS} more screens`,
    file: 'largerApp',
    source: appWith(['Start', ...moreScreens]),
  },
];

const start = (run, {file}) =>
  JSON.parse(
    execFileSync(
      process.execPath,
      ['scripts/bench/phone.mjs', run, `${FOLDER}/${file}.bundle`, 'Start', 'Start'],
      {encoding: 'utf8'},
    ),
  );

const median = numbers => numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)];

rmSync(FOLDER, {recursive: true, force: true});
mkdirSync(FOLDER, {recursive: true});
for (const name of ['Start', ...moreScreens]) write(name, screen(name));

for (const app of apps) {
  write(app.file, app.source);
  await bundle(`${FOLDER}/${app.file}.tsx`, 'android', `${FOLDER}/${app.file}`);
  app.modules = start('first', app).moduleCount;
  app.times = [];
}
// By turns, so that what else the machine does meets all of them.
for (let run = 0; run < RUNS; run++) {
  for (const app of apps) app.times.push(start('again', app).milliseconds);
}

const [yardstick] = apps.map(({times}) => median(times));
console.table(
  Object.fromEntries(
    apps.map(({title, file, modules, times}) => [
      title,
      {
        'modules evaluated': modules,
        'ms to first screen': Number(median(times).toFixed(1)),
        'times the first': Number((median(times) / yardstick).toFixed(2)),
        'bundle KB': Math.round(statSync(`${FOLDER}/${file}.bundle`).size / 1024),
      },
    ]),
  ),
);
console.log(
  `Median of ${RUNS} runs, each in a new process: the Android release bundle in Node, already compiled, from the
host's call until the start screen's views are handed to the native side. A phone takes longer, and adds its own
layout and drawing, the same for all rows.`,
);
