import type {BaseResponse} from '../../../core/http/BaseResponse';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {type Exchange, type ExchangeOptions, load} from '../../widget/page/exchange';
import {loadAnyway} from '../../widget/page/loadAnyway';

/** A screen's copy of papers that other screens save. It knows whether what is shown still holds. */
export class PaperCopy {
  /** How often they have been saved, or taken back, from here. */
  private saves = 0;
  /** The number of saves when what is shown was asked for; -1 before there is anything. */
  private shown = -1;
  /** The number of saves when the answer that is on its way was asked for. */
  private asked?: number;
  /** All have just been taken back. */
  private isEmpty = false;

  outdate() {
    this.saves += 1;
    this.isEmpty = false;
  }

  empty() {
    this.outdate();
    this.isEmpty = true;
  }

  isLoaded() {
    return this.shown >= 0;
  }

  isCurrent() {
    return this.shown === this.saves;
  }

  /** Out of date, with nothing newer on its way. */
  isLeftBehind() {
    return !this.isCurrent() && this.asked !== this.saves;
  }

  /** Undefined: no answer came, or a newer one is shown by now. */
  async load<Papers>(ask: () => Promise<Papers | undefined>) {
    const {saves} = this;
    this.asked = saves;
    const papers = await ask();
    if (this.asked === saves) this.asked = undefined;
    if (!papers || saves < this.shown) return undefined;
    this.shown = saves;
    return papers;
  }

  /** Before there were any, and once all were taken back, a refusal means that there are none. Later it changes nothing. */
  query<Papers>(
    page: BaseCommPage | undefined,
    request: Exchange<BaseResponse<Papers>>,
    options?: ExchangeOptions<BaseResponse<Papers>>,
  ) {
    return (this.isLoaded() && !this.isEmpty ? load : loadAnyway)(page, request, options);
  }
}
