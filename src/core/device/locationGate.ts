import {location} from '../host/location';
import {messages} from '../host/messages';
import {PermissionType, PermissionUtil} from './PermissionUtil';

interface LocationGate {
  /** Opens the phone's settings at once, in place of asking first. */
  opensSettings?: boolean;
  /** What the question for the permission says. */
  reason?: string;
  /** What a refused permission says, or a function that tells how to grant it. */
  refused?: string | ((message: string) => void);
}

/** Whether the user lets the app locate the phone, after reading the reason. `refused` gets a message for a toast. */
export const isLocatingAllowed = (reason: string, refused: (message: string) => void) =>
  new Promise<boolean>(resolve => {
    const answer = (code: number, message: string) => {
      if (code !== 200) refused(message);
      resolve(code === 200);
    };
    void PermissionUtil.applyPermission(reason, answer, PermissionType.LOCATION);
  });

/** Whether the phone may be located, and can be. If not, the user has been told what to do about it. */
export const mayLocate = async ({
  opensSettings = false,
  reason = '请允许访问定位权限',
  refused = '请开启APP定位权限',
}: LocationGate = {}) => {
  if (!location.isOpenGPS()) {
    if (opensSettings) {
      location.openGPS();
    } else {
      messages.showDialog({
        message: '定位功能未打开,会影响到APP的功能使用.请到【设置】>【定位】中打开开关',
        hideCancel: true,
        okText: '去设置',
        okAction: location.openGPS,
      });
    }
    return false;
  }
  return isLocatingAllowed(reason, typeof refused === 'string' ? () => messages.showToast(refused) : refused);
};
