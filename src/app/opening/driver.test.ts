/*
 * Hands the driver routes to openInAllConditions, which opens each screen.
 */
import {openInAllConditions} from '../../../host/testing/conditions';
import {driver} from '../routes/driver';

openInAllConditions(driver);
