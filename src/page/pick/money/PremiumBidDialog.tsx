/*
 * Lets the user offer to carry the order for more than its price, for a limited time. The amount
 * typed or tapped feeds a trial query, whose fee goes into the new total and into the premium
 * handed to `onConfirm`. Confirming without a known fee asks for it and stops there, so a second
 * press is needed once the fee is visible. Opening, closing and confirming are tracked with the
 * same page and order data.
 */
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Method} from '../../../core/Method';
import {onEvent} from '../../../core/tracking/Tracking';
import {isWhole} from '../../../core/utils/NumUtil';
import type {Premium} from '../check/Pick';
import {orderOrigin} from '../../common/orderOrigin';
import {ChoiceSheet} from '../../widget/form/ChoiceSheet';
import {FormInput, FormRow, FormValue} from '../../widget/form/FormRow';
import {HelpMark} from '../../widget/HelpMark';
import {colour, look} from '../../widget/look';
import {load} from '../../widget/page/exchange';
import {useNeededAnswer} from '../../widget/page/useNeededAnswer';
import {Notice} from '../../widget/Notice';
import {UIButton} from '../../widget/UIButton';
import {UIPopup} from '../../widget/UIPopup';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import type {Estimate} from './useEstimate';
import {
  calcPremiumFreight,
  getPremiumPriceUnit,
  getPremiumQuickOptions,
  getPremiumTotalUnit,
  PREMIUM_VALIDITY_OPTIONS,
  QueryPlatformDispatchFeeTrialCalculation,
} from './premium';
import {useVisit} from '../../widget/page/useVisit';

interface PremiumBidDialogProps {
  estimate: Estimate;
  orderId?: string;
  cargoCategory: string;
  onClose: () => void;
  /**
   * Gets the strings as entered, along with the fee that was on screen. The dialog doesn't close
   * itself after this call.
   */
  onConfirm: (premium: Premium) => void;
}

const PAGE = 'qdy_jjbj';
/**
 * Used both as the limit of the input and in the message of `confirm`, so the two stay in step.
 */
const MOST = 1000;
const NO_FEE = '平台调度费不可为空';

const explainValidity = () =>
  Method.showDialog({
    title: '说明',
    message:
      '请选择加价有效时间，如果在有效时间内货主如果选择您的价格，本单自动成交；如果货主在有效时间内未选择您的价格，您的加价将失效',
    okText: '关闭',
    hideCancel: true,
  });

/**
 * Each text is also its React key, so no two may be equal. The numbers are part of the texts and
 * have to be kept in order by hand.
 */
const RULES = [
  '1、加价时需要支付诚意金，若加价未被选择或超过加价有效时间，已支付诚意金会自动退还。',
  '2、加价成功后，货主选择将以App消息和短信通知您运单成交，请关注运单状态。',
  '3、保险费用会随加价金额变化，请知悉。',
];

