/*
 * Hands the developer routes to openInAllConditions, which opens each screen.
 */
import {openInAllConditions} from '../../../host/testing/conditions';
import {developer} from '../routes/developer';

openInAllConditions(developer);
