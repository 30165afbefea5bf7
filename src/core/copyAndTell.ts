import {copyText} from './device/clipboard';
import {Method} from './Method';

/** Copies what the user may want elsewhere, and tells him so. */
export const copyAndTell = (text?: string, told = '复制成功') => {
  copyText(text);
  Method.showToast(told);
};
