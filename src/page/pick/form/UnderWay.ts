/** What the sections are asking the back end at present. */
export class UnderWay extends Set<unknown> {
  private lastEnd = 0;

  delete(exchange: unknown) {
    const hasEnded = super.delete(exchange);
    if (hasEnded) this.lastEnd = Date.now();
    return hasEnded;
  }

  /** Nothing is being asked, nor has been answered within that many milliseconds. */
  isCalmFor(milliseconds: number) {
    return !this.size && Date.now() - this.lastEnd >= milliseconds;
  }
}
