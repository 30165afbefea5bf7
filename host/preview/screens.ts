import type {ScreenSamples} from './samples/ScreenSamples';
import {bill} from './samples/bill';
import {certification} from './samples/certification';
import {developer} from './samples/developer';
import {driver} from './samples/driver';
import {offer} from './samples/offer';
import {pick} from './samples/pick';
import {shipments} from './samples/shipments';
import {source} from './samples/source';
import {user} from './samples/user';

/** Every screen by feature, with what it is opened with from the preview's list. */
export const screens: Record<string, ScreenSamples> = {
  pick,
  offer,
  source,
  shipments,
  bill,
  certification,
  driver,
  user,
  developer,
};
