import {ResultData} from '../../../core/http/ResultData';
import {service, text} from '../../../core/http/service';

class RspGetBenefitStarInfo extends ResultData {
  /** "2": the stars are the driver's and can be donated; otherwise he has yet to claim them. */
  giftType?: string | number;
  starNum?: string | number;
  /** The banner picture. */
  themeUrl?: string;
}

export class ReqGetBenefitStarInfo extends service(
  'ims-app/activity/getBenefitStarInfo',
  {starNode: text, orderNo: text},
  RspGetBenefitStarInfo,
) {}
