import {useState} from 'react';
import {recordFrom} from '../../../core/utils/objectMapper';
import {TextUtils} from '../../../core/utils/TextUtils';
import {PickSourceTools} from '../../common/pick/PickSourceTools';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PickForm, type PickPlan} from '../../pick/form/PickForm';
import {EGoods} from '../../pick/order/EGoods';
import type {PickParams} from '../../pick/order/PickOrder';

const {ACTION_OFFER, ACTION_OFFER_AGAIN, ACTION_OFFER_CANCLE_AGAIN, SCENE_SOURCE} = PickSourceTools;
const AGAIN: (string | undefined)[] = [ACTION_OFFER_AGAIN, ACTION_OFFER_CANCLE_AGAIN];

/** Gives the numbers of an order from the cargo lists, where those have them in other fields. */
type NumbersOf = (goods: EGoods) => Partial<EGoods>;

const renumber = (params: PickParams, numbersOf: NumbersOf): PickParams => {
  if (!TextUtils.equals(params.scene, SCENE_SOURCE)) return params;
  const goods = recordFrom(EGoods, params.data);
  return {...params, data: {...goods, ...numbersOf(goods)}};
};

/** The form of a bid. Any action that is no repeated bid counts as a first one. */
export const useBidForm = (page: BaseCommPage, plan: PickPlan, numbersOf?: NumbersOf) => {
  const [form] = useState(() => {
    const params = page.getParams<PickParams>();
    const {action, scene} = params;
    const seed = {
      action: AGAIN.includes(action) ? action : ACTION_OFFER,
      sceneSource: Number(scene ?? -1),
      ...plan.seed,
    };
    return new PickForm(page, {source: 1, ...plan, seed}, numbersOf ? renumber(params, numbersOf) : params);
  });
  return form;
};

export const titleOf = ({record}: PickForm) =>
  record.action === ACTION_OFFER_AGAIN ? '修改报价' : '我要报价';
