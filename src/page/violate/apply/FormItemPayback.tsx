/*
 * Asks whether compensation is paid and how much, and lists the protection fees that a
 * cancellation brings along. All sums come from one call of compensationOf on each render, so a
 * typed amount or a changed answer shows in the totals at once. Nothing is kept here: every change
 * goes up through onChange and comes back in form. The totals appear in one of two places, inside
 * Fees while they are split by side, or below it as a single sum.
 */
import {StyleSheet, Text, View} from 'react-native';
import {NumUtil, shortest} from '../../../core/utils/NumUtil';
import {TextUtils} from '../../../core/utils/TextUtils';
import {FormInput, FormOptions, FormRow} from '../../widget/form/FormRow';
import {colour, look} from '../../widget/look';
import {UIImage} from '../../widget/picture/UIImage';
import {RefundRow} from '../RefundRow';
import {compensationOf, isXJ, isSettled, mostCompensation} from './compensation';
import {mayRefund} from './fee';
import {Total} from './Payment';
import type {ItemProps} from './typeItems';

interface PaybackProps extends ItemProps {
  isCarpoolChild: boolean;
}

/** What is paid for the breach, and the fees for protections that come with a cancellation. */
export const FormItemPayback = ({config, form, onChange, isCarpoolChild}: PaybackProps) => {
  const isFree = isXJ(config);
  // Say the compensation is 100, the cargo fee 5, the freight fee 3 and the premium 2. A
  // cancellation then totals 110, or 108 once the refund flag is '1'. With isStop '0' the total is
  // 100 alone.
  const sums = compensationOf(config, form, isCarpoolChild);
  // In these cases the answer is given by the order and not by the user. A settled normal order,
  // for one, starts with isPayback '1', and the locked options keep it there.
  const isSettledElsewhere =
    form.isStop === '0' || TextUtils.equals(config.modeType, '1') || isFree || isSettled(config);
  return (
    <>
      <FormRow label="赔偿金额" required="before">
        <FormOptions
          disabled={isSettledElsewhere}
          options={[
            {label: '是', value: '1'},
            {label: '否', value: '0'},
          ]}
          selected={form.isPayback}
          onChange={isPayback => {
            // Tapped once more, the same answer must not take the amount away.
            if (isPayback !== form.isPayback) onChange({isPayback, breachMoney: isFree ? '0' : ''});
          }}
        />
      </FormRow>
      {form.isPayback === '1' && (
        <FormRow
          label={sums.isByShipper ? '货主支付您' : '您支付货主'}
          note="涉及赔偿金额请谨慎填写!"
          noteStyle={styles.warning}
        >
          <FormInput
            number={{decimals: 2}}
            placeholder={`请输入1-${mostCompensation(config, form)}整数`}
            value={String(form.breachMoney ?? '')}
            onChangeText={breachMoney => onChange({breachMoney})}
          />
          <Text style={styles.unit}>元</Text>
        </FormRow>
      )}
      {form.isStop === '1' && (
        <Fees
          asksRefund={mayRefund(config)}
          refund={form.cancelPersonalInsuranceFlag}
          sums={sums}
          onRefund={flag => onChange({cancelPersonalInsuranceFlag: flag})}
        />
      )}
      {sums.total > 0 && !sums.isSplit && <Total label="合计" money={`￥${shortest(sums.total)}`} />}
    </>
  );
};

interface FeesProps {
  sums: ReturnType<typeof compensationOf>;
  asksRefund: boolean;
  refund?: string;
  onRefund: (flag: string) => void;
}

const Fees = ({sums, asksRefund, refund, onRefund}: FeesProps) => {
  // The bearer of the premium is read separately from liable: before the shipment it is the
  // carrier, even when the reason lies with the shipper.
  const {total, cargoFee, premium, freightFee, liable} = sums;
  // The total is part of this test because the split totals are drawn inside this block. With a
  // compensation of 100 and no protections at all, they would otherwise vanish.
  if (!(total || cargoFee || premium || freightFee)) return null;
  return (
    <View style={styles.fees}>
      {cargoFee > 0 && (
        <Fee bearer={liable} label="违约货物保障服务费" money={cargoFee} protection="货物保障服务" />
      )}
      {premium > 0 &&
        (asksRefund ? (
          <RefundRow
            chosen={refund}
            label="违约人身安全保障服务费"
            money={`￥${shortest(premium)}`}
            onChoose={onRefund}
          />
        ) : (
          <Fee
            bearer={sums.premiumBearer}
            label="违约人身安全保障服务费"
            money={premium}
            protection="人身安全保障服务"
          />
        ))}
      {sums.isSplit && (
        <>
          {sums.isByShipper && <Total label="货主赔付合计" money={`${NumUtil.round(sums.shipperTotal)}元`} />}
          <Total label="承运方赔付合计" money={`${NumUtil.round(sums.carrierTotal)}元`} />
        </>
      )}
      {freightFee > 0 && (
        <Fee
          bearer={liable}
          label="违约运费损失保障服务费"
          money={freightFee}
          protection="运费损失保障服务费"
        />
      )}
    </View>
  );
};

interface FeeProps {
  label: string;
  money: number;
  /** Why it is due. */
  protection: string;
  bearer: string;
}

/**
 * The bearer sits in a Text nested within the sentence, so that it can have its own colour and
 * still wrap with the words around it.
 */
const Fee = ({label, money, protection, bearer}: FeeProps) => (
  <View style={styles.fee}>
    <View style={styles.line}>
      <Text style={[look.text, styles.grows]}>{label}</Text>
      <Text style={look.text}>￥{shortest(money)}</Text>
    </View>
    <View style={styles.line}>
      <UIImage source="ic_warning" style={styles.sign} />
      <Text style={[look.label, styles.grows]}>
        此运单已购买{protection}，需<Text style={styles.bearer}>{bearer}</Text>承担该费用
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  warning: {...look.text, color: colour.waiting},
  unit: {marginLeft: 6, fontSize: 16, color: colour.text},
  fees: {backgroundColor: colour.card},
  fee: {gap: 4, marginHorizontal: 14, marginVertical: 8},
  line: {flexDirection: 'row', alignItems: 'center', gap: 6},
  grows: {flex: 1},
  sign: {width: 14, height: 14},
  bearer: {color: colour.refused},
});
