import {useSyncExternalStore} from 'react';
import {Listeners} from '../../../core/Listeners';

/** Values that several sections read. A section renders again only when what it reads changes. */
export class ChoiceStore<Values extends object> {
  private readonly readers: {[Name in keyof Values]?: Listeners} = {};

  constructor(public now: Values) {}

  readersOf = (name: keyof Values) => (this.readers[name] ??= new Listeners());

  put(change: Partial<Values>) {
    const before = this.now;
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
