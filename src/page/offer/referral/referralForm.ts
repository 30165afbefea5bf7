import {PickSourceTools} from '../../common/pick/PickSourceTools';
import type {PickForm} from '../../pick/form/PickForm';
import type {EGoods} from '../../pick/order/EGoods';
import {titleOf} from '../form/bidForm';

/** A referred batch order is marked by its type alone, but the sections know one by its `hugeOrderId`. */
export const referredOrder = (goods: EGoods) => {
  const orderId = goods.getOrderId();
  return {orderId, hugeOrderId: goods.sourceType === '2' ? orderId : ''};
};

export const referralTitle = (form: PickForm) =>
  form.record.action === PickSourceTools.ACTION_OFFER_CANCLE_AGAIN ? '重新报价' : titleOf(form);
