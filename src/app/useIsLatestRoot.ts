import {useSyncExternalStore, useState} from 'react';
import {whenAppIsLeft} from '../core/device/leaveApp';
import {Listeners} from '../core/Listeners';

const roots: symbol[] = [];
const listeners = new Listeners();

/** The host takes a moment to remove what was left. The user may already be busy with the root beneath. */
whenAppIsLeft(() => {
  if (roots.length < 2) return;
  roots.pop();
  listeners.tell();
});

/**
 * The host may open the screens anew before it removes the earlier ones. What serves all screens, such as its events,
 * is for the latest root alone, or it would happen twice.
 */
export function useIsLatestRoot() {
  const [{follow, isLatest}] = useState(() => {
    const root = Symbol();
    // A root that is drawn for the first time is about to become the latest.
    let isDrawn = false;
    return {
      follow: (listener: () => void) => {
        isDrawn = true;
        roots.push(root);
        const end = listeners.follow(listener);
        listeners.tell();
        return () => {
          if (roots.includes(root)) roots.splice(roots.indexOf(root), 1);
          end();
          listeners.tell();
        };
      },
      isLatest: () => !isDrawn || roots.at(-1) === root,
    };
  });
  return useSyncExternalStore(follow, isLatest);
}
