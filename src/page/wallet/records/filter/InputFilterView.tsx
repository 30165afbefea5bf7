/*
 * Draws one text filter of the pop-up as a titled search field and passes the typed text up; it
 * keeps no state of its own, so the text it shows is the `value` handed back.
 */
import {StyleSheet} from 'react-native';
import {UISearchView} from '../../../widget/list/UISearchView';
import {FilterBlock, type FilterViewProps} from './FilterBlock';

/** Asks for a text. One that was emptied stays an entered one. */
export const InputFilterView = ({filterData, value, onChange}: FilterViewProps) => (
  <FilterBlock title={filterData.title}>
    <UISearchView
      clear
      backGroundStyle={styles.field}
      clearTouch={() => onChange('')}
      placeholder={filterData.placeholder ?? '请输入'}
      value={value as string | undefined}
      onChangeText={onChange}
    />
  </FilterBlock>
);

const styles = StyleSheet.create({field: {height: 38, marginHorizontal: 0, borderRadius: 6}});
