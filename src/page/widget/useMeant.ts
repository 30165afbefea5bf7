import {useEffect, useRef} from 'react';

/** A button that appeared less than this ago has not been tapped yet. */
const UNTAPPED_MS = 300;
/** Half a second to notice what a button does now, and the 0.3 s after which a tap takes effect. */
const UNREAD_MS = 800;

/**
 * For a button that does something else than a moment ago, such as send in place of load. Tells whether a press is meant for
 * the new `action`: a tap just after the change was not.
 */
export const useMeant = (action?: string) => {
  const state = useRef<'new' | 'changed' | 'known'>('new');
  useEffect(() => {
    if (state.current === 'known') state.current = 'changed';
    const wait = state.current === 'new' ? UNTAPPED_MS : UNREAD_MS;
    const timer = setTimeout(() => (state.current = 'known'), wait);
    return () => clearTimeout(timer);
  }, [action]);
  return () => state.current !== 'changed';
};
