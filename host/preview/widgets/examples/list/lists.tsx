/*
 * Sets side by side three lists that get their rows in different ways. UIFlatListView is given a
 * path and is refreshed through a ref; UIListView gets its rows and loading state from Example;
 * UIPagingListView calls query and takes the page from the response it returns. A last list
 * without rows shows the failed state.
 */
import {useRef, useState} from 'react';
import {BaseResponse} from '../../../../../src/core/http/BaseResponse';
import type {PageList} from '../../../../../src/core/http/PageList';
import {StyleSheet, Text, View} from 'react-native';
import {type ListHandle, UIFlatListView} from '../../../../../src/page/widget/list/UIFlatListView';
import {UIListView} from '../../../../../src/page/widget/list/UIListView';
import {UIPagingListView} from '../../../../../src/page/widget/list/UIPagingListView';
import {UIButton} from '../../../../../src/page/widget/UIButton';
import type {WidgetExample} from '../../WidgetExample';

interface Call {
  orderId: string;
  callTime: string;
}

const Row = ({words}: {words: string}) => <Text style={styles.row}>{words}</Text>;

const drawCall = ({orderId, callTime}: Call) => <Row words={`${orderId}  ${callTime}`} />;
/**
 * Takes the row itself, as UIPagingListView passes it here. UIListView wraps the row in an object
 * with item, so its renderItem unwraps it first.
 */
const drawNumber = ({id}: {id: number}) => <Row words={String(id)} />;
/**
 * Makes rows with consecutive ids: numbers(21, 20) runs from 21 to 40.
 */
const numbers = (from: number, count: number) =>
  Array.from({length: count}, (_, index) => ({id: from + index}));

const Example = () => {
  const calls = useRef<ListHandle<Call>>(null);
  // Grows by 20 rows per load until it holds 60. onLoadMore repeats the length check behind
  // loadingAchieve, so a call that comes after the end adds nothing.
  const [rows, setRows] = useState(numbers(1, 20));

  // Answers like a server after one second. Page 2 of size 20 starts at (2 - 1) * 20 + 1 = 21,
  // right after the last id of page 1.
  const query = async (nowPage: number, pageSize: number) => {
    await new Promise(resolve => setTimeout(resolve, 1000));
    const rootArray = numbers((nowPage - 1) * pageSize + 1, pageSize);
    // Each page comes back full, so the end shows only in nowPage reaching totalPage.
    const data = {resultCode: '0000', rootArray, nowPage, totalPage: 3};
    // Filling a real BaseResponse keeps the methods of its class, which a plain object would lack.
    return Object.assign(new BaseResponse<PageList<{id: number}>>(), {code: '200', data});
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
          renderItem={({item}) => drawNumber(item)}
          onLoadMore={() => rows.length < 60 && setRows([...rows, ...numbers(rows.length + 1, 20)])}
        />
      </View>
      <View style={styles.screen}>
        <UIPagingListView ItemSeparatorComponent={Gap} query={query} renderItem={drawNumber} />
      </View>
      <UIListView failed dataList={[]} renderItem={() => null} />
    </View>
  );
};

/**
 * Declared below Example, which works because Example reads it only when it renders, after the
 * module has loaded.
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
