export const applyTypes = ['交通事故', '自然灾害', '盗抢/其他'];

/** Claims are taken from 8 to 17 o'clock; at other times the user calls the hotline. */
export const checkTimeOn = () => {
  const hour = new Date().getHours();
  return hour >= 8 && hour < 17;
};

/** 138****5678 */
export const encryptPhoneNumber = (text?: string | null) => {
  const phone = String(text ?? '');
  return phone.length < 7 ? phone : phone.slice(0, 3) + '*'.repeat(phone.length - 7) + phone.slice(-4);
};
