import {useEffect} from 'react';
import {useAnswer} from '../../widget/page/useAnswer';
import {Notice} from '../../widget/Notice';
import {ReqQueryCorvelOrderInfo} from '../amount/amountRequests';
import {useForm} from '../form/FormContext';

/** What the shipper demands of who carries the order, for all sections that go by it. */
const useDemands = () => {
  const {choices, record} = useForm();
  const {orderId} = record;
  const info = useAnswer(orderId && new ReqQueryCorvelOrderInfo({orderId}));
  useEffect(() => choices.put({demands: info}), [choices, info]);
  return info;
};

/** For forms that ask only for the quantity. */
export const OrderDemands = () => {
  useDemands();
  return null;
};

/** Some shippers bind an order to another one back. */
export const OrderRoundTripCargoView = () => {
  const info = useDemands();
  return info?.roundTripCargoFlag === '1' ? (
    <Notice
      icon="base_info_red"
      text="应货主要求，承运当前运单后，需要在卸货后继续承运一单当前货主的返程运单，如果无法履行，后续将无法承运该货主其它运单，请慎重考虑后再操作。"
    />
  ) : null;
};
