import type {UIDialogProps} from './UIDialog';

/** Describes a screen's message dialog. The screen sees to closing it. */
export class DialogBuilder implements Omit<UIDialogProps, 'leftOnClick' | 'rightOnClick' | 'dismiss'> {
  title = '';
  msg?: string | null = '';
  /** Shown in place of `msg`. */
  views?: UIDialogProps['views'];
  /** 2: cancel and confirm; 1: the confirm button alone. */
  model = 2;
  cancelTxt = '取消';
  okTxt = '确定';
  /** Each runs once its button has closed the dialog, so it may show the next one. */
  onCancelEvent?: () => unknown;
  onOkEvent?: () => unknown;
  /** Runs when the dialog closes in any other way: by the back key, or because another one takes its place. */
  onDismissEvent?: () => unknown;
  /** False: only a button or the cross closes the dialog. */
  canBack?: boolean;
  showCloseIcon?: boolean;
  leftStyle?: UIDialogProps['leftStyle'];
  rightStyle?: UIDialogProps['rightStyle'];
}

/** A dialog as a plain record. */
export interface PageDialogParams {
  title?: string;
  msg?: string | null;
  mode?: number;
  leftTxt?: string;
  rightTxt?: string;
  leftOnClick?: () => unknown;
  rightOnClick?: () => unknown;
  views?: UIDialogProps['views'];
  cancel?: boolean;
}

export const dialogOf = ({title = '提示', ...params}: PageDialogParams) => {
  const dialog = new DialogBuilder();
  dialog.title = title;
  dialog.msg = params.msg;
  dialog.views = params.views;
  dialog.model = params.mode ?? dialog.model;
  dialog.cancelTxt = params.leftTxt ?? dialog.cancelTxt;
  dialog.okTxt = params.rightTxt ?? dialog.okTxt;
  dialog.onCancelEvent = params.leftOnClick;
  dialog.onOkEvent = params.rightOnClick;
  dialog.canBack = params.cancel;
  return dialog;
};

/** What a screen asks and waits for. */
export interface Question {
  title?: string;
  msg?: string | null;
  /** Shown in place of `msg`. */
  views?: UIDialogProps['views'];
  ok?: string;
  /** Runs at "ok". False: the user does not go on after all. */
  onOk?: () => unknown;
  /** Without it there is one button. */
  cancel?: string;
  /** Runs at "cancel". True: the user goes on all the same. */
  onCancel?: () => unknown;
  /** False: only a button closes it. */
  canBack?: boolean;
  /** For a question that goes on with either button: the cross is its "no". */
  hasCross?: boolean;
}
