import type {ScreenSamples} from './ScreenSamples';

export const driver: ScreenSamples = {};
