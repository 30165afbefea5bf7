/*
 * Puts a picture code into record.imageCode before an order is taken. Batch orders and carriers
 * who drive for an owner skip it, and their requests have no such field.
 */
import {http} from '../../../core/http/http';
import {ResultData} from '../../../core/http/ResultData';
import {service, text} from '../../../core/http/service';
import {Method} from '../../../core/Method';
import {CaptchaView} from './CaptchaView';
import {type PickStep, when} from './Pick';

class ResultRiskControllerFlag extends ResultData {
  data = '';
}

class ReqQueryRiskControllerFlag extends service(
  '/oms-app/order/carrier/queryRiskControllerFlag',
  {consignorUserId: text},
  ResultRiskControllerFlag,
) {}

const imageCode: PickStep = async run => {
  const {record} = run.form;
  const {orderId = '', consignorUserId} = record;
  const risk = await run.load(new ReqQueryRiskControllerFlag({consignorUserId}));
  // Only '1' asks for the code. Any other answer passes, but a missing reply stops the pick.
  if (risk?.data !== '1') return Boolean(risk);
  const {mobile = ''} = Method.getLogin();
  // The current time makes each address different, so a new picture is fetched and not a cached
  // one.
  const address = () =>
    `${http.url()}/oms-app/order/carrier/getDelistImageVerifyCode?orderId=${orderId}&mobile=${mobile}&time=${Date.now()}`;
  const code = await run.askView<string>(give => <CaptchaView address={address} callback={give} />);
  record.imageCode = code;
  return code !== undefined;
};

/** The digits of a picture, for shippers whose orders are under risk control. */
export const captcha = when(pick => !pick.record.batchType && !pick.drivesForOwner(), imageCode);
