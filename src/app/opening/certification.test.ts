/*
 * Hands the certification routes to openInAllConditions, which opens each screen.
 */
import {openInAllConditions} from '../../../host/testing/conditions';
import {certification} from '../routes/certification';

openInAllConditions(certification);
