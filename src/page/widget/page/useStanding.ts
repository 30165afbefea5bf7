import {useEffect, useRef} from 'react';

/** Tells later what stands in a sheet by then; undefined once the user has closed it. */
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
