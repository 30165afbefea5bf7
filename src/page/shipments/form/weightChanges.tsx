/*
 * Turns goods into before-and-after rows and puts them to the user in a dialog. shippedChanges
 * makes a row of every record it gets without comparing the two weights, so picking out those that
 * differ, as GoodsForm.getChangeSize does, has to come first. confirmChanges yields true at once
 * for an empty list, otherwise the answer of run.ask.
 */
import {StyleSheet, Text, View} from 'react-native';
import {colour, look} from '../../widget/look';
import type {Run} from '../../widget/page/Run';
import type {EGoodInfo} from '../goods/EGoodInfo';

interface WeightChange {
  /** The goods. */
  name: string;
  what: '发货' | '收货';
  /**
   * Both weights stay strings and are shown unrounded: 12.5 retyped as 12.50 counts as changed in
   * getChangeSize.
   */
  before: string;
  now: string;
  unit: string;
}

/** What was loaded, where the user has corrected it. */
export const shippedChanges = (goods: EGoodInfo[]): WeightChange[] =>
  goods.map(each => ({
    name: each.cargoName,
    what: '发货',
    before: each.oldBeforeDeliverCargoWeight,
    now: each.beforeDeliverCargoWeight,
    unit: each.getUnitTxt(),
  }));

/** Shows what becomes of the weights that the carrier has changed. */
export const confirmChanges = async (run: Run, changes: WeightChange[], ok = '确定') =>
  !changes.length ||
  run.ask({
    title: '修改提示',
    views: (
      <View style={styles.changes}>
        {changes.map(({name, what, before, now, unit}, index) => (
          <Text key={index} style={styles.change}>
            {`【${name}】${what}吨位原值${before}${unit}，修改值：`}
            <Text style={styles.now}>{now}</Text>
            {unit}
          </Text>
        ))}
      </View>
    ),
    cancel: '取消',
    ok,
  });

const styles = StyleSheet.create({
  changes: {alignSelf: 'stretch', gap: 6},
  change: {...look.text, fontWeight: 'bold', lineHeight: 20},
  now: {color: colour.waiting},
});
