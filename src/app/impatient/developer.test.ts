/*
 * Hands walkThrough the group 'developer', whose screens it goes through.
 */
import {walkThrough} from '../../../host/testing/impatient/walk';

walkThrough('developer');
