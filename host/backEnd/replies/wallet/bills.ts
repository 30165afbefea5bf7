import {dateFormat} from '../../../../src/core/utils/DateUtils';
import {paged, refuse, type Inputs, type Replies} from '../../reply';
import {yuan} from '../../story/account';
import {day} from '../../story/dates';
import type {Story} from '../../story/Story';
import {matching} from './matching';

/** The firm that settles with the carriers of the region. */
const PLATFORM = {subsidiaryId: '2', subsidiaryName: '南京启程供应链管理有限公司'};

const bill = (packingState: string, daysAgo: number, freight: number, adjustment = 0) => {
  const generationTime = day(-daysAgo);
  const number = generationTime.replace(/\D/g, '');
  return {
    checkId: `70${number}`,
    checkNo: `ZD${number}0${packingState}`,
    ...PLATFORM,
    /** "2": to be confirmed, "3": confirmed, "4": rejected. */
    packingState,
    freight,
    adjustment,
    settleMoney: freight + adjustment,
    generationTime,
  };
};

const newBills = () => [
  bill('2', 1, 18432.5, -320),
  bill('2', 8, 9600),
  bill('3', 3, 13260.75),
  bill('3', 10, 21508, 150.5),
  bill('3', 40, 17640),
];

type Bill = ReturnType<typeof newBills>[number];

/** 2026-3-1 00:00:00 as 2026-03-01 */
const fullDay = (time?: string) => dateFormat(time, 'YYYY-MM-DD');

export const billReplies = (story: Story): Replies => {
  const bills = newBills();
  const find = ({checkId}: Inputs) => bills.find(each => each.checkId === checkId);
  const found = ({packingState, generationTimeS, generationTimeE}: Inputs) =>
    matching(
      bills.filter(each => each.packingState === packingState),
      'generationTime',
      {from: fullDay(generationTimeS), to: fullDay(generationTimeE)},
    );
  const decide = (state: string) => (body: Inputs) => {
    const decided = find(body);
    if (decided?.packingState !== '2') return refuse('1111', '该账单已处理，请刷新后查看');
    decided.packingState = state;
    return {};
  };

  return {
    'ams-app/accountCheckPackingApp/confirmQuery': body =>
      paged({nowPage: body.pageNum, pageSize: body.pageSize}, found(body)),
    'ams-app/accountCheckPackingApp/confirmQuerySum': body => ({
      AccountConfirmingSumDto: {
        settleMoneySum: yuan(found(body).reduce((sum, {settleMoney}) => sum + settleMoney, 0)),
      },
    }),
    'ams-app/accountCheckPackingApp/billConfirm': decide('3'),
    'ams-app/accountCheckPackingApp/billReject': decide('4'),
    'ams-app/accountCheckPackingApp/detail': body => ({
      rootArray: linesOf(find(body) ?? bills[0], story.user.memberName),
    }),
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

const linesOf = ({freight, adjustment, ...whole}: Bill, carrierName?: string) => {
  const lines = [
    {orderType: '1', feeType: '1', packingNum: 6, settleMoney: freight},
    ...(adjustment ? [{orderType: '2', feeType: '2', packingNum: 1, settleMoney: adjustment}] : []),
  ];
  return lines.map(line => ({
    ...line,
    checkNo: whole.checkNo,
    carrierName,
    subsidiaryName: whole.subsidiaryName,
    generationTimeStr: whole.generationTime,
    packingNumTotal: lines.reduce((count, {packingNum}) => count + packingNum, 0),
    settleMoneyTotal: whole.settleMoney,
    packRemark: adjustment < 0 ? '扣减货损保费' : '',
  }));
};
