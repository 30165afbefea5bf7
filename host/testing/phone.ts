import type {HostApp} from '../HostApp';

interface Alert {
  title?: string;
  message?: string;
  buttonPositive?: string;
  buttonNegative?: string;
  buttonNeutral?: string;
}

/** What Android itself gives an app beside its host: what it shows stands among the host's surfaces. */
export const phone = (host: HostApp) => {
  const permission = () => (host.permitted ? 'granted' : 'denied');
  // Only the text is passed on: duration, gravity and offsets are dropped.
  const showToast = (text: string) => host.module.showToast(text);

  return {
    PlatformConstants: {getConstants: () => ({Version: 33, Release: '13', reactNativeVersion: {}})},
    DeviceEventManager: {invokeDefaultBackPressHandler: () => host.close()},
    Clipboard: {setString: (text: string) => (host.copied = text), getString: async () => host.copied},
    PermissionsAndroid: {
      // The check answers with true or false, the requests with a word for each permission.
      checkPermission: async () => host.permitted,
      requestPermission: async () => permission(),
      requestMultiplePermissions: async (names: string[]) =>
        Object.fromEntries(names.map(name => [name, permission()])),
    },
    ToastAndroid: {
      getConstants: () => ({SHORT: 0, LONG: 1, TOP: 49, BOTTOM: 81, CENTER: 17}),
      show: showToast,
      showWithGravity: showToast,
      showWithGravityAndOffset: showToast,
    },
    DialogManagerAndroid: {
      getConstants: () => ({
        buttonClicked: 'buttonClicked',
        dismissed: 'dismissed',
        buttonPositive: -1,
        buttonNegative: -2,
        buttonNeutral: -3,
      }),
      // Buttons without a label are left out: with buttonPositive alone, the one answer has the
      // value -1. No button code is 0, so an empty answer can only mean that the dialog was
      // dismissed.
      showAlert: (
        {title = '', message, buttonPositive, buttonNegative, buttonNeutral}: Alert,
        _onError: unknown,
        onAction: (action: string, button?: number) => void,
      ) =>
        host.show<number>(
          {
            kind: 'dialog',
            title,
            text: message,
            answers: [
              {label: buttonNeutral ?? '', value: -3},
              {label: buttonNegative ?? '', value: -2},
              {label: buttonPositive ?? '', value: -1},
            ].filter(({label}) => label),
          },
          button => (button ? onAction('buttonClicked', button) : onAction('dismissed')),
        ),
    },
  };
};
