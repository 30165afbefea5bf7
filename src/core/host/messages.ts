import {Constant} from '../Constant';
import {EventBus} from '../EventBus';
import {GOES_ON, REFUSED} from '../words';
import {gOpenNativeModule} from './gOpenNativeModule';
import type {HostDialog} from './OpenNativeModule';
import {callOrAskForUpdate} from './optional';
import {askCommon} from './transport';

export interface DialogParams extends HostDialog {
  cancelAction?: () => void;
  okAction?: () => void;
}

const doNothing = () => {};

/** An absent value must not reach the user as "undefined". */
const textOf = (value: unknown) => String(value ?? '');

const openDialog = (
  {title, message, cancelText, okText, hideCancel, cancelable}: HostDialog,
  onCancel: () => void,
  onOk: () => void,
) =>
  gOpenNativeModule.showDialog(
    JSON.stringify({
      title,
      message: message || (hideCancel ? REFUSED : GOES_ON),
      cancelText,
      okText,
      hideCancel,
      cancelable,
    }),
    onCancel,
    onOk,
  );

const fireWait = (payload: 'showWaitDialog' | 'hideWaitDialog') =>
  EventBus.getInstance().fireEvent(Constant.event_base_page, payload);

/** What the host shows or says to the user, and the script's own wait overlay. */
export const messages = {
  // A message without any words is always a refusal.
  showToast: (text: unknown) => gOpenNativeModule.showToast(textOf(text) || REFUSED),

  showDialogToast: (message?: string | null, okAction = doNothing) =>
    messages.showDialogFormParams({message, okAction}),

  /** A notice with one button, unless the caller asks for a second one. A null counts as absent. */
  showDialogFormParams: (params: DialogParams) =>
    openDialog(
      {
        title: params.title ?? '提示',
        message: params.message ?? '',
        cancelText: params.cancelText ?? '',
        okText: params.okText ?? '确定',
        hideCancel: params.hideCancel ?? true,
        cancelable: params.cancelable ?? true,
      },
      () => params.cancelAction?.(),
      () => params.okAction?.(),
    ),

  /** A question with two buttons, unless the caller hides one. A null goes to the host as it is. */
  showDialog: ({
    title = '提示',
    message = '',
    cancelText = '取消',
    okText = '确定',
    hideCancel = false,
    cancelable = true,
    cancelAction = doNothing,
    okAction = doNothing,
  }: DialogParams) =>
    openDialog({title, message, cancelText, okText, hideCancel, cancelable}, cancelAction, okAction),

  showShipAccountAbnormalDialog: (text: unknown, onClose = doNothing) =>
    gOpenNativeModule.showShipAccountAbnormalDialog(textOf(text), onClose),

  /** Failure messages that name the hotline or the customer service have a dialog of their own. */
  isShipAccountAbnormalMessage: (text?: string | null) => /400|在线客服/.test(textOf(text)),

  /** The host's own indicator. */
  showLoading: () => gOpenNativeModule.showLoading(),
  hideLoading: () => gOpenNativeModule.hideLoading(),

  /** The overlay that the script draws itself. */
  showWaitDialog: () => fireWait('showWaitDialog'),
  hideWaitDialog: () => fireWait('hideWaitDialog'),

  readText: (text: string) => gOpenNativeModule.readText?.(text),
  onPlayAudioFile: (url: string) => callOrAskForUpdate('onPlayAudioFile', [url]),

  /** The answers begin with the date and a blank. */
  showStartEndTimePicker: (selectMode = 1) =>
    askCommon<{startTime: string; endTime: string}>('showStartEndTimePicker', {selectMode}),
};
