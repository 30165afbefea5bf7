import {Linking} from 'react-native';

/**
 * Opens the phone's dialler with the number. False: the device has none. Android tells that beforehand only to an app whose
 * manifest asks for it.
 */
export const openPhoneLink = async (number: string) => {
  try {
    await Linking.openURL(`tel:${number}`);
    return true;
  } catch {
    return false;
  }
};
