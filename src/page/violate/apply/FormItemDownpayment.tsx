/*
 * Shows the deposit with a note on whether it can be refunded and, unless it is free, asks which
 * side receives it. The answer goes to the form through onChange as depositFlowDirection.
 */
import {StyleSheet, Text} from 'react-native';
import {TextUtils} from '../../../core/utils/TextUtils';
import {FormOptions, FormRow} from '../../widget/form/FormRow';
import {look} from '../../widget/look';
import {isFreeDingjin} from './compensation';
import type {ItemProps} from './typeItems';

/** The deposit, and which side gets it. */
export const FormItemDownpayment = ({config, form, onChange}: ItemProps) => {
  const {depositAmount, depositType} = config.person ?? {};
  // A free deposit counts as 0 whatever its amount says: with depositType '3' and 200 the row
  // reads 0元, and the choice of direction is left out.
  const deposit = isFreeDingjin(config) ? 0 : Number(depositAmount ?? 0);
  const kind = TextUtils.equals(depositType, '1') ? '可退' : '不可退';
  return (
    <>
      <FormRow label="订金">
        <Text style={styles.text}>{deposit > 0 ? `${deposit}元（${kind}）` : '0元'}</Text>
      </FormRow>
      {!isFreeDingjin(config) && (
        <FormRow label="订金流向" required="before">
          <FormOptions
            options={[
              {label: '转给货主', value: '1'},
              {label: '退给承运人', value: '2'},
            ]}
            selected={form.depositFlowDirection}
            onChange={depositFlowDirection => onChange({depositFlowDirection})}
          />
        </FormRow>
      )}
    </>
  );
};

const styles = StyleSheet.create({text: {...look.text, fontSize: 16}});
