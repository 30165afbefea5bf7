/*
 * Lets the carrier swap a part of an order's freight for oil or gas in a popup. The offer is first
 * reduced to labels and permitted ways of naming the part; the user's entries live in state and
 * are gathered into one `choice` on each render. That same object feeds both the reward preview
 * and the final request, so the two can't drift apart. Confirming goes through the entries, then
 * the agreement, then the request, and the popup closes itself after a success.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Method} from '../../../core/Method';
import {isWhole} from '../../../core/utils/NumUtil';
import {type AgreementHandle, AgreementView} from '../../common/agreement/AgreementView';
import {EAgreementType} from '../../common/agreement/EAgreementType';
import {ButtonRow} from '../../widget/Card';
import {ChoiceSheet} from '../../widget/form/ChoiceSheet';
import {FormInput, FormOptions, FormRow, FormValue} from '../../widget/form/FormRow';
import {colour, look} from '../../widget/look';
import {load, quiet} from '../../widget/page/exchange';
import {submit} from '../../widget/page/Run';
import {useAnswer} from '../../widget/page/useAnswer';
import {UIPopup} from '../../widget/UIPopup';
import {
  OilCalculateType,
  queryAwardOilCardMoneyFun,
  queryCarrierOilConsumeInfo,
  type RnloadOil,
  unloadingAddOil,
} from './outcomeRequests';

const {Ratio, Fixed} = OilCalculateType;

interface BillExchangeOilDialogProps {
  orderId: string;
  offer: RnloadOil;
  onClose: () => void;
}

/** What is on offer: the platform decides between oil and gas. */
const choicesOf = (offer: RnloadOil) => {
  // A flag other than "1" or "2" falls back to the oil fields and wording, but `isKnown` is then
  // false, so neither way counts as nameable and the picker between them stays hidden.
  const isGas = offer.oilCardRealTypeFlag === '2';
  const isKnown = isGas || offer.oilCardRealTypeFlag === '1';
  const percents = isGas ? offer.gasPercents : offer.oilPercents;
  const hasAmount = (isGas ? offer.gasFixedQuotaSwitch : offer.oilFixedQuotaSwitch) === '1';
  const kind = isGas ? '气品' : '油品';
  return {
    percents,
    ratioLabel: `兑换${kind}比例`,
    amountLabel: `兑换${kind}金额`,
    mayNameRatio: isKnown && percents.length > 0,
    mayNameAmount: isKnown && hasAmount,
  };
};

