import {useEffect} from 'react';
import {Notice} from '../../widget/Notice';
import {quiet} from '../../widget/page/exchange';
import {useNeededAnswer} from '../../widget/page/useNeededAnswer';
import {demandedWeight, ReqQueryCorvelOrderInfo} from '../amount/amountRequests';
import {usePickCheck, useForm} from '../form/FormContext';

/** What the shipper demands of the carrier, for all sections that go by it. */
const useDemands = () => {
  const {choices, order, record} = useForm();
  const {orderId} = record;
  const [info, ask] = useNeededAnswer(orderId && new ReqQueryCorvelOrderInfo({orderId}));
  useEffect(() => choices.put({demands: info}), [choices, info]);
  usePickCheck('amount', async (_pick, run) => {
    const found = info ?? (await ask(run, quiet));
    const isDemanding = found?.roundTripCargoFlag === '1' || (order.isBatch && demandedWeight(found) !== '');
    return found === info || !isDemanding || run.refuse('货主要求已更新，请确认后重新提交');
  });
  return info;
};

/** For forms that ask only for the quantity. */
export const OrderDemands = () => {
  useDemands();
  return null;
};

/** Some shippers want the carrier to take another order on the way back. */
export const OrderRoundTripCargoView = () => {
  const info = useDemands();
  return info?.roundTripCargoFlag === '1' ? (
    <Notice
      icon="base_info_red"
      text="应货主要求，承运当前运单后，需要在卸货后继续承运一单当前货主的返程运单，如果无法履行，后续将无法承运该货主其它运单，请慎重考虑后再操作。"
    />
  ) : null;
};
