/*
 * Lays out what the carrier owes for a cancellation: the fee for the breach, the premium for
 * personal safety protection if there is one, and their sum. It computes the fee anew from config
 * and form on each render, and hands the answer about the refund to its caller through onRefund.
 */
import {StyleSheet, Text, View} from 'react-native';
import {amount, NumUtil} from '../../../core/utils/NumUtil';
import {FormInput, FormRow} from '../../widget/form/FormRow';
import {colour, look} from '../../widget/look';
import {UILabel} from '../../widget/UILabel';
import type {EBreachUserName} from '../EBreachUserName';
import {RefundRow} from '../RefundRow';
import type {BreachForm} from './BreachForm';
import {cancellationFee, hasPremium, mayRefund} from './fee';

interface PaymentProps {
  config: EBreachUserName;
  form: BreachForm;
  onRefund: (flag: string) => void;
}

/** What the carrier pays for the cancellation. */
export const Payment = ({config, form, onRefund}: PaymentProps) => {
  // The struck amount is compared with undefined and not tested for truth, so a value of 0 would
  // still be shown crossed out.
  const {shown, struck, tip, isField} = cancellationFee(config, form);
  const premium = amount(config.person?.personalAccidentPolicyMoney);
  const asksRefund = mayRefund(config);
  // Where a refund can be chosen, the premium counts only after the answer '0'. With a fee of 50
  // and a premium of 3 the sum is 50 while the question is open or answered '1', and 53 after '0'.
  // Without that choice it is 53 from the start.
  const isKept = asksRefund ? form.cancelPersonalInsuranceFlag === '0' : true;
  return (
    <View style={styles.section}>
      <UILabel style={styles.heading} title="责任方赔偿金额" />
      <FormRow
        label="赔偿对方违约金"
        note={tip}
        noteStyle={styles.tip}
        required={hasPremium(config) ? 'before' : undefined}
      >
        {isField ? (
          <FormInput editable={false} value={shown} />
        ) : (
          <Text style={look.amount}>
            {struck !== undefined && <Text style={styles.struck}>¥{struck}</Text>}
            {struck !== undefined && ' '}¥{shown}
          </Text>
        )}
      </FormRow>
      {hasPremium(config) ? (
        <>
          {asksRefund ? (
            <RefundRow chosen={form.cancelPersonalInsuranceFlag} money={`${premium}元`} onChoose={onRefund} />
          ) : (
            <FormRow
              label="违约人身安全保障服务"
              note="此运单已购买人身安全保障服务，需承运方承担该费用"
              noteStyle={styles.tip}
              required="before"
            >
              <Text style={look.text}>{premium}元</Text>
            </FormRow>
          )}
          <Total
            label="承运方赔付合计"
            money={`${NumUtil.round(amount(shown) + (isKept ? premium : 0))}元`}
          />
        </>
      ) : (
        <Total label="合计：" money={`¥${NumUtil.round(shown)}`} />
      )}
    </View>
  );
};

/**
 * FormItemPayback uses this row as well, so the caller formats the money, currency sign included.
 */
export const Total = ({label, money}: {label: string; money: string}) => (
  <FormRow label={label}>
    <Text style={look.amount}>{money}</Text>
  </FormRow>
);

const styles = StyleSheet.create({
  section: {backgroundColor: colour.card},
  heading: {paddingHorizontal: 14},
  tip: {...look.text, color: colour.waiting},
  struck: {...look.label, fontWeight: 'normal', textDecorationLine: 'line-through'},
});
