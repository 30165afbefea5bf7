import {createRef, type ReactNode} from 'react';
import type {TextStyle} from 'react-native';

export interface DialogHandle {
  show: () => void;
  dismiss: () => void;
}

export type ButtonHandler = (dialog: DialogHandle) => void;

/** The mounted dialog host. */
export const sUIDilaogRef = createRef<{createDialog: (builder: DialogNewBuilder) => DialogHandle}>();

/** Describes the one dialog that code without a screen can show. Fields may be set directly, too. */
export class DialogNewBuilder {
  title = '温馨提示';
  msg?: string;
  textAlign?: TextStyle['textAlign'];
  /** Shown in place of the message. */
  views?: ReactNode;
  /** 2: two buttons; otherwise the right one alone. */
  model = 2;
  leftTxt = '取消';
  /** A button with a handler leaves closing to it; without one it closes the dialog. */
  leftOnClick?: ButtonHandler;
  rightTxt = '确定';
  rightOnClick?: ButtonHandler;
  /** Called after the back key or a tap beside the dialog has closed it, not after a button. */
  dismiss?: () => void;
  /** Whether the back key and a tap beside the dialog close it. */
  cancel = true;

  setTitle(title: string) {
    this.title = title;
    return this;
  }

  setMsg(msg?: string) {
    this.msg = msg;
    return this;
  }

  setTextAlign(textAlign?: TextStyle['textAlign']) {
    this.textAlign = textAlign;
    return this;
  }

  setViews(views?: ReactNode) {
    this.views = views;
    return this;
  }

  setModel(model: number) {
    this.model = model;
    return this;
  }

  setLeftTxt(leftTxt: string) {
    this.leftTxt = leftTxt;
    return this;
  }

  setLeftOnClick(leftOnClick?: ButtonHandler) {
    this.leftOnClick = leftOnClick;
    return this;
  }

  setRightTxt(rightTxt: string) {
    this.rightTxt = rightTxt;
    return this;
  }

  setRightOnClick(rightOnClick?: ButtonHandler) {
    this.rightOnClick = rightOnClick;
    return this;
  }

  setDismiss(dismiss?: () => void) {
    this.dismiss = dismiss;
    return this;
  }

  setCancel(cancel: boolean) {
    this.cancel = cancel;
    return this;
  }

  /** Answers nothing when the screens are not there to show it. */
  show(): DialogHandle | undefined {
    const dialog = sUIDilaogRef.current?.createDialog(this);
    dialog?.show();
    return dialog;
  }
}
