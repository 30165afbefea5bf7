/** Random choices that come out the same for the same seed. */
export class Chance {
  constructor(private seed: number) {}

  /** From 0 to below 1. */
  private next() {
    this.seed = (this.seed + 0x6d2b79f5) | 0;
    let mixed = Math.imul(this.seed ^ (this.seed >>> 15), 1 | this.seed);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  }

  below = (count: number) => Math.floor(this.next() * count);
  happens = (probability: number) => this.next() < probability;
  pick = <T>(choices: readonly T[]): T => choices[this.below(choices.length)];

  /** One of the names, each as often as its weight says. */
  weigh = <Name extends string>(weights: Partial<Record<Name, number>>): Name => {
    const entries = Object.entries(weights) as [Name, number][];
    let left = this.next() * entries.reduce((sum, [, weight]) => sum + weight, 0);
    return (entries.find(([, weight]) => (left -= weight) < 0) ?? entries[0])[0];
  };
}
