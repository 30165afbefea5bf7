import {useState} from 'react';
import {LanguageType} from '../../../core/language/LanguageType';
import {openPage} from '../../../core/navigation/openPage';
import {NumUtil} from '../../../core/utils/NumUtil';
import {EPickUserCoupon} from '../../common/coupon/EPickUserCoupon';
import type {UIPickData} from '../../common/pick/UIPickData';
import {
  ReqQueryMyExtractCommissionCouponApp,
  type RspQueryMyExtractCommissionCouponApp,
} from '../../pick/coupon/couponRequests';
import {useEvent} from '../../pick/form/events';
import {FormRow, FormValue} from '../../widget/form/FormRow';
import {colour} from '../../widget/look';
import {useAnswer} from '../../widget/page/useAnswer';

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

/** The coupon for the platform's fee: the best one, until the user chooses. */
export const useServiceCoupon = ({sourceId, consignorUserId}: UIPickData, hasFee: boolean) => {
  const offer = useAnswer(hasFee && new ReqQueryMyExtractCommissionCouponApp({sourceId, consignorUserId}));
  const [chosen, setChosen] = useState<EPickUserCoupon>();
  useEvent('event_service_fee_coupon', ({value}) => setChosen(Object.assign(new EPickUserCoupon(), value)));

  const coupon = chosen ?? (offer && couponOf(offer));
  return {count: offer?.size, coupon: hasFee && coupon?.userCouponId ? coupon : undefined};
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
