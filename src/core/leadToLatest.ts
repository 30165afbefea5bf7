import type {RefObject} from 'react';

/**
 * A ref callback for something that exists once, and that all code reaches through `ref`. The host may open the screens
 * anew before it removes the earlier ones, which must not clear the reference when they go.
 */
export const leadToLatest = <T>(ref: RefObject<T | null>) => {
  const mounted = new Set<T>();
  return (value: T) => {
    mounted.add(value);
    ref.current = value;
    return () => {
      mounted.delete(value);
      ref.current = [...mounted].at(-1) ?? null;
    };
  };
};
