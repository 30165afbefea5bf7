import type {OpenNativeModule} from './OpenNativeModule';

/** The page puts its host there before it loads the app. */
export const gOpenNativeModule = (globalThis as unknown as {OpenNativeModule: OpenNativeModule})
  .OpenNativeModule;
