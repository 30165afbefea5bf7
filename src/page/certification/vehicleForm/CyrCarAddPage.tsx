/*
 * Lets an individual driver add a vehicle, with the type limited by the class of his licence. The
 * first query fetches the class, the state of his qualification and the vehicle together, and
 * these settle the starting type, the papers and the notice in the head. Saving has two routes,
 * chosen by a server switch: the form is sent directly, or it is handed to the host's verification
 * screen. The host's outcome comes back as an event to takeVerification, and failures on both
 * routes end in explain.
 */
import {Constant} from '../../../core/Constant';
import {EventBus} from '../../../core/EventBus';
import type {BaseResponse} from '../../../core/http/BaseResponse';
import {ResultData} from '../../../core/http/ResultData';
import {service} from '../../../core/http/service';
import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import {loggedParams} from '../../../core/navigation/paramsLog';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {tellOfAccount} from '../../common/account/tellOfAccount';
import {ReqQueryDictConfig} from '../../common/dictConfig';
import {Notice} from '../../widget/Notice';
import {askAgain} from '../../widget/page/askAgain';
import {type ExchangeOptions, leave, quiet} from '../../widget/page/exchange';
import {finish} from '../../widget/page/finish';
import {loadAnyway} from '../../widget/page/loadAnyway';
import {ReqQualificateState} from '../licence/licenceRequests';
import {type Vehicle, vehiclePapers} from './papers';
import {carrierVehicle, ownership, proofsOf, ReqSaveVehicle} from './savedVehicle';
import {VehicleForm, type VehicleStep} from './VehicleForm';

const carrierId = () => Method.getLogin().userId;

class RspIsShowVehicleTypeTip extends ResultData {
  /** The class of the driver's licence, such as "A2". */
  data = '';
}

class ReqIsShowVehicleTypeTip extends service(
  'mms-app/vehicle/isShowVehicleTypeTip',
  {carrierId},
  RspIsShowVehicleTypeTip,
) {}

class RspIfDriverLicenseAuditing extends ResultData {
  /** "1": a newer licence of the driver is under review. */
  data = '';
}

class ReqIfDriverLicenseAuditing extends service(
  'mms-app/vehicle/ifDriverLicenseAuditing',
  {carrierId},
  RspIfDriverLicenseAuditing,
) {}

const RESTRICTED =
  '您因存在频繁更换车辆或添加多省份车辆的异常行为，被限制添加新车，已添加车辆不受影响可继续摘单。' +
  '如需添加新车且车辆为您本人购买，可联系在线客服寻求帮助解除限制。';

/**
 * Hands over the vehicle in the same shape that the direct save sends, as JSON text.
 */
const openVerification = (vehicle: Vehicle) =>
  void RouterUtils.skipRouter(RouterUrl.CarrierCanAddCarActivity, {
    vehicleJson: JSON.stringify(carrierVehicle(vehicle)),
  });

/** An individual driver adds a vehicle. */
export class CyrCarAddPage extends VehicleForm {
  /** The class of the driver's licence. */
  private driverClass = '';
  /** The driver could have a licence for trailers. */
  private mayUpgrade = false;
  /** The driver has sent a newer licence. */
  private isInReview = false;
  /**
   * Empty until queryFirst has run, which keeps the qualification paper hidden.
   */
  private qualificateState = '';
  protected readonly answers: (keyof Vehicle)[] = ['vehicleFlag', 'emissionStandard', 'backup1', 'backup2'];

  protected readonly kept = [...ownership];

  /**
   * Adds the proofs to each successful read, the one inside queryFirst included; a failed read
   * stays undefined.
   */
  protected async query(options: ExchangeOptions) {
    const vehicle = await super.query(options);
    return vehicle && {...vehicle, ...proofsOf(vehicle)};
  }

  protected get papers() {
    const papers = vehiclePapers({addOrManage: 2});
    const {qualification} = papers;
    return Object.values({
      ...papers,
      qualification: {
        ...qualification,
        // Narrows the paper's own condition and doesn't replace it: the state must be '-1' or '2',
        // and the vehicle must call for the paper too. The assertion relies on vehiclePapers
        // giving this paper a condition; without one the call would throw.
        isShown: (vehicle: Vehicle) =>
          ['-1', '2'].includes(this.qualificateState) && qualification.isShown!(vehicle),
      },
    });
  }

  componentDidMount() {
    EventBus.getInstance().addListener(Constant.event_cyr_car_add_page, this.takeVerification);
    super.componentDidMount();
    // A missing or failed reply counts as no review, so the notice about it shows on a clear '1'
    // alone.
    const takeReview = (reply?: BaseResponse<RspIfDriverLicenseAuditing>) => {
      this.isInReview = reply?.isSuccess() === true && reply.data.data === '1';
      this.forceUpdate();
    };
    this.whenLeft(askAgain(new ReqIfDriverLicenseAuditing(), takeReview));
  }

