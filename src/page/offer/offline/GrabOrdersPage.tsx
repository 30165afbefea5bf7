/*
 * Takes an order with a single request, after a short list of steps: mobileLimit, position and
 * then grab. The PickForm is created once and shared through the frame, so the foot can add its
 * agreement check to it and submit it. The step grab sorts the answer into success, which closes
 * the pages, an overloaded vehicle, which gets a view of its own, and other refusals, which go to
 * refuseDeal.
 */
import {useRef, useState} from 'react';
import {mayLocate} from '../../../core/device/locationGate';
import {ResultData} from '../../../core/http/ResultData';
import {given, service} from '../../../core/http/service';
import {LanguageType} from '../../../core/language/LanguageType';
import {Method} from '../../../core/Method';
import {type AgreementHandle, AgreementView} from '../../common/agreement/AgreementView';
import {EAgreementType} from '../../common/agreement/EAgreementType';
import {UserType} from '../../common/login/UserType';
import {PickSourceTools} from '../../common/pick/PickSourceTools';
import {WeightIsOutModal} from '../../common/WeightIsOutModal';
import {BottomButton} from '../../widget/BottomButton';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {closeAll} from '../../widget/page/closeAll';
import {screenOf} from '../../widget/page/screenOf';
import {refuseDeal} from '../../pick/check/delist';
import {position} from '../../pick/check/location';
import {mobileLimit} from '../../pick/check/notices';
import type {PickStep} from '../../pick/check/Pick';
import {OrderPickOfferDriverView} from '../../pick/driver/OrderPickOfferDriverView';
import {usePickCheck, useForm} from '../../pick/form/FormContext';
import {PickForm} from '../../pick/form/PickForm';
import {PickFrame} from '../../pick/form/PickFrame';
import {OrderGoodInfoView} from '../../pick/order/OrderGoodInfoView';
import {OrderPickOfferCarViewV1} from '../../pick/vehicle/OrderPickOfferCarViewV1';

const {OIL, INSURANCE, INTEGRITY, CONSIGNOR, PERSONAL} = EAgreementType;

/** Of a refusal because the vehicle would be overloaded. */
class RspGrabOrder extends ResultData {
  plateNumber = '';
  totalWeight = '';
  vehicleLoad = '';
  loadUnload = '';
}

class ReqGrabOrder extends service(
  'oms-app/tender/delist/delistOrder',
  given('orderId', 'vehicleId', 'driverUserId', 'appLongitude', 'appLatitude'),
  RspGrabOrder,
) {}

/**
 * Kept as strings because grab turns the reply's code into a string before it looks here, so a
 * numeric 21241 matches too.
 */
const OVERLOADED = ['21241', '21242'];

/**
 * Must stand after the position step in the list, since it reads the position from the form. Its
 * result tells the run whether the order was taken.
 */
const grab: PickStep = async run => {
  const {record, vehicleId, driverId: driverUserId, position: place} = run.form;
  // A place without coordinates sends '' for both, and the order is taken all the same. The place
  // itself has to be an object, as null cannot be taken apart.
  const {longitude: appLongitude = '', latitude: appLatitude = ''} = place;
  const {orderId} = record;
  const reply = await run.send(
    new ReqGrabOrder({orderId, vehicleId, driverUserId, appLongitude, appLatitude}),
  );
  // Without a reply there is nothing to sort, so the step ends as not done and adds no message
  // here.
  if (!reply) return false;
  const {data} = reply;
  if (reply.isSuccess()) return run.accept(TAKEN, [closeAll(TAKEN)]);
  // An overload code that comes without data goes this way too, because the modal below needs a
  // record to show.
  if (!data || !OVERLOADED.includes(String(reply.getCode()))) return refuseDeal(run, reply);
  return run.refuseView(reply.getMsg(), give => <WeightIsOutModal record={data} onClose={give} />);
};

/**
 * Declared below grab, which works because grab reads it only when it runs, after the module has
 * loaded.
 */
const TAKEN = '抢单成功';

/** A user who refuses the permission reads the phone's own message. */
const located: PickStep = async run => Boolean(await run.askBy(() => mayLocate({refused: Method.showToast})));

const ROW = {marginHorizontal: 14, marginVertical: 8};

const GrabFoot = () => {
  const form = useForm();
  const agreements = useRef<AgreementHandle>(null);
  // As long as the agreement view is not mounted the ref is null and the check answers false, so
  // an order is not taken with the agreements unseen.
  usePickCheck('agreements', () => agreements.current?.check() ?? false);
  return (
    <>
      <AgreementView
        keys={[OIL, INSURANCE, INTEGRITY, CONSIGNOR, PERSONAL]}
        orderId={form.record.orderId}
        ref={agreements}
        style={ROW}
      />
      <BottomButton text={LanguageType.getTxt('确认抢单')} onPress={() => void form.submit()} />
    </>
  );
};

const Grab = ({page}: {page: BaseCommPage}) => {
  // One form for the life of the screen. asksFirst puts the vehicle ahead of the other questions:
  // with neither vehicle nor agreements given, the user is told about the vehicle only.
  const [form] = useState(
    () =>
      new PickForm(
        page,
        {asksFirst: ['vehicle'], gate: located, steps: () => [mobileLimit, position, grab]},
        {...page.getParams(), scene: PickSourceTools.SCENE_SOURCE},
      ),
  );
  // A carrier drives himself, so the driver view appears for other users only.
  return (
    <PickFrame asHimself={UserType.isCarrier()} foot={<GrabFoot />} form={form}>
      <OrderGoodInfoView />
      {!UserType.isCarrier() && <OrderPickOfferDriverView />}
      <OrderPickOfferCarViewV1 />
    </PickFrame>
  );
};

/** Takes an order of the offline zone at its price. */
export const GrabOrdersPage = screenOf(page => <Grab page={page} />);
