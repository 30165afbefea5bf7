/*
 * Serves the forms and confirmations with which a driver ships a load: single orders, containers,
 * orders sharing a vehicle, orders with several stops, and later corrections. A form is built by
 * goodsOf from an order of the story, and a confirmation changes that story through ship, passStop
 * or a new deliverWeight, so the next form shows the result. An order counts as shipped once it
 * has a state other than 'picked'. Photos, papers and prompts are fixed samples merged into the
 * forms.
 */
import {type Inputs, paged, refuse, type Replies} from '../../reply';
import {photo} from '../../story/photos';
import {cargoCoupon, cargoCover} from '../../story/protection';
import {priceOf} from '../../story/sources';
import type {Story} from '../../story/Story';

/**
 * Taken from what story.order returns, which need not have a state or a deliverWeight. That is why
 * the code tests for those fields with "in" before reading them.
 */
type Order = ReturnType<Story['order']>;

/** A stored photo of a shipment. */
export const storedPhoto = (name: string) => ({picUrl: photo(name), etag: `etag-${name}`});

/**
 * The base for each kind of photo; the trailer picture in wishes is the one that sets uploadFlag
 * to '0'.
 */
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
  pbCarrierMoney: String(priceOf(order)),
  distance: Number(order.totalDistance),
  cargoMoney: '126000',
  rootArray: order.cargoArray.map(goods => ({
    ...goods,
    weight: order.kind === 'container' ? order.boxes : goods.weight,
    beforeDeliverCargoWeight: 'deliverWeight' in order ? order.deliverWeight : '',
    weightOrientationLimit: '49',
  })),
  ...wishes,
});

/** What can still be bought for the cargo when it is shipped. */
const cargoOffer = {
  ...cargoCover,
  reduceGuaranteeFee: cargoCoupon.couponMoney,
  leftGuaranteeFee: String(Number(cargoCover.guaranteeFee) - Number(cargoCoupon.couponMoney)),
  buyPolicyCouponId: cargoCoupon.userCouponId,
};

/** The prepayment was refused. */
const afterShipment = {
  advanceReason: '人车货合影不清晰，无法核对车牌号',
  checkPeopleVehicle: '1',
  imageJsonObjArr: [storedPhoto('weigh-ticket')],
  imageJsonObjArr2: [storedPhoto('person-truck'), storedPhoto('cargo')],
};

/**
 * Kept apart from the papers because the form for several stops takes the photos alone, while the
 * correction form takes both.
 */
const shippedPhotos = {
  pageImageJsonObjArr: [storedPhoto('weigh-ticket')],
  deliverImageJsonObjArr: [storedPhoto('person-truck'), storedPhoto('cargo')],
};

const shippedPapers = {
  ...shippedPhotos,
  despatchDocumentNumber: 'FH20250611027',
  deliverVideoJsonArr: [{videoUrl: 'video/loading-0611.mp4'}],
};

/**
 * Before shipment all of these are offered as a choice. Container orders count boxes, which is
 * also why goodsOf puts boxes in the weight of their goods.
 */
const containers = ['CXRU1204718', 'CXRU1204723', 'TBJU3310452', 'TBJU3310478'].map(containerNo => ({
  containerNo,
  containerUnitWeight: '22.5',
}));

/** One of the orders that share a vehicle. */
export const sharedOrder = (order: Order) => ({
  ...order,
  orderSource: '1',
  calcType: '1',
  cargoArray: goodsOf(order).rootArray,
});

/** How the service lists an order that was shipped or received with others: with its two ends the other way round. */
export const listedOrder = (order: Order) => ({
  orderId: order.orderId,
  deliverCity: order.despatchCity,
  deliverDis: order.despatchDis,
  despatchCity: order.deliverCity,
  despatchDis: order.deliverDis,
});

/** The weights arrive as "id:31.5,id:2". */
const weightOf = (weightDetails = '') =>
  String(
    weightDetails
      .split(',')
      .map(pair => Number(pair.split(':')[1]) || 0)
      .reduce((sum, weight) => sum + weight, 0),
  );

