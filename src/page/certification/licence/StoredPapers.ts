import {Method} from '../../../core/Method';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';

export const STORED_SHOWN = '已加载之前提交的信息，请核对后再提交';

/** The stored papers that a screen replaces, asked for as it opens, and again at the press if they had not come. */
export class StoredPapers<Stored> {
  isLoaded = false;
  private hasNews = false;

  constructor(
    private readonly page: BaseCommPage,
    /** Undefined: no answer came. */
    private readonly ask: () => Promise<Stored | undefined>,
    /** Tells whether there is something new to look at. */
    private readonly show: (stored: Stored) => boolean,
  ) {}

  async load() {
    const stored = await this.ask();
    if (!stored || this.isLoaded || !this.page.isUIWorking()) return;
    this.isLoaded = true;
    this.hasNews = this.show(stored);
  }

  /** The `action` of the button: a tap just after the stored one has come up is not meant to send that back. */
  action() {
    return this.hasNews ? 'correct' : 'add';
  }

  /** Whether the user had it before him when he pressed. */
  async isSeen() {
    if (this.isLoaded) return true;
    await this.load();
    if (this.hasNews) Method.showToast(STORED_SHOWN);
    return this.isLoaded && !this.hasNews;
  }
}
