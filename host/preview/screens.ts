import type {ScreenSample, ScreenSamples} from './samples/ScreenSamples';
import {bill} from './samples/bill';
import {capacity} from './samples/capacity';
import {certification} from './samples/certification';
import {developer} from './samples/developer';
import {driver} from './samples/driver';
import {offer} from './samples/offer';
import {pick} from './samples/pick';
import {protection} from './samples/protection';
import {shipments} from './samples/shipments';
import {source} from './samples/source';
import {user} from './samples/user';
import {violate} from './samples/violate';
import {wallet} from './samples/wallet';

/** Every screen by feature, with what it is opened with from the preview's list. */
export const screens: Record<string, ScreenSamples> = {
  pick,
  offer,
  source,
  shipments,
  bill,
  wallet,
  certification,
  driver,
  violate,
  protection,
  capacity,
  user,
  developer,
};

/** The same by route name. */
export const samples: Record<string, ScreenSample | undefined> = Object.assign({}, ...Object.values(screens));
