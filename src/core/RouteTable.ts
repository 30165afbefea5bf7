import {certification} from './routes/certification';
import {developer} from './routes/developer';
import type {RouteEntry} from './routes/RouteEntry';
import {services} from './routes/services';

/** All screens that can be opened. */
export const RouteTable: readonly RouteEntry[] = [...services, ...developer, ...certification];
