import type {ReactElement} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {gScreen_height} from '../../../core/device/screen';
import {Empty, LoadFailed} from './Empty';
import {LoadStateFooter} from './Footer';
import type {LoadState} from './LoadState';
import {RowList, type RowListProps, type RowProps} from './RowList';
import {useScrolledToEnd} from './useScrolledToEnd';

export interface UIListViewProps<Row>
  extends
    RowProps<Row>,
    Pick<RowListProps<Row>, 'ListHeaderComponent' | 'keyboardShouldPersistTaps' | 'keyOf'> {
  /** Undefined until a reply has told whether there are any rows: the list then says nothing. */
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

/** The list whose owner loads the rows, and may change them in place. `UIFlatListView` loads its rows itself. */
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
  const scrolledToEnd = useScrolledToEnd(() => {
    if (!refreshing) onLoadMore?.();
  });
  const isLoaded = dataList !== undefined && !refreshing;
  return (
    <RowList
      {...rest}
      {...scrolledToEnd}
      ListEmptyComponent={failed ? <LoadFailed style={styles.empty} /> : isLoaded ? emptyComponentView : null}
      ListFooterComponent={<LoadStateFooter state={loadingAchieve} />}
      data={dataList}
      refreshing={refreshing}
      onRefresh={onRefresh}
    />
  );
};

const styles = StyleSheet.create({
  empty: {height: gScreen_height * 0.4, marginTop: 50, paddingTop: 0},
});
