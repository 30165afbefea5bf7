import type {DialogParams} from '../../../core/host/messages';
import {Method} from '../../../core/Method';
import {waitSwitch} from '../../../core/overlay/waitOverlay';
import type {BaseCommPage} from './BaseCommPage';
import type {DialogBuilder} from './DialogBuilder';
import type {DialogViewBuilder} from './DialogViewBuilder';

/**
 * The base of the controllers that run a chain of requests for a screen. What the chain has to say appears on that
 * screen; without one nothing appears.
 *
 * @deprecated Take `Run`.
 */
export class BaseServerDto {
  /** Whether this controller has the wait overlay up. */
  showLoading = false;
  private readonly wait = waitSwitch();

  constructor(public page?: BaseCommPage) {}

  showWaitDialog() {
    if (!this.showLoading) {
      this.showLoading = true;
      if (this.page) this.wait.on();
    }
  }

  hideWaitDialog() {
    if (this.showLoading) {
      this.showLoading = false;
      this.wait.off();
    }
  }

  showDialogByBuilder(dialog: DialogBuilder) {
    this.hideWaitDialog();
    this.page?._showDialog(dialog);
  }

  showDialogBuilder(dialog: DialogBuilder) {
    this.showDialogByBuilder(dialog);
  }

  showViewDialog(dialog: DialogViewBuilder) {
    this.hideWaitDialog();
    this.page?._showViewDialog(dialog);
  }

  /** A notice with one button. */
  showDialogToast(text?: string | null) {
    this.hideWaitDialog();
    this.page?._showMsgDialog(text);
  }

  /** Shows a notice, and goes on with `okAction` once its button has closed it. */
  showDialogToast2(message?: string, okAction?: () => void) {
    this.showDialog({title: '提示', message, hideCancel: true, okAction});
  }

  /** Takes the same record as the host's dialog (`Method.showDialog`). */
  showDialog({
    title,
    message,
    hideCancel,
    cancelText,
    okText,
    cancelAction,
    okAction,
    cancelable,
  }: DialogParams) {
    this.hideWaitDialog();
    this.page?.showDialogFromParams({
      title: title ?? '',
      msg: message,
      mode: hideCancel ? 1 : 2,
      leftTxt: cancelText ?? undefined,
      rightTxt: okText ?? undefined,
      leftOnClick: cancelAction,
      rightOnClick: okAction,
      cancel: cancelable ?? undefined,
    });
  }

  /** Leaves the wait overlay as it is. */
  showToast(text: unknown) {
    Method.showToast(text);
  }

  showTarvoPrivacyDialogV1(text?: string | null, action?: () => unknown) {
    this.page?.showTarvoPrivacyDialog(text, action);
  }

  finish() {
    this.page?._finish();
  }

  /** A field, since it is handed out as a callback. */
  goBack = () => this.page?._goBack();
}
