import {StyleSheet, Text, View} from 'react-native';
import {LanguageType} from '../../../core/language/LanguageType';
import {amount as numberOf, NumUtil} from '../../../core/utils/NumUtil';
import {gradient} from '../../widget/gradient';
import {colour, look} from '../../widget/look';
import {UIButton} from '../../widget/UIButton';
import {usePickCheck, useChoice} from '../form/FormContext';
import {termOf} from './EBondMoney';
import {FreightSum} from './FreightSum';
import {OfferGuaranteeRatioTips} from './GuaranteeRatioTips';
import type {Estimate} from './useEstimate';

interface OrderPickViewButtonProps {
  estimate: Estimate;
  onPress: () => void;
  /** Without it no premium can be offered. */
  onPremiumBidPress?: () => void;
}

/** The foot of a pick form: what it earns, and the button that takes the order. */
export const OrderPickViewButton = ({estimate, onPress, onPremiumBidPress}: OrderPickViewButtonProps) => {
  const {price, fee, askTrial, freightType, isEnterprise, isKnown, total} = estimate;
  const term = useChoice('bondMoney', termOf);
  usePickCheck('fee', async (record, run) => {
    const {premium} = run.form;
    record.platformDispatchMoney = premium ? premium.fee : (await askTrial(run))?.getDispatchMoney();
    return record.platformDispatchMoney !== undefined;
  });
  const isCharter = freightType === '0';
  const unitPrice = price === undefined ? '--' : NumUtil.round(price);
  const unit = `元${isKnown || isCharter ? '/车' : ''}${isEnterprise ? '(含税)' : ''}`;
  return (
    <>
      <OfferGuaranteeRatioTips />
      <View style={styles.bar}>
        <View style={[styles.texts, onPremiumBidPress && styles.longTexts]}>
          <FreightSum
            label={isKnown ? '运费预计' : `${isCharter ? '包车' : '单价'}：`}
            sum={isKnown ? (total && `¥${total}`) || '--' : unitPrice}
            unit={unit}
          />
          {isKnown && numberOf(fee) > 0 && <Text style={look.hint}>已扣除运费差价(运营成本) {fee}元</Text>}
          {term ? (
            <Text style={look.hint}>
              此运单预计卸货完成<Text style={styles.term}>{term}</Text>结款
            </Text>
          ) : null}
        </View>
        <View style={styles.buttons}>
          {onPremiumBidPress && (
            <UIButton
              borderColor={colour.waiting}
              borderRadius={22}
              fontSize={16}
              style={[styles.button, premiumGround]}
              text="我要加价"
              onPress={onPremiumBidPress}
            />
          )}
          <UIButton
            borderRadius={22}
            fontSize={16}
            style={[styles.button, !onPremiumBidPress && styles.wide]}
            text={LanguageType.getTxt('确认抢单')}
            onPress={onPress}
          />
        </View>
      </View>
    </>
  );
};

const premiumGround = gradient([colour.waiting, colour.refused], 'to right');

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderTopWidth: 0.5,
    borderTopColor: colour.line,
    backgroundColor: colour.card,
  },
  // If they could shrink as well, a phone would count them as 0 wide, and never move the buttons below them.
  texts: {flexGrow: 1, flexBasis: 130, gap: 2},
  // Beside two buttons the texts either have room for whole lines, or go above them.
  longTexts: {flexBasis: 180},
  term: {color: colour.waiting},
  // They stay together: on a narrow screen below the texts.
  buttons: {flexDirection: 'row', gap: 8},
  button: {minWidth: 110, paddingHorizontal: 10},
  wide: {minWidth: 140},
});
