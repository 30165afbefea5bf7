import type {ScreenSamples} from './ScreenSamples';

export const violate: ScreenSamples = {};
