/*
 * Hands the shipments routes to openInAllConditions, which opens each screen.
 */
import {openInAllConditions} from '../../../host/testing/conditions';
import {shipments} from '../routes/shipments';

openInAllConditions(shipments);
