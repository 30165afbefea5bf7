import {messages} from '../host/messages';
import {askSystem, type PermissionKind} from './systemPermissions';

export const PermissionType = {CAMERA: 'CAMERA', STORAGE: 'STORAGE', LOCATION: 'LOCATION'} as const;

/** Called exactly once: with 200 when everything is granted, else with another code and a message for a toast. */
type PermissionCallback = (code: number, message: string) => void;

const NAMES = {CAMERA: '相机', STORAGE: '存储', LOCATION: '定位'};

const explain = (title: string | undefined, reason: string) =>
  new Promise<boolean>(resolve =>
    messages.showDialog({
      title,
      message: reason,
      cancelable: false,
      cancelAction: () => resolve(false),
      okAction: () => resolve(true),
    }),
  );

const apply = async (
  title: string | undefined,
  reason: string,
  callback: PermissionCallback,
  kinds: PermissionKind[],
) => {
  const granted = await askSystem(kinds, () => explain(title, reason)).catch(() => false);
  if (granted) {
    callback(200, '');
  } else {
    callback(-1, `请在系统设置中开启${kinds.map(kind => NAMES[kind]).join('、')}权限`);
  }
};

/** Asks the user for what a screen needs of the device, after telling the reason. */
export const PermissionUtil = {
  applyPermission: (reason: string, callback: PermissionCallback, ...kinds: PermissionKind[]) =>
    apply(undefined, reason, callback, kinds),
  applyPermissionNew: (
    title: string,
    reason: string,
    callback: PermissionCallback,
    ...kinds: PermissionKind[]
  ) => apply(title, reason, callback, kinds),
};
