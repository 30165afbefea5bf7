import {ResultData} from '../../../core/http/ResultData';
import {pagedService, service, text} from '../../../core/http/service';

/** A number from which the user calls without the other side seeing it. */
export class ReqQueryPrivacyPhoneListData {
  name = '';
  privacyPhone = '';
}

export class ReqQueryPrivacyPhoneList extends pagedService(
  'mms-app/privacyPhone/queryPrivacyPhoneList',
  {},
  ReqQueryPrivacyPhoneListData,
) {}

export class ReqAddPrivacyPhone extends service(
  '/mms-app/privacyPhone/addPrivacyPhone',
  {privacyPhone: text, name: text, idCardNo: text},
  ResultData,
) {}

/** Whether there is an ID card with this name and number. */
export class CheckIdCardVerification extends service(
  'mms-app/member/idCardVerification',
  {customerName: text, idNum: text},
  ResultData,
) {}
