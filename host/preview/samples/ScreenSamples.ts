import type {ScreenName} from '../../../src/core/navigation/ScreenName';
import type {User} from '../address';

export interface ScreenSample {
  /** The host's start data: a record, or any other text. */
  data?: object | string;
  /** Who is signed in; a carrier unless it says otherwise. */
  user?: User;
}

/** What each screen is opened with from the preview's list. */
export type ScreenSamples = Partial<Record<ScreenName, ScreenSample>>;
