import {Listeners} from '../../../core/Listeners';

/** What must not happen twice to the supervision account, or at once: opening it, its papers and its closure. */
export const ACCOUNT = 'account';

/** Tells the wallet home that the account has changed, or may have: the user may be there before the answer is. */
export const accountChanges = new Listeners();
