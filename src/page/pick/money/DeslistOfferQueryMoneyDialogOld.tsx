/*
 * Shows the sum to be frozen, lowers it by a coupon and passes that coupon's id on when the user
 * agrees. The answer to the coupon query proposes a default; a choice made on the coupon screen
 * arrives as an event and replaces it. Id, deduction and shown sum are derived anew at each render
 * from these two, so they can't drift apart. The sheet hides while another screen is in front, but
 * keeps its state.
 */
import {useIsFocused} from '@react-navigation/native';
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {LanguageType} from '../../../core/language/LanguageType';
import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import {onEvent} from '../../../core/tracking/Tracking';
import {NumUtil} from '../../../core/utils/NumUtil';
import type {EPickUserCoupon} from '../../common/coupon/EPickUserCoupon';
import {UserType} from '../../common/login/UserType';
import type {UIPickData} from '../../common/pick/UIPickData';
import {colour, look} from '../../widget/look';
import {useAnswer} from '../../widget/page/useAnswer';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {useEvent} from '../form/FormContext';
import {EarnestSheet, notesOn} from './EarnestSheet';
import type {EBondMoney} from './EBondMoney';
import {CouponQuery, type ECoupon, ReqQueryBoundMoneyCoupon} from './ECoupon';

interface DeslistOfferQueryMoneyDialogOldProps {
  uiPickData: UIPickData;
  bondMoney: EBondMoney;
  /** Whether a coupon can be sent with the pick or bid. */
  withCoupon: boolean;
  /** Gets the coupon with which the user goes on, if any. */
  onNext: (couponId?: string) => void;
  onClose: () => void;
}

/** What is frozen for the order, less a coupon. */
export const DeslistOfferQueryMoneyDialogOld = ({
  uiPickData,
  bondMoney: due,
  withCoupon,
  onNext,
  onClose,
}: DeslistOfferQueryMoneyDialogOldProps) => {
  const {orderId, setId} = uiPickData;
  // The prop is called `due` here because its own field `bondMoney`, the sum as a string, needs
  // the name.
  const {title, link, resultMsg, bondMoney} = due;
  const isLinkedCarrier = UserType.isCarrier() && UserType.relevanceBoss();
  // A linked carrier never gets the coupon query. An empty sum parses to NaN, which fails the
  // comparison, so it asks for nothing either.
  const mayUseCoupon = withCoupon && !isLinkedCarrier && Number.parseFloat(bondMoney) > 0;
  const offered = useAnswer<ECoupon>(
    mayUseCoupon &&
      new ReqQueryBoundMoneyCoupon({orderId, setId, carrierBondMoney: bondMoney, type: CouponQuery.TYPE_B}),
  );
  /** Null: the user wants none of them. */
  const [chosen, setChosen] = useState<EPickUserCoupon | null>();
  // While another screen has the focus the component returns null but stays mounted, so `chosen`
  // and the event listener outlive the visit to the coupons. The return has to stay below the
  // hooks, which must run in the same order at each render.
  const isOnTop = useIsFocused();

  // An event without a coupon is stored as null, not undefined, since undefined means that the
  // user hasn't chosen yet and would bring the default back.
  useEvent('event_bound_money_coupon_select', coupon => setChosen(coupon ?? null));

  // Once the user has chosen, even none, the default no longer counts.
  const proposed = chosen === undefined ? offered : undefined;
  // The `||` turns an empty default id into undefined, so that `onNext` gets no id instead of an
  // empty one.
  const couponId = chosen?.userCouponId ?? (proposed?.defaultUserCouponId || undefined);
  const deduction = Number.parseFloat((chosen?.couponUnitMoney ?? proposed?.defaultCouponMoney) || '0');
  // With "200" due and a coupon of "50" this is 150. A coupon of "300" gives -100, which the next
  // line raises to 0. If the user declined all coupons the deduction is 0 and the full 200 is
  // shown.
  const left = NumUtil.halfup(Number.parseFloat(bondMoney || '0') - deduction);
  // With neither an answer nor a coupon the sum is shown just as it came, without rounding.
  const shown = offered || chosen ? String(Math.max(left, 0)) : bondMoney;

  // The amount saved is named for the default coupon alone. After a choice, even of none, the text
  // merely says whether coupons are available.
  const couponText = () => {
    if (proposed?.defaultCouponUnitMoney) return `已为您减免${proposed.defaultCouponUnitMoney}元`;
    return chosen || (offered?.applicable ?? 0) > 0 ? '您有优惠券可用' : '无可用优惠券';
  };
  // Sends the current id along, so the screen knows what applies now. The result of the call isn't
  // used; the choice comes back through the event above.
  const chooseCoupon = () =>
    openPage('BoundMoneyCouponPage', {
      orderId,
      setId,
      bondMoneyCouponId: couponId,
      carrierBondMoney: bondMoney,
    });
  const callService = () => {
    Method.openLineServerHaveParams({customField10: '摘单-冻结诚意金'});
    onEvent({pageId: 'DeslistOfferQueryMoneyDialogOld', tableId: 'tv_online_call_im'});
  };

  // The screen with the coupons would lie beneath the sheet.
  if (!isOnTop) return null;
  // Without a titled link the text begins with "1.", and the notes are numbered on from 2, so a
  // change to that first sentence must keep its number.
  return (
    <EarnestSheet
      actions={[
        {text: LanguageType.getTxt('拒绝'), outlined: true, onPress: onClose},
        {text: LanguageType.getTxt('同意'), onPress: () => onNext(couponId)},
      ]}
      notes={title ? [] : notesOn(due, '。')}
      title={title && link ? title : '提示'}
      onClose={onClose}
    >
      {title && link ? (
        <Text style={look.text}>
          <Text
            accessibilityRole="link"
            style={[look.link, styles.underlined]}
            onPress={() => Method.openWeb(title, link)}
          >
            {title}
          </Text>
          {resultMsg}
        </Text>
      ) : due.isCreditScore === '1' ? (
        <Text style={look.text}>
          <Text style={styles.sum}>1.青枫信用为您减免{shown}元诚意金</Text>
          ,本次摘单诚意金0元，确认继续吗？
        </Text>
      ) : (
        <Text style={look.text}>
          1.根据交易规则系统需要冻结您诚意金<Text style={styles.sum}>{shown}元</Text>
        </Text>
      )}
      {(offered || chosen) && (
        <UITouchableOpacity style={styles.row} onPress={chooseCoupon}>
          <Text style={look.label}>诚意金优惠券减免：</Text>
          <Text style={[look.text, styles.coupon]}>{couponText()}</Text>
          <UIImage source="base_right_arrow_black" style={styles.arrow} />
        </UITouchableOpacity>
      )}
      <View style={styles.service}>
        <UITouchableOpacity accessibilityLabel="在线客服" onPress={callService}>
          <UIImage source="back_online_call" style={styles.serviceIcon} />
        </UITouchableOpacity>
      </View>
    </EarnestSheet>
  );
};

const styles = StyleSheet.create({
  underlined: {textDecorationLine: 'underline'},
  sum: {color: colour.waiting},
  row: {minHeight: 40, flexDirection: 'row', alignItems: 'center'},
  coupon: {flex: 1, textAlign: 'right'},
  arrow: {width: 8, height: 14, marginLeft: 8},
  service: {alignItems: 'flex-end'},
  serviceIcon: {width: 30, height: 30},
});
