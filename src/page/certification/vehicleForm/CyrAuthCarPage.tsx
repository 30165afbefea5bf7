/*
 * Has a driver certify himself with a vehicle, using the common vehicle form. Certification data
 * is translated by fromCertification into the names that form knows, and certifiedVehiclePart
 * turns the form into the shape for saving. The first query also learns the class of the driver's
 * licence, which suggests a vehicle type and decides whether the type may be changed.
 */
import type {ExchangeOptions} from '../../widget/page/exchange';
import {finish} from '../../widget/page/finish';
import {Notice} from '../../widget/Notice';
import {DRIVER_CERTIFICATION, ReqUserUpgradeSaveLicense} from '../licence/licenceRequests';
import {EVehicle, ReqQueryUserLicense} from '../records/EUserLicense';
import {VehicleDetailsBean} from '../records/ReqVehicleDetails';
import {mapEmissionStandardFromDetails} from './emissionStandard';
import {type Vehicle, vehiclePapers} from './papers';
import {certifiedVehiclePart} from './savedVehicle';
import {VehicleForm, type VehicleStep} from './VehicleForm';

/** The same vehicle under the names that the other forms use. */
const fromCertification = (part: EVehicle): Vehicle =>
  Object.assign(new VehicleDetailsBean(), part, {
    plateNumberColor: part.plateColor,
    triverPermitUrl: part.vehicleLicenseUrl,
    roadTransportPermitUrl: part.transportLicenseUrl,
    trailerNewUrl: part.vehicleBodyLicenseUrl,
    qualificateUrl: part.qualificatePicUrl,
    emissionStandard: mapEmissionStandardFromDetails(part) ?? '',
  });

/** What the vehicle of a driver is as a rule, by the class of his licence. */
const usualType = (driverClass: string) => {
  // Class A2 suggests type '2'. Any other class suggests type '1', with backup2 '0' for C and '1'
  // for the rest: B2 gives vehicleFlag '1' and backup2 '1', and so does an empty class.
  if (driverClass === 'A2') return {vehicleFlag: '2'};
  return {vehicleFlag: '1', backup2: driverClass === 'C' ? '0' : '1'};
};

/** The vehicle with which an individual driver certifies himself. */
export class CyrAuthCarPage extends VehicleForm {
  /** The class of the driver's licence. */
  private driverClass = '';
  protected title = '车辆认证';
  protected key = DRIVER_CERTIFICATION;
  protected incomplete = '请先完善车辆认证信息';
  protected pageId = 'clrzy';
  protected readonly answers: (keyof Vehicle)[] = ['vehicleFlag', 'emissionStandard', 'backup1', 'backup2'];
  protected readonly papers = Object.values(vehiclePapers({addOrManage: 1, alwaysNew: ['temporaryPlate']}));

  componentWillUnmount() {
    super.componentWillUnmount();
    // Each paper has been saved already.
    this._setResult();
  }

  /**
   * Reads the vehicle part again and leaves driverClass as it was. A failed request gives
   * undefined, while a reply without a vehicle gives an empty one, so the form can still open.
   */
  protected async query(options: ExchangeOptions) {
    const set = await this.copy.query(undefined, new ReqQueryUserLicense({type: '3'}), options);
    return set && fromCertification(set.vehicle ?? new EVehicle());
  }

  /**
   * The class has to be stored before usualType uses it. The suggestion applies to a vehicle
   * without a type; one that already has a type comes back untouched.
   */
  protected async queryFirst(options: ExchangeOptions) {
    const set = await this.copy.query(undefined, new ReqQueryUserLicense(), options);
    if (!set) return undefined;
    this.driverClass = set.driverLicense?.quasiVehicleType ?? '';
    const vehicle = fromCertification(set.vehicle ?? new EVehicle());
    return vehicle.vehicleFlag ? vehicle : {...vehicle, ...usualType(this.driverClass)};
  }

  /**
   * An unknown class leaves the choice open, just as A2 does. The notice in the head appears in
   * exactly the other cases.
   */
  protected mayChangeType() {
    return ['', 'A2'].includes(this.driverClass);
  }

  protected renderHead() {
    return <Notice refused text={this.mayChangeType() ? undefined : '准驾车型非A2照不可添加半挂车。'} />;
  }

  /**
   * No reply ends the step with false, a refusal is shown with the server's message, and success
   * finishes the page and sets its result.
   */
  private certified: VehicleStep = async run => {
    const request = new ReqUserUpgradeSaveLicense({type: '3', vehicle: certifiedVehiclePart(run.form)});
    const reply = await run.send(request);
    if (!reply) return false;
    if (!reply.isSuccess()) return run.refuse(reply.getMsg() ?? '');
    finish(this, {say: reply.getMsg(), callBack: () => this._setResult()});
    return true;
  };

  /**
   * Has to stand below certified: class fields are set in order, and further up this would pick up
   * undefined.
   */
  protected readonly save = [this.certified];
}
