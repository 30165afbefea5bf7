import {useSyncExternalStore, useState} from 'react';
import {Listeners} from '../core/Listeners';

const roots: symbol[] = [];
const listeners = new Listeners();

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
        const end = listeners.follow(listener);
        listeners.tell();
        return () => {
          roots.splice(roots.indexOf(root), 1);
          end();
          listeners.tell();
        };
      },
      // One that is only being drawn is about to become the latest.
      isLatest: () => !roots.includes(root) || roots.at(-1) === root,
    };
  });
  return useSyncExternalStore(follow, isLatest);
}
