import type {ReactElement, Ref} from 'react';
import {FlatList, type FlatListProps} from 'react-native';
import {keysOf} from '../../../core/utils/keysOf';
import {RefreshControl} from './RefreshControl';

export interface RowProps<Row> {
  /** Give the same function on each render, or all rows are rendered again. */
  renderItem: (row: {item: Row; index: number}) => ReactElement | null;
  /** What the rows show beside their entries, such as the chosen one. */
  extraData?: unknown;
}

export interface RowListProps<Row>
  extends RowProps<Row>, Omit<FlatListProps<Row>, 'data' | keyof RowProps<Row>> {
  /** Anything but a list counts as an empty one. */
  data: Row[] | null | undefined;
  /** The key of a row. Without it a row is known by its position: only for lists that lose or replace no rows. */
  keyOf?: (row: Row) => string;
  /**
   * The rows never change in place. Then they are not rendered again when the list changes around them: React Native would
   * do that even for another footer.
   */
  keepsRows?: boolean;
  ref?: Ref<FlatList<Row>>;
}

/**
 * React Native's list as all lists of the kit use it: it renders 10 rows at first, and later those within 10 heights of
 * what shows.
 */
export const RowList = <Row,>({
  data,
  keyOf,
  renderItem,
  extraData,
  onEndReached,
  onRefresh,
  refreshing,
  keepsRows = false,
  ...rest
}: RowListProps<Row>) => {
  const rows = Array.isArray(data) ? data : [];
  const keys = keyOf && keysOf(rows, keyOf);
  return (
    <FlatList
      keyExtractor={keys ? (_entry, index) => keys[index] : keyByPlace}
      onEndReachedThreshold={0.2}
      {...rest}
      // React Native then keeps one render function as long as `renderItem` and `extraData` stay. Its types lack this.
      {...{strictMode: keepsRows}}
      data={rows}
      refreshControl={
        onRefresh ? <RefreshControl refreshing={Boolean(refreshing)} onRefresh={onRefresh} /> : undefined
      }
      extraData={extraData}
      renderItem={renderItem}
      // The end of an empty list shows from the start, and has no next page.
      onEndReached={event => {
        if (rows.length) onEndReached?.(event);
      }}
    />
  );
};

const keyByPlace = (_entry: unknown, index: number) => `item_view_${index}`;
