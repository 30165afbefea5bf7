import '../../../src/app/controlDefaults';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {UIDialogHost} from '../../../src/core/overlay/UIDialogHost';
import {WheelHost} from '../../../src/core/wheel/WheelHost';
import type {WidgetExample} from './WidgetExample';

const examples = Object.values(
  import.meta.glob<WidgetExample>('./examples/*.tsx', {eager: true, import: 'example'}),
);

/** Every widget of the kit, in the host's language. */
export const WidgetList = () => (
  <SafeAreaProvider>
    <ScrollView>
      {examples.map(({title, render: Example}) => (
        <View key={title}>
          <Text style={styles.title}>{title}</Text>
          <Example />
        </View>
      ))}
    </ScrollView>
    <WheelHost />
    <UIDialogHost />
  </SafeAreaProvider>
);

const styles = StyleSheet.create({
  title: {paddingHorizontal: 15, paddingTop: 22, paddingBottom: 8, color: '#98a1b0', fontSize: 12},
});
