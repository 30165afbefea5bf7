/*
 * Sets out which filters the payment lists offer, by kind of list. Filters that several lists need
 * are built once and shared, so changing one changes it in each of those lists.
 */
import {choiceFilter, type FilterPopupBean, textFilter} from './filter/FilterPopupBean';

const shipper = textFilter('货主名称', 'shipperName');
/**
 * Maps the shown label to the number that goes out as paymentType.
 */
const way = choiceFilter('支付方式', 'paymentType', {微信: 1, 支付宝: 2, 银行卡: 3, 结算舟: 4});
/**
 * Offered for kinds 2 and 3; kind 1 has no refund filter.
 */
const refundReason = choiceFilter('退款原因', 'refundReason', {
  运输完成退回订金: 5,
  抢单失败: 1,
  运单取消: 2,
  违约终止: 4,
});

/** For each kind of list that the service knows. */
export const earnestFilters: Record<1 | 2 | 3, FilterPopupBean[]> = {
  1: [shipper, way, choiceFilter('支付状态', 'paymentState', {支付中: 1, 已关闭: 4})],
  2: [shipper, way, choiceFilter('是否已退款', 'isRefund', {是: 1, 否: 2}), refundReason],
  3: [
    shipper,
    way,
    choiceFilter('订金状态', 'earnestRecordBizStatus', {
      支付成功: 3,
      待退款: 5,
      已退款: 6,
      退款失败: 7,
      待确认: 8,
      待结算: 9,
      已结算: 10,
      结算失败: 11,
    }),
    refundReason,
  ],
};
