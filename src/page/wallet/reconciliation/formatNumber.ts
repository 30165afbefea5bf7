import {shortest} from '../../../core/utils/NumUtil';

/**
 * 1234.5 as 1,234.5, with three decimals at most. What is missing stays empty, and what is no plain number, such as an
 * amount that is grouped already, stays as it came.
 */
export const formatNumber = (value?: string | number | null) => {
  const text = String(value ?? '').trim();
  const number = Number(text);
  return text && Number.isFinite(number) ? shortest(number, 3).replace(/\B(?=(\d{3})+(?!\d))/g, ',') : text;
};
