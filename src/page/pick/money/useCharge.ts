import {useEffect} from 'react';
import {amount, NumUtil} from '../../../core/utils/NumUtil';
import type {PickRun} from '../check/Pick';
import {useForm} from '../form/FormContext';
import type {Charges} from './Charges';

/**
 * What a section tells the user that he pays; undefined while it tells no price. Nobody pays more than stood there when he
 * tapped: the answer, for the section's check, shows him a higher price first, and the next press sends it.
 */
export const useCharge = (what: keyof Charges, told: string | undefined) => {
  const {choices} = useForm();
  useEffect(() => choices.put({charges: {...choices.now.charges, [what]: told}}), [choices, told, what]);
  return async (run: PickRun, due: number | string) =>
    amount(NumUtil.round(due)) <= amount(NumUtil.round(run.form.charges[what])) ||
    run.refuse('费用信息已更新，请确认后重新提交');
};
