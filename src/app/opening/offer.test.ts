/*
 * Hands the offer routes to openInAllConditions, which opens each screen.
 */
import {openInAllConditions} from '../../../host/testing/conditions';
import {offer} from '../routes/offer';

openInAllConditions(offer);
