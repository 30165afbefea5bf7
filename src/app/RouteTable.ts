import type {RouteEntry} from '../core/navigation/RouteEntry';
import {bill} from './routes/bill';
import {certification} from './routes/certification';
import {developer} from './routes/developer';
import {driver} from './routes/driver';
import {offer} from './routes/offer';
import {pick} from './routes/pick';
import {shipments} from './routes/shipments';
import {source} from './routes/source';
import {user} from './routes/user';

/** All screens that can be opened. */
export const RouteTable: readonly RouteEntry[] = [
  ...pick,
  ...offer,
  ...source,
  ...shipments,
  ...bill,
  ...certification,
  ...driver,
  ...user,
  ...developer,
];
