import {settled} from '../../../core/pause';

/** What is needed of a run, which itself looks by these. */
interface Refusing {
  refuse: (told: string) => Promise<boolean>;
  untilShown: () => Promise<boolean>;
}

/** Remembers what the user has entered. Tells later whether that still stands: he may have closed the wait overlay. */
export const asPressed = (read: () => unknown) => {
  const pressed = JSON.stringify(read());
  return async () => {
    await settled();
    return JSON.stringify(read()) === pressed;
  };
};

/** Tells him that it has changed, on the screen where he has changed it. */
export const refuseChanged = async (run: Refusing, told = '您刚修改了内容，请确认后重新提交') =>
  (await run.untilShown()) && run.refuse(told);

/** A last look. Once the user has taken back what `read` gives (undefined), the press ends without a word. */
export const unlessChanged = (read: () => unknown) => {
  const stands = asPressed(read);
  return async (run: Refusing) => (await stands()) || (read() !== undefined && refuseChanged(run));
};
