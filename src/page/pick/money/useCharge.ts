import {useEffect} from 'react';
import {amount, NumUtil} from '../../../core/utils/NumUtil';
import type {PickRun} from '../check/Pick';
import {useForm} from '../form/FormContext';
import type {Charges} from './Charges';

/**
 * Notes the price that a section shows (`told`, or undefined while it shows none). Nobody pays more than the form showed at
 * his tap: the function given back, for the section's check, shows him a higher price first, and the next press sends it.
 */
export const useCharge = (what: keyof Charges, told: string | undefined) => {
  const {choices} = useForm();
  useEffect(() => choices.put({charges: {...choices.now.charges, [what]: told}}), [choices, told, what]);
  return async (run: PickRun, due: number | string) =>
    amount(NumUtil.round(due)) <= amount(NumUtil.round(run.form.charges[what])) ||
    run.refuse('费用信息已更新，请确认后重新提交');
};
