import {paged, type Inputs, type Replies} from '../../reply';
import {yuan} from '../../story/account';
import {day} from '../../story/dates';
import type {Story} from '../../story/Story';
import {matching} from './matching';

const inPeriod = ({orderId, accountDateS: from, accountDateE: to}: Inputs) => ({orderId, from, to});

export const ledgerReplies = (story: Story): Replies => ({
  'pps-app/passport/account/ordList': body =>
    paged(body, matching(story.account.records, 'tradeTime', inPeriod(body))),
  'pps-app/passport/account/freezeList': body =>
    paged(body, matching([freeze(story)], 'freezeTime', inPeriod(body))),
});

/** All that is frozen, for the deposit of the latest order. */
const freeze = ({account, waybills}: Story) => ({
  freezeTime: day(0, '07:41:03'),
  imei: `DJ${day(0, '07:41:03').replace(/\D/g, '')}`,
  operateRemark: '抢单订金冻结',
  moneyStr: yuan(account.frozen),
  orderId: waybills[0].orderId,
  abstractRemark: `运单${waybills[0].orderId}订金`,
});
