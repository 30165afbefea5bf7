/*
 * Derives the settlement bills from the story's waybills at every request instead of storing them.
 * A bill is confirmed by paying its waybill or rejected by noting the order number, and either way
 * the next request sees the outcome. The list and its sum use the same search, so they cover the
 * same bills.
 */
import {dateFormat} from '../../../../src/core/utils/DateUtils';
import {paged, refuse, type Inputs, type Replies} from '../../reply';
import {yuan} from '../../story/account';
import type {Story} from '../../story/Story';
import {dueOf, type Waybill} from '../../story/waybills';
import {matching} from './matching';

/** The firm that settles with the carriers of the region. */
const PLATFORM = {subsidiaryId: '2', subsidiaryName: '南京启程供应链管理有限公司'};

/** One for each waybill that has been unloaded. With his confirmation the carrier gets the freight. */
const billOf = (waybill: Waybill) => ({
  checkId: `70${waybill.orderId}`,
  checkNo: `ZD${waybill.orderId}`,
  ...PLATFORM,
  /** "2": to be confirmed, "3": confirmed. */
  packingState: waybill.state === 'paid' ? '3' : '2',
  settleMoney: dueOf(waybill),
  generationTime: waybill.receivedTime.slice(0, 10),
  orderId: waybill.orderId,
});

type Bill = ReturnType<typeof billOf>;

/** 2026-3-1 00:00:00 as 2026-03-01 */
const fullDay = (time?: string) => dateFormat(time, 'YYYY-MM-DD');

export const billReplies = (story: Story): Replies => {
  // Rejections are kept here and not in the story. A rejected bill disappears from the list, the
  // sum and the detail alike.
  const rejected = new Set<string>();
  const bills = () =>
    story.waybills
      .filter(
        ({state, orderId, isForOwner}) =>
          ['received', 'paid'].includes(state) && !isForOwner && !rejected.has(orderId),
      )
      .map(billOf);
  const find = ({checkId}: Inputs) => bills().find(each => each.checkId === checkId);
  // The packingState must match exactly, so a request without one finds nothing. Both bounds are
  // padded because generationTime is a ten-character text: compared as text, "2026-3-1" would come
  // after "2026-03-15".
  const found = ({packingState, generationTimeS, generationTimeE}: Inputs) =>
    matching(
      bills().filter(each => each.packingState === packingState),
      'generationTime',
      {from: fullDay(generationTimeS), to: fullDay(generationTimeE)},
    );
  // Turns a change to an order into a request handler. A missing bill gives undefined, which is
  // not "2", so it is refused just like one already confirmed.
  const decide = (change: (orderId: string) => unknown) => (body: Inputs) => {
    const decided = find(body);
    if (decided?.packingState !== '2') return refuse('1111', '该账单已处理，请刷新后查看');
    change(decided.orderId);
    return {};
  };

  // This list takes its page from pageNum, which is passed on as nowPage. The sum is not paged: it
  // adds up all matching bills, starting from 0 when there are none.
  return {
    'ams-app/accountCheckPackingApp/confirmQuery': body =>
      paged({nowPage: body.pageNum, pageSize: body.pageSize}, found(body)),
    'ams-app/accountCheckPackingApp/confirmQuerySum': body => ({
      AccountConfirmingSumDto: {
        settleMoneySum: yuan(found(body).reduce((sum, {settleMoney}) => sum + settleMoney, 0)),
      },
    }),
    'ams-app/accountCheckPackingApp/billConfirm': decide(orderId => story.pay(orderId)),
    'ams-app/accountCheckPackingApp/billReject': decide(orderId => rejected.add(orderId)),
    'ams-app/accountCheckPackingApp/detail': body => {
      // With no matching checkId the first bill is shown instead, and without any bills the list
      // is empty.
      const bill = find(body) ?? bills().at(0);
      return {rootArray: bill ? [lineOf(bill, story.user.memberName)] : []};
    },
    'ams-app/accountCheckPackingApp/InvoiceSubsidiaryInfoDto': {
      InvoiceSubsidiaryInfoDto: {
        subsidiaryName: PLATFORM.subsidiaryName,
        taxpayerIdentificationNumber: '91320115MA1X4K7H2D',
        companyAddress: '江苏省南京市江宁区秣陵街道将军大道129号',
        companyMobile: '025-52108866',
        companyBank: '中国农业银行南京江宁支行',
        companyBankNumber: '10115201040018826',
      },
    },
  };
};

/**
 * Declared after its use, which works because the handler runs once the module has loaded. A bill
 * covers one waybill, so the line and its total carry the same amount.
 */
const lineOf = ({checkNo, subsidiaryName, settleMoney, generationTime}: Bill, carrierName?: string) => ({
  orderType: '1',
  feeType: '1',
  packingNum: 1,
  settleMoney,
  checkNo,
  carrierName,
  subsidiaryName,
  generationTimeStr: generationTime,
  packingNumTotal: 1,
  settleMoneyTotal: settleMoney,
  packRemark: '',
});
