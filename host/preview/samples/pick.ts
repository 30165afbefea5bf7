import type {ScreenSamples} from './ScreenSamples';

export const pick: ScreenSamples = {};
