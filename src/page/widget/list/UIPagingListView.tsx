import {type Ref, useImperativeHandle, useRef} from 'react';
import type {PageSource} from './fetchPage';
import {type ListHandle, UIFlatListView, type UIFlatListViewProps} from './UIFlatListView';

export interface PagingListHandle {
  /** Starts again from the first page. */
  reload: () => Promise<void>;
}

interface UIPagingListViewProps<Row> extends Omit<
  UIFlatListViewProps<Row>,
  'load' | 'renderItemView' | 'ref'
> {
  query: NonNullable<PageSource<Row>['load']>;
  renderItem: UIFlatListViewProps<Row>['renderItemView'];
  ref?: Ref<PagingListHandle>;
}

export const shortFooter = {loadingText: '正在加载 ...', noMoreText: '没有更多了 ...'};

/** The list that asks its owner for each page, with the shorter words under its rows. */
export const UIPagingListView = <Row extends object>({
  query,
  renderItem,
  ref,
  ...list
}: UIPagingListViewProps<Row>) => {
  const handle = useRef<ListHandle<Row>>(null);
  useImperativeHandle(ref, () => ({reload: async () => handle.current?.onRefresh()}), []);
  return (
    <UIFlatListView footer={shortFooter} load={query} ref={handle} renderItemView={renderItem} {...list} />
  );
};
