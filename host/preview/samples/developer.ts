/*
 * Lists TestPage alone, opened with neither start data nor a user of its own.
 */
import type {ScreenSamples} from './ScreenSamples';

export const developer: ScreenSamples = {
  TestPage: {},
};
