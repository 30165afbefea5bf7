import type {RouteEntry} from '../core/navigation/RouteEntry';
import {bill} from './routes/bill';
import {capacity} from './routes/capacity';
import {certification} from './routes/certification';
import {developer} from './routes/developer';
import {driver} from './routes/driver';
import {offer} from './routes/offer';
import {pick} from './routes/pick';
import {protection} from './routes/protection';
import {shipments} from './routes/shipments';
import {source} from './routes/source';
import {user} from './routes/user';
import {violate} from './routes/violate';
import {wallet} from './routes/wallet';

/** All screens that can be opened. */
export const RouteTable: readonly RouteEntry[] = [
  ...pick,
  ...offer,
  ...source,
  ...shipments,
  ...bill,
  ...wallet,
  ...certification,
  ...driver,
  ...violate,
  ...protection,
  ...capacity,
  ...user,
  ...developer,
];
