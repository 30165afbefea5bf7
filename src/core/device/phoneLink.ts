import {Linking} from 'react-native';

/** Opens the phone's dialler with the number. False: the device has none. */
export const openPhoneLink = async (number: string) => {
  const link = `tel:${number}`;
  if (!(await Linking.canOpenURL(link))) return false;
  await Linking.openURL(link);
  return true;
};
