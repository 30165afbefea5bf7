/*
 * Loads the forms by which a carrier confirms that a load has arrived, and carries the
 * confirmation out. Queries turn an order of the story into a bill with weights, photos and upload
 * rules, and confirmations change that story, so later queries show the order as received. Single
 * orders, orders that share a vehicle and orders with several stops have their own paths, but
 * share `billOf` and `story.receive`. The last replies settle how the freight is paid.
 */
import {type Inputs, refuse, type Replies} from '../../reply';
import {trade} from '../../story/account';
import {CONTAINER} from '../../story/sources';
import type {Story} from '../../story/Story';
import {dueOf} from '../../story/waybills';
import {goodsOf, listedOrder, photoRule, sharedOrder, storedPhoto} from '../shipments/deliver';

/**
 * Taken from what the story returns, so it follows changes there. Not every order in it has
 * deliverWeight or receiveWeight, hence the `in` checks below.
 */
type Order = ReturnType<Story['order']>;

/** The freight goes on to a bank card or to Alipay, without a bill to confirm. */
const AUTOMATIC = ['3', '4'];

/**
 * Each entry changes the common photo rule for one group of pictures. The changes stand after the
 * spread, or the common values would win.
 */
const rules = {
  receivePageUploadRequire: {...photoRule, limitCount: '10'},
  peopleVehicleImgObj: {...photoRule, uploadFlag: '0', limitCount: '3'},
  trailerImageObj: {...photoRule, showUploadFlag: '0'},
};

/** The shipper's own system weighs this order. */
const docked: Record<string, object> = {
  102506111576226: {customerNumber: 'HR20250611-0382', receiveWeight: '31.46', lossTonnage: '0.04'},
};

/** An order as the forms of a receipt load it. */
const billOf = (order: Order) => {
  // The cargo rows are taken out because the bill needs them twice: with the weight before
  // delivery in rootArray, and with the weight before receipt in receiveCargoArray.
  const {rootArray, ...goods} = goodsOf(order);
  // The weight at loading counts when there is one. An order without it, or with a blank one,
  // falls back to the ordered weight.
  const weight = ('deliverWeight' in order && order.deliverWeight) || order.weight;
  // A blank receiveWeight means that the order still waits for its receipt. The form then starts
  // with empty weights and no receipt photo.
  const isReceived = 'receiveWeight' in order && order.receiveWeight !== '';
  // The order of the spreads matters. `docked` comes last and wins: 102506111576226 shows a
  // receiveWeight of 31.46 even before anybody has confirmed it.
  return {
    ...goods,
    cargoCategory: '1',
    settleBasisType: '1',
    unloadCompulsionWriteGrossTonnageSwitch: '1',
    lossRiseRuleFlag: '1',
    deliverWeight: weight,
    rootArray: rootArray.map(each => ({...each, beforeDeliverCargoWeight: weight})),
    deliverImageJsonObjArr: [storedPhoto('weigh-ticket')],
    deliverOrderImageJsonArr: [storedPhoto('person-truck'), storedPhoto('cargo')],
    deliverContainerInfo: {
      containerName: CONTAINER,
      containerUnitMoney: order.price,
      rootArray: ['CXRU1204718', 'CXRU1204723'].map(containerListNo => ({
        containerListNo,
        containerListWeight: '22.5',
      })),
    },
    receiveWeight: isReceived ? order.receiveWeight : '',
    receiveCargoArray: rootArray.map(each => ({
      ...each,
      beforeReceiveCargoWeight: isReceived ? order.receiveWeight : '',
    })),
    ...rules,
    orderImgObj: {...photoRule, title: '卸货磅单'},
    receiveImageJsonObjArr: isReceived ? [storedPhoto('receipt')] : [],
    alipayBindFlag: '1',
    orderReceiptFlag: '1',
    orderReceiptMoney: '200',
    mailingAddress: '江苏省苏州市工业园区星湖街328号 王建国 13862014477',
    expressEntry: '1',
    offlineSendExpress: '1',
    vehicleLoad: '31.5',
    ...docked[order.orderId],
  };
};

/**
 * One order of a shared vehicle. Its cargo comes from `billOf`, so that the rows already carry the
 * weight before delivery.
 */
const unloadedOrder = (order: Order) => ({
  ...sharedOrder(order),
  cargoCategory: '1',
  cargoArray: billOf(order).rootArray,
});

