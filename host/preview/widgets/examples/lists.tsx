/*
 * Sets side by side three lists that differ in who supplies the rows. UIFlatListView is given a
 * path and is refreshed through a ref, and UIListView draws the rows that Example keeps in state.
 * UIPagingListView asks for a page through query, which returns no rows but delivers them later by
 * calling complete on the list's ref. A fourth list shows the look without rows.
 */
import {useRef, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {type ListHandle, UIFlatListView} from '../../../../src/page/widget/list/UIFlatListView';
import {UIListView} from '../../../../src/page/widget/list/UIListView';
import {type PagingListHandle, UIPagingListView} from '../../../../src/page/widget/list/UIPagingListView';
import {UIButton} from '../../../../src/page/widget/UIButton';
import type {WidgetExample} from '../WidgetExample';

interface Call {
  orderId: string;
  callTime: string;
}

const Row = ({words}: {words: string}) => <Text style={styles.row}>{words}</Text>;

const drawCall = ({orderId, callTime}: Call) => <Row words={`${orderId}  ${callTime}`} />;
/**
 * Takes the row wrapped in an object with item, the shape that UIListView and UIPagingListView
 * pass here; drawCall above gets the row itself.
 */
const drawNumber = ({item}: {item: {id: number}}) => <Row words={String(item.id)} />;
const numbers = (from: number, count: number) =>
  Array.from({length: count}, (_, index) => ({id: from + index}));

const Example = () => {
  const calls = useRef<ListHandle<Call>>(null);
  // The way back from query to the list. Without this ref on the list, the pages would be made but
  // reach nobody.
  const paging = useRef<PagingListHandle<{id: number}>>(null);
  // Starts with ids 1 to 20 and grows by 20. At 60 the loading state turns to ALL, and the same
  // check in onLoadMore stops further growth.
  const [rows, setRows] = useState(numbers(1, 20));

  // Waits a second, then hands over the page. With a size of 20, page 3 holds ids 41 to 60.
  const query = async (pageNo: number, pageSize: number) => {
    await new Promise(resolve => setTimeout(resolve, 1000));
    // The second argument is true on page 3 only and marks it as the last. The ref is read after
    // the wait, so if the list has gone by then, the optional call does nothing.
    void paging.current?.complete(numbers((pageNo - 1) * pageSize + 1, pageSize), pageNo === 3);
  };

  return (
    <View style={{gap: 8}}>
      <UIButton style={{marginHorizontal: 15}} text="onRefresh" onPress={() => calls.current?.onRefresh()} />
      <View style={styles.screen}>
        <UIFlatListView
          autoRefresh
          pageField="pageNum"
          path="wo-app/privateNumber/queryList"
          ref={calls}
          renderItemView={drawCall}
        />
      </View>
      <View style={styles.screen}>
        <UIListView
          dataList={rows}
          loadingAchieve={rows.length < 60 ? 'MORE' : 'ALL'}
          renderItem={drawNumber}
          onLoadMore={() => rows.length < 60 && setRows([...rows, ...numbers(rows.length + 1, 20)])}
        />
      </View>
      <View style={styles.screen}>
        <UIPagingListView ItemSeparatorComponent={Gap} query={query} ref={paging} renderItem={drawNumber} />
      </View>
      <UIListView dataList={[]} renderItem={drawNumber} />
    </View>
  );
};

/**
 * Read only when Example renders, so it may stand below it.
 */
const Gap = () => <View style={{height: 8}} />;

const styles = StyleSheet.create({
  screen: {height: 320, backgroundColor: '#EFF0F3'},
  row: {marginTop: 1, padding: 16, backgroundColor: '#fff'},
});

export const example: WidgetExample = {
  title: 'UIFlatListView, UIListView, UIPagingListView',
  render: Example,
};
