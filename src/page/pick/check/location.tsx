import {mayLocate} from '../../../core/device/locationGate';
import {findPosition} from '../../../core/host/location';
import {ResultData} from '../../../core/http/ResultData';
import {optional, service, text, texts} from '../../../core/http/service';
import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import {load, quiet} from '../../widget/page/exchange';
import {LocationAppealDailog} from './LocationAppealDailog';
import type {PickStep} from './Pick';

/** Whether the phone may be located. If not, the user has been told what to do about it. */
export const mayBeLocated: PickStep = async run => Boolean(await run.askBy(mayLocate));

/** Where the user is, for what is sent from now on. Without a fix an earlier one stays. */
export const position: PickStep = async run => {
  const found = await run.query(findPosition, quiet);
  if (found?.longitude) run.form.position = {longitude: found.longitude, latitude: found.latitude};
  return true;
};

class RspPreAssignCheck extends ResultData {
  delistLimitRadiusState = '';
  plateColor = '';
}

export class ReqPreAssignCheck extends service(
  'oms-app/carrier/common/queryCarrierDelistLimitRadius',
  {
    // Picks send it as a number, an assignment as it came.
    setId: optional<number | string>(text),
    orderId: text,
    vehicleId: text,
    plateNumber: text,
    ...texts('appLongitude', 'appLatitude'),
    ...texts('operationType'),
  },
  RspPreAssignCheck,
) {}

/** Whether the vehicle is near enough to the loading place. */
const radius: PickStep = async run => {
  const {record, vehicleId, plateNumber, isBid} = run.form;
  const {orderId, setId, batchType} = record;
  const {longitude, latitude} = run.form.position;
  const check = await run.load(
    new ReqPreAssignCheck({
      setId: setId ? Number.parseInt(setId, 10) : undefined,
      orderId,
      vehicleId,
      plateNumber,
      appLongitude: longitude,
      appLatitude: latitude,
      operationType: isBid ? '2' : '1',
    }),
  );
  if (!check || check.delistLimitRadiusState === '0') return Boolean(check);
  if (check.delistLimitRadiusState !== '2') return run.ask({msg: check.resultMsg, ok: '我知道了'});

  const {plateColor} = check;
  const appeal = await run.askView<boolean>(give => (
    <LocationAppealDailog
      plateColor={plateColor}
      plateNumber={plateNumber}
      onClose={give}
      onSubmitAppeal={() => give(true)}
    />
  ));
  if (appeal) void openAppeal({orderId, orderType: batchType ? '2' : '1', plateNumber, plateColor});
  return false;
};

export const preAssignCheck: PickStep = run => run.go([position, radius]);

class RspCheckHasAppeal extends ResultData {
  hasAppeal = '';
}

class ReqCheckHasAppeal extends service(
  'oms-app/delistLocationAppeal/checkHasAppeal',
  {plateNumber: text},
  RspCheckHasAppeal,
) {}

interface Appeal {
  orderId?: string;
  orderType: string;
  plateNumber: string;
  plateColor: string;
}

/** One appeal for a vehicle is enough. */
const openAppeal = async (appeal: Appeal) => {
  if (appeal.plateNumber) {
    const earlier = await load(undefined, new ReqCheckHasAppeal({plateNumber: appeal.plateNumber}), {
      indicator: 'host',
      lost: '请求失败,请重试',
    });
    if (!earlier) return;
    if (earlier.hasAppeal === '1') {
      Method.showDialog({
        message:
          '当前车辆已经提交过车辆定位异常申诉，请耐心等待审核结果或更换其它车辆，如有疑问请联系在线客服。',
        hideCancel: true,
        okText: '我知道了',
      });
      return;
    }
  }
  openPage('LocationAppealSubmitPage', appeal);
};
