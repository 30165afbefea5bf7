import {useSyncExternalStore, useState} from 'react';

const roots: symbol[] = [];
const listeners = new Set<() => void>();

const tell = () => {
  for (const listener of listeners) listener();
};

/**
 * The host may open the screens anew before it removes the earlier ones. What serves all screens, such as its events,
 * is for the latest root alone, or it would happen twice.
 */
export function useIsLatestRoot() {
  const [{follow, isLatest}] = useState(() => {
    const root = Symbol();
    return {
      follow: (listener: () => void) => {
        roots.push(root);
        listeners.add(listener);
        tell();
        return () => {
          roots.splice(roots.indexOf(root), 1);
          listeners.delete(listener);
          tell();
        };
      },
      // One that is only being drawn is about to become the latest.
      isLatest: () => !roots.includes(root) || roots.at(-1) === root,
    };
  });
  return useSyncExternalStore(follow, isLatest);
}
