import type {ScreenSamples} from './ScreenSamples';

export const offer: ScreenSamples = {};
