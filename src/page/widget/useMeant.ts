import {useEffect, useRef} from 'react';

/** Nobody can have tapped a button that has been there for less. */
const UNTAPPED_MS = 300;
/** Half a second after a change nobody has read it yet, and a tap takes effect 0.3 s later. */
const UNREAD_MS = 800;

/**
 * For a button that stays where it is while a press comes to do something else: whoever taps on just after the change still
 * means the earlier `action`. Tells whether a press is meant.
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
