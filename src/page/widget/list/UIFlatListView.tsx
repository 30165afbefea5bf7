import {type ReactElement, type Ref, useCallback, useEffect, useImperativeHandle} from 'react';
import {StyleSheet} from 'react-native';
import {gScreen_height} from '../../../core/device/screen';
import {PageList} from '../../../core/http/PageList';
import {Empty} from './Empty';
import {fetchPage, type PageSource} from './fetchPage';
import {LoadStateFooter} from './Footer';
import {RowList} from './RowList';
import {usePages} from './usePages';

export interface ListHandle<Row = unknown> {
  /** Loads the first page. The extra fields go with this one request: a filter that must last belongs in `params`. */
  onRefresh: (extra?: object) => Promise<void>;
  onLoadMore: (extra?: object) => Promise<void>;
  /** The last page shown. */
  getData: () => PageList<Row>;
  getNowPage: () => number;
}

/** The source is read whenever a page is loaded, so it may change at any time. */
export interface UIFlatListViewProps<Row> extends PageSource<Row> {
  /** Loads the first page at once. */
  autoRefresh?: boolean;
  /** Give the same function at each drawing, or all rows are drawn anew. */
  renderItemView: (entry: Row) => ReactElement | null;
  /** What the rows show beside their entries, such as the chosen one. */
  extraData?: unknown;
  emptyComponentView?: ReactElement;
  ref?: Ref<ListHandle<Row>>;
}

/** The list that fetches its pages itself. */
export const UIFlatListView = <Row extends object>({
  autoRefresh = false,
  renderItemView,
  extraData,
  emptyComponentView = <Empty style={styles.empty} />,
  ref,
  ...source
}: UIFlatListViewProps<Row>) => {
  const {loader, state, rows, keyExtractor} = usePages<Row>((pageNo, extra) =>
    fetchPage(source, pageNo, extra),
  );

  useImperativeHandle(
    ref,
    () => ({
      onRefresh: loader.refresh,
      onLoadMore: loader.loadMore,
      getData: () => loader.page ?? new PageList<Row>(),
      getNowPage: () => loader.page?.nowPage ?? 1,
    }),
    [loader],
  );

  useEffect(() => {
    if (autoRefresh) void loader.refresh();
  }, [autoRefresh, loader]);

  const renderItem = useCallback(({item}: {item: Row}) => renderItemView(item), [renderItemView]);

  return (
    <RowList
      ListEmptyComponent={emptyComponentView}
      ListFooterComponent={rows.length ? <LoadStateFooter state={state} /> : null}
      data={rows}
      extraData={extraData}
      keyExtractor={keyExtractor}
      refreshing={state === 'REFRESHING'}
      renderItem={renderItem}
      onEndReached={() => void loader.loadMore()}
      onRefresh={() => void loader.refresh()}
    />
  );
};

const styles = StyleSheet.create({
  empty: {height: gScreen_height * 0.8, justifyContent: 'center', paddingTop: 0},
});
