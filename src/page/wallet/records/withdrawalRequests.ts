import {number, pagedService, text} from '../../../core/http/service';

/** The states of a withdrawal, as the user chooses among them. */
export const withdrawalStates = [
  {label: '付款中', value: '2'},
  {label: '成功', value: '4'},
  {label: '失败', value: '3'},
  {label: '银行退票', value: '5'},
];

/** All texts are ready to be shown. */
export class WithdrawalRecord {
  applyTime?: string;
  moneyStr?: string;
  state?: string | number;
  stateStr?: string;
  /** The bank card that got the money. */
  withdrawalAccount?: string;
  /** Why it failed or came back. */
  descriptionStr?: string;
}

export class ReqQueryDepositPassport extends pagedService(
  'pps-app/passport/deposit/queryDepositPassportPage',
  {
    nowPage: number,
    pageSize: number,
    startDate: text,
    endDate: text,
    /** '' for all. */
    state: text,
    channelType: text,
  },
  WithdrawalRecord,
) {}
