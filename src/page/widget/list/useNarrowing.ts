import {createContext, useContext} from 'react';

/**
 * "now" begins a new list, as a search does. "later" leaves the rows until the user searches or pulls the list down, as
 * typing does.
 */
export type NarrowsWhen = 'now' | 'later';

interface Narrowing<Query extends object> {
  /** What the list is asked for. */
  query: Partial<Query>;
  narrow: (change: Partial<Query>, when?: NarrowsWhen) => void;
}

export const NarrowingContext = createContext<Narrowing<object>>({query: {}, narrow: () => {}});

/** For a control over a `RecordList`: what is asked for, and how to change that. */
export const useNarrowing = <Query extends object>() =>
  useContext(NarrowingContext) as unknown as Narrowing<Query>;
