/*
 * Lists deposit releases, derived from the paid waybills, and frozen oil card amounts, which are
 * there if the story has a past. The state, amount and company of a release follow from its
 * position among the paid waybills.
 */
import {paged, type Replies} from '../../reply';
import {yuan} from '../../story/account';
import {day} from '../../story/dates';
import type {Story} from '../../story/Story';
import type {Waybill} from '../../story/waybills';
import {grantNames} from '../../../../src/page/wallet/deposit/grantNames';
import {matching} from './matching';

export const depositReplies = (story: Story): Replies => ({
  'ams-app/security/deposit/querySecurityDepositReleaseManageList': body => {
    const {page: nowPage, rows: pageSize, orderId, startTime, endTime} = body;
    // Releases are built before the search narrows them, so a waybill keeps its state and amount
    // whatever is searched for. The first three get 120, 150 and 180.
    const releases = story.waybills.filter(({state}) => state === 'paid').map(release);
    // Cuts the times to their first ten characters; an absent bound stays undefined.
    const period = {from: startTime?.slice(0, 10), to: endTime?.slice(0, 10)};
    return paged({nowPage, pageSize}, matching(releases, 'time', {orderId, ...period}));
  },
  'ams-app/security/deposit/querySecurityDepositGovernmentConfigNames': {rootArray: grantNames},
  'oilcard-app/oilcard/queryOilcardFreezeList': body => paged(body, story.hasPast ? oilFreezes() : []),
});

/**
 * Picked by position, with the second entry for any position past the third.
 */
const states = [
  {ffState: '1', ffStateStr: '发放中'},
  {ffState: '2', ffStateStr: '发放成功'},
  {ffState: '3', ffStateStr: '发放失败', failReson: '收款银行卡已注销，请更换后联系客服重新发放'},
];

/** Each state once, and from then on paid. */
const release = ({orderId, paidTime}: Waybill, index: number) => ({
  time: paidTime,
  orderId,
  bzjAmount: yuan(120 + 30 * index),
  subsidiaryName: grantNames[index % grantNames.length].companyName,
  ...(states[index] ?? states[1]),
  shortPayeeBankName: '农业银行',
  payeeBankName: '中国农业银行',
  payeeBankNo: '6228480402564890018',
  bankSn: index ? `${paidTime.replace(/\D/g, '')}0${index}` : '',
});

/**
 * The digits of the date become part of the number, so number and creation time name the same day.
 */
const oilFreezes = () => [
  {
    bizNo: `YK${day(-1).replace(/\D/g, '')}0318`,
    operateRemark: '加油预授权',
    money: '600.00',
    createTime: day(-1, '13:25:40'),
  },
  {
    bizNo: `YK${day(-6).replace(/\D/g, '')}0092`,
    operateRemark: '圈存冻结',
    money: '1,000.00',
    createTime: day(-6, '09:02:17'),
  },
];
