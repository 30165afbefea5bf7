/*
 * Renders one form row that shows how many coupons a protection has, or what the chosen one takes
 * off, and opens the page for picking another. Three exported views bind the same row to a
 * protection, its page and its wording. The offer comes from the form's shared choices under
 * `coupons[service]`, where `useCouponOffer` puts it, so the row makes no request of its own.
 */
import {http} from '../../../core/http/http';
import {LanguageType} from '../../../core/language/LanguageType';
import {openPage} from '../../../core/navigation/openPage';
import {onEvent} from '../../../core/tracking/Tracking';
import {NumUtil, shortest} from '../../../core/utils/NumUtil';
import {FormRow, FormValue} from '../../widget/form/FormRow';
import {colour} from '../../widget/look';
import {pictures} from '../../widget/picture/serverPictures';
import {useChoice, useForm} from '../form/FormContext';

interface CouponRowProps {
  service: 'cargo' | 'personal' | 'freight';
  title: string;
  icon?: string;
  page: 'InsuranceCouponPage' | 'FreightCouponPage';
  tableId: string;
  /** The words for the number of coupons, and for what the chosen one takes off. */
  counted?: (count: number) => string;
  deducted?: (off: number) => string;
}

/** The coupon for a protection that the user buys. */
const CouponRow = ({
  service,
  title,
  icon = 'pick_insurance_yhq_icon',
  page,
  tableId,
  counted = count => `${count}张可用`,
  deducted = off => `-¥${NumUtil.round(off)}`,
}: CouponRowProps) => {
  const {orderId, consignorUserId} = useForm().record;
  const offer = useChoice('coupons', coupons => coupons[service]);
  // Having no coupon to count is not enough to hide the row: with a count of 0 and an `off` of 5
  // it still shows the amount taken off.
  if (!offer || (!offer.count && !offer.off)) return null;
  const open = () => {
    // `InsuranceCouponPage` takes an empty `compulsoryPolicy` to mean personal protection, so a
    // cargo offer has to carry a non-empty value. "0" is enough, as it is a non-empty string.
    const {fee: guaranteeFee, id: userCouponId, compulsoryPolicy} = offer;
    openPage(page, {orderId, consignorUserId, guaranteeFee, userCouponId, compulsoryPolicy});
    onEvent({pageId: 'qdy', tableId, requestParam: {orderid: orderId}});
  };
  return (
    <FormRow icon={icon} label={LanguageType.getTxt(title)} note={offer.tip} noteStyle={NOTE} onPress={open}>
      <FormValue
        textStyle={{color: colour.refused}}
        value={offer.off > 0 ? deducted(offer.off) : counted(offer.count)}
      />
    </FormRow>
  );
};

const NOTE = {color: colour.waiting};

export const OrderInsuranceCouponView = () => (
  <CouponRow
    deducted={off => `-¥${shortest(off)}`}
    page="InsuranceCouponPage"
    service="cargo"
    tableId="qdy_hwaqbzyhqxz"
    title="货物安全保障优惠券"
  />
);

export const OrderPickPersonalProtectionCouponView = () => (
  <CouponRow
    page="InsuranceCouponPage"
    service="personal"
    tableId="qdy_rsaqbzyhqxz"
    title="人身安全保障优惠券"
  />
);

export const PickFreightCouponView = () => (
  <CouponRow
    counted={count => `${count}个可用`}
    deducted={off => `-${NumUtil.round(off)}元`}
    icon={http.imagUrl(pictures.freightCoupon)}
    page="FreightCouponPage"
    service="freight"
    tableId="qdy_yfbzyhqxz"
    title="运费保障优惠券"
  />
);
