import {type ReactElement, useEffect, useLayoutEffect, useRef} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {gScreen_height} from '../../../core/device/screen';
import {Empty} from './Empty';
import {LoadStateFooter} from './Footer';
import type {LoadState} from './LoadState';
import {RowList} from './RowList';

export interface UIListViewProps<Row> {
  dataList: Row[] | null | undefined;
  /**
   * Give the same function at each drawing, or all rows are drawn anew. Rows are known by their places: where one
   * keeps something of its own or has buttons, give what is returned the `key` of the entry.
   */
  renderItem: (row: {item: Row; index: number}) => ReactElement | null;
  /** What the rows show beside their entries, such as the chosen one. */
  extraData?: unknown;
  onRefresh?: () => void;
  refreshing?: boolean;
  /** The user has scrolled to the end. */
  onLoadMore?: () => void;
  loadingAchieve?: LoadState;
  emptyComponentView?: ReactElement;
  /** Of the box around the rows. */
  contentContainerStyle?: StyleProp<ViewStyle>;
}

const AT_REST_MS = 100;

/** The list whose owner loads the rows. */
export const UIListView = <Row,>({
  dataList,
  renderItem,
  extraData,
  onRefresh,
  refreshing = false,
  onLoadMore,
  loadingAchieve = 'IDLE',
  emptyComponentView = <Empty style={styles.empty} />,
  contentContainerStyle,
}: UIListViewProps<Row>) => {
  const endShows = useRef(false);
  const scrolling = useRef<ReturnType<typeof setTimeout>>(undefined);

  const rest = () => {
    if (!endShows.current || refreshing) return;
    endShows.current = false;
    onLoadMore?.();
  };
  const newestRest = useRef(rest);
  useLayoutEffect(() => {
    newestRest.current = rest;
  });
  useEffect(() => () => clearTimeout(scrolling.current), []);

  return (
    <RowList
      ListEmptyComponent={emptyComponentView}
      ListFooterComponent={<LoadStateFooter state={loadingAchieve} />}
      contentContainerStyle={contentContainerStyle}
      data={dataList}
      extraData={extraData}
      refreshing={refreshing}
      renderItem={renderItem}
      onEndReached={() => {
        endShows.current = true;
      }}
      onRefresh={
        onRefresh &&
        (() => {
          clearTimeout(scrolling.current);
          onRefresh();
        })
      }
      // Owners count their pages without looking whether one is under way, so only a user who has scrolled to the end
      // gets the next one, not a list that is merely short.
      onScroll={() => {
        clearTimeout(scrolling.current);
        scrolling.current = setTimeout(() => newestRest.current(), AT_REST_MS);
      }}
    />
  );
};

const styles = StyleSheet.create({
  empty: {height: gScreen_height * 0.4, marginTop: 50, paddingTop: 0},
});
