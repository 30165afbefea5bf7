import {useEffect, useState} from 'react';
import {ResultData} from '../../../core/http/ResultData';
import {service, text} from '../../../core/http/service';
import {openPage} from '../../../core/navigation/openPage';
import {MAX_PRIVACY_PHONE_COUNT, ReqCheckReportPrivacyPhoneLimit} from '../../common/waybill/privateNumber';
import {load, query} from '../../widget/page/exchange';
import {Method} from '../../../core/Method';

/** How far a number is reported to the service that makes private calls. */
const STATUS_UNREPORTED = -1;
const STATUS_PENDING = 0;
const STATUS_REPORTING = 1;
export const STATUS_SUCCESS = 2;
const STATUS_FAILED = 3;
/** Not learnt yet. */
export const STATUS_UNKNOWN = -99;

export const isNeedReport = (status: number) => [STATUS_UNREPORTED, STATUS_FAILED].includes(status);
export const isWaiting = (status: number) => status === STATUS_PENDING;
export const isCanCall = (status: number) => [STATUS_REPORTING, STATUS_SUCCESS].includes(status);

export const WAIT = '号码正在报备中，请30秒后再试';

export const getDisabledToast = (status: number) => {
  if (isNeedReport(status)) return '请先完成报备';
  return isWaiting(status) ? WAIT : '';
};

class ReqQueryReportStatusData extends ResultData {
  reportStatus?: number | string | null;
}

class ReqQueryReportStatus extends service(
  'wo-app/privateNumber/queryReportStatus',
  {phoneNumber: text},
  ReqQueryReportStatusData,
) {}

/** Undefined when the service does not tell. */
const queryReportStatus = async (phoneNumber: string) => {
  const reply = await query(new ReqQueryReportStatus({phoneNumber}), {indicator: 'none'});
  if (!reply?.isSuccess()) {
    const message = reply?.getMsg();
    if (message) Method.showToast(message);
    return undefined;
  }
  const status = Number(reply.data.reportStatus);
  return Number.isNaN(status) ? STATUS_UNREPORTED : status;
};

/** Asks for the status of each number that is given, and keeps only that of the latest. */
export const useReportStatus = (phone: string, whenNotTold: number) => {
  const [answer, setAnswer] = useState({phone: '', status: STATUS_UNKNOWN});
  useEffect(() => {
    if (!phone) return undefined;
    let isLatest = true;
    void queryReportStatus(phone).then(status => {
      if (isLatest) setAnswer({phone, status: status ?? whenNotTold});
    });
    return () => {
      isLatest = false;
    };
  }, [phone, whenNotTold]);
  return phone && answer.phone === phone ? answer.status : STATUS_UNKNOWN;
};

/** Leads to where a number is reported, unless the user has reported as many as he may. */
export const goReport = async (mobile: string) => {
  const reported = await load(undefined, new ReqCheckReportPrivacyPhoneLimit(), {refused: 'toast'});
  if (!reported) return;
  if (Number(reported.count) < MAX_PRIVACY_PHONE_COUNT) openPage('PrivatePhoneCertifyUploaded', {mobile});
  else Method.showToast(reported.resultMsg || `最多只能添加${MAX_PRIVACY_PHONE_COUNT}个隐私号`);
};
