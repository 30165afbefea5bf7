import type {ScreenSamples} from './ScreenSamples';

export const capacity: ScreenSamples = {};