/** Offers to take a part of the freight as oil or gas. */
export const BillExchangeOilDialog = ({orderId, offer, onClose}: BillExchangeOilDialogProps) => {
  const {percents, ratioLabel, amountLabel, mayNameRatio, mayNameAmount} = choicesOf(offer);
  // Starts with the amount if that is the sole way on offer, otherwise with the percentage, even
  // when neither may be named. The expression counts on the first render alone; later changes of
  // the offer don't move the mode.
  const [mode, setMode] = useState<1 | 2>(mayNameAmount && !mayNameRatio ? Fixed : Ratio);
  const [money, setMoney] = useState('');
  const [ratio, setRatio] = useState('');
  const [isChoosing, setChoosing] = useState(false);
  const agreement = useRef<AgreementHandle>(null);

  // Reads the ratio as it stands when the answer arrives, so a percentage the user has picked in
  // the meantime wins over the usual one. Being an effect event, it also keeps `ratio` out of the
  // effect's dependencies; otherwise each pick would ask the server again.
  const propose = useEffectEvent((usual = '') => setRatio(ratio || usual));
  useEffect(() => {
    load(undefined, queryCarrierOilConsumeInfo(orderId), quiet).then(found =>
      propose(found?.defaultOilCardRatio),
    );
  }, [orderId]);

  // The field takes two decimals, yet whole yuan are what may be sent: "120" passes, "12.5"
  // becomes empty here while `money` keeps the typed text.
  const fixedQuotaMoney = isWhole(money) ? money : '';
  // Both values travel whatever the mode; `oilCalculateType` says which one counts. With a ratio
  // of 30 and an amount of 120 in amount mode, both are sent along with type 2.
  const choice = {orderId, fixedQuotaMoney, oilGasCardRatio: ratio, oilCalculateType: mode};
  const award = useAnswer(queryAwardOilCardMoneyFun(choice), {keeps: true, after: 300});
  // Empty until an answer with state "1" is there, and an empty reward hides its line in the
  // popup.
  const reward = award?.awardOilCardState === '1' ? award.rewarGasdRatioMoney : '';

  const confirm = async () => {
    // The value of the current mode is the one required; a gap in the other doesn't matter.
    const isMissing = mode === Ratio ? !ratio : !fixedQuotaMoney;
    if (isMissing) {
      // Text in `money` with an empty `fixedQuotaMoney` means the entry wasn't whole, so "12.5"
      // gets the hint about integers and an untouched field the request for an amount.
      const asked = money ? '兑换金额只能输入整数！' : '请选择兑换金额！';
      Method.showToast(mode === Ratio ? '请选择兑换比例！' : asked);
      return;
    }
    // Comes after the entries are checked and before anything is sent. If the agreement view isn't
    // mounted, the result is undefined and the exchange stops too.
    if (!(await agreement.current?.check())) return;
    const {oilCardRealTypeFlag, configOilPlan} = offer;
    const done = await submit(
      undefined,
      `oil for ${orderId}`,
      unloadingAddOil({...choice, oilCardRealTypeFlag, configOilPlan}),
      {done: '兑换成功'},
    );
    // Without a successful result the popup stays open with its entries, so the user can try again
    // or decline.
    if (!done) return;
    Method.showToast(done.resultMsg);
    onClose();
  };

  // An empty minimum hides the discount line; "2" and "5" would read as 2%~5%.
  const {minDiscountPercent, maxDiscountPercent} = offer;
  return (
    <UIPopup canBack={false} title="卸货成功！本单运费兑换油气品可享优惠" onClose={onClose}>
      {offer.configOilPlan === '1' && (
        <Benefit marked="2.5%-5.2%" note="兑换后享衡远专属价" text="平台直接补贴 " />
      )}
      {offer.configOilPlan !== '1' && reward !== '' && (
        <Benefit
          after="运费"
          marked={`${reward}元`}
          note="最终奖励金额以实际运费为准，一并支付到衡远账本账户"
          text="多奖励"
        />
      )}
      {minDiscountPercent !== '' && (
        <Benefit
          after="优惠"
          marked={`${minDiscountPercent}%~${maxDiscountPercent}%`}
          note="实际以优惠加油页面展示价格为准"
          text="加油/气/电享受"
        />
      )}
      {mayNameRatio && mayNameAmount && (
        <FormRow label="选择兑换方式">
          <FormOptions
            options={[
              {label: ratioLabel, value: Ratio},
              {label: amountLabel, value: Fixed},
            ]}
            selected={mode}
            onChange={setMode}
          />
        </FormRow>
      )}
      {mode === Ratio ? (
        <FormRow label={ratioLabel} onPress={() => setChoosing(true)}>
          <FormValue value={ratio && `${ratio}%`} />
        </FormRow>
      ) : (
        <FormRow label={`${amountLabel}(元)`}>
          <FormInput number={{decimals: 2}} value={money} onChangeText={setMoney} />
        </FormRow>
      )}
      <AgreementView keys={[EAgreementType.OIL]} ref={agreement} style={styles.row} tracked={false} />
      <ButtonRow
        actions={[
          {text: '我不兑换', outlined: true, onPress: onClose},
          {text: '确认兑换', onPress: confirm},
        ]}
      />
      {isChoosing && (
        <ChoiceSheet
          centered
          chosen={ratio}
          options={percents.map(({value}) => ({value, label: `${value}%`}))}
          title={ratioLabel}
          onChoose={setRatio}
          onClose={() => setChoosing(false)}
        />
      )}
    </UIPopup>
  );
};

interface BenefitProps {
  text: string;
  marked: string;
  after?: string;
  note: string;
}

/**
 * `marked` is nested inside the outer text so that the three pieces flow as one sentence, with the
 * middle one coloured.
 */
const Benefit = ({text, marked, after, note}: BenefitProps) => (
  <View style={styles.benefit}>
    <Text style={look.name}>
      {text}
      <Text style={styles.marked}>{marked}</Text>
      {after}
    </Text>
    <Text style={look.hint}>{note}</Text>
  </View>
);

const styles = StyleSheet.create({
  benefit: {gap: 4, paddingHorizontal: 14, paddingVertical: 8},
  marked: {color: colour.refused},
  row: {paddingHorizontal: 14},
});
