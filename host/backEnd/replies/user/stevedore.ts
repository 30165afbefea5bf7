/*
 * Keeps the driver's handling fee claims for one story in an array that the list and detail calls
 * read and the save call changes. Plate numbers are not stored with a claim but looked up from its
 * waybill at each reading. The audit records are the same for any order, apart from the order
 * number.
 */
import {paged, refuse, type Inputs, type Replies} from '../../reply';
import {day, now} from '../../story/dates';
import {photo} from '../../story/photos';
import type {Story} from '../../story/Story';
import type {Waybill} from '../../story/waybills';

/**
 * The list call sends the raw state code, while the detail call sends the name found here.
 */
const stateNames: Record<string, string> = {1: '未审核', 2: '审核通过', 3: '已驳回'};

/**
 * A function, so each story gets its own objects, which save may overwrite in place, with dates
 * worked out at that moment.
 */
const storedClaims = () => [
  {
    detailId: '20250612083104501',
    orderId: '102506100914027',
    state: '3',
    LTLOrderFlag: '',
    money: '380',
    createdTime: day(-1, '17:42:09'),
    remark: '叉车两车次，装货等了一个小时',
    urlArr: [photo('fee-receipt'), photo('loading-dock')],
  },
  {
    detailId: '20250609164520317',
    orderId: '102506081627731',
    state: '1',
    LTLOrderFlag: '1',
    money: '150',
    createdTime: day(-3, '16:45:20'),
    remark: '',
    urlArr: [photo('fee-receipt')],
  },
  {
    detailId: '20250603112906844',
    orderId: '102506020758316',
    state: '2',
    LTLOrderFlag: '',
    money: '420.5',
    createdTime: day(-9, '11:29:06'),
    remark: '人工卸货，收货方开了收据',
    urlArr: [photo('fee-receipt'), photo('receipt'), photo('cargo')],
  },
];

const audits = (orderId: string) => [
  {
    orderId,
    examineResult: '3',
    examineRoleType: '2',
    money: '380',
    examineTime: day(-1, '19:05:33'),
    examineOpinion: '收据金额看不清，请重新拍照上传',
  },
  {
    orderId,
    examineResult: '2',
    examineRoleType: '1',
    money: '380',
    examineTime: day(-1, '18:20:47'),
    examineOpinion: '同意',
  },
];

/** What the driver can claim a fee for. */
const claimable = ({freightType, price, pickedTime, ...waybill}: Waybill) => ({
  ...waybill,
  freightType,
  startTime: pickedTime,
  orderMoney: freightType === '0' ? `${price}元` : `${price}元/吨`,
});

export const stevedoreReplies = (story: Story): Replies => {
  const claims = story.hasPast ? storedClaims() : [];
  // Gives undefined when the order has no waybill, and the claim is still listed.
  const plateOf = (orderId: string) => story.waybill(orderId)?.plateNumber;

  const save = ({orderId, detailId, money, remark, pictureUrlJsonArray: urlArr}: Inputs) => {
    // Saving puts a claim back to state "1" with a new time, so a rejected claim ("3") that is
    // corrected waits for its audit again.
    const claim = {orderId, money, remark, urlArr, state: '1', createdTime: now()};
    const corrected = claims.find(each => each.detailId === detailId);
    if (corrected) {
      // Overwrites the entry within the array. Its detailId and LTLOrderFlag are not in the new
      // values and so survive, as does its place in the list.
      Object.assign(corrected, claim);
    } else {
      // New claims go to the front, ahead of the older ones, with the current milliseconds as
      // their id.
      claims.unshift({
        ...claim,
        detailId: String(Date.now()),
        LTLOrderFlag: '',
      });
    }
    return {};
  };

  // The waybill search compares the end of the order number: "4027" would match 102506100914027.
  // Without an orderId each waybill matches.
  return {
    'oms-app/order/loadpay/selectList': body =>
      paged(
        body,
        claims.map(claim => ({...claim, plateNumber: plateOf(claim.orderId)})),
      ),
    'oms-app/order/loadpay/queryHandlingChargesDetail': ({detailId}) => {
      const found = claims.find(each => each.detailId === detailId);
      if (!found) return refuse('1111', '未查询到该装卸费记录');
      const {state, ...claim} = found;
      return {...claim, plateNo: plateOf(claim.orderId), state: stateNames[state]};
    },
    'oms-app/order/loadpay/queryCarrierLoadPayAuditRecordList': body => paged(body, audits(body.orderId)),
    'oms-app/order/loadpay/queryCargoList': body => paged(body, [story.order(body.orderId)]),
    'oms-app/order/loadpay/selectDriverLoadPayList': body =>
      paged(body, story.waybills.filter(({orderId}) => orderId.endsWith(body.orderId ?? '')).map(claimable)),
    'oms-app/order/loadpay/carrierAddLoadPay': save,
  };
};
