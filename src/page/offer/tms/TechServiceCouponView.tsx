/*
 * Finds a coupon for the service fee, keeps it in the shared choices and shows what it saves. The
 * hook asks for the best offer when there is a fee and puts it in only while nothing is chosen. A
 * choice made on the coupon page comes back as an event and replaces it. The row only displays the
 * result and opens that page.
 */
import {useEffect} from 'react';
import {LanguageType} from '../../../core/language/LanguageType';
import {openPage} from '../../../core/navigation/openPage';
import {NumUtil} from '../../../core/utils/NumUtil';
import {EPickUserCoupon} from '../../common/coupon/EPickUserCoupon';
import type {UIPickData} from '../../common/pick/UIPickData';
import {
  ReqQueryMyExtractCommissionCouponApp,
  type RspQueryMyExtractCommissionCouponApp,
} from '../../pick/coupon/couponRequests';
import type {ChoiceStore} from '../../pick/form/ChoiceStore';
import {useEvent} from '../../pick/form/FormContext';
import {FormRow, FormValue} from '../../widget/form/FormRow';
import {colour} from '../../widget/look';
import {quiet} from '../../widget/page/exchange';
import {useNeededAnswer} from '../../widget/page/useNeededAnswer';
import type {PayRun} from './payResult';
import type {PaymentChoices} from './TmsPayment';

/**
 * Gives the offer the same class as a coupon from the event, so both can be used alike. The
 * offer's couponMoney becomes couponUnitMoney.
 */
const couponOf = (offer: RspQueryMyExtractCommissionCouponApp) => {
  const {userCouponId, discountMoneyTop, discountRatio, discountType, couponRecordCode} = offer;
  return Object.assign(new EPickUserCoupon(), {
    userCouponId,
    discountMoneyTop,
    discountRatio,
    discountType,
    couponUnitMoney: offer.couponMoney,
    couponTypeId: '2',
    couponRecordCode,
  });
};

/** Proposes the best coupon for the platform's fee, and hears what the user chooses in its place. */
export const useServiceCoupon = (
  {sourceId, consignorUserId}: UIPickData,
  hasFee: boolean,
  choices: ChoiceStore<PaymentChoices>,
) => {
  const [offer, ask] = useNeededAnswer(
    hasFee ? new ReqQueryMyExtractCommissionCouponApp({sourceId, consignorUserId}) : undefined,
  );
  useEffect(() => {
    if (offer && !choices.now.coupon) choices.put({coupon: couponOf(offer)});
  }, [choices, offer]);
  useEvent('event_service_fee_coupon', ({value, orderId}) => {
    // The coupon page was opened with sourceId as its orderId, so events for other orders are
    // passed over. A value of null or undefined would leave an empty coupon, which still counts as
    // chosen and keeps the proposal from coming back.
    if (orderId === sourceId) choices.put({coupon: Object.assign(new EPickUserCoupon(), value)});
  });

  /** A user who presses before the answer has come gets it, too. Without one he pays without a coupon. */
  const findCoupon = async (run: PayRun) => {
    const found = hasFee && !choices.now.coupon && (await ask(run, quiet));
    // Looked at again after the wait, because the effect or the event above may have put a coupon
    // in meanwhile.
    if (found && !choices.now.coupon) choices.put({coupon: couponOf(found)});
  };
  return {count: offer?.size, findCoupon};
};

interface TechServiceCouponViewProps {
  pick: UIPickData;
  /** How many there are. */
  count?: string;
  coupon?: EPickUserCoupon;
  /** What it takes off. */
  off: number;
}

export const TechServiceCouponView = ({pick, count, coupon, off}: TechServiceCouponViewProps) => {
  const {sourceId, consignorUserId} = pick;
  // Only a coupon of discountType '0' with an upper limit gets the note: a limit of '50' is shown
  // as 50元. In other cases this is falsy and the note is left out.
  const most = coupon?.discountType === '0' && coupon.discountMoneyTop;
  const open = () =>
    openPage('TechServiceCouponPage', {
      orderId: sourceId,
      userCouponId: coupon?.userCouponId ?? '',
      consignorUserId,
    });
  return (
    <FormRow
      label={LanguageType.getTxt('技术服务费抵用券')}
      note={most ? `当前所使用折扣券最高优惠额度为${most}元，超出部分将不再进行抵扣。` : undefined}
      noteStyle={{color: colour.waiting}}
      onPress={open}
    >
      <FormValue
        placeholder={count ? `${count}个可用` : '暂无可用'}
        textStyle={{color: colour.refused}}
        value={off > 0 ? `-${NumUtil.round(off)}元` : undefined}
      />
    </FormRow>
  );
};
