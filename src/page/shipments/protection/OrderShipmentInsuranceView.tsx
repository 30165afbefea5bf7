/*
 * Offers protection of the goods, works out the fee to show, and writes the user's choice into the
 * shipment form through useCheck. The tick is local state; onSelect tells the parent about each
 * change.
 */
import {useState} from 'react';
import {Text} from 'react-native';
import {amount, NumUtil} from '../../../core/utils/NumUtil';
import {OfferRow} from '../../widget/form/OfferRow';
import {useCheck} from '../../widget/form/useCheck';
import {colour, look} from '../../widget/look';
import type {DeliverPolicyInfo} from '../form/ShipmentsEGoodInfoRsp';
import type {ShipmentUI} from '../form/ShipmentUI';

interface OrderShipmentInsuranceViewProps {
  offer: DeliverPolicyInfo;
  onSelect?: (isChosen: boolean) => void;
}

/** Protects the goods, for a fee that the platform has set. */
export const OrderShipmentInsuranceView = ({offer, onSelect}: OrderShipmentInsuranceViewProps) => {
  const [isChosen, setChosen] = useState(false);
  const isReduced = amount(offer.reduceGuaranteeFee) > 0;
  const full = amount(offer.guaranteeFee);
  // A reduction switches to leftGuaranteeFee, and a negative rest counts as 0. With guaranteeFee
  // 30, reduceGuaranteeFee 10 and leftGuaranteeFee 20, the fee is 20 and 30 is struck out. Without
  // a reduction both amounts are equal and no old price appears.
  const fee = isReduced ? NumUtil.halfup(Math.max(amount(offer.leftGuaranteeFee), 0)) : full;

  useCheck(
    (form: ShipmentUI) => {
      // Written in both cases, so the form also says explicitly that the protection was declined.
      // The check returns true either way, as the offer is optional.
      form.buyPolicyFlag = isChosen ? '1' : '0';
      if (isChosen) form.buyPolicyCouponId = offer.buyPolicyCouponId;
      return true;
    },
    {holds: () => isChosen},
  );

  return (
    <OfferRow
      isChosen={isChosen}
      oldPrice={full !== fee && NumUtil.round(full)}
      price={NumUtil.round(fee)}
      tag={isReduced ? '限时立减' : undefined}
      title="货物安全保障"
      onPress={() => {
        // The new state is only visible in the next render, so the parent is given the negated
        // value rather than isChosen.
        setChosen(!isChosen);
        onSelect?.(!isChosen);
      }}
    >
      <Text style={look.text}>
        {`仅需${fee}元即可保障${NumUtil.round(amount(offer.cargoMoney) / 10_000)}万元货值`}
      </Text>
      <Text style={[look.text, {color: colour.refused}]}>因超载引起的事故存在无法赔付风险</Text>
      {isChosen && offer.deductibleDesc ? (
        <Text style={look.label}>{`免赔额说明：${offer.deductibleDesc}`}</Text>
      ) : null}
    </OfferRow>
  );
};
