/*
 * Answers the wallet's lists of trades, frozen money, withdrawals and freight. Nothing is kept
 * here: each request reads the story again, so a trade or a waybill's new state shows at once.
 * Rows are narrowed by matching before paged cuts them, so the totals count only what fits.
 */
import {paged, type Inputs, type Replies} from '../../reply';
import {yuan} from '../../story/account';
import {past} from '../../story/dates';
import type {Story} from '../../story/Story';
import {freightOf, type Waybill} from '../../story/waybills';
import {matching} from './matching';

const inPeriod = ({orderId, accountDateS: from, accountDateE: to}: Inputs) => ({orderId, from, to});

/**
 * freeze and freight are constants declared further down. That works because they are used only
 * inside the replies, which run after the module has loaded.
 */
export const ledgerReplies = (story: Story): Replies => ({
  'pps-app/passport/account/ordList': body =>
    paged(body, matching(story.account.records, 'tradeTime', inPeriod(body))),
  'pps-app/passport/account/freezeList': body =>
    paged(body, matching(story.account.frozen ? [freeze(story)] : [], 'freezeTime', inPeriod(body))),
  'pps-app/passport/deposit/queryDepositPassportPage': body => {
    const {startDate: from, endDate: to, state} = body;
    const inState = story.account.withdrawals.filter(each => !state || each.state === state);
    // Withdrawals carry no order number, so none is passed on; matching would drop every row if it
    // were asked for one.
    return paged(body, matching(inState, 'applyTime', {from, to}));
  },
  'ams-app/process/querySettledList': body => {
    // An empty default matches every row, since every string includes the empty one.
    const {
      tabTag,
      orderId,
      startTime: from,
      endTime: to,
      shipperName = '',
      cargoName = '',
      plateNumber = '',
    } = body;
    const wanted = story.waybills
      .filter(({state}) => state === (tabTag === 1 ? 'paid' : 'received'))
      .map(freight)
      .filter(
        each =>
          each.consignorName.includes(shipperName) &&
          each.cargoName.includes(cargoName) &&
          each.plateNumber.includes(plateNumber),
      );
    return paged(body, matching(wanted, 'time', {orderId, from, to}));
  },
});

/** All that is frozen, for the deposit of the latest order. */
const freeze = ({account, waybills}: Story) => ({
  freezeTime: past(0, '07:41:03'),
  imei: `DJ${past(0, '07:41:03').replace(/\D/g, '')}`,
  operateRemark: '抢单订金冻结',
  moneyStr: yuan(account.frozen),
  orderId: waybills[0].orderId,
  abstractRemark: `运单${waybills[0].orderId}订金`,
});

/**
 * The period is matched against time: the payment for a paid waybill, the unloading for one that
 * is only received.
 */
const freight = (waybill: Waybill) => ({
  time: waybill.paidTime || waybill.receivedTime,
  consignorSettleTimeStr: waybill.paidTime,
  orderId: waybill.orderId,
  plateNumber: waybill.plateNumber,
  consignorName: waybill.consignorCompany,
  despatchPlaceStr: waybill.despatchProCityDisPlace,
  deliverPlaceStr: waybill.deliverProCityDisPlace,
  cargoName: waybill.cargoName,
  orderUnitStr: `${waybill.receiveWeight}吨`,
  carrierSettleMoneyStr: `${yuan(freightOf(waybill))}元`,
  payChannelStr: '银行转账',
  payTimeStr: waybill.receivedTime,
});
