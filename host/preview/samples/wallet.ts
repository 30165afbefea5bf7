import type {ScreenSamples} from './ScreenSamples';

export const wallet: ScreenSamples = {};
