import type {ScreenSamples} from './ScreenSamples';

export const bill: ScreenSamples = {};
