import {type ReactElement, useEffect, useLayoutEffect, useRef} from 'react';
import {type FlatListProps, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {gScreen_height} from '../../../core/device/screen';
import {Empty, LoadFailed} from './Empty';
import {LoadStateFooter} from './Footer';
import type {LoadState} from './LoadState';
import {RowList, type RowProps} from './RowList';

/**
 * Rows are known by their places. Where one keeps something of its own, such as whether it is unfolded, give what
 * `renderItem` returns the `key` of the entry, or the next entry in its place takes that over.
 */
export interface UIListViewProps<Row>
  extends RowProps<Row>, Pick<FlatListProps<Row>, 'ListHeaderComponent' | 'keyboardShouldPersistTaps'> {
  dataList: Row[] | null | undefined;
  onRefresh?: () => void;
  refreshing?: boolean;
  /** The rows could not be loaded. */
  failed?: boolean;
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
  onRefresh,
  refreshing = false,
  failed = false,
  onLoadMore,
  loadingAchieve = 'IDLE',
  emptyComponentView = <Empty style={styles.empty} />,
  ...rest
}: UIListViewProps<Row>) => {
  const endShows = useRef(false);
  const scrolling = useRef<ReturnType<typeof setTimeout>>(undefined);

  const comeToRest = () => {
    if (!endShows.current || refreshing) return;
    endShows.current = false;
    onLoadMore?.();
  };
  const newest = useRef(comeToRest);
  useLayoutEffect(() => {
    newest.current = comeToRest;
  });
  useEffect(() => () => clearTimeout(scrolling.current), []);

  const refresh = () => {
    clearTimeout(scrolling.current);
    onRefresh?.();
  };

  return (
    <RowList
      {...rest}
      // While they load, nobody knows whether there are any.
      ListEmptyComponent={
        failed ? <LoadFailed style={styles.empty} /> : refreshing ? null : emptyComponentView
      }
      ListFooterComponent={<LoadStateFooter state={loadingAchieve} />}
      data={dataList}
      refreshing={refreshing}
      onEndReached={() => {
        endShows.current = true;
      }}
      onRefresh={onRefresh && refresh}
      // Owners count their pages without looking whether one is under way. So only a user who has scrolled to the end
      // gets the next one, not a list that is merely short.
      onScroll={() => {
        clearTimeout(scrolling.current);
        scrolling.current = setTimeout(() => newest.current(), AT_REST_MS);
      }}
    />
  );
};

const styles = StyleSheet.create({
  empty: {height: gScreen_height * 0.4, marginTop: 50, paddingTop: 0},
});
