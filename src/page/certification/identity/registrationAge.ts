import {Method} from '../../../core/Method';
import {dateStartOfDay} from '../../../core/utils/DateUtils';
import {hotline} from '../../common/hotline';

export const HELP_BY_PHONE = `如需帮助，请拨打栖木衡远客服热线${hotline.customerService}`;

export const tooOld = (years: number) =>
  `您好，您认证的个体承运人已超出注册年龄（法定货运限制年龄为${years}周岁），会员认证失败！${HELP_BY_PHONE}.`;

/** Whether somebody is no older than `years`, that birthday included. The number of his ID card tells when he was born. */
export const canRegister = (idNumber: string | undefined, years: number) => {
  const birth = /^.{6}(\d{4})(\d{2})(\d{2}).{4}$/.exec(idNumber ?? '');
  if (!birth) return false;
  const [year, month, day] = birth.slice(1).map(Number);
  return dateStartOfDay(Method.getSystemTime()) <= new Date(year + years, month - 1, day);
};
