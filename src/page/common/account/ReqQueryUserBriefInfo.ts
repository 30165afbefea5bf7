import {ResultData} from '../../../core/http/ResultData';
import {service} from '../../../core/http/service';
import {TextUtils} from '../../../core/utils/TextUtils';

class RspUserBriefInfo extends ResultData {
  /** The user's legal name. */
  memberName?: string;
  customerNm?: string;
  idCardNo?: string;
  userType?: string;
  businessLicenseName?: string;
  /** 0 under review, 1 passed, 2 rejected, 3 not yet certified. */
  examineType?: string | number;
  consignorTypeFlag?: string;
  /** The upgrade to a sole proprietorship: "0" open, "1" under review. */
  naturalPersonUpgrade?: string;
  completePercent?: string;
}

export class ReqQueryUserBriefInfo extends service(
  'mms-app/mms/upgrade/queryUserBriefInfo',
  {},
  RspUserBriefInfo,
) {}

const ViewStatus = {
  CHECK: '审核中',
  UNAUTO: '初级会员 去认证',
  PERSON2: '高级会员',
  PERSON3: '审核不通过，重新认证',
  PERSON4: '升级个体工商户',
  PERSON5: '认证审核中',
} as const;

export const isCompletePercent = ({completePercent}: {completePercent?: string}) =>
  TextUtils.isEmpty(completePercent) || completePercent === '100%';

/** The user's certification in words, where there are any for it. */
export const userStatus = ({examineType, consignorTypeFlag, naturalPersonUpgrade}: RspUserBriefInfo) => {
  switch (examineType) {
    case 0:
      return ViewStatus.CHECK;
    case 2:
      return ViewStatus.PERSON3;
    case 3:
      return ViewStatus.UNAUTO;
    case 1:
      if (consignorTypeFlag !== '2') return undefined;
      if (naturalPersonUpgrade === '0') return ViewStatus.PERSON4;
      return naturalPersonUpgrade === '1' ? ViewStatus.PERSON5 : ViewStatus.PERSON2;
    default:
      return undefined;
  }
};
