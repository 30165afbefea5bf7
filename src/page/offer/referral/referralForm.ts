import {recordFrom} from '../../../core/utils/objectMapper';
import {TextUtils} from '../../../core/utils/TextUtils';
import {PickSourceTools} from '../../common/pick/PickSourceTools';
import type {PickForm} from '../../pick/form/PickForm';
import {EGoods} from '../../pick/order/EGoods';
import type {PickParams} from '../../pick/order/PickOrder';
import {titleOf} from '../form/bidForm';

const {SCENE_SOURCE, ACTION_OFFER_CANCLE_AGAIN} = PickSourceTools;

/** Only its type tells that a referred order is a batch order; all sections go by the number of one. */
export const referredOrder = (params: PickParams): PickParams => {
  if (!TextUtils.equals(params.scene, SCENE_SOURCE)) return params;
  const goods = recordFrom(EGoods, params.data);
  const orderId = goods.getOrderId();
  const hugeOrderId = goods.sourceType === '2' ? orderId : '';
  return {...params, data: {...goods, orderId, hugeOrderId}};
};

export const referralTitle = (form: PickForm) =>
  form.record.action === ACTION_OFFER_CANCLE_AGAIN ? '重新报价' : titleOf(form);
