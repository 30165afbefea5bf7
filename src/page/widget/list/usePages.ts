import {useCallback, useLayoutEffect, useState, useSyncExternalStore} from 'react';
import type {PageList} from '../../../core/http/PageList';
import {Method} from '../../../core/Method';
import type {LoadState} from './LoadState';

type Page<Row> = PageList<Row> & Required<Pick<PageList<Row>, 'rootArray' | 'nowPage' | 'totalPage'>>;

interface FailedPage {
  /** What the user is told. */
  failure: string;
}

export type LoadedPage<Row> = Page<Row> | FailedPage;
export type LoadPage<Row> = (pageNo: number, extra?: object) => Promise<LoadedPage<Row>>;

/** Collects the pages of a list. Only the newest exchange counts: what is under way for an earlier filter is dropped. */
class PageLoader<Row> {
  shown = {
    state: 'IDLE' as LoadState,
    rows: [] as Row[],
    /** How the last refresh ended. Until then nobody knows whether there are any rows. */
    outcome: undefined as 'loaded' | 'failed' | undefined,
    /** How often the rows were replaced. */
    refreshes: 0,
  };
  /** The last page shown. */
  page?: Page<Row>;

  /** Stays at the first page until that has come: a further one could belong to another filter than the rows. */
  private nextPage = 1;
  /** The rows belong to an earlier filter, and must not stand under the new one when that fails to load. */
  private isOutdated = false;
  private newest = 0;
  private loadPage!: LoadPage<Row>;
  /** Absent once the list is gone. */
  private draw?: () => void;

  /** Asks the same again. */
  refresh = (extra?: object): Promise<void> => {
    this.nextPage = 1;
    this.show({state: 'REFRESHING'});
    return this.load(extra);
  };

  /** Asks something else: what the user has filtered by has changed. */
  restart = (extra?: object): Promise<void> => {
    this.isOutdated = true;
    this.show({outcome: undefined});
    return this.refresh(extra);
  };

  loadMore = async (extra?: object): Promise<void> => {
    if (this.shown.state !== 'IDLE') return;
    this.show({state: 'MORE'});
    await this.load(extra);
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
    const exchange = ++this.newest;
    const asked = this.nextPage;
    const page = await this.loadPage(asked, extra);
    if (!this.draw || exchange !== this.newest) return;
    if ('failure' in page) {
      this.show({
        state: 'IDLE',
        ...(asked === 1 && {outcome: 'failed'}),
        ...(this.isOutdated && {rows: []}),
      });
      Method.showToast(page.failure);
    } else {
      this.take(page, asked);
    }
  }

  private take(page: Page<Row>, asked: number) {
    const {rows, refreshes} = this.shown;
    const {rootArray, nowPage, totalPage} = page;
    this.page = page;
    this.isOutdated = false;
    this.nextPage = nowPage + 1;
    const replaced = isSame(rows, rootArray) ? {} : {rows: rootArray, refreshes: refreshes + 1};
    this.show({
      state: nowPage < totalPage ? 'IDLE' : 'ALL',
      outcome: 'loaded',
      ...(asked > 1 ? {rows: [...rows, ...rootArray]} : replaced),
    });
  }

  private show(change: Partial<typeof this.shown>) {
    this.shown = {...this.shown, ...change};
    this.draw?.();
  }
}

/** Most users come back to a list in which nothing has changed: then it stands as it is. */
const isSame = (rows: unknown[], others: unknown[]) => JSON.stringify(rows) === JSON.stringify(others);

/** The pages that `loadPage` answers. Its newest version loads, so that it reads the owner's values of that time. */
export const usePages = <Row>(loadPage: LoadPage<Row>) => {
  const [loader] = useState(() => new PageLoader<Row>());
  useLayoutEffect(() => loader.loadWith(loadPage));
  const shown = useSyncExternalStore(loader.follow, () => loader.shown);

  // A refreshed row is a new one: it must not keep what was typed or unfolded for another entry.
  const {refreshes} = shown;
  const keyExtractor = useCallback(
    (_entry: Row, index: number) => `item_view_${refreshes}_${index}`,
    [refreshes],
  );
  return {loader, keyExtractor, ...shown};
};
