/*
 * Gathers the widget examples and lays them out on one scrolling page by folder, after the table
 * of colours and text roles. The import on this line serves its effect alone and runs before the
 * modules imported below it. The wheel and dialog hosts stand outside the scroll view, so they do
 * not scroll with the examples.
 */
import '../../../src/app/controlDefaults';
import {Fragment} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {UIDialogHost} from '../../../src/core/overlay/UIDialogHost';
import {WheelHost} from '../../../src/core/wheel/WheelHost';
import {colour, look} from '../../../src/page/widget/look';
import {LookTables} from './LookTables';
import type {WidgetExample} from './WidgetExample';

/**
 * Vite expands this call when it builds, so the pattern must stay a literal. The result is pairs
 * of path and example, for files exactly one folder below `examples`.
 */
const examples = Object.entries(
  import.meta.glob<WidgetExample>('./examples/*/*.tsx', {eager: true, import: 'example'}),
);
/**
 * Sets the order on the page. A folder missing from this list is loaded but not shown, so a new
 * one needs its name here.
 */
const kinds = ['card', 'button', 'form', 'sheet', 'list', 'page', 'picture', 'common'];

/** Every widget of the kit, in the host's language, to pick from by eye. */
export const WidgetList = () => (
  <SafeAreaProvider>
    <ScrollView style={styles.page}>
      <Text style={styles.kind}>look.ts</Text>
      <LookTables />
      {kinds.map(kind => (
        <Fragment key={kind}>
          <Text style={styles.kind}>{kind}</Text>
          {examples
            .filter(([path]) => path.includes(`/${kind}/`))
            .map(([path, {title, render: Example}]) => (
              <View key={path}>
                <Text style={styles.title}>{title}</Text>
                <Example />
              </View>
            ))}
        </Fragment>
      ))}
    </ScrollView>
    <WheelHost />
    <UIDialogHost />
  </SafeAreaProvider>
);

const styles = StyleSheet.create({
  page: {backgroundColor: colour.page},
  kind: {...look.heading, paddingHorizontal: 14, paddingTop: 30, paddingBottom: 4},
  title: {...look.hint, paddingHorizontal: 14, paddingTop: 18, paddingBottom: 8},
});
