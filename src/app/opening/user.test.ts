/*
 * Hands the user routes to openInAllConditions, which opens each screen.
 */
import {openInAllConditions} from '../../../host/testing/conditions';
import {user} from '../routes/user';

openInAllConditions(user);
