import {useCallback, useEffect, useState} from 'react';

const countFrom = (seconds: number) => ({left: seconds, end: Date.now() + seconds * 1000});

/**
 * The seconds left, from `seconds` down to 0. With 0 it waits for `start`, as the wait for another text message does.
 *
 *   const {left, start} = useCountdown(120);
 */
export const useCountdown = (seconds = 0) => {
  const [{left, end}, setCount] = useState(() => countFrom(seconds));
  const counting = left > 0;

  useEffect(() => {
    if (!counting) return undefined;
    const timer = setInterval(
      () =>
        setCount(count => ({
          ...count,
          // By the clock, since timers stand still while the phone sleeps. But a clock that is set back adds no time.
          left: Math.max(Math.min(count.left - 1, Math.ceil((count.end - Date.now()) / 1000)), 0),
        })),
      1000,
    );
    return () => clearInterval(timer);
  }, [counting, end]);

  return {left, start: useCallback((from: number) => setCount(countFrom(from)), [])};
};
