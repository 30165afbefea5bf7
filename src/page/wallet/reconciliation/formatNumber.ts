import {amount, shortest} from '../../../core/utils/NumUtil';

/** 1234.5 as 1,234.5, with three decimals at most. What is missing stays empty. */
export const formatNumber = (value?: string | number | null) =>
  String(value ?? '') && shortest(amount(value), 3).replace(/\B(?=(\d{3})+(?!\d))/g, ',');
