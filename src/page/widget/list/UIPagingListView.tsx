import {type Ref, useEffect, useImperativeHandle, useRef} from 'react';
import type {FlatListProps} from 'react-native';
import {Empty} from './Empty';
import {Footer} from './Footer';
import {RowList, type RowProps} from './RowList';
import {type LoadedPage, type LoadPage, usePages} from './usePages';

export interface PagingListHandle<Row> {
  /** Starts again from the first page. */
  reload: () => Promise<void>;
  /** Hands over the page that `query` was last asked for. Ends once it shows. */
  complete: (list: Row[] | null | undefined, hasNoMore: boolean) => Promise<void>;
}

type PassedOn = 'bounces' | 'ItemSeparatorComponent' | 'ListHeaderComponent' | 'style';

export interface UIPagingListViewProps<Row> extends RowProps<Row>, Pick<FlatListProps<Row>, PassedOn> {
  /**
   * Loads a page and hands it to `complete`. When its promise ends before that, the page counts as failed; without a
   * promise the list waits for `complete`.
   */
  query: (pageNo: number, pageSize: number) => Promise<void> | undefined;
  keyExtractor?: (entry: Row, index: number) => string;
  defaultPageSize?: number;
  defaultPageNo?: number;
  /** Milliseconds that a loaded page waits before it shows. */
  delay?: number;
  ref?: Ref<PagingListHandle<Row>>;
}

/** The list that counts its pages and asks its owner for each. */
export const UIPagingListView = <Row extends object>({
  query,
  defaultPageSize = 10,
  defaultPageNo = 1,
  delay = 0,
  ref,
  ...rest
}: UIPagingListViewProps<Row>) => {
  const handOver = useRef<(list: Row[], hasNoMore: boolean) => void>(undefined);

  const loadPage: LoadPage<Row> = async pageNo => {
    const page = await new Promise<LoadedPage<Row>>(resolve => {
      const fail = () => resolve({failure: undefined});
      handOver.current = (list, hasNoMore) => {
        // So owners tell that a further page has failed.
        if (!list.length && !hasNoMore && pageNo > defaultPageNo) fail();
        else resolve({rootArray: list, nowPage: pageNo, totalPage: hasNoMore ? pageNo : pageNo + 1});
      };
      void query(pageNo, defaultPageSize)?.finally(fail);
    });
    if (delay > 0) await new Promise(resolve => setTimeout(resolve, delay));
    return page;
  };
  const {loader, state, rows, keyExtractor} = usePages(loadPage, defaultPageNo);

  useImperativeHandle(
    ref,
    () => ({
      reload: () => loader.refresh(),
      complete: async (list, hasNoMore) => {
        handOver.current?.(Array.isArray(list) ? list : [], hasNoMore);
        await loader.underWay;
      },
    }),
    [loader],
  );

  useEffect(() => {
    void loader.refresh();
  }, [loader]);

  return (
    <RowList
      keyExtractor={keyExtractor}
      {...rest}
      ListEmptyComponent={<Empty />}
      ListFooterComponent={
        <Footer
          laoding={state === 'MORE' || (state === 'REFRESHING' && !rows.length)}
          noMore={state === 'ALL'}
        />
      }
      data={rows}
      refreshing={state === 'REFRESHING'}
      onEndReached={() => void loader.loadMore()}
      onRefresh={() => void loader.refresh()}
    />
  );
};
