/*
 * Offers a field and a button that narrow the surrounding list to a waybill number. Each change of
 * the text is stored in the list's query with 'later', which loads nothing; submitting or pressing
 * the button then loads.
 */
import {useState} from 'react';
import {Keyboard, StyleSheet, Text} from 'react-native';
import {UISearchView} from '../../widget/list/UISearchView';
import {useNarrowing} from '../../widget/list/useNarrowing';
import {look} from '../../widget/look';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';

/** Narrows a `RecordList` to one waybill. */
export const WaybillSearch = () => {
  const {query, narrow} = useNarrowing<{orderId?: string}>();
  // State without a setter keeps the waybill the list was opened with, so later typing does not
  // change the value handed to the field.
  const [opened] = useState(query.orderId);

  // The typed text is already in the query, so an empty change is enough to load with it.
  const search = () => {
    Keyboard.dismiss();
    narrow({});
  };

  return (
    <UISearchView
      searchButton
      backGroundStyle={styles.bar}
      placeholder="请输入运单号搜索"
      searchView={
        <UITouchableOpacity hitSlop={8} style={styles.button} onPress={search}>
          <Text style={look.link}>搜索</Text>
        </UITouchableOpacity>
      }
      value={opened}
      onChangeText={orderId => narrow({orderId}, 'later')}
      onSubmitEditing={orderId => narrow({orderId})}
    />
  );
};

const styles = StyleSheet.create({
  bar: {marginVertical: 4},
  button: {height: '100%', justifyContent: 'center', paddingHorizontal: 10},
});
