import type {Run} from '../page/Run';
import type {SlotHandle} from './UIImageSingleFileView';

/** Waits for the pictures of several groups or slots. False: the user has been told why they may not be sent. */
export const allArrived = async (
  run: Run,
  handles: Iterable<Pick<SlotHandle, 'arrived'> | null | undefined>,
) => {
  const all = [...handles];
  // Asked twice: the user may have added one to the first while the others were awaited.
  for (const handle of [...all, ...all]) if (handle && !(await handle.arrived(run))) return false;
  return true;
};
