import {settled} from '../../../core/pause';

/** Remembers what the user has entered. Tells later whether that still stands: he may have closed the wait overlay. */
export const asPressed = (read: () => unknown) => {
  const pressed = JSON.stringify(read());
  return async () => {
    await settled();
    return JSON.stringify(read()) === pressed;
  };
};

/** A last look for a run. Once the user has taken back what `read` gives (undefined), the press ends without a word. */
export const unlessChanged = (read: () => unknown) => {
  const stands = asPressed(read);
  return async (run: {refuseChanged: () => Promise<boolean>}) =>
    (await stands()) || (read() !== undefined && run.refuseChanged());
};
