import type {RouteEntry} from './RouteEntry';

/** Driver services: violations, friends, evaluations, feedback, bills, protection, maintenance, driver management. */
export const services: RouteEntry[] = [];
