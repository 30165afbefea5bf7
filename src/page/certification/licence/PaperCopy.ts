/** A screen's copy of papers that other screens save: which answer is the newest one, and whether it still holds. */
export class PaperCopy {
  /** How often they have been saved, or taken back, from here. */
  private saved = 0;
  /** The same when the answer was asked for that is shown; -1 as long as none has come. */
  private shown = -1;
  /** The same of the answer that is on its way. */
  private asked?: number;

  outdate() {
    this.saved += 1;
  }

  isLoaded() {
    return this.shown >= 0;
  }

  isCurrent() {
    return this.shown === this.saved;
  }

  /** Neither true nor about to be. */
  isLeftBehind() {
    return !this.isCurrent() && this.asked !== this.saved;
  }

  /** Undefined: no answer came, or a newer one is shown by now. */
  async load<Papers>(ask: () => Promise<Papers | undefined>) {
    const {saved} = this;
    this.asked = saved;
    const papers = await ask();
    if (this.asked === saved) this.asked = undefined;
    if (!papers || saved < this.shown) return undefined;
    this.shown = saved;
    return papers;
  }
}
