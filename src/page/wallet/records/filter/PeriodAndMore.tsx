/*
 * Lays the period filter and the link to the further filters side by side; where the row is too
 * narrow, the second wraps to a line below.
 */
import {StyleSheet, View} from 'react-native';
import {PeriodFilter} from '../../../widget/list/PeriodFilter';
import type {FilterPopupBean} from './FilterPopupBean';
import {MoreFilters} from './MoreFilters';

/** Under the search bar of a `RecordList`. */
export const PeriodAndMore = ({filters}: {filters: FilterPopupBean[]}) => (
  <View style={styles.row}>
    <PeriodFilter />
    <MoreFilters filters={filters} />
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between'},
});
