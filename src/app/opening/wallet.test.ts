/*
 * Hands the wallet routes to openInAllConditions, which opens each screen.
 */
import {openInAllConditions} from '../../../host/testing/conditions';
import {wallet} from '../routes/wallet';

openInAllConditions(wallet);
