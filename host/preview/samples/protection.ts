import type {ScreenSamples} from './ScreenSamples';

export const protection: ScreenSamples = {
  PersonalSafetyPage: {},
  ApplyProtectionMainPage: {},
};
