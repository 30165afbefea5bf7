/*
 * Shows a popup in which the user picks what percentage of the freight to take as oil or gas, with
 * the estimated money for each. The rebate list that comes in feeds all of it: its row "0" is the
 * price without a share, and the other rows become the choices. A tap only stores the percentage;
 * the gain is worked out from it at each render, and the whole row goes to onConfirm when the user
 * confirms. Closing the popup and the link under the button both end in onAbandon.
 */
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {onEvent} from '../../../core/tracking/Tracking';
import {amount as numberOf} from '../../../core/utils/NumUtil';
import type {UIPickData} from '../../common/pick/UIPickData';
import {cargoUnit} from '../../common/waybill/cargoUnit';
import {colour, look} from '../../widget/look';
import {UIButton} from '../../widget/UIButton';
import {UIPopup} from '../../widget/UIPopup';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import type {OilCardRebateItem} from './energyRequests';
import {useVisit} from '../../widget/page/useVisit';

interface ExperimentalOilCardRatioDialogProps {
  record: UIPickData;
  /** 油, 气, or both. */
  fuelLabel: string;
  rebateList: OilCardRebateItem[];
  onConfirm: (choice: OilCardRebateItem) => void;
  /** The user wants no share. */
  onAbandon: () => void;
}

const PAGE = 'zdqpytc';

/** For the whole load: a charter has one price, anything else one for each unit. */
const totalOf = (money: number, {freightType, bacthWeight, weight}: UIPickData) => {
  // Written as a negation so that NaN, which moneyAt can give, ends here together with zero and
  // negative money. The empty string makes the popup leave out the line with the total.
  if (!(money > 0)) return '';
  // The batch weight goes before the weight, and 1 is used when neither gives a number. With 130 a
  // unit, no batch weight and a weight of 32, the total is 4160.00; a charter stays at 130.00.
  const units = freightType === '0' ? 1 : numberOf(bacthWeight) || numberOf(weight) || 1;
  return (money * units).toFixed(2);
};

const unitOf = ({freightType, cargoCategory}: UIPickData) =>
  freightType === '0' ? '车' : cargoUnit(cargoCategory);

/** Offers the share by what each ratio earns. */
export const ExperimentalOilCardRatioDialog = ({
  record,
  fuelLabel,
  rebateList,
  onConfirm,
  onAbandon,
}: ExperimentalOilCardRatioDialogProps) => {
  const {orderId: orderid} = record;
  const [percent, setPercent] = useState('');
  useVisit(PAGE, {orderid});

  // Gives NaN when no row has exactly this text or its money is empty. Comparisons with NaN are
  // false, and the lines below count on that.
  const moneyAt = (at: string) =>
    Number.parseFloat(rebateList.find(({oilCardPercent}) => oilCardPercent === at)?.oilRebateMoney ?? '');
  const choices = rebateList.filter(({oilCardPercent}) => !['', '0'].includes(oilCardPercent.trim()));
  // The highest ratio gets the tag: 20 for a list of 10 and 20. The 0 keeps Math.max from giving
  // -Infinity for an empty list, and 30 is used then.
  const recommended = Math.max(...choices.map(({oilCardPercent}) => numberOf(oilCardPercent)), 0) || 30;
  const without = moneyAt('0') > 0 ? moneyAt('0') : numberOf(record.carrierBidingMoney);
  const base = totalOf(without, record);
  // With 135 at "20" and 130 at "0" this is 5 for each unit. Unless both rows have money it is
  // NaN, and the text about the gain is left out; a loss shows as 0.00.
  const more = moneyAt(percent) - moneyAt('0');
  const extra = more > 0 ? totalOf(more, record) : '0.00';

  const confirm = () => {
    onEvent({pageId: PAGE, tableId: `${PAGE}_qrxz`, requestParam: {orderid}});
    const chosen = choices.find(({oilCardPercent}) => oilCardPercent === percent);
    if (chosen) onConfirm(chosen);
  };
  // Only this link records the event. Closing the popup calls onAbandon directly.
  const abandon = () => {
    onEvent({pageId: PAGE, tableId: `${PAGE}_hxfq`, requestParam: {orderid}});
    onAbandon();
  };

  return (
    <UIPopup title="请选择配油/气比例" onClose={onAbandon}>
      <View style={styles.content}>
        {base ? <Text style={look.label}>不含油/气预估总运费{base}元</Text> : null}
        {percent ? (
          <Text style={look.text}>
            <Text style={styles.marked}>
              配{fuelLabel}
              {percent}%
            </Text>
            {Number.isNaN(more) ? null : (
              <>
                {' 到手多拿'}
                <Text style={styles.marked}>{extra}元</Text>
              </>
            )}
          </Text>
        ) : null}
        {choices.map(({oilCardPercent, oilRebateMoney}) => {
          const isChosen = oilCardPercent === percent;
          return (
            <UITouchableOpacity
              key={oilCardPercent}
              accessibilityRole="radio"
              accessibilityState={{checked: isChosen}}
              style={[styles.choice, isChosen && styles.chosen]}
              onPress={() => setPercent(oilCardPercent)}
            >
              <Text style={[look.heading, isChosen && styles.marked]}>{oilCardPercent}%</Text>
              <Text style={look.hint}>
                含{oilCardPercent}%{fuelLabel}
              </Text>
              {Number(oilCardPercent) === recommended && <Text style={look.tag}>推荐</Text>}
              <Text style={[look.label, styles.price, isChosen && styles.marked]}>
                {oilRebateMoney ? `预估 ¥${oilRebateMoney}/${unitOf(record)}` : ''}
              </Text>
            </UITouchableOpacity>
          );
        })}
        <UIButton enabled={percent !== ''} height={45} text="确认选择" onPress={confirm} />
        <UITouchableOpacity style={styles.abandon} onPress={abandon}>
          <Text style={look.label}>狠心放弃</Text>
        </UITouchableOpacity>
      </View>
    </UIPopup>
  );
};

const styles = StyleSheet.create({
  content: {gap: 10, paddingHorizontal: 14},
  choice: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colour.line,
  },
  chosen: {borderColor: colour.refused},
  marked: {color: colour.refused},
  price: {flex: 1, textAlign: 'right'},
  abandon: {alignSelf: 'center', paddingHorizontal: 20, paddingVertical: 12},
});
