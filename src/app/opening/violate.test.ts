/*
 * Hands the violate routes to openInAllConditions, which opens each screen.
 */
import {openInAllConditions} from '../../../host/testing/conditions';
import {violate} from '../routes/violate';

openInAllConditions(violate);
