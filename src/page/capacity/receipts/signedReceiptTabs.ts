import {useSyncExternalStore} from 'react';
import {Listeners} from '../../../core/Listeners';

export const DISPATCH = 0;
export const EXAMINATION = 1;

/** Among the tabs of the examination orders. */
export const REFUSED_TAB = 3;

let shown = {
  kind: DISPATCH,
  /** By kind: the tab of the orders in some state. */
  states: [0, 0],
};
const listeners = new Listeners();

const put = (change: Partial<typeof shown>) => {
  shown = {...shown, ...change};
  listeners.tell();
};

/** Which signed papers the user looks at. He finds it so when he comes back, until the app is closed. */
export const signedReceiptTabs = {
  showKind: (kind: number) => put({kind}),
  showState: (kind: number, state: number) =>
    put({states: shown.states.map((earlier, index) => (index === kind ? state : earlier))}),
};

export const useSignedReceiptTabs = () => useSyncExternalStore(listeners.follow, () => shown);
