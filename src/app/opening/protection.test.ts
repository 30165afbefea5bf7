/*
 * Hands the protection routes to openInAllConditions, which opens each screen.
 */
import {openInAllConditions} from '../../../host/testing/conditions';
import {protection} from '../routes/protection';

openInAllConditions(protection);
