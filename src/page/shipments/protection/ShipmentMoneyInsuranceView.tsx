/*
 * Asks whether freight protection is on offer for the order and draws nothing unless it is. An
 * offer is reported once through showIcon, and the user's tick goes into the shipment form through
 * useCheck. Nothing is bought here: the form only carries the wish.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {Text} from 'react-native';
import {ResultData} from '../../../core/http/ResultData';
import {service, text} from '../../../core/http/service';
import {useCheck} from '../../widget/form/useCheck';
import {look} from '../../widget/look';
import {Notice} from '../../widget/Notice';
import {useAnswer} from '../../widget/page/useAnswer';
import type {ShipmentUI} from '../form/ShipmentUI';
import {explainFreight} from '../../common/protection/explainFreight';
import {OfferRow} from '../../widget/form/OfferRow';

/** Protection of the freight, if it is on offer for an order. */
class RspDespatchPolicyServiceFeeInfo extends ResultData {
  /** "1": on offer. */
  existEffectiveProduct = '';
  actualPaymentMoney = '';
  originalServiceFree = '';
  /**
   * A number, unlike the other amounts, because it is compared with 0 to decide whether the
   * original fee is struck out.
   */
  discountMoney = 0;
  maxCompensateMoney = '';
}

class ReqQueryDespatchPolicyServiceFeeInfo extends service(
  'oms-app/order/deliver/queryDespatchPolicyServiceFeeInfo',
  {orderId: text},
  RspDespatchPolicyServiceFeeInfo,
) {}

interface ShipmentMoneyInsuranceViewProps {
  orderId?: string;
  /** There is an offer. */
  showIcon?: () => void;
  onSelect?: (isChosen: boolean) => void;
}

/** Protects the freight. It is booked once the shipment has been accepted. */
export const ShipmentMoneyInsuranceView = ({
  orderId,
  showIcon,
  onSelect,
}: ShipmentMoneyInsuranceViewProps) => {
  const [isChosen, setChosen] = useState(false);
  const offer = useAnswer(new ReqQueryDespatchPolicyServiceFeeInfo({orderId}));
  // A missing answer counts as no offer.
  const isOffered = offer?.existEffectiveProduct === '1';

  // Reads the latest showIcon without making it a dependency. A parent that passes a new function
  // on each render therefore does not trigger another report.
  const tell = useEffectEvent(() => showIcon?.());
  useEffect(() => {
    if (isOffered) tell();
  }, [isOffered]);

  useCheck(
    (form: ShipmentUI) => {
      // Set to false as well, so the field follows the tick in both directions. Returning true
      // keeps an unticked offer from failing the check.
      form.isPayMoneyInsuranceServer = isChosen;
      return true;
    },
    {holds: () => isChosen},
  );

  // Must stay below the hooks, because React needs the same hooks in the same order on every
  // render. The check above is therefore registered even without an offer, and then writes false.
  if (!isOffered) return null;
  return (
    <OfferRow
      explain={explainFreight}
      isChosen={isChosen}
      oldPrice={offer.discountMoney > 0 && offer.originalServiceFree}
      price={offer.actualPaymentMoney}
      title="运费保障"
      onPress={() => {
        setChosen(!isChosen);
        onSelect?.(!isChosen);
      }}
    >
      <Text style={look.text}>{`最高赔付金额：${offer.maxCompensateMoney}元`}</Text>
      {isChosen && (
        <>
          <Notice
            refused
            text="当选购运费保障，确认装货之后不允许变更承运车辆。每一车辆在同一期间内限有1份有效运费损失保障。"
          />
          <Text style={look.label}>已选择购买，请及时关注购买结果。</Text>
        </>
      )}
    </OfferRow>
  );
};
