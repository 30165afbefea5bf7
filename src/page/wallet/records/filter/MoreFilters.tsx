/*
 * Draws a link that mounts the filter pop-up, and hands what comes out of it to the query of the
 * list by `narrow`. Submitting sends the altered fields, resetting sends each field of `filters`
 * as undefined, and both close the pop-up first. Closing it alone leaves the query as it was.
 */
import {useState} from 'react';
import {StyleSheet, Text} from 'react-native';
import {useNarrowing} from '../../../widget/list/useNarrowing';
import {look} from '../../../widget/look';
import {UIImage} from '../../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../../widget/UITouchableOpacity';
import type {Entered, FilterPopupBean} from './FilterPopupBean';
import {UICommonFilterPopup} from './UICommonFilterPopup';

/** Opens the further filters of a `RecordList`. Give the same list on each render. */
export const MoreFilters = ({filters}: {filters: FilterPopupBean[]}) => {
  const {query, narrow} = useNarrowing<Entered>();
  const [isOpen, setOpen] = useState(false);

  // The changes name fields of `filters` alone, so what another control has put into the query
  // under a different field is not mentioned here.
  const apply = (changes: Entered) => {
    setOpen(false);
    narrow(changes);
  };

  return (
    <>
      <UITouchableOpacity style={styles.link} onPress={() => setOpen(true)}>
        <Text style={look.link}>更多</Text>
        <UIImage source="icon_use_login_down" style={styles.arrow} />
      </UITouchableOpacity>
      {isOpen && (
        <UICommonFilterPopup
          entered={query}
          filterData={filters}
          onClose={() => setOpen(false)}
          onReset={() => apply(Object.fromEntries(filters.map(({field}) => [field, undefined])))}
          onSubmit={apply}
        />
      )}
    </>
  );
};

const styles = StyleSheet.create({
  link: {minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 15},
  arrow: {width: 14, height: 8},
});
