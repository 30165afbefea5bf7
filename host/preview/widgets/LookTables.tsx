/*
 * Draws the kit's colours and text roles as a table, with one row for each entry of `colour` and
 * `look`. The rows come from those objects themselves, and the words beside them from `meanings`
 * and `samples`. `additions` joins in where a role's style is not enough to show it, such as a
 * minimum width for `line`.
 */
import {StyleSheet, Text, type TextStyle, View} from 'react-native';
import {colour, look} from '../../../src/page/widget/look';

/**
 * Keyed by the names in `colour`, so a colour added or removed there fails type checking until
 * this table follows. The casts in the rows rest on that, since `Object.entries` gives plain
 * strings as names.
 */
const meanings: Record<keyof typeof colour, string> = {
  text: 'what a driver decides by',
  label: 'what a value is; what is over',
  hint: 'what may be missed',
  action: 'can be pressed, or is chosen',
  waiting: 'someone must still act; take care',
  refused: 'refused, failed, missing; prices',
  done: 'done',
  page: 'ground of a page',
  card: 'ground of a card',
  box: 'what stands apart in a card',
  chosen: 'ground of a chosen option',
  warned: 'ground of a notice, a refused field',
  line: 'between rows',
};

/**
 * The same check binds these to `look`. Each is drawn in its role's style and then in its
 * addition, and the later one wins, so `state` shows in the waiting colour.
 */
const samples: Record<keyof typeof look, string> = {
  heading: '成功录入装卸费！',
  name: '苏州市 → 合肥市',
  text: '2025-06-13 08:26',
  label: '提交时间：',
  link: '查看更多',
  state: '待审核',
  hint: '最多可上传5张照片',
  amount: '4032.00元',
  star: '*',
  tag: '回单付',
  box: '收据金额看不清，请重新拍照上传',
  sheet: '选择车辆',
  line: '',
};

/** What the sample needs beside a role that is no text of its own. */
const additions: Record<string, TextStyle> = {
  state: {color: colour.waiting},
  box: look.text,
  sheet: {...look.name, paddingHorizontal: 30, paddingVertical: 10, backgroundColor: colour.box},
  line: {minWidth: 120},
};

/** All that `look.ts` holds, as it looks. */
export const LookTables = () => (
  <View style={styles.sheet}>
    {Object.entries(colour).map(([name, value]) => (
      <View key={name} style={styles.row}>
        <View style={[styles.swatch, {backgroundColor: value}]} />
        <Text style={[look.text, styles.name]}>{`colour.${name}`}</Text>
        <Text style={[look.label, styles.meaning]}>{meanings[name as keyof typeof colour]}</Text>
      </View>
    ))}
    {Object.entries(look).map(([name, style]) => (
      <View key={name} style={styles.row}>
        <Text style={[look.text, styles.name]}>{`look.${name}`}</Text>
        <View style={styles.meaning}>
          <Text style={[style, additions[name]]}>{samples[name as keyof typeof look]}</Text>
        </View>
      </View>
    ))}
  </View>
);

/**
 * The fixed width of `name` lines up what follows it. In `meaning`, `flex-start` keeps a sample as
 * wide as its content, so its ground does not stretch across the row.
 */
const styles = StyleSheet.create({
  sheet: {padding: 14, backgroundColor: colour.card},
  row: {minHeight: 32, flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 4},
  swatch: {width: 26, height: 22, borderWidth: 0.5, borderRadius: 3, borderColor: colour.line},
  name: {width: 110},
  meaning: {flex: 1, alignItems: 'flex-start'},
});
