import {useRef} from 'react';
import type {PickRun} from '../check/Pick';
import {unchanged} from '../check/role';

/**
 * A choice that something has to be asked for before its row shows it. Who presses the form's button meanwhile means that
 * choice. So the section's check begins with `isShown`: it waits, and has him press again once he sees what goes out.
 */
export const useTaking = () => {
  const latest = useRef<Promise<boolean>>(undefined);
  /** False: it can't be had, and he has been told why. */
  const take = (taking: Promise<boolean>) => {
    latest.current = taking;
    void taking.finally(() => {
      if (latest.current === taking) latest.current = undefined;
    });
  };
  const isShown = async (run: PickRun) => {
    while (latest.current) if (!(await latest.current)) return false;
    return unchanged(run);
  };
  return {take, isShown};
};
