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
  const mayBeTapped = useRef(false);
  const isMeant = useRef(true);
  useEffect(() => {
    isMeant.current = !mayBeTapped.current;
    const timers = [
      setTimeout(() => (mayBeTapped.current = true), UNTAPPED_MS),
      setTimeout(() => (isMeant.current = true), UNREAD_MS),
    ];
    return () => timers.forEach(clearTimeout);
  }, [action]);
  return () => isMeant.current;
};
