import {PickSourceTools} from '../../common/pick/PickSourceTools';
import type {PickForm} from '../../pick/form/PickForm';
import type {EGoods} from '../../pick/order/EGoods';
import {titleOf} from '../form/bidForm';

/** Only its type tells that a referred order is a batch order; all sections go by the number of one. */
export const referredOrder = (goods: EGoods) => {
  const orderId = goods.getOrderId();
  return {orderId, hugeOrderId: goods.sourceType === '2' ? orderId : ''};
};

export const referralTitle = (form: PickForm) =>
  form.record.action === PickSourceTools.ACTION_OFFER_CANCLE_AGAIN ? '重新报价' : titleOf(form);
