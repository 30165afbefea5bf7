/*
 * Works out which papers of the user may delay his money. The user's record is turned into one
 * status text, with the risk check ahead of everything else and the role deciding which rules
 * apply after it. The hook loads that record and the licence state independently and boils both
 * down to three flags. The texts serve as the values compared, so comparisons go through the
 * shared constants.
 */
import {useEffect, useState} from 'react';
import {reportError} from '../../../core/errorReport';
import {ResultData} from '../../../core/http/ResultData';
import {service} from '../../../core/http/service';
import {amount} from '../../../core/utils/NumUtil';
import type {EUser} from '../../common/login/EUser';
import {UserReactExtension} from '../../common/login/UserReactExtension';
import {UserType} from '../../common/login/UserType';
import {useAnswer} from '../../widget/page/useAnswer';

/** How far the certification of a user is. */
const ViewStatus = {
  AUTO: '认证',
  CHECK: '审核中',
  AUTOED: '已认证',
  NOPASS: '未通过',
  UNAUTO: '未认证',
  PERSON1: '待审核',
  PERSON2: '审核通过',
  PERSON3: '审核不通过',
  PERSON4: '待终审',
  PERSON6: '终审不通过',
  RISK: '风险通过',
  RISK_CHECK: '风险审核中',
  RISK_REJECT: '风险不通过',
  PASSCOMPLETE: '审核通过，去完善',
} as const;

type Status = (typeof ViewStatus)[keyof typeof ViewStatus];

/**
 * An approval counts in full once the profile is complete: at 80% the user is told to go on and
 * complete it, at 100% he gets the status passed in.
 */
const completeOr = (user: EUser, complete: Status) =>
  user.isCompletePercent() ? complete : ViewStatus.PASSCOMPLETE;

/** Of a driver, whose papers and vehicle are reviewed one after the other. */
const carrierStatus = (user: EUser): Status => {
  // `examineNewType` takes precedence: any non-empty value settles the status in the switch, an
  // unknown one as the plain default. The older pair of fields is consulted when it is empty.
  const {examineNewType, examineType, verifyStatus} = user;
  switch (examineNewType) {
    case '1':
      return ViewStatus.PERSON4;
    case '2':
      return completeOr(user, ViewStatus.PERSON2);
    case '3':
      return completeOr(user, ViewStatus.AUTOED);
    case '4':
      return ViewStatus.PERSON6;
    case '5':
      return ViewStatus.PERSON1;
    case '':
      break;
    default:
      return ViewStatus.AUTO;
  }
  // The order of these tests matters. A review of "2" is reported as rejected before the last line
  // could turn a verification of "2" into an approval; a review of "3" with a verification of "0"
  // passes them all and ends at the default.
  const isVerified = verifyStatus === '1' || verifyStatus === '2';
  if (verifyStatus === '1' && examineType === '1') return ViewStatus.PERSON1;
  if (examineType === '0' && (isVerified || verifyStatus === '')) return ViewStatus.PERSON1;
  if (examineType === '3' && isVerified) return ViewStatus.UNAUTO;
  if (examineType === '2') return ViewStatus.PERSON3;
  return verifyStatus === '2' ? completeOr(user, ViewStatus.PERSON2) : ViewStatus.AUTO;
};

export const checkViewStatus = (user: EUser): Status => {
  if (!user.isRiskAudit()) {
    // Object keys are strings at run time, so a risk value of "2" finds the key 2. Values other
    // than 2 and 3 that get here fall back to the third risk text.
    return {2: ViewStatus.RISK_REJECT, 3: ViewStatus.RISK_CHECK}[user.riskAudit] ?? ViewStatus.RISK;
  }
  if (!UserType.isCys() && !UserType.isFran() && !UserType.isBoss()) return carrierStatus(user);
  // Applies to the three roles that pass the line above; a driver has already left through
  // `carrierStatus`.
  if (UserType.isSeniorVip()) return ViewStatus.AUTOED;
  const statuses: Record<string, Status> = {
    0: ViewStatus.CHECK,
    1: completeOr(user, ViewStatus.AUTOED),
    2: ViewStatus.NOPASS,
  };
  // An `examineType` outside 0 to 2 has no entry and yields the default status.
  return statuses[user.examineType] ?? ViewStatus.AUTO;
};

class EQualificationLicenseStateV2 extends ResultData {
  /**
   * Empty by default, which `update` counts as no problem, so an answer without the field raises
   * no reminder.
   */
  licenseState = '';

  /** Whether the licence is missing, or has run out. */
  update() {
    return ['2', '4'].includes(this.licenseState);
  }
}

/** Whether the driver has shown that he may drive for money. */
class ReqQualificationLicenseStateV2 extends service(
  '/mms-app/mms/selfCenter/queryQualificateLicenseState',
  {},
  EQualificationLicenseStateV2,
) {}

/** In tons. Drivers of lighter vehicles need no such licence. */
const LIGHT = 4.5;

const unfinished: string[] = [ViewStatus.PASSCOMPLETE, ViewStatus.PERSON2, ViewStatus.PERSON6];

/** What in the papers of the user may hold back his money. */
export const useCertification = (vehicleLoad?: string) => {
  // Undefined until the user is loaded, and for good if loading fails. `isUnfinished` is false
  // meanwhile, so no prompt appears on a guess.
  const [status, setStatus] = useState<Status>();
  useEffect(() => {
    UserReactExtension.getUser()
      .then(user => setStatus(checkViewStatus(user)))
      .catch(reportError);
  }, []);
  // Without an answer `needsLicence` is false. With a state of "2" the load still decides: "4.5"
  // gives false because the limit is exclusive, "4.6" gives true.
  const licence = useAnswer(new ReqQualificationLicenseStateV2());
  return {
    needsLicence: Boolean(licence?.update()) && amount(vehicleLoad) > LIGHT,
    isUnfinished: status !== undefined && unfinished.includes(status),
    isRejected: status === ViewStatus.PERSON6,
  };
};
