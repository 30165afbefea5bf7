import type {ScreenSamples} from './ScreenSamples';

export const shipments: ScreenSamples = {};
