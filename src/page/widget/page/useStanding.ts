import {useEffect, useRef} from 'react';

/** Gives a function that reads the latest value, or undefined once the sheet is closed. */
export const useStanding = <Value>(value: Value) => {
  const latest = useRef<Value>(undefined);
  useEffect(() => {
    latest.current = value;
    return () => {
      latest.current = undefined;
    };
  });
  return () => latest.current;
};
