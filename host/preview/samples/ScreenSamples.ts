import type {DataOf, ScreenName} from '../../../src/core/navigation/ScreenName';
import type {User} from '../address';

export interface ScreenSample<Name extends ScreenName = ScreenName> {
  /** The host's start data: a record, or any other text. */
  data?: DataOf<Name> | string;
  /** Who is signed in; a carrier unless it says otherwise. */
  user?: User;
}

/** What each screen is opened with from the preview's list. */
export type ScreenSamples = {[Name in ScreenName]?: ScreenSample<Name>};