/**
 * Rounding to three decimals removes the noise of adding fractions, and the trip back through
 * Number drops trailing zeros: 0.1 and 0.2 add up to 0.30000000000000004, become '0.300' and end
 * as '0.3'.
 */
const tonsOf = (orders: Order[]) =>
  String(Number(orders.reduce((sum, {weight}) => sum + Number(weight), 0).toFixed(3)));

export const deliverReplies = (story: Story): Replies => {
  // Shared by ordinary, container, TMS and tender confirmations. The ids and weights are taken out
  // by name, and what remains in chosen are the extras the driver ticked.
  const ship = ({orderId, sourceId, weightDetails, deliverWeight, ...chosen}: Inputs) => {
    // Some requests name the order by sourceId, so it is looked up first and its own orderId is
    // passed on. A deliverWeight that is present wins; otherwise the details are summed, so
    // "a:31.5,b:2" gives '33.5' and missing details give '0'.
    const shipped = story.ship(
      story.order(orderId ?? sourceId).orderId,
      deliverWeight ?? weightOf(weightDetails),
    );
    // This must come before the extras, so that a repeated confirmation neither buys cover nor
    // requests prepayment a second time.
    if (!shipped) return refuse('1111', '该运单已确认发货，请勿重复操作');
    if (chosen.buyPolicyFlag === '1') story.protect(shipped.orderId, 'cargo');
    if (chosen.isAdvanceButtonOn === '1') story.prepay(shipped.orderId);
    return {reqNo: 'S20250612083015', synUploadLocationFlag: '1', resultMsg: '发货成功'};
  };

  /** With what comes with the shipment of an ordinary order. */
  const withOffers = (order: Order) => ({
    ...goodsOf(order),
    receiveFenceDistance: '5',
    deliverPolicyInfo: {
      canBuyPolicy: story.isProtected(order.orderId, 'cargo') ? '0' : '1',
      ...cargoOffer,
    },
  });

  // The form for a correction looks as if the order had been shipped with the sample papers,
  // whatever its state.
  const shippedGoods = (orderId: string) => ({
    ...goodsOf(story.order(orderId)),
    ...shippedPapers,
    advanceType: '1',
  });

  const change = ({orderId, weightDetails}: Inputs) => {
    const waybill = story.waybill(orderId);
    // This sets the field that goodsOf sends as beforeDeliverCargoWeight, the weight a form shows
    // as already entered.
    if (waybill) waybill.deliverWeight = weightOf(weightDetails);
    return {resultMsg: '发货信息修改成功'};
  };

  // Ships each order in turn and reports those that went through. An order that the story will not
  // ship drops out of the list, and the refusal is given only when none is left. The total uses
  // the orders' own weights, since no delivered weight is passed here.
  const shipTogether = (orders: Inputs[]) => {
    const shipped = orders.map(({orderId}) => story.ship(orderId)).filter(order => order !== undefined);
    return shipped.length
      ? {
          successList: shipped.map(listedOrder),
          failList: [],
          totalWeightOfUnit1: tonsOf(shipped),
          totalWeightOfUnit2: '0',
        }
      : refuse('1111', '该运单已确认发货，请勿重复操作');
  };

  // In doConfirmDeliver, applyAdvance '1' only acknowledges a request for prepayment and does not
  // reach ship; any other value ships the order.
  return {
    'oms-app/order/deliver/beforeDeliverCargoQuery': ({orderId}) => {
      const order = story.order(orderId);
      // An order without a state has not been picked yet, so it counts as not shipped.
      const isShipped = 'state' in order && order.state !== 'picked';
      // For an order not yet shipped the condition is false, and spreading false adds nothing.
      // After shipment the form also carries the reason for refusing prepayment and the stored
      // photos.
      return {...withOffers(order), ...(isShipped && afterShipment)};
    },
    'oms-app/order/deliver/doConfirmDeliver': body =>
      body.applyAdvance === '1' ? {resultMsg: '预付申请已提交'} : ship(body),
    'oms-app/order/deliver/queryStartPlaceLocationBetweenOrderPlaceWarningFlag': {
      distanceWarningFlag: '0',
      vehicleLocationWarningFlag: '0',
    },
    'oms-app/order/deliver/saveFarawayDistanceDeliverReason': {},
    'oms-app/order/deliver/queryContainerDeliverFlagByContainerListId': {},
    'oms-app/order/deliver/doContainerConfirmDeliver': ship,
    'oms-app/carrier/common/queryContainerDetailListByOrderId': body => {
      const order = story.order(body.orderId);
      const isShipped = 'state' in order && order.state !== 'picked';
      // Once shipped, only as many containers as the order has boxes are shown: boxes '2' leaves
      // the first two.
      return paged(body, isShipped ? containers.slice(0, Number(order.boxes)) : containers);
    },

    // Orders that share a vehicle.
    'oms-app/order/deliver/beforeDeliverLTLCargoQuery': ({orderId}) => withOffers(story.order(orderId)),
    'oms-app/order/deliver/beforeDeliverLTLCargoListQuery': ({orderId}) => {
      const order = story.order(orderId);
      // Only picked carpool orders can still join the load. The order itself is excluded by object
      // identity, so this relies on story.order returning the same object that story.waybills
      // holds.
      const others = story.waybills.filter(
        each => each.kind === 'carpool' && each.state === 'picked' && each !== order,
      );
      // The opened order and its companions stay in separate arrays; doConfirmLTLListDeliver
      // expects both and joins them, the opened order first.
      return {
        ...goodsOf(order),
        orderCarpoolingId: 'P20250612000731',
        topOrderArray: [sharedOrder(order)],
        ltlCargoArray: others.map(sharedOrder),
      };
    },
    'oms-app/order/deliver/doConfirmLTLDeliver': body => shipTogether([body]),
    'oms-app/order/deliver/doConfirmLTLListDeliver': ({topOrderArray, ltlCargoArray}) =>
      shipTogether([...topOrderArray, ...ltlCargoArray]),

    // An order with several stops.
    'oms-app/order/deliver/queryMultiDeliverCargo': ({orderId, lineId}) => {
      const order = story.order(orderId);
      // The goods are taken out here because this form expects them under cargoInfoObj.cargoArray
      // and not as rootArray. The prompts stay in line and are repeated in promptObj.
      const {rootArray, ...line} = goodsOf(order);
      const {promptFlag, consignorPrompt, platFormCargoPrompt} = line;
      const isShipped = 'state' in order && order.state !== 'picked';
      // Only the stop that was asked for is listed, so an unknown lineId gives an empty
      // deliverAddrList.
      return {
        ...line,
        ...(isShipped && shippedPhotos),
        cargoInfoObj: {cargoArray: rootArray},
        deliverAddrList: order.lines.filter(each => each.lineId === lineId),
        promptObj: {promptFlag, consignorPrompt, platFormCargoPrompt},
      };
    },
    'oms-app/order/deliver/checkBeforeMultiDeliver': {},
    'oms-app/order/deliver/confirmMultiDeliver': ({orderId, lineId}) => {
      // The stop is marked first, and the result tells whether it was the last one.
      const isLast = story.passStop(orderId, lineId);
      // Until the last stop is passed the order as a whole is not shipped, so its form keeps
      // showing it as open.
      if (isLast) story.ship(orderId);
      return {lastDeliverLineFlag: isLast, resultMsg: '本装货点发货成功，请前往下一装货点'};
    },
    'oms-app/order/deliver/updateMultiDeliver': {resultMsg: '修改成功'},
    'oms-app/order/receive/queryMultiReceiveAddrList': ({orderId}) => ({
      receiveAddrList: story.order(orderId).lines.slice(-1),
    }),

    // Corrections.
    'oms-app/order/deliver/queryOrderDataBeforeUpdateDeliverInfo': ({orderId}) => shippedGoods(orderId),
    'oms-app/order/deliver/updateDeliverInfoBeforeReceive': change,
    'oms-app/order/deliver/updateDeliverLTLInfoBeforeReceive': change,
    'oms-app/order/deliverOfTms/queryOrderDataBeforeUpdateDeliverInfo': ({orderId}) => shippedGoods(orderId),
    'oms-app/order/deliverOfTms/updateDeliverInfoBeforeReceive': change,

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
