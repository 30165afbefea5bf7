import {waitSwitch} from '../../../core/overlay/waitOverlay';
import {load, query, quiet} from '../../widget/page/exchange';
import {
  ReqAdvanceInfo,
  ReqCheckAdvanceEnable,
  ReqQueryTrnOrderInfoBeforeDeliver,
  ReqShipmentsEGoodInfo,
} from '../form/deliverRequests';
import type {FormPage} from '../form/FormPage';
import type {ShipmentsEGoodInfoRsp} from '../form/ShipmentsEGoodInfoRsp';
import type {AdvanceInfoRsp} from '../prepay/AdvanceInfoRsp';

/** What a shipment form is opened with. */
export interface SceneParams {
  orderId?: string;
  detailId?: string;
  /** "2": its prepayment was refused. */
  advanceState?: string;
  queryAdvanceInfoSource?: string;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    ShipmentsZeroPage: SceneParams;
    ShipmentsZeroBatchPage: SceneParams;
    ReapplyTerracePayPage: SceneParams;
  }
}

export interface Scene {
  shipmentsEGoodInfo: ShipmentsEGoodInfoRsp;
  advanceInfo: AdvanceInfoRsp;
}

/** One overlay stays up until all of it has loaded. */
const unseen = {indicator: 'none'} as const;

const underWait = async <Answer>(open: () => Promise<Answer>) => {
  const wait = waitSwitch();
  wait.on();
  try {
    return await open();
  } finally {
    wait.off();
  }
};

/** Loads the order and what can be prepaid on it. Undefined: the user has been told why that failed. */
export const openScene = (
  page: FormPage,
  params: SceneParams,
  querySource = '',
): Promise<Scene | undefined> =>
  underWait(async () => {
    const {orderId, detailId, advanceState = '', queryAdvanceInfoSource} = params;
    // The position may take long under a roof, and the order does not depend on it.
    const [order] = await Promise.all([
      load(page, new ReqShipmentsEGoodInfo({orderId, detailId, querySource}), unseen),
      page.position.follow(),
    ]);
    if (!order) return undefined;

    const {longitude, latitude} = page.position;
    const checked = (await query(new ReqCheckAdvanceEnable({orderId, longitude, latitude}), quiet))?.data;
    const canAdvanceFlag = checked?.isAdvance ?? '';
    const offer = await load(
      page,
      new ReqAdvanceInfo({orderId, detailId, longitude, latitude, queryAdvanceInfoSource, canAdvanceFlag}),
      unseen,
    );
    if (!offer) return undefined;

    // The check knows the position, the offer does not.
    offer.isAdvance = checked?.isAdvance || offer.isAdvance;
    offer.noAdvanceCode = checked?.noAdvanceCode || offer.noAdvanceCode;
    offer.noAdvanceReason = checked?.noAdvanceReason || offer.noAdvanceReason;
    Object.assign(order, {orderId, detailId, advanceState});
    order.fixWeights();
    order.keepWeights();
    return {shipmentsEGoodInfo: order, advanceInfo: offer};
  });

/** What the shipment of an order of another system opens with. It has no prepayment. */
export const openTrnScene = (
  page: FormPage,
  params: {sourceId?: string; orderId?: string; advanceState?: string},
) =>
  underWait(async () => {
    const {sourceId, orderId, advanceState = ''} = params;
    const [order] = await Promise.all([
      load(page, new ReqQueryTrnOrderInfoBeforeDeliver({sourceId}), unseen),
      page.position.follow(),
    ]);
    if (order) {
      Object.assign(order, {orderId, advanceState});
      order.keepWeights();
    }
    return order;
  });

type PhotoRule = 'orderImgObj' | 'peopleVehicleImgObj' | 'trailerImageObj';

/** The rule that holds for the photos: a prepayment wants its own. */
const ruleOf =
  (name: PhotoRule) => (isAdvanceButtonOn: boolean, order: ShipmentsEGoodInfoRsp, offer: AdvanceInfoRsp) => {
    const isOrdinary = order.goodsSource !== '1' && order.goodsSource !== '2';
    const isPrepaid =
      offer.isAdvance === '1' &&
      (['1', '3'].includes(offer.advanceType) ||
        (['2', '4'].includes(offer.advanceType) && isAdvanceButtonOn));
    return (isOrdinary && isPrepaid ? offer : order)[name];
  };

export const selectOrderImgObj = ruleOf('orderImgObj');
export const selectPeopleVehicleImgObj = ruleOf('peopleVehicleImgObj');
export const selectTrailerImageObj = ruleOf('trailerImageObj');
