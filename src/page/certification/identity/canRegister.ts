import {Method} from '../../../core/Method';
import {dateStartOfDay} from '../../../core/utils/DateUtils';

/** Whether somebody is no older than that, up to his birthday. The number is that of his ID card, which holds the day. */
export const canRegister = (idNumber: string | undefined, years: number) => {
  const birth = /^.{6}(\d{4})(\d{2})(\d{2}).{4}$/.exec(idNumber ?? '');
  if (!birth) return false;
  const [year, month, day] = birth.slice(1).map(Number);
  return dateStartOfDay(Method.getSystemTime()) <= new Date(year + years, month - 1, day);
};