/** How much more the user wants, and for how long he offers that. */
export const PremiumBidDialog = ({
  estimate,
  orderId,
  cargoCategory,
  onClose,
  onConfirm,
}: PremiumBidDialogProps) => {
  const {price, freightType, quantity, heavy} = estimate;
  const [amount, setAmount] = useState('');
  const [hours, setHours] = useState('');
  const [isChoosing, setChoosing] = useState(false);
  // An empty amount is passed as undefined, so the query doesn't carry an empty string as a sum.
  // `askForTrial` is kept for `confirm`, which asks by itself when the fee is missing.
  const [trial, askForTrial] = useNeededAnswer(
    new QueryPlatformDispatchFeeTrialCalculation({orderId, premiumCarrierMoney: amount || undefined, heavy}),
  );
  // Empty both while there is no trial and when the trial names no fee; `confirm` treats the two
  // alike.
  const fee = trial?.getDispatchMoney() ?? '';

  // The page view and the two button events share this, so they are reported with the same order
  // and origin.
  const record = {pageId: PAGE, requestParam: {orderid: orderId, ...orderOrigin.get()}};
  useVisit(PAGE, record.requestParam);

  const unit = getPremiumPriceUnit(freightType, cargoCategory);
  // Until an amount is entered the row shows the total of the estimate as it stands; after that
  // the total is worked out with the premium and the fee.
  const total = amount ? calcPremiumFreight(price, amount, freightType, quantity, fee) : estimate.total;
  // Nothing matches while `hours` is empty, so the row has no label to show.
  const validity = PREMIUM_VALIDITY_OPTIONS.find(({value}) => value === hours);

  const close = () => {
    onEvent({...record, tableId: `${PAGE}_gb`});
    onClose();
  };
  // The press is tracked before the checks, so refused attempts are reported as well.
  const confirm = async () => {
    onEvent({...record, tableId: `${PAGE}_qrjj`});
    // The input accepts two decimals, so "12.5" can be typed and is turned down here. "0" is whole
    // but fails the second test. The upper limit isn't tested again, as the input is given it.
    if (!isWhole(amount) || !Number(amount)) {
      Method.showToast(`加价金额请输入1-${MOST}整数`);
    } else if (fee) {
      // The fee goes along because the pick's fee check takes it from the premium instead of
      // running a trial of its own.
      onConfirm({amount, hours, fee});
    } else {
      // The user sees what he pays before he offers anything.
      const refused = () => Method.showToast(NO_FEE);
      // A refusal by the server shows the same message as a trial without a fee. If nothing is
      // found, no further message comes from here.
      const found = await askForTrial({load: exchange => load(undefined, exchange, {refused})});
      // Even a fee that was found doesn't confirm the offer: the user is told that it changed and
      // has to press again.
      if (found) Method.showToast(found.getDispatchMoney() ? '运费差价已更新，请确认后重新提交' : NO_FEE);
    }
  };

  // Tapping a quick option sets the same state as typing, and the two are compared as strings, so
  // typing exactly an option's value marks it as well. The confirm button just needs both fields
  // filled; whether the amount is valid is left to `confirm`.
  return (
    <UIPopup title="我要加价" onClose={close}>
      <View style={styles.rows}>
        <FormRow label="本次加价">
          <FormInput
            number={{decimals: 2, most: MOST}}
            placeholder="请输入加价金额"
            value={amount}
            onChangeText={setAmount}
          />
          <Text style={styles.unit}>{unit}</Text>
        </FormRow>
        <View style={styles.quick}>
          {getPremiumQuickOptions(freightType).map(option => (
            <UITouchableOpacity
              key={option}
              accessibilityRole="radio"
              accessibilityState={{checked: option === amount}}
              style={[styles.option, option === amount && styles.chosen]}
              onPress={() => setAmount(option)}
            >
              <Text style={[look.text, option === amount && styles.chosenText]}>
                +{option}
                {unit}
              </Text>
            </UITouchableOpacity>
          ))}
        </View>
        <Notice text="平台建议您申请合理加价，价格越合理，货主同意率越高" />
        <FormRow label="加价有效时间" onPress={() => setChoosing(true)}>
          <HelpMark about="加价有效时间" onPress={explainValidity} />
          <FormValue value={validity?.label} />
        </FormRow>
        <FormRow label="运费差价（运营成本）">
          <FormValue icon={null} placeholder="" value={fee && `${fee} ${getPremiumTotalUnit()}`} />
        </FormRow>
        <FormRow label="加价后运费">
          <FormValue icon={null} placeholder="--" value={total && `${total} ${getPremiumTotalUnit()}`} />
        </FormRow>
        <View style={styles.rules}>
          <Text style={look.text}>加价说明</Text>
          {RULES.map(rule => (
            <Text key={rule} style={look.hint}>
              {rule}
            </Text>
          ))}
          <UIButton
            enabled={amount !== '' && hours !== ''}
            style={styles.confirm}
            text="确认加价"
            onPress={() => void confirm()}
          />
        </View>
      </View>
      {isChoosing && (
        <ChoiceSheet
          chosen={hours}
          options={PREMIUM_VALIDITY_OPTIONS}
          title="选择加价有效时间"
          onChoose={setHours}
          onClose={() => setChoosing(false)}
        />
      )}
    </UIPopup>
  );
};

/**
 * The quick options have `flex: 1`, so they share the row evenly however many
 * `getPremiumQuickOptions` returns.
 */
const styles = StyleSheet.create({
  rows: {gap: 1, backgroundColor: colour.card},
  unit: {...look.text, marginLeft: 6},
  quick: {flexDirection: 'row', gap: 10, paddingHorizontal: 14, paddingBottom: 10},
  option: {
    flex: 1,
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: colour.box,
  },
  chosen: {backgroundColor: colour.chosen},
  chosenText: {color: colour.action},
  confirm: {marginTop: 8},
  rules: {gap: 6, paddingHorizontal: 14, paddingVertical: 10},
});
