/*
 * Asks the back end whether the vehicle may carry the batch weight, and stops the pick if it may
 * not or if no answer comes.
 */
import {shortToast} from '../../../core/device/shortToast';
import {ResultData} from '../../../core/http/ResultData';
import {service, text, texts} from '../../../core/http/service';
import {REFUSED} from '../../../core/words';
import {WeightIsOutModal} from '../../common/WeightIsOutModal';
import type {PickStep} from './Pick';

class RspOverWeight extends ResultData {
  plateNumber = '';
  totalWeight = '';
  vehicleLoad = '';
}

class QueryCheckWeightIsOut extends service(
  'oms-app/carrier/common/checkCarrierOverWeightLimit',
  {orderId: text, vehicleId: text, ...texts('heavy')},
  RspOverWeight,
) {}

/** The vehicle must not be overloaded. */
export const queryCheckWeightIsOut: PickStep = async run => {
  const {record, vehicleId, batchWeight: heavy} = run.form;
  const reply = await run.query(new QueryCheckWeightIsOut({orderId: record.orderId, vehicleId, heavy}));
  if (!reply || reply.isSuccess()) return Boolean(reply);
  const {data} = reply;
  // Only this code with data opens the dialog that shows the vehicle's figures. Any other refusal
  // becomes a toast, with a general text if the back end sent none.
  if (data && String(reply.getCode()) === '2222') {
    return run.refuseView(reply.getMsg(), give => <WeightIsOutModal record={data} onClose={give} />);
  }
  shortToast(reply.getMsg() || REFUSED);
  return false;
};
