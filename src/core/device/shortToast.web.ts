/*
 * Passes the text on to the host's toast, an empty one when the caller gives none.
 */
import {messages} from '../host/messages';

export const shortToast = (text = '') => messages.showToast(text);
