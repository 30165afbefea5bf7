/*
 * Hands the bill routes to openInAllConditions, which opens each screen.
 */
import {openInAllConditions} from '../../../host/testing/conditions';
import {bill} from '../routes/bill';

openInAllConditions(bill);
