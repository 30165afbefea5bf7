import type {ScreenSamples} from './ScreenSamples';

export const source: ScreenSamples = {};
