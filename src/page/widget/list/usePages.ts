import {useCallback, useLayoutEffect, useState, useSyncExternalStore} from 'react';
import type {PageList} from '../../../core/http/PageList';
import {Method} from '../../../core/Method';
import type {LoadState} from './LoadState';

type Page<Row> = PageList<Row> & Required<Pick<PageList<Row>, 'rootArray' | 'nowPage' | 'totalPage'>>;

interface FailedPage {
  /** What the user is told. */
  failure: string | undefined;
}

export type LoadedPage<Row> = Page<Row> | FailedPage;
export type LoadPage<Row> = (pageNo: number, extra?: object) => Promise<LoadedPage<Row>>;

/**
 * Collects the pages of a list, one exchange at a time. A refresh is never refused, or the rows would stay those of
 * an earlier filter: when a page is under way, that page is dropped and the newest refresh goes out next.
 */
class PageLoader<Row> {
  shown = {
    state: 'IDLE' as LoadState,
    rows: [] as Row[],
    /** How often the rows were replaced. */
    refreshes: 0,
  };
  /** The last page shown. */
  page?: Page<Row>;
  /** Ends when the page under way is shown. */
  underWay?: Promise<void>;

  /**
   * Stays at the first page until that has come. After a refresh that failed, a further page could belong to
   * another filter than the rows.
   */
  private nextPage: number;
  private nextRefresh?: {extra?: object};
  private loadPage!: LoadPage<Row>;
  /** Absent once the list is gone. */
  private draw?: () => void;

  constructor(private readonly firstPage: number) {
    this.nextPage = firstPage;
  }

  refresh = (extra?: object): Promise<void> => {
    this.nextPage = this.firstPage;
    this.show({state: 'REFRESHING'});
    if (this.underWay) this.nextRefresh = {extra};
    return (this.underWay ??= this.load(extra));
  };

  loadMore = async (extra?: object): Promise<void> => {
    if (this.shown.state !== 'IDLE') return;
    this.show({state: 'MORE'});
    this.underWay = this.load(extra);
    await this.underWay;
  };

  loadWith(loadPage: LoadPage<Row>) {
    this.loadPage = loadPage;
  }

  follow = (draw: () => void) => {
    this.draw = draw;
    return () => {
      this.draw = undefined;
    };
  };

  private async load(extra?: object): Promise<void> {
    const page = await this.loadPage(this.nextPage, extra);
    if (!this.draw) return;
    if (this.nextRefresh) {
      const newest = this.nextRefresh;
      this.nextRefresh = undefined;
      await this.load(newest.extra);
      return;
    }
    this.underWay = undefined;
    if ('failure' in page) {
      this.show({state: 'IDLE'});
      if (page.failure) Method.showToast(page.failure);
    } else {
      this.take(page);
    }
  }

  private take(page: Page<Row>) {
    const {rows, refreshes} = this.shown;
    const {rootArray, nowPage, totalPage} = page;
    this.page = page;
    this.nextPage = nowPage + 1;
    this.show({
      state: nowPage >= totalPage ? 'ALL' : 'IDLE',
      ...(nowPage > this.firstPage
        ? {rows: [...rows, ...rootArray]}
        : {rows: rootArray, refreshes: refreshes + 1}),
    });
  }

  private show(change: Partial<typeof this.shown>) {
    this.shown = {...this.shown, ...change};
    this.draw?.();
  }
}

/** The pages that `loadPage` answers. Its newest version loads, so that it reads the owner's values of that time. */
export const usePages = <Row>(loadPage: LoadPage<Row>, firstPage = 1) => {
  const [loader] = useState(() => new PageLoader<Row>(firstPage));
  useLayoutEffect(() => loader.loadWith(loadPage));
  const {state, rows, refreshes} = useSyncExternalStore(loader.follow, () => loader.shown);

  // A refreshed row is a new one: it must not keep what was typed or unfolded for another entry.
  const keyExtractor = useCallback(
    (_entry: Row, index: number) => `item_view_${refreshes}_${index}`,
    [refreshes],
  );
  return {loader, state, rows, keyExtractor};
};
