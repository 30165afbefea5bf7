/*
 * Answers the requests about an order's loading papers: photos of documents, appeals against a
 * refused paper, and the batches stacked on the vehicle. Each call of the factory builds its own
 * lists, which the saving replies change and the querying replies read, so what is sent shows up
 * in later answers until the replies are built anew.
 */
import {type Inputs, paged, refuse, type Replies} from '../../reply';
import {day} from '../../story/dates';
import {photo} from '../../story/photos';
import type {Story} from '../../story/Story';
import {goodsOf, storedPhoto} from './deliver';

/** The coils and slabs of an order. */
const batches = Array.from({length: 26}, (_, index) => ({
  batchNo: `HR250611${String(index + 1).padStart(4, '0')}`,
  goodsName: index % 3 ? '热轧卷板 Q235B 5.75*1500' : '冷轧板坯 SPHC 2.5*1250',
}));

export const shipmentPaperReplies = (story: Story): Replies => {
  // One list serves every order: papers added for one order are shown for the others too.
  const documents = [storedPhoto('weigh-ticket'), storedPhoto('cargo')];
  // The numeric key becomes the same digits as a string, so it matches an orderId that arrives as
  // text. Layers 1 to 3 take the second to fourth batch, so layer 1 holds HR2506110002.
  const layers: Record<string, object[]> = {
    102506111994499: [1, 2, 3].map(layer => ({stackLayerNo: String(layer), ...batches[layer]})),
  };
  const appeals: Record<string, Record<string, unknown>> = {
    102506111576226: {
      auditState: '1',
      rejectReason: '',
      actualStartTime: day(-1, '09:40'),
      appealReason: '装货地点在厂区北门，定位偏到了马路对面',
      urlList: [photo('loading-dock')],
    },
  };

  return {
    'oms-app/order/deliver/queryBeforeDeliverPage': ({orderId}) => {
      const {despatchCity, despatchDis, deliverCity, deliverDis} = story.order(orderId);
      return {
        orderStartCityDis: despatchCity + despatchDis,
        orderEndCityDis: deliverCity + deliverDis,
        dataList: documents,
      };
    },
    'oms-app/order/deliver/supplemenbtaryDeliverPage': ({dataList}: Inputs) => {
      documents.push(...dataList);
      return {resultMsg: '单据补传成功'};
    },

    'oms-app/order/deliver/queryPreDepositImgBfConfirmDel': ({orderId}) => ({
      ...goodsOf(story.order(orderId)),
      imageJsonObjArr: [storedPhoto('weigh-ticket')],
    }),
    'oms-app/order/deliver/savePreDepositImgBfConfirmDel': {resultMsg: '照片预存成功'},

    'oms-app/order/deliver/querySupplementaryAppeal': ({orderId}) =>
      appeals[orderId] ?? refuse('1111', '未查询到申诉记录'),
    'oms-app/order/deliver/carrierSupplementaryAppeal': ({orderId, ...appeal}: Inputs) => {
      // auditState comes after the spread so that a sent value can't replace it: a new appeal
      // starts at '1'. An earlier appeal for the order is overwritten.
      appeals[orderId] = {...appeal, auditState: '1'};
      return {resultMsg: '申诉已提交，请等待平台审核'};
    },

    'oms-app/order/deliver/queryOrderBatchNo': ({orderId}) => ({rootArray: layers[orderId] ?? []}),
    'oms-app/order/deliver/saveBatchNo': ({orderId, batchItems}: Inputs) => {
      // The sent list replaces the stored layers as a whole, so it has to contain the layers that
      // are to stay.
      layers[orderId] = batchItems;
      return {};
    },
    'oms-app/order/deliver/queryBatchNoPage': body =>
      paged(
        body,
        batches.filter(({batchNo}) => batchNo.includes(body.batchNo)),
        'list',
      ),
  };
};
