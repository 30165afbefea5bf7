/*
 * Hands the capacity routes to openInAllConditions, which opens each screen.
 */
import {openInAllConditions} from '../../../host/testing/conditions';
import {capacity} from '../routes/capacity';

openInAllConditions(capacity);
