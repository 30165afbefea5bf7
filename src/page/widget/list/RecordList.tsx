import {type ReactNode, useCallback, useMemo, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {colour} from '../look';
import type {PageSource} from './fetchPage';
import {UIFlatListView, type UIFlatListViewProps} from './UIFlatListView';
import {NarrowingContext, type NarrowsWhen} from './useNarrowing';

interface RecordListProps<Query extends object, Row extends object> extends Omit<
  UIFlatListViewProps<Row>,
  'load'
> {
  /** What is asked for at first. */
  start: Query;
  /** Asks for a page. An absent field is one that the user has not touched; one that he has emptied is ''. */
  load: (
    query: Query & {nowPage: number; pageSize: number},
  ) => ReturnType<NonNullable<PageSource<Row>['load']>>;
  /** The controls above the list: `PeriodFilter`, or one's own with `useNarrowing`. */
  children?: ReactNode;
}

/**
 * A list with controls over it. What they hold is one query, which goes to the request as it is:
 *
 *   <RecordList endless load={query => new ReqPayments(query)} renderItemView={renderPayment} start={{...lastDays(), orderId}}>
 *     <WaybillSearch />
 *     <PeriodFilter />
 *   </RecordList>
 */
export const RecordList = <Query extends object, Row extends object>({
  start,
  load,
  children,
  ...list
}: RecordListProps<Query, Row>) => {
  const [{query, beginnings}, setAsked] = useState({query: start, beginnings: 0});
  const narrow = useCallback(
    (change: Partial<Query>, when: NarrowsWhen = 'now') =>
      setAsked(asked => {
        const isBeginning = when === 'now';
        const names = Object.keys(change) as (keyof Query)[];
        // A search bar tells its text also when it has just appeared.
        if (!isBeginning && names.every(name => change[name] === asked.query[name])) return asked;
        return {query: {...asked.query, ...change}, beginnings: asked.beginnings + Number(isBeginning)};
      }),
    [],
  );
  const narrowing = useMemo(() => ({query, narrow}), [query, narrow]);

  // Further pages belong to the rows above them, whatever was typed or chosen since.
  const shown = useRef(query);
  const loadPage = (nowPage: number, pageSize: number) => {
    if (nowPage === 1) shown.current = query;
    return load({...shown.current, nowPage, pageSize});
  };

  return (
    <>
      {children && (
        <View style={styles.controls}>
          <NarrowingContext value={narrowing}>{children}</NarrowingContext>
        </View>
      )}
      <UIFlatListView {...list} key={beginnings} load={loadPage} />
    </>
  );
};

const styles = StyleSheet.create({controls: {paddingVertical: 4, backgroundColor: colour.card}});
