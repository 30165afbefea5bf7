import {NavigationContext} from '@react-navigation/native';
import {
  type ReactElement,
  type Ref,
  useCallback,
  useContext,
  useEffect,
  useImperativeHandle,
  useRef,
} from 'react';
import {type FlatList, type FlatListProps, StyleSheet} from 'react-native';
import {EventBus} from '../../../core/EventBus';
import {gScreen_height} from '../../../core/device/screen';
import {PageList} from '../../../core/http/PageList';
import type {ScreenProps} from '../../../core/navigation/RouteEntry';
import {hearOnTop} from '../page/hearOnTop';
import {whenBack} from '../page/whenBack';
import {Empty, LoadFailed} from './Empty';
import {fetchPage, type PageSource} from './fetchPage';
import {type FooterProps, LoadStateFooter} from './Footer';
import {RowList} from './RowList';
import {useFilling} from './useFilling';
import {type PageLoader, usePages, useShown} from './usePages';

export interface ListHandle<Row = unknown> {
  /** Loads the same anew. */
  refresh: () => Promise<void>;
  /**
   * Loads the first page for a changed filter. The extra fields go with this one request: a filter that must last belongs
   * in `params`.
   */
  onRefresh: (extra?: object) => Promise<void>;
  onLoadMore: (extra?: object) => Promise<void>;
  /** The last page shown. */
  getData: () => PageList<Row>;
  getNowPage: () => number;
}

type PassedOn = 'ItemSeparatorComponent' | 'ListHeaderComponent' | 'style' | 'contentContainerStyle';

/** The source is read whenever a page is loaded, so it may change at any time. */
export interface UIFlatListViewProps<Row> extends PageSource<Row>, Pick<FlatListProps<Row>, PassedOn> {
  /** Loads the first page at once; a list with `load` does so anyway. */
  autoRefresh?: boolean;
  /** Loads anew at this event. */
  reloadOn?: string;
  /** Called when the first page is asked for, at first or anew, so that what stands above the list can load with it. */
  onLoad?: () => void;
  /** Called when the user pulls the list down, so that what stands above it can load anew, too. */
  onPull?: () => void;
  /** Loads anew when the user comes back to the screen, which may have changed the rows meanwhile. */
  reloadOnFocus?: boolean;
  /** Give the same function on each render, or all rows are rendered again. */
  renderItemView: (entry: Row) => ReactElement | null;
  /** What the rows show beside their entries, such as the chosen one. */
  extraData?: unknown;
  emptyComponentView?: ReactElement;
  footer?: Pick<FooterProps, 'loadingText' | 'noMoreText'>;
  ref?: Ref<ListHandle<Row>>;
}

/**
 * The list that fetches its pages itself. With a new `key`, such as the chosen tab or a search, it begins anew at the top.
 *
 *   <UIFlatListView key={state} load={nowPage => new ReqBills({state, nowPage})} renderItemView={renderBill} />
 */
export const UIFlatListView = <Row extends object>({
  load,
  autoRefresh = Boolean(load),
  reloadOn,
  reloadOnFocus = false,
  onLoad,
  onPull,
  renderItemView,
  extraData,
  emptyComponentView = <Empty style={styles.empty} />,
  footer,
  ItemSeparatorComponent,
  ListHeaderComponent,
  style,
  contentContainerStyle,
  ref,
  ...source
}: UIFlatListViewProps<Row>) => {
  const {loader, rows, outcome, isRefreshing, keyExtractor} = usePages<Row>((pageNo, extra) => {
    if (pageNo === 1) onLoad?.();
    return fetchPage({load, ...source}, pageNo, extra);
  });
  const list = useRef<FlatList<Row>>(null);
  const loadMore = () => void loader.loadMore();
  const filling = useFilling(rows, loadMore);

  const refresh = useCallback(() => {
    list.current?.scrollToOffset({offset: 0, animated: false});
    return loader.refresh();
  }, [loader]);

  useImperativeHandle(
    ref,
    () => ({
      refresh,
      onRefresh: extra => {
        list.current?.scrollToOffset({offset: 0, animated: false});
        return loader.restart(extra);
      },
      onLoadMore: loader.loadMore,
      getData: () => loader.page ?? new PageList<Row>(),
      getNowPage: () => loader.page?.nowPage ?? 1,
    }),
    [loader, refresh],
  );

  useEffect(() => {
    if (autoRefresh) void loader.refresh();
  }, [autoRefresh, loader]);
  useReloads(refresh, reloadOn, reloadOnFocus);

  const renderItem = useCallback(({item}: {item: Row}) => renderItemView(item), [renderItemView]);

  return (
    <RowList
      keepsRows
      ItemSeparatorComponent={ItemSeparatorComponent}
      ListEmptyComponent={
        outcome === 'loaded' ? emptyComponentView : outcome && <LoadFailed style={styles.empty} />
      }
      ListFooterComponent={rows.length ? <PagesFooter loader={loader} {...footer} /> : null}
      ListHeaderComponent={ListHeaderComponent}
      contentContainerStyle={contentContainerStyle}
      data={rows}
      extraData={extraData}
      keyExtractor={keyExtractor}
      ref={list}
      refreshing={isRefreshing}
      renderItem={renderItem}
      style={style}
      onRefresh={() => {
        onPull?.();
        void loader.refresh();
      }}
      onEndReached={loadMore}
      {...filling}
    />
  );
};

interface PagesFooterProps<Row> extends Pick<FooterProps, 'loadingText' | 'noMoreText'> {
  loader: PageLoader<Row>;
}

const PagesFooter = <Row,>({loader, ...texts}: PagesFooterProps<Row>) => (
  <LoadStateFooter state={useShown(loader, shown => shown.state)} {...texts} />
);

const useReloads = (reload: () => Promise<void>, event: string | undefined, onFocus: boolean) => {
  const around = useContext(NavigationContext) as ScreenProps['navigation'] | undefined;
  const navigation = onFocus ? around : undefined;
  useEffect(() => {
    if (!event) return undefined;
    const hear = () => void reload();
    // With `reloadOnFocus` the list loads anew when the user comes back: beneath another screen it need not hear the event.
    return navigation ? hearOnTop(navigation, event, hear) : EventBus.getInstance().addListener(event, hear);
  }, [event, navigation, reload]);
  useEffect(() => navigation && whenBack(navigation, () => void reload()), [navigation, reload]);
};

const styles = StyleSheet.create({
  empty: {height: gScreen_height * 0.8, justifyContent: 'center', paddingTop: 0},
});
