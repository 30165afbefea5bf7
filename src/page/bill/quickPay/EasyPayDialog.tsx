/*
 * Offers the driver a part of the freight at once, for a fee that a coupon can reduce. The
 * reduction starts from the coupon in the offer and is replaced when the coupon screen reports a
 * choice over the event bus. While that screen is open the dialog draws nothing but stays mounted,
 * so its state and its listener survive. Applying requires the agreement to be ticked, and the
 * answer goes to the caller through onFinish.
 */
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Constant} from '../../../core/Constant';
import {http} from '../../../core/http/http';
import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import {amount, NumUtil} from '../../../core/utils/NumUtil';
import {AgreementRow} from '../../common/agreement/AgreementRow';
import {partOff} from '../../common/coupon/EPickUserCoupon';
import {ButtonRow} from '../../widget/Card';
import {FormRow, FormValue} from '../../widget/form/FormRow';
import {colour, look} from '../../widget/look';
import {useHearOnTop} from '../../widget/page/hearOnTop';
import {useAnswer} from '../../widget/page/useAnswer';
import {UIPopup} from '../../widget/UIPopup';
import type {EBillSuccess} from '../form/receiveRequests';
import {ReqQueryCouponListDataService} from './quickPayRequests';

/** What the coupon screen tells. */
export interface CouponChoice {
  /** "showDialog": the user has come back. */
  key: 'setCoupon' | 'showDialog';
  /**
   * Empty when no coupon was picked; the money is then an empty string too.
   */
  couponIds: string;
  money: number | '';
}

export interface EasyPayAnswer {
  isWanted: boolean;
  /** Reduces the fee. */
  userCouponId?: string;
}

interface EasyPayDialogProps {
  orderId: string;
  billSuccess: EBillSuccess;
  onClose: () => void;
  onFinish: (answer: EasyPayAnswer) => void;
}

/**
 * Money that is undefined means no coupon, while 0 means a coupon that takes nothing off.
 * couponText() relies on the difference.
 */
interface Reduction {
  couponIds: string;
  money?: number;
}

/** The coupon that came with the offer. */
const givenReduction = ({userCouponId, discountType, discountRatio, ...offer}: EBillSuccess): Reduction => {
  if (!userCouponId) return {couponIds: ''};
  // Both amounts are worked out and the type selects one: "0" takes a part of the fee by ratio,
  // "1" a fixed sum. Object keys are strings, so "1" finds the key 1. With type "1" and a coupon
  // of 5 the result is 5; an unlisted type gives 0.
  const money = {0: partOff(amount(offer.serviceMoney), discountRatio), 1: amount(offer.couponUnitMoney)};
  return {couponIds: userCouponId, money: money[discountType as '0' | '1'] ?? 0};
};

const yuan = (money: number | string) => `${NumUtil.round(money)}元`;

/** Offers to pay a part of the freight at once. */
export const EasyPayDialog = ({orderId, billSuccess: offer, onClose, onFinish}: EasyPayDialogProps) => {
  const {quickPayRatio, serviceMoney} = offer;
  const fee = amount(serviceMoney);
  // The offer is read only on the first render, so a later render does not overwrite the coupon
  // that the user chose.
  const [{couponIds, money}, setReduction] = useState(() => givenReduction(offer));
  const [isAgreed, setAgreed] = useState(false);
  /** Hidden while the user chooses a coupon on another screen. */
  const [isHidden, setHidden] = useState(false);

  // Asks for the coupon list only when the offer brought no coupon. Of the answer just the page
  // count is used, to tell whether there is any coupon at all.
  const usable = useAnswer(
    !offer.userCouponId &&
      new ReqQueryCouponListDataService({
        money: serviceMoney,
        couponIds: '',
        type: undefined,
        current: undefined,
      }),
  );

  // Either event shows the dialog again, but only "setCoupon" changes the reduction. Going back
  // without confirming therefore keeps the former coupon.
  useHearOnTop(Constant.event_bill_coupon_select, (choice: CouponChoice) => {
    setHidden(false);
    if (choice.key !== 'setCoupon') return;
    // The id decides and not the money: Number('') is 0, which would read as a coupon worth
    // nothing instead of no coupon.
    setReduction({
      couponIds: choice.couponIds,
      money: choice.couponIds ? Number(choice.money) : undefined,
    });
  });

  // With a fee of 30, a coupon of 20 reads as 20 off, and one of 50 as 30 off with the rest
  // forfeited.
  const couponText = () => {
    if (money !== undefined) {
      return fee > money ? `为您减免${money}元` : `为您减免${fee}元，剩余作废`;
    }
    // Until the answer is there the page count is undefined, Number() gives NaN, and the
    // comparison is false, so the text says that there is no coupon.
    const hasAny = offer.userCouponId !== '' || Number(usable?.totalPage) > 0;
    return hasAny ? '您有优惠券可用' : '无可用优惠券';
  };

  // Hands over the current coupon, so that the screen can mark it, and the full fee, since a
  // coupon's worth is worked out from the unreduced amount.
  const chooseCoupon = () => {
    setHidden(true);
    openPage('BillCouponPage', {orderId, userCouponIds: couponIds, moneyDou: serviceMoney});
  };

  // Without a coupon the id in the answer is an empty string, not undefined.
  const apply = () => {
    if (isAgreed) onFinish({isWanted: true, userCouponId: couponIds});
    else Method.showToast('请勾选收货付服务条款');
  };

  // Has to stay below all the hooks: React needs them to run in the same order on every render,
  // hidden or not.
  if (isHidden) return null;
  // With a coupon the full fee is struck through and the reduced one stands below it, never under
  // zero: a fee of 30 with a coupon of 50 shows 0. Declining answers through onFinish with
  // isWanted false, whereas closing the popup calls onClose and gives no answer.
  return (
    <UIPopup title="收货付服务" onClose={onClose}>
      <Text style={styles.offer}>{`恭喜您有机会立即获得(除油品外)${quickPayRatio || 0}%运费啦！`}</Text>
      <FormRow label="整单运费金额">
        <FormValue icon={null} value={yuan(offer.pbCarrierMoney)} />
      </FormRow>
      <FormRow label="收货付比例">
        <FormValue icon={null} value={`${quickPayRatio || 0} %`} />
      </FormRow>
      <FormRow label="服务费">
        <View style={styles.fee}>
          <Text style={couponIds ? styles.former : styles.price}>{yuan(fee)}</Text>
          {couponIds !== '' && (
            <Text style={styles.price}>{`本次${yuan(Math.max(fee - (money ?? 0), 0))}`}</Text>
          )}
        </View>
      </FormRow>
      <FormRow label="服务费减免" onPress={chooseCoupon}>
        <FormValue value={couponText()} />
      </FormRow>
      <AgreementRow
        checked={isAgreed}
        links={[
          {
            title: '《收货付服务条款》',
            open: () =>
              Method.openWeb(
                '收货付服务条款',
                `${http.webUrl()}oms-app/h5/quickPayTreaty?orderId=${orderId}`,
              ),
          },
        ]}
        style={styles.row}
        onCheck={setAgreed}
      />
      <ButtonRow
        actions={[
          {text: '不需要', outlined: true, onPress: () => onFinish({isWanted: false})},
          {text: '立即申请', onPress: apply},
        ]}
      />
    </UIPopup>
  );
};

const styles = StyleSheet.create({
  offer: {...look.name, padding: 14, color: colour.waiting},
  fee: {alignItems: 'flex-end', gap: 2},
  former: {...look.hint, textDecorationLine: 'line-through'},
  price: {...look.text, color: colour.waiting},
  row: {paddingHorizontal: 14},
});
