import {useSyncExternalStore} from 'react';
import {Listeners} from '../../../core/Listeners';
import {taps} from '../../../core/usePress';

/** Values that several sections read. A section renders again only when what it reads changes. */
export class ChoiceStore<Values extends object> {
  private readonly readers: {[Name in keyof Values]?: Listeners} = {};
  /** The last tap that was followed by a change, and the values before that. */
  private outdated?: {tap: number; values: Values};

  constructor(public now: Values) {}

  /** The values that the user saw at the tap whose press is running. */
  get seen() {
    return this.outdated?.tap === taps.handled() ? this.outdated.values : this.now;
  }

  readersOf = (name: keyof Values) => (this.readers[name] ??= new Listeners());

  put(change: Partial<Values>) {
    const before = this.now;
    if (this.outdated?.tap !== taps.latest()) this.outdated = {tap: taps.latest(), values: before};
    this.now = {...before, ...change};
    for (const name of Object.keys(change) as (keyof Values)[]) {
      if (this.now[name] !== before[name]) this.readers[name]?.tell();
    }
  }
}

/** What a section reads there: a value, or with `partOf` only that part of it. */
export const useStored = <Values extends object, Name extends keyof Values, Part = Values[Name]>(
  store: ChoiceStore<Values>,
  name: Name,
  partOf: (value: Values[Name]) => Part = value => value as never,
) => useSyncExternalStore(store.readersOf(name).follow, () => partOf(store.now[name]));
