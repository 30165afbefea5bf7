import {useCallback, useLayoutEffect, useState, useSyncExternalStore} from 'react';
import type {PageList} from '../../../core/http/PageList';
import {Listeners} from '../../../core/Listeners';
import {Method} from '../../../core/Method';
import type {LoadState} from './LoadState';

type Page<Row> = PageList<Row> & Required<Pick<PageList<Row>, 'rootArray' | 'nowPage' | 'totalPage'>>;

interface FailedPage {
  /** What the user is told. */
  failure: string;
}

export type LoadedPage<Row> = Page<Row> | FailedPage;
type LoadPage<Row> = (pageNo: number, extra?: object) => Promise<LoadedPage<Row>>;

/** Collects the pages of a list. Only the newest exchange counts: what is under way for an earlier filter is dropped. */
export class PageLoader<Row> extends Listeners {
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
  /** The text of each page that is shown. */
  private readonly shownPages = new Set<string>();
  private loadPage!: LoadPage<Row>;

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

  private async load(extra?: object): Promise<void> {
    const exchange = ++this.newest;
    const asked = this.nextPage;
    const page = await this.loadPage(asked, extra);
    const isGone = !this.isFollowed();
    if (isGone || exchange !== this.newest) return;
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
    const text = JSON.stringify(rootArray);
    // Asked for a page behind their last one, some services answer an earlier one again.
    if (asked > 1 && rootArray.length > 0 && this.shownPages.has(text)) {
      this.show({state: 'ALL'});
      return;
    }
    // Most users come back to a list in which nothing has changed: then what they have unfolded stays.
    const isReplaced = asked === 1 && !(this.shownPages.size === 1 && this.shownPages.has(text));
    if (asked === 1) this.shownPages.clear();
    this.shownPages.add(text);
    this.page = page;
    this.isOutdated = false;
    this.nextPage = nowPage + 1;
    this.show({
      state: nowPage < totalPage ? 'IDLE' : 'ALL',
      outcome: 'loaded',
      // New rows, even if they say the same: a press on a row that was asked for after a success begins anew.
      rows: asked > 1 ? [...rows, ...rootArray] : rootArray,
      refreshes: refreshes + Number(isReplaced),
    });
  }

  private show(change: Partial<typeof this.shown>) {
    this.shown = {...this.shown, ...change};
    this.tell();
  }
}

/** Renders the component only when that part has changed: a list renders all its rows each time. */
export const useShown = <Row, Part>(
  loader: PageLoader<Row>,
  read: (shown: PageLoader<Row>['shown']) => Part,
) => useSyncExternalStore(loader.follow, () => read(loader.shown));

/** The pages that `loadPage` answers. Always its newest version is called, so that it reads the owner's present values. */
export const usePages = <Row>(loadPage: LoadPage<Row>) => {
  const [loader] = useState(() => new PageLoader<Row>());
  useLayoutEffect(() => loader.loadWith(loadPage));
  const rows = useShown(loader, shown => shown.rows);
  const outcome = useShown(loader, shown => shown.outcome);
  const isRefreshing = useShown(loader, shown => shown.state === 'REFRESHING');

  // A refreshed row is a new one: it must not keep what was typed or unfolded for another entry.
  const refreshes = useShown(loader, shown => shown.refreshes);
  const keyExtractor = useCallback(
    (_entry: Row, index: number) => `item_view_${refreshes}_${index}`,
    [refreshes],
  );
  return {loader, keyExtractor, rows, outcome, isRefreshing};
};
