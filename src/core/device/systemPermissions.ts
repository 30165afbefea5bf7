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

/** What is asked of the system for a kind. One of them is enough. */
const permissionsFor = (kind: PermissionKind): Permission[] =>
  ({
    CAMERA: [PERMISSIONS.CAMERA],
    STORAGE: storagePermissions(Number(Platform.Version)),
    // Since Android 12 the user may allow the approximate position alone, and the exact one can't be asked for alone.
    LOCATION: [PERMISSIONS.ACCESS_FINE_LOCATION, PERMISSIONS.ACCESS_COARSE_LOCATION],
  })[kind];

/** The system no longer asks the user for these, so there is no use in explaining them again. */
const refusedForGood = new Set<PermissionKind>();

const isMissing = async (kind: PermissionKind) => {
  const granted = await Promise.all(permissionsFor(kind).map(each => PermissionsAndroid.check(each)));
  return granted.length > 0 && !granted.includes(true);
};

/**
 * Whether the app may use all the kinds; the user is asked for missing ones once `explain` answers true.
 * iOS asks by itself when the host opens the device.
 */
export const askSystem = async (kinds: PermissionKind[], explain: () => Promise<boolean>) => {
  if (Platform.OS !== 'android') {
    return true;
  }
  const areMissing = await Promise.all(kinds.map(isMissing));
  const missing = kinds.filter((_kind, place) => areMissing[place]);
  if (missing.length === 0) {
    return true;
  }
  if (!missing.some(kind => refusedForGood.has(kind)) && !(await explain())) {
    return false;
  }
  const results = await PermissionsAndroid.requestMultiple(missing.flatMap(permissionsFor));
  const refused = missing.filter(
    kind => !permissionsFor(kind).some(each => results[each] === RESULTS.GRANTED),
  );
  refused
    .filter(kind => permissionsFor(kind).some(each => results[each] === RESULTS.NEVER_ASK_AGAIN))
    .forEach(kind => refusedForGood.add(kind));
  return refused.length === 0;
};
