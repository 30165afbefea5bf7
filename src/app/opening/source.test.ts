/*
 * Hands the source routes to openInAllConditions, which opens each screen.
 */
import {openInAllConditions} from '../../../host/testing/conditions';
import {source} from '../routes/source';

openInAllConditions(source);
