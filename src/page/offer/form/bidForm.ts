import {useEffect, useState} from 'react';
import {PickSourceTools} from '../../common/pick/PickSourceTools';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {useAnswer} from '../../widget/page/useAnswer';
import {PickForm, type PickPlan} from '../../pick/form/PickForm';
import type {PickParams} from '../../pick/order/PickOrder';
import {ReqValidityTimeList} from './bidRequests';

const {ACTION_OFFER, ACTION_OFFER_AGAIN, ACTION_OFFER_CANCLE_AGAIN} = PickSourceTools;
const AGAIN: (string | undefined)[] = [ACTION_OFFER_AGAIN, ACTION_OFFER_CANCLE_AGAIN];

/** The form of a bid. Whatever doesn't bid again bids for the first time. */
export const useBidForm = (
  page: BaseCommPage,
  plan: PickPlan,
  orderOf = (params: PickParams): PickParams => params,
) => {
  const [form] = useState(() => {
    const params = page.getParams<PickParams>();
    const {action, scene} = params;
    const seed = {
      action: AGAIN.includes(action) ? action : ACTION_OFFER,
      sceneSource: Number(scene ?? -1),
      ...plan.seed,
    };
    return new PickForm(page, {source: 1, ...plan, seed}, orderOf(params));
  });
  return form;
};

/** How long bids are taken and can hold, with what the user named in his earlier one. */
export const useValidity = ({record}: PickForm) => {
  const {orderId, setId} = record;
  return useAnswer(orderId && new ReqValidityTimeList({orderId, setId}));
};

/** Who bids again finds the driver and vehicle of his earlier bid. */
export const useEarlierChoice = (form: PickForm, validity?: ReturnType<typeof useValidity>) => {
  useEffect(() => {
    const {choices, record} = form;
    if (!validity || !record.actionAgain()) return;
    const {driver, vehicle} = choices.now;
    choices.put({
      driver: driver ?? (validity.chosenCarrierId ? validity.earlierDriver() : undefined),
      vehicle: vehicle ?? (validity.vehicleId ? validity.earlierVehicle() : undefined),
    });
  }, [form, validity]);
};

export const titleOf = ({record}: PickForm) =>
  record.action === ACTION_OFFER_AGAIN ? '修改报价' : '我要报价';
