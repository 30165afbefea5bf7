import {Method} from '../../../core/Method';

// These functions cut what is too long: the input itself would count the blanks and hyphens of a pasted number, too.

/** For the number of a phone: digits alone, the first of them no 0. What was dropped is told. */
export const phoneTyped = (text: string) => {
  const digits = text.replace(/\D/g, '');
  if (digits !== text) Method.showToast('仅支持输入数字');
  if (digits.startsWith('0')) Method.showToast('手机号不能以0开头');
  return digits.replace(/^0+/, '').slice(0, 11);
};

export const idCardTyped = (text: string) => text.replace(/[^\dXx]/g, '').slice(0, 18);

/** 32058******391X */
export const hiddenIdCard = (number: string) =>
  number.length > 9 ? `${number.slice(0, 5)}******${number.slice(-4)}` : number;

interface PrivatePhoneEntry {
  phone: string;
  frontIdCardUrl: string;
  negativeIdCardUrl: string;
  idCardName: string;
  idCardNo: string;
  isRecognised: boolean;
}

/** The label of the first row that is wrong, and what is wrong with it. */
export const findFault = (entry: PrivatePhoneEntry): [label: string, message: string] | undefined => {
  const {phone, frontIdCardUrl, negativeIdCardUrl, idCardName, idCardNo, isRecognised} = entry;
  if (!phone) return ['手机号', '请输入手机号'];
  if (phone.length !== 11) return ['手机号', '手机号应为11位数字'];
  if (!/^[1-9]\d{10}$/.test(phone)) return ['手机号', '手机号格式不正确，且不能以0开头'];
  if (!frontIdCardUrl) return ['请上传身份证', '请上传身份证人像面照片！'];
  if (!negativeIdCardUrl) return ['请上传身份证', '请上传身份证国徽面照片！'];
  if (!idCardName) return ['姓名', '姓名不能为空'];
  if (!idCardNo) return ['身份证号码', '身份证号码不能为空'];
  if (!/^(\d{15}|\d{17}[\dXx])$/.test(idCardNo)) return ['身份证号码', '身份证号码格式不正确'];
  return isRecognised ? undefined : ['人脸识别', '请先完成人脸识别'];
};
