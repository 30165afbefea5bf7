import {Fragment, type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {colour} from '../look';
import {UISearchView, type UISearchViewProps} from './UISearchView';

interface SearchedListProps extends Omit<UISearchViewProps, 'onSubmitEditing' | 'value'> {
  /** What is searched for at first. */
  start?: string;
  /** Draws the list for what was searched for: nothing until the first search, '' once the user has taken it back. */
  children: (text?: string) => ReactNode;
}

/**
 * A search bar over a list. Each search begins a new list, also one for the same text.
 *
 *   <SearchedList clear placeholder="请输入运单号搜索">
 *     {orderId => <UIFlatListView load={nowPage => new ReqBills({orderId, nowPage})} renderItemView={renderBill} />}
 *   </SearchedList>
 */
export const SearchedList = ({start, children, ...bar}: SearchedListProps) => {
  const [{text, searches}, setSearch] = useState({text: start, searches: 0});
  return (
    <>
      <View style={styles.bar}>
        <UISearchView
          {...bar}
          value={start}
          onSubmitEditing={next => setSearch({text: next, searches: searches + 1})}
        />
      </View>
      <Fragment key={searches}>{children(text)}</Fragment>
    </>
  );
};

const styles = StyleSheet.create({bar: {paddingVertical: 8, backgroundColor: colour.card}});