export const receiveReplies = (story: Story): Replies => {
  // Confirms a single order, whichever form sent it. Some send its number as sourceId, so the
  // order is looked up first and its own orderId is passed on.
  const receive = ({orderId, sourceId, receiveWeight, payType}: Inputs) => {
    const received = story.receive(story.order(orderId ?? sourceId).orderId, receiveWeight);
    // `story.receive` returns nothing for an order that cannot be received again. Leaving here
    // keeps a second press from booking the freight twice.
    if (!received) return refuse('1111', '该运单已确认卸货，请勿重复操作');
    // payType may come as a number or a text, so 3 and "3" both settle at once. With "1" the order
    // stays received and unpaid, as does one with isForOwner set.
    if (AUTOMATIC.includes(String(payType)) && !received.isForOwner) {
      story.pay(received.orderId);
      trade(story.account, -dueOf(received), '自动结算', received.orderId);
    }
    return {isLoadPay: '1', resultMsg: '卸货成功'};
  };

  // Corrects the weight on the story's own waybill, so that later queries load the new one.
  // Nothing else from the form is kept, and an unknown order changes nothing.
  const correct = ({orderId, receiveWeight}: Inputs) => {
    const waybill = story.waybill(orderId);
    if (waybill) waybill.receiveWeight = receiveWeight;
    return {resultMsg: '修改成功'};
  };
  // Loads the same bill for a first receipt and for a later correction; `billOf` fills in the
  // weights by the state of the order.
  const detail = ({orderId, sourceId}: Inputs) => billOf(story.order(orderId ?? sourceId));

  return {
    'oms-app/order/receive/beforeReceiveQuery': detail,
    'oms-app/order/receive/beforeReceiveLTLQuery': detail,
    'oms-app/order/receive/beforeCarrierUpdateFileAndWeightQuery': detail,
    'oms-app/order/receiveOfTms/queryTrnOrderInfoBeforeReceive': detail,
    'oms-app/order/receive/checkMoneyIsEnough': {distanceWarningFlag: '0'},
    'oms-app/order/receive/saveFarawayDistanceReceiveReason': {},
    'oms-app/order/receive/checkReceiveAndDeliveryTonnage': {},
    'oms-app/order/receive/doConfirmReceive': receive,
    'oms-app/order/receive/doConfirmLTLReceive': receive,
    'oms-app/order/receive/doContainerConfirmReceive': receive,
    'oms-app/order/receive/doConfirmReceiveJy': receive,
    'oms-app/order/receiveOfTms/doTrnConfirmReceive': receive,
    'oms-app/order/receive/carrierUpdateFileAndWeight': correct,
    'oms-app/order/bigCarrier/bigCarrierUpdateFileAndWeight': correct,

    // Orders that share a vehicle.
    'oms-app/order/receive/beforeReceiveLTLListQuery': ({orderId}) => {
      const order = story.order(orderId);
      // The asked order is left out by identity, not by number. This relies on `story.order`
      // handing out the very object that stands in `story.waybills`.
      const others = story.waybills.filter(
        each => each.kind === 'carpool' && each.state === 'shipped' && each !== order,
      );
      return {
        ...billOf(order),
        orderCarpoolingId: 'P20250612000731',
        topOrderArray: [unloadedOrder(order)],
        ltlCargoArray: others.map(unloadedOrder),
      };
    },
    'oms-app/order/receive/checkLTLMoneyIsEnough': {distanceWarningFlag: '0'},
    'oms-app/order/receive/doConfirmLTLListReceive': ({topOrderArray, ltlCargoArray, receiveWeight}) => {
      // Both lists must be in the body, since spreading a missing one throws.
      const orders: Inputs[] = [...topOrderArray, ...ltlCargoArray];
      // Receives every order of the vehicle and keeps those that were still open. If one of three
      // was confirmed before, the other two go through, and the refusal comes only when none is
      // left.
      const received = orders.map(({orderId}) => story.receive(orderId)).filter(order => order !== undefined);
      return received.length
        ? {
            successList: received.map(listedOrder),
            failList: [],
            totalWeightOfUnit1: receiveWeight,
            totalWeightOfUnit2: '0',
          }
        : refuse('1111', '该运单已确认卸货，请勿重复操作');
    },

    // An order with several stops.
    '/oms-app/order/receive/queryMultiReceiveCargo': ({orderId, lineId}) => {
      const order = story.order(orderId);
      // The cargo rows are taken out of the bill because this form expects them inside
      // cargoInfoObj.
      const {receiveCargoArray, ...line} = billOf(order);
      // orderImgObj follows the spread to replace the one from `billOf`, which has a title and not
      // the limit of 10 pictures.
      return {
        ...line,
        ...rules,
        orderImgObj: rules.receivePageUploadRequire,
        receiveAddrList: order.lines.filter(each => each.lineId === lineId),
        cargoInfoObj: {receiveCargoArray},
        lastReceiveLineFlag: order.lines.at(-1)?.lineId === lineId,
      };
    },
    '/oms-app/order/receive/checkBeforeMultiReceive': {},
    '/oms-app/order/receive/confirmMultiReceive': ({orderId, lineId}) => {
      // Passing a stop does not yet receive the order. With two stops the first answers false and
      // leaves the waybill open, and the second answers true and receives it as a whole.
      const isLast = story.passStop(orderId, lineId);
      if (isLast) story.receive(orderId);
      return {lastReceiveLineFlag: isLast, resultMsg: '本卸货点卸货成功，请前往下一卸货点'};
    },
    '/oms-app/order/receive/updateMultiReceive': {resultMsg: '修改成功'},

    'oms-app/order/tenderReceive/beforeReceiveQuery': ({orderId}) => ({
      deliverWeight: story.order(orderId).weight,
      unit: '1',
      deliverPicList: [storedPhoto('weigh-ticket').picUrl],
    }),
    'oms-app/order/tenderReceive/doConfirmReceive': receive,

    // How the freight is paid.
    'oms-app/order/receive/queryReceivePayTypeShowConfig': ({orderId}) => ({
      payMentShowFlag: story.waybill(orderId)?.isForOwner ? '0' : '1',
      defaultPayType: '1',
      payTypeList: [
        {payType: '1', name: '手动结算'},
        {payType: '3', name: '自动结算到银行卡'},
        {payType: '4', name: '自动结算到支付宝', cardId: 'A208811', cardName: '138****0417'},
      ],
    }),
    'pps-app/account/bankCard/queryCardListOutRelative': () => ({
      nowPage: 1,
      totalPage: 1,
      rootArray: story.account.cards.map(card => ({...card, cardType: '储蓄卡'})),
    }),
    'oms-app/order/receive/checkCarryUserAccount': {carryUserAccountFlag: '0'},
    'oms-app/order/receive/checkReceiveUserInfo': {examineNewType: '3', userinfoFlag: '1'},
    'mms-app/dictConfig/queryBCACDictConfig': {},
    'pps-app/alipayAccount/bind': {resultMsg: '绑定成功'},
    'oms-app/order/receive/settleApplyQuickPay': {resultMsg: '收货付申请已提交'},
  };
};
