import {type Inputs, refuse, type Replies} from '../../reply';
import {photo} from '../../story/photos';
import type {Story} from '../../story/Story';

type Order = ReturnType<Story['order']>;

export const photoRule = {showUploadFlag: '1', uploadFlag: '1', takePhotoFlag: '0', waterMarkFlag: '1'};

/** How the platform wants the load shown, and what it asks of the driver. */
const wishes = {
  orderImgObj: {...photoRule, title: '发货磅单', limitCount: '5', warningMsg: '请拍摄完整磅单，确保字迹清晰'},
  peopleVehicleImgObj: {...photoRule, title: '人车货合影', limitCount: '6'},
  trailerImageObj: {...photoRule, uploadFlag: '0', title: '挂车车牌合影', limitCount: '4'},
  minLimitCount: '2',
  promptFlag: '1',
  consignorPrompt: '进厂须戴安全帽、穿反光背心，货物须加盖篷布；过磅后请在门卫处登记，领取出门证后方可离场。',
  platFormCargoPrompt: '请核对货物数量与磅单一致，如有差异请先联系货主。',
};

/** An order as the forms of a shipment load it. */
export const goodsOf = (order: Order) => ({
  orderId: order.orderId,
  orderStartCityDis: order.despatchCity + order.despatchDis,
  orderEndCityDis: order.deliverCity + order.deliverDis,
  addressInfoObj: {endAddress: order.deliverProCityDisPlace},
  goodsSource: order.goodsSource,
  orderSource: '1',
  calcType: '1',
  freightType: order.freightType,
  pbCarrierUnitMoney: order.price,
  pbCarrierMoney: String(Number(order.price) * Number(order.weight)),
  distance: Number(order.totalDistance),
  cargoMoney: '126000',
  rootArray: order.cargoArray.map(goods => ({
    ...goods,
    weight: order.goodsSource === '1' ? '2' : goods.weight,
    beforeDeliverCargoWeight: 'deliverWeight' in order ? order.deliverWeight : '',
    weightOrientationLimit: '49',
  })),
  ...wishes,
});

/** The weights arrive as "id:31.5,id:2". */
const weightOf = (weightDetails = '') =>
  String(
    weightDetails
      .split(',')
      .map(pair => Number(pair.split(':')[1]) || 0)
      .reduce((sum, weight) => sum + weight, 0),
  );

export const deliverReplies = (story: Story): Replies => {
  const ship = ({orderId, sourceId, weightDetails, deliverWeight}: Inputs) =>
    story.ship(story.order(orderId ?? sourceId).orderId, deliverWeight ?? weightOf(weightDetails))
      ? {reqNo: 'S20250612083015', synUploadLocationFlag: '1', resultMsg: '发货成功'}
      : refuse('1111', '该运单已确认发货，请勿重复操作');

  return {
    'oms-app/order/deliverOfTms/queryTrnOrderInfoBeforeDeliver': ({sourceId}) =>
      goodsOf(story.order(sourceId)),
    'oms-app/order/deliverOfTms/doTrnConfirmDeliver': ship,
    'oms-app/order/common/queryTmsAddressInfoBySourceId': ({sourceId}) => ({...story.order(sourceId)}),

    'oms-app/order/tenderDeliver/beforeDeliverCargoQuery': ({orderId}) => ({
      LTCantUpdate: '0',
      LTTotalMoney: story.order(orderId).weight,
    }),
    'oms-app/order/tenderDeliver/doConfirmDeliver': ship,
  };
};

/** A stored photo of a shipment. */
export const storedPhoto = (name: string) => ({picUrl: photo(name), etag: `etag-${name}`});
