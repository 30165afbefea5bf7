import {FlatList, type FlatListProps} from 'react-native';

export interface RowListProps<Row> extends Omit<FlatListProps<Row>, 'data'> {
  /** Anything but a list counts as an empty one. */
  data: Row[] | null | undefined;
}

/**
 * The toolkit's list as all lists of the kit use it. It draws 10 rows at first, and later those within 10 heights of
 * what shows. A standing row is drawn anew when its entry, `renderItem` or `extraData` is another one.
 */
export const RowList = <Row,>({data, onEndReached, ...rest}: RowListProps<Row>) => {
  const rows = Array.isArray(data) ? data : [];
  return (
    <FlatList
      keyExtractor={keyByPlace}
      onEndReachedThreshold={0.2}
      {...rest}
      data={rows}
      // The end of an empty list shows from the start, and has no next page.
      onEndReached={event => {
        if (rows.length) onEndReached?.(event);
      }}
    />
  );
};

const keyByPlace = (_row: unknown, index: number) => `item_view_${index}`;