  componentWillUnmount() {
    super.componentWillUnmount();
    // The same function object that was added is removed here, which works because
    // takeVerification is a field and not made anew on each use.
    EventBus.getInstance().removeListener(this.takeVerification);
  }

  /** What the driver may drive, and whether he has a certificate, decides which papers are asked for. */
  protected async queryFirst(options: ExchangeOptions) {
    // The two side requests are quiet but share the indicator of the main one.
    const beside = {...quiet, indicator: options.indicator};
    const [licence, certificate, vehicle] = await Promise.all([
      loadAnyway(undefined, new ReqIsShowVehicleTypeTip(), beside),
      loadAnyway(undefined, new ReqQualificateState(), beside),
      this.query(options),
    ]);
    // All three are needed: without the class or the state, the type and the papers would rest on
    // empty defaults.
    if (!licence || !certificate || !vehicle) return undefined;
    this.driverClass = licence.data;
    this.qualificateState = certificate.licenseState;
    // A stored type wins over any suggestion. This and the next test rely on driverClass having
    // been set above.
    if (vehicle.vehicleFlag) return vehicle;
    if (this.mayChangeType()) return {...vehicle, vehicleFlag: '2', backup1: '0'};
    // Reached by a class such as B2 when the vehicle has no type yet. It starts as type '1', and
    // the head offers the upgrade.
    this.mayUpgrade = true;
    return {...vehicle, vehicleFlag: '1', backup2: '1'};
  }

  protected mayChangeType() {
    return ['', 'A2'].includes(this.driverClass);
  }

  protected renderHead() {
    // The review comes first, so a driver who has already sent a newer licence is not invited to
    // send another.
    if (this.isInReview) return <Notice refused text="您升级更新的驾驶证正在审核中，请耐心等待" />;
    // The form is reloaded when the licence page calls back, as the class may have changed there.
    const upgrade = () => openPage('DriverLicenseAuthPage', {mode: 1}, {callBack: () => void this.reload()});
    return (
      <Notice
        refused
        text={this.mayUpgrade && '准驾车型非A2照不可添加半挂车，您可以升级驾驶证审核通过后添加。更新驾驶证 >'}
        onPress={upgrade}
      />
    );
  }

  /** The host has asked for a code sent by SMS, and has added the vehicle itself. */
  private takeVerification = (outcome: {finishPage?: string; code?: string; msg?: string}) => {
    Method.postException(`添加车辆短信验证监听数据=${loggedParams(outcome)}`);
    // The value is turned into text first, so the number 1 and the text '1' both count as done.
    if (String(outcome.finishPage) === '1') {
      // The form stays open, but its vehicle has been sent.
      this.copy.outdate();
      void RouterUtils.skipRouter(RouterUrl.CarrierVehicleManagementRouter, {});
    } else {
      void this.explain(outcome.code, outcome.msg);
    }
  };

  private explain = async (code?: string | number, message?: string) => {
    // If the page is no longer working, this code falls through to the general message at the end,
    // with no dialog and no reload. Otherwise the reload waits until the dialog has been answered.
    if (code === 'MP300177' && this.isUIWorking()) {
      await this.ask({msg: message, ok: '我知道了'});
      await this.reload();
    } else if (code === 'MV100068') {
      Method.showShipAccountAbnormalDialog(RESTRICTED);
    } else {
      tellOfAccount(this, message);
    }
  };

  /**
   * Asks for the switch first, and without that answer nothing is sent. The step returns true
   * after a successful direct save and false in every other case.
   */
  private added: VehicleStep = async run => {
    const config = await run.load(new ReqQueryDictConfig({dictCode: 'ADD_VEHICLE_SMS_VERIFICATION_SWITCH'}));
    if (!config) return false;
    // A reply without records counts as switched off and leads to the direct save.
    if (config.records[0]?.value === '1') {
      // The host adds it from there on.
      if (await run.stillHolds()) openVerification(run.form);
      // False here doesn't mean a failure: this form has not added the vehicle, and the outcome
      // arrives later through takeVerification.
      return false;
    }
    const reply = await run.send(new ReqSaveVehicle(carrierVehicle(run.form)));
    if (!reply) return false;
    if (reply.isSuccess()) {
      finish(this, {say: reply.getMsg()});
    } else if (reply.getCode() === 'MI300067') {
      // The server can ask for verification even with the switch off. The screen is opened with
      // the form as it was sent, and then this page is left.
      const verify = () => {
        openVerification(run.form);
        leave(this);
      };
      await run.refuse({msg: reply.getMsg(), ok: '我知道了', onOk: verify});
    } else {
      void this.explain(reply.getCode(), reply.getMsg());
    }
    return reply.isSuccess();
  };

  /**
   * Stays below added, since fields are set in order and the step would otherwise be undefined
   * here.
   */
  protected readonly save = [this.added];
}
