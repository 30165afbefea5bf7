/*
 * Shows the app's toasts, dialogs and loading signs as surfaces of the host, and routes a dialog's
 * outcome back to the functions the app passed in.
 */
import type {HostDialog} from '../../src/core/host/OpenNativeModule';
import type {HostApp} from '../HostApp';

export const messages = (host: HostApp) => ({
  showToast: (text: string) => {
    host.toasts = [...host.toasts, text];
    host.show({kind: 'toast', title: text});
  },

  // The buttons carry the app's functions as values. With hideCancel only ok is shown, yet
  // onCancel still runs if no value comes back.
  showDialog: (dialog: string, onCancel: () => void, onOk: () => void) => {
    const {title, message, cancelText, okText, hideCancel, cancelable}: HostDialog = JSON.parse(dialog);
    const cancel = {label: cancelText || '取消', value: onCancel};
    const ok = {label: okText || '确定', value: onOk};
    host.show(
      {
        kind: 'dialog',
        title: title ?? '',
        text: message ?? '',
        cancelable: cancelable ?? true,
        answers: hideCancel ? [ok] : [cancel, ok],
      },
      (action: () => void = onCancel) => action(),
    );
  },

  // Neither answer has a value, so onClose runs whichever is pressed.
  showShipAccountAbnormalDialog: (text: string, onClose: () => void) =>
    host.show(
      {kind: 'dialog', title: '账户异常', text, answers: [{label: '联系客服'}, {label: '我知道了'}]},
      () => onClose(),
    ),

  showLoading: () => host.show({kind: 'loading', title: '加载中...'}),
  // filter makes an array of its own, so removing surfaces does not disturb the loop.
  hideLoading: () =>
    host.surfaces.filter(surface => surface.kind === 'loading').forEach(surface => host.remove(surface)),
  // It is heard, not seen.
  readText: () => {},
  onPlayAudioFile: (url: string) => host.show({kind: 'viewer', title: '播放录音', address: url}),
});
