import {Method} from '../../../core/Method';
import {number, pagedService, texts} from '../../../core/http/service';

/** What a firm of the platform has paid out to the carrier for a waybill. All texts are ready to be shown. */
export class Release {
  static readonly hasTextsOnly = true;
  orderId?: string;
  bzjAmount?: string;
  /** The firm that pays. */
  subsidiaryName?: string;
  /** What the payment is called, if the service says so. */
  nameDefinition?: string;
  /** 1: under way, 2: paid, 3: failed. */
  ffState?: string;
  ffStateStr?: string;
  /** Why it has failed. */
  failReson?: string;
  shortPayeeBankName?: string;
  payeeBankName?: string;
  payeeBankNo?: string;
  /** The bank's own number of the payment. */
  bankSn?: string;
}

class ReqDeposits extends pagedService(
  'ams-app/security/deposit/querySecurityDepositReleaseManageList',
  {
    page: number,
    rows: number,
    ...texts('startTime', 'endTime'),
    userId: () => Method.getLogin().userId,
    ...texts('orderId'),
    businessType: 1,
    ffStates: () => [1, 2, 3],
  },
  Release,
) {}

export const queryDeposits = (wanted: ReqDeposits['params']) => new ReqDeposits(wanted);

/** Under which name a firm's payments are shown. */
export class DepositGovernmentConfig {
  companyName = '';
  nameDefinition = '';
}

class ReqGovernmentConfigNames extends pagedService(
  'ams-app/security/deposit/querySecurityDepositGovernmentConfigNames',
  {businessType: number},
  DepositGovernmentConfig,
) {}

export const queryGovernmentConfigNames = (businessType = 1) => new ReqGovernmentConfigNames({businessType});
