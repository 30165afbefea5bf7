import {PermissionsAndroid, Platform, type Permission} from 'react-native';

export type PermissionKind = 'CAMERA' | 'STORAGE' | 'LOCATION';

const {PERMISSIONS, RESULTS} = PermissionsAndroid;

const storagePermissions = (androidVersion: number) => {
  if (androidVersion < 30) {
    return [PERMISSIONS.WRITE_EXTERNAL_STORAGE];
  }
  // Since Android 13 an app needs no permission for its own files, and asking for the old one is always refused.
  return androidVersion < 33 ? [PERMISSIONS.READ_EXTERNAL_STORAGE] : [];
};

const permissionsFor = (kind: PermissionKind): Permission[] =>
  ({
    CAMERA: [PERMISSIONS.CAMERA],
    STORAGE: storagePermissions(Number(Platform.Version)),
    // Android 12 ignores a request for the exact position alone.
    LOCATION: [PERMISSIONS.ACCESS_FINE_LOCATION, PERMISSIONS.ACCESS_COARSE_LOCATION],
  })[kind];

/** The system asks no more for these, so there is no use in explaining them again and again. */
const refusedForGood = new Set<Permission>();

/**
 * Whether the app may use all the kinds; the user is asked for missing ones once `explain` answers true.
 * iOS asks by itself when the host opens the device.
 */
export const askSystem = async (kinds: PermissionKind[], explain: () => Promise<boolean>) => {
  if (Platform.OS !== 'android') {
    return true;
  }
  const missing: Permission[] = [];
  for (const permission of kinds.flatMap(permissionsFor)) {
    if (!(await PermissionsAndroid.check(permission))) {
      missing.push(permission);
    }
  }
  if (missing.length === 0) {
    return true;
  }
  if (!missing.some(permission => refusedForGood.has(permission)) && !(await explain())) {
    return false;
  }
  const results = await PermissionsAndroid.requestMultiple(missing);
  missing
    .filter(permission => results[permission] === RESULTS.NEVER_ASK_AGAIN)
    .forEach(permission => refusedForGood.add(permission));
  return missing.every(permission => results[permission] === RESULTS.GRANTED);
};
