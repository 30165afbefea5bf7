import {useState} from 'react';
import {LanguageType} from '../../../core/language/LanguageType';
import {openPage} from '../../../core/navigation/openPage';
import {onEvent} from '../../../core/tracking/Tracking';
import {amount} from '../../../core/utils/NumUtil';
import {UserType} from '../../common/login/UserType';
import {FormRow, FormValue} from '../../widget/form/FormRow';
import {colour} from '../../widget/look';
import {useEvent} from '../form/events';
import {useCheck, useChoice, useForm, useFormAnswer} from '../form/FormContext';
import {CouponQuery, ReqQueryMyCoupon} from '../money/ECoupon';

/** The platform's red envelopes, which add to the freight. */
export const OrderPickRedMoneyView = () => {
  const {order, record, source} = useForm();
  const isBid = source === 1;
  const {setId, freightType} = record;
  const orderId = isBid ? order.hugeOrderId || record.orderId : record.orderId;
  const {heavy: typed, carrierBidingMoney = ''} = useChoice('amount');
  const heavy = typed ?? order.weight;
  // Another quantity has other envelopes: the choice then begins anew.
  const [choice, setChoice] = useState<{heavy?: string; couponIds: string; money: string}>();
  const isForOwner = UserType.relevanceBoss();

  const envelopes = useFormAnswer(
    !isForOwner &&
      order.weight !== '' &&
      new ReqQueryMyCoupon({
        orderId,
        heavy,
        type: CouponQuery.TYPE_A,
        ...(isBid && {setId, carrierBidingMoney}),
      }),
    {keeps: true},
  );
  const proposed = {
    couponIds: envelopes?.defaultCouponMoney ? envelopes.defaultCouponList.join(',') : '',
    money: envelopes?.defaultCouponMoney ?? '',
  };
  const {couponIds, money} = choice?.heavy === heavy ? choice : proposed;

  useEvent('event_red_envelope_select', chosen => setChoice({heavy, ...chosen}));
  useCheck('redMoney', pick => {
    // Who gets a part of the freight in advance gets nothing on top.
    pick.userCouponIds = isForOwner || pick.isAdvance === '1' ? '' : couponIds;
    return true;
  });

  if (isForOwner || (!money && !envelopes?.applicable)) return null;
  const open = () => {
    const price = amount(isBid ? carrierBidingMoney : order.price);
    openPage('UseCouponPage', {
      priceMoney: freightType === '1' ? price * amount(order.weight) : price,
      orderId,
      heavy,
      selectCouponList: couponIds ? couponIds.split(',') : [],
      ...(isBid && {setId, carrierBidingMoney}),
    });
    const pageId = isBid ? 'yjy' : 'qdy';
    onEvent({pageId, tableId: `${pageId}_hyhbxz`, requestParam: {orderid: orderId}});
  };
  return (
    <FormRow label={LanguageType.getTxt('衡远红包')} onPress={open}>
      <FormValue
        textStyle={{color: colour.refused}}
        value={money ? `+${money}` : `${envelopes?.applicable}个可用`}
      />
    </FormRow>
  );
};
