import {settled} from '../../../core/pause';

/**
 * A last look for a run: whether what the user has entered still stands as it does now. He may have closed the wait overlay.
 * Once he has taken back what `read` gives (undefined), the press ends without a word.
 */
export const unlessChanged = (read: () => unknown) => {
  const pressed = JSON.stringify(read());
  return async (run: {refuseChanged: () => Promise<boolean>}) => {
    await settled();
    return JSON.stringify(read()) === pressed || (read() !== undefined && run.refuseChanged());
  };
};
