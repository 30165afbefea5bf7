import {Linking} from 'react-native';

/** Opens the phone's dialler with the number, on a device that has one. */
export const openPhoneLink = async (number: string) => {
  const link = `tel:${number}`;
  if (await Linking.canOpenURL(link)) {
    await Linking.openURL(link);
  }
};
