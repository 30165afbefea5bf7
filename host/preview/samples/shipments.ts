/*
 * Start data for the shipment screens, from loading forms to their result screens. Small id
 * records are shared between a form and what follows it, so that both speak of the same order. The
 * carpool result is built from the back end's waybills instead, in the shape that listedOrder
 * gives them.
 */
import {listedOrder} from '../../backEnd/replies/shipments/deliver';
import {newWaybills} from '../../backEnd/story/waybills';
import type {ScreenSamples} from './ScreenSamples';

/** An order of another system, under both of its numbers. */
const tms = {orderId: '102506120248316', sourceId: '202506120248316'};
/**
 * The detailId is the orderId followed by 01, as in the two records below.
 */
const picked = {orderId: '102506120831045', detailId: '10250612083104501'};
const shipped = {orderId: '102506111994499', detailId: '10250611199449901'};

const carpool = {orderId: '102506120301553', detailId: '10250612030155301'};
/**
 * Needs two carpool waybills in the story: the first is shown as shipped, the second as refused.
 * With none, reading shared.weight below would throw while the module loads.
 */
const [shared, refused] = newWaybills().filter(({kind}) => kind === 'carpool');
const line = {orderId: '102506120350618', lineId: '1025061203506181'};

/**
 * ShipmentsSuccessPage takes this whole; ShipZeroSuccessPage adds its lists of successes and
 * failures.
 */
const outcome = {
  ...picked,
  endAddress: '安徽省合肥市肥东县撮镇镇合马路与龙脊山路交叉口',
  cargoMoney: '126000',
  type: '0',
  scene: '0',
  promptFlag: '1',
  consignorPrompt: '进厂须戴安全帽、穿反光背心，卸货前请先联系收货人。',
  platFormCargoPrompt: '请核对货物数量与磅单一致。',
};

/**
 * The total weight counts the shipped waybill alone, as the other is in failList, where message is
 * set after the spread and so wins. ShipmentsEditImgPage needs its ids one level deeper, in a data
 * within data.
 */
export const shipments: ScreenSamples = {
  ShipmentsPage: {data: picked},
  ShipmentsZeroBatchPage: {data: carpool},
  ShipmentsZeroPage: {data: carpool},
  ShipZeroSuccessPage: {
    data: {
      ...outcome,
      shipmentsSuccess: {
        successList: [listedOrder(shared)],
        failList: [{...listedOrder(refused), message: '货主余额不足，请联系货主充值'}],
        totalWeightOfUnit1: shared.weight,
        totalWeightOfUnit2: '0',
      },
    },
  },
  ShipmentsMultiPage: {data: line},
  ShipmentsEditMultiPage: {data: {orderId: '102506111339405', lineId: '1025061113394051'}},
  ShipmentsMutliSuccessPage: {
    data: {...line, cargoMoney: '88000', promptObj: {promptFlag: '1', consignorPrompt: '请按顺序卸货'}},
  },
  ShipmentsEditPage: {data: shipped},
  ShipmentsTMSEditPage: {
    data: {orderId: '102506111268830', detailId: '10250611126883001', sourceId: '202506111268830'},
  },
  ShipmentsEditImgPage: {data: {data: shipped}},
  ReapplyTerracePayPage: {data: {...shipped, advanceState: '2'}},
  PrepaidApplyPage: {data: shipped},
  ShipmentsSuccessPage: {data: outcome},
  ShipmentsTrnPage: {data: tms},
  ShipmentsTrnSuccessPage: {data: tms},
  ShipmentsImgUpdatePage: {data: shipped},
  ShipmentsLoadingDetailsPage: {data: shipped},
  ShipmentsLoadingDetailsEditPage: {data: picked},
  ShipmentsLoadingSelectBatchNoPage: {data: {...picked, currentBatchNo: 'HR2506110002'}},
  OffLineShipmentsPage: {data: picked},
  ShipmentsAppealPage: {data: {orderId: '102506111576226'}},
  ShipmentsReservationPage: {data: picked},
};
