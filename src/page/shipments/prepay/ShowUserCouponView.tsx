/*
 * Shows the coupon row for a prepayment fee and passes the carrier's choice up through callBack;
 * the chosen coupon itself lives in the parent, which hands it back with the discount. The fee is
 * rounded once, and that one figure is used to count the usable coupons, to open the host's screen
 * and to stamp the coupon that comes back. The only state kept here is whether the explanation is
 * open.
 */
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {ChosenCoupons} from '../../../core/host/OpenNativeModule';
import {LanguageType} from '../../../core/language/LanguageType';
import {Method} from '../../../core/Method';
import {onEvent} from '../../../core/tracking/Tracking';
import {NumUtil} from '../../../core/utils/NumUtil';
import {SafeJson} from '../../../core/utils/SafeJson';
import {TextUtils} from '../../../core/utils/TextUtils';
import {FormRow, FormValue} from '../../widget/form/FormRow';
import {colour, look} from '../../widget/look';
import {UIDialog} from '../../widget/page/UIDialog';
import {useAnswer} from '../../widget/page/useAnswer';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import type {ShipmentsEGoodInfoRsp} from '../form/ShipmentsEGoodInfoRsp';
import type {AdvanceInfoRsp} from './AdvanceInfoRsp';
import {ReqQueryCarrierAdvanceCouponList} from './feeRequests';
import {type CouponInfo, shortMoney, wholeFee} from './fees';

interface ShowUserCouponViewProps {
  shipmentsEGoodInfo: ShipmentsEGoodInfoRsp;
  advanceInfo: AdvanceInfoRsp;
  /** The service fee, and what a coupon takes off it. */
  fee: number;
  discount: number;
  chosen?: CouponInfo;
  callBack: (coupon?: CouponInfo) => void;
}

/** The coupon for the service fee of a prepayment. The host has the screen on which it is chosen. */
export const ShowUserCouponView = ({
  shipmentsEGoodInfo: {orderId, pbCarrierMoney},
  advanceInfo: {forceAdvanceFlag},
  fee,
  discount,
  chosen,
  callBack,
}: ShowUserCouponViewProps) => {
  const [isExplained, setExplained] = useState(false);
  // A fee of 35.6 becomes "36" here. The exact fee is still used below for the amount after the
  // discount.
  const money = wholeFee(fee);
  const usable = useAnswer(
    new ReqQueryCarrierAdvanceCouponList({money, pbCarrierMoney, forcePayFlag: forceAdvanceFlag}),
  )?.totalSize;

  // Opens the host's screen with the present coupon preselected, or an empty id if there is none.
  // The result arrives later in the callback, so nothing changes until then.
  const choose = () => {
    Method.openShipmentsCouponActivity(
      orderId,
      pbCarrierMoney,
      money,
      chosen?.userCouponId ?? '',
      forceAdvanceFlag,
      (code, text) => {
        const choice = TextUtils.equals(code, 200) ? SafeJson.parse<ChosenCoupons>(text) : null;
        // Another code than 200, or a text that parses to nothing, leaves the earlier choice as it
        // was.
        if (!choice) return;
        const {userCouponIds: userCouponId, couponMoney} = choice;
        // An answer without an id clears the coupon. Otherwise the rounded fee is stored with it,
        // so that it can be told later for which fee the coupon was picked.
        callBack(userCouponId ? {userCouponId, couponMoney, serverMoney: money} : undefined);
      },
    );
    // Counts the opening of the screen, whether or not a coupon is then chosen.
    onEvent({pageId: 'qrfh', tableId: 'qrfh_yhj', requestParam: {orderid: orderId}});
  };

  // A discount goes before the count: 7.12 gives "-¥7.12元". With no discount, a count of 3 gives
  // "3张可用", while 0 and an answer that is not there yet both read as no coupon.
  const label = discount > 0 ? `-¥${shortMoney(discount)}元` : usable ? `${usable}张可用` : '无可用红包';
  return (
    <>
      <FormRow label={LanguageType.getTxt('优惠券')} onPress={choose}>
        <UITouchableOpacity accessibilityLabel="优惠券说明" hitSlop={10} onPress={() => setExplained(true)}>
          <UIImage source="account_warning" style={styles.help} />
        </UITouchableOpacity>
        <FormValue value={label} />
      </FormRow>
      {discount > 0 && (
        <View style={styles.result}>
          <Text style={look.label}>抵扣后预估金额</Text>
          <Text style={look.text}>
            <Text style={styles.old}>{shortMoney(fee)}</Text>{' '}
            <Text style={styles.now}>{NumUtil.round(fee - discount)}</Text>
          </Text>
        </View>
      )}
      {isExplained && <CouponToastDialog onClose={() => setExplained(false)} />}
    </>
  );
};

/** How a coupon is settled when the prepayment changes. */
const CouponToastDialog = ({onClose}: {onClose: () => void}) => (
  <UIDialog
    dismiss={onClose}
    model={1}
    msg="对预付服务费优惠，若预付审核时调整预付比例，导致服务费变更，按提交时优惠金额抵扣。"
    okTxt="我知道了"
    rightOnClick={onClose}
    title="预付服务费"
  />
);

const styles = StyleSheet.create({
  help: {width: 15, height: 15, marginRight: 5},
  result: {flexDirection: 'row', justifyContent: 'space-between', padding: 14, backgroundColor: colour.card},
  old: {color: colour.hint, textDecorationLine: 'line-through'},
  now: {fontWeight: 'bold', color: colour.refused},
});
