/**
 * The apps that the benchmark compares, as sources by file name: this app, and beside it apps of one plain screen each, on the
 * same libraries.
 */

const plainScreen = name => `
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

/** Like the records of the wallet: pages of 10, 300 and again 10 rows with seven facts each. */
const plainList = `
import {useState} from 'react';
import {FlatList, StyleSheet, Text, View} from 'react-native';

const page = (number, size) => Array.from({length: size}, (_, index) => number + '-' + (index + 1));
const pages = [page(1, 10), page(2, 300), page(3, 10)];
const labels = ['时间', '流水号', '方向', '类型', '金额', '运单号', '摘要'];

const renderItem = ({item}) => (
  <View style={styles.card}>
    {labels.map(label => (
      <View key={label} style={styles.row}>
        <Text style={styles.label}>{label}</Text>
        <Text style={styles.value}>{item}</Text>
      </View>
    ))}
  </View>
);

export const PlainList = () => {
  const [shown, setShown] = useState(1);
  return (
    <FlatList
      data={pages.slice(0, shown).flat()}
      keyExtractor={item => item}
      renderItem={renderItem}
      onEndReached={() => setShown(Math.min(shown + 1, pages.length))}
    />
  );
};

const styles = StyleSheet.create({
  card: {margin: 10, padding: 12, borderRadius: 6, backgroundColor: '#ffffff'},
  row: {flexDirection: 'row', paddingVertical: 4},
  label: {width: 100, color: '#999999'},
  value: {flex: 1, color: '#333333'},
});
`;

/** As many rows as a bid has. */
const plainForm = `
import {useState} from 'react';
import {ScrollView, StyleSheet, Text, TextInput, View} from 'react-native';

const rows = Array.from({length: 20}, (_, index) => '第' + (index + 1) + '项');

export const PlainForm = () => {
  const [values, setValues] = useState({});
  return (
    <ScrollView>
      {rows.map(row => (
        <View key={row} style={styles.row}>
          <Text style={styles.label}>{row}</Text>
          <TextInput
            placeholder="请输入"
            style={styles.field}
            value={values[row] ?? ''}
            onChangeText={text => setValues({...values, [row]: text})}
          />
        </View>
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  row: {flexDirection: 'row', padding: 12, backgroundColor: '#ffffff'},
  label: {width: 120, color: '#333333'},
  field: {flex: 1, textAlign: 'right'},
});
`;

/**
 * Returns the source of a whole app around a single screen. The name serves three times, as file
 * to import, as exported component and as route, so all three must agree. The only route is also
 * the initial one: App takes no props, so the page that the benchmark passes in initialProps has
 * no effect here. 'ReactHost' has to stay, since scripts/phone.mjs runs the app under that name.
 */
const oneScreenApp = name => `
import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {AppRegistry} from 'react-native';
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context';
import {${name}} from './${name}';

const Stack = createNativeStackNavigator();

const App = () => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>
    <NavigationContainer>
      <Stack.Navigator screenOptions={{headerShown: false}}>
        <Stack.Screen name="${name}" component={${name}} />
      </Stack.Navigator>
    </NavigationContainer>
  </SafeAreaProvider>
);

AppRegistry.registerComponent('ReactHost', () => App);
`;

/**
 * Returns an entry that starts the real app with further routes. Its imports are evaluated first,
 * so index has registered the app before the push; the app itself is run only after the whole
 * bundle, and so finds the routes in the table. The paths climb two folders because the entry is
 * written to build/bench. With ['Start', 'Further'] it gets two imports and two table rows, each
 * with a function that returns the screen when called.
 */
const appWith = names => `
import '../../index';
import {RouteTable} from '../../src/app/RouteTable';
${names.map(name => `import {${name}} from './${name}';`).join('\n')}

RouteTable.push(
${names.map(name => `  {title: '', name: '${name}', component: () => ${name}},`).join('\n')}
);
`;

/**
 * Also printed in the title of a row of the benchmark's table, which therefore follows a change
 * here.
 */
export const MORE_SCREENS = 250;
/**
 * Screen0 to Screen249, each a file and thus a module of its own.
 */
const moreScreens = Array.from({length: MORE_SCREENS}, (_, index) => `Screen${index}`);

/**
 * A key is both the file name and the name of the component exported there, as the generated
 * imports rely on. No key may occur in `apps` too: the benchmark writes both to one folder, apps
 * last, and would overwrite the screen.
 */
export const screens = {
  ...Object.fromEntries(['Start', 'Further', ...moreScreens].map(name => [name, plainScreen(name)])),
  PlainList: plainList,
  PlainForm: plainForm,
};

/**
 * Only these are bundled; screens get in through their imports. The keys are what the benchmark's
 * comparisons give as `app`. thisApp and largerApp differ in nothing but the 250 screens, so their
 * rows show what the number of screens costs.
 */
export const apps = {
  oneScreenApp: oneScreenApp('Start'),
  plainListApp: oneScreenApp('PlainList'),
  plainFormApp: oneScreenApp('PlainForm'),
  thisApp: appWith(['Start', 'Further']),
  largerApp: appWith(['Start', 'Further', ...moreScreens]),
};
