/*
 * Hands the pick routes to openInAllConditions, which opens each screen.
 */
import {openInAllConditions} from '../../../host/testing/conditions';
import {pick} from '../routes/pick';

openInAllConditions(pick);
