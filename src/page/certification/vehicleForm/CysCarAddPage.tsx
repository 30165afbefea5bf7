/*
 * Lets a logistics enterprise put together a vehicle whose papers depend on whether it is
 * refrigerated and whether it has a trailer. VehicleForm does the loading, drawing and sending;
 * this page supplies the answers to keep, the list of papers, the extra question and the last step
 * of saving. Turning to a refrigerated truck passes through a check on the back end, and either
 * way of switching ends in begin, which clears the papers after the user agrees. The cooling comes
 * first, because the licences stay locked until a compartment temperature is known.
 */
import {ResultData} from '../../../core/http/ResultData';
import {service, texts} from '../../../core/http/service';
import {openPage} from '../../../core/navigation/openPage';
import type {ScreenData} from '../../../core/navigation/ScreenName';
import {query} from '../../widget/page/exchange';
import {added} from './added';
import {applyEmissionStandardForSubmit} from './emissionStandard';
import {isRefrigerated, isTrailerTruck, type Paper, type Vehicle, vehiclePapers} from './papers';
import {CarItemCheckView} from './rows';
import {enterpriseVehicle, ReqEnterPriseNewVehicle} from './savedVehicle';
import {VehicleForm} from './VehicleForm';

class RspCheckLogisticsRefrigeratedTruck extends ResultData {
  isPass = false;
}

/** Whether an enterprise may have refrigerated trucks. */
class ReqCheckLogisticsRefrigeratedTruck extends service(
  'mms-app/member/checkLogisticsRefrigeratedTruck',
  {compartmentTemperature: '' as const, coldMachineBrand: '' as const, ...texts('vehicleId')},
  RspCheckLogisticsRefrigeratedTruck,
) {}

/** The number of the refrigerated truck's photos among what has been submitted. */
const COLD_PHOTOS = 21;

/**
 * The default condition of VehicleForm asks for triverPermitUrl. This paper overrides it with one
 * that is always true, since the licence itself waits for the cooling and neither could otherwise
 * be opened first.
 */
const coldMachine: Paper<'ColdTruckAddCarPage'> = {
  title: '冷机信息',
  isShown: isRefrigerated,
  isDone: ({compartmentTemperature, coldMachineBrand}) => Boolean(compartmentTemperature && coldMachineBrand),
  after: () => true,
  page: 'ColdTruckAddCarPage',
  // An absent, empty or "0" entry in isSubmitMap gives isNeedSave 1, so the next screen saves even
  // untouched values; another entry, such as "1", gives 0, and then only a change is saved.
  data: vehicle => ({
    isNeedSave: ['0', ''].includes(String(vehicle.isSubmitMap[COLD_PHOTOS] ?? '')) ? 1 : 0,
    vehicleFlag: vehicle.vehicleFlag || '1',
    carTemperature: vehicle.compartmentTemperature || '-25',
    coldMachineBrand: vehicle.coldMachineBrand,
    vehicleId: vehicle.vehicleId,
    refrigeratedTruckHeaderUrl: vehicle.refrigeratedTruckUrl1,
    refrigeratedTruckBodyUrl: vehicle.refrigeratedTruckUrl2,
    backup2: vehicle.backup2,
    emissionStandard: applyEmissionStandardForSubmit(vehicle).emissionStandard ?? '',
  }),
};

const coldTrailerCertificate: Paper<'ExpiredTransportColdUpdatePage'> = {
  title: '道路运输证（挂车/车身）',
  // A vehicle with backup1 "1", the answer for a temporary or oversize one, has no such row.
  isShown: vehicle => isRefrigerated(vehicle) && isTrailerTruck(vehicle) && vehicle.backup1 !== '1',
  isDone: ({trailerTransportLicenseUrl}) => Boolean(trailerTransportLicenseUrl),
  isOptional: true,
  // Opens after the trailer's own licence, not after the tractor's as the default condition would
  // have it.
  after: ({trailerNewUrl}) => Boolean(trailerNewUrl),
  page: 'ExpiredTransportColdUpdatePage',
  data: ({vehicleFlag, vehicleId, vehicleBodyLicensePlateNumber}, mode) => ({
    vehicleFlag,
    rspQueryUserExpireLicenseB: {targetId: vehicleId, licensePlateNumber: vehicleBodyLicensePlateNumber},
    mode,
    addOrManage: 2,
  }),
};

const shared = vehiclePapers({addOrManage: 2, alwaysNew: ['temporaryPlate']});
/** Which of the papers it needs depends on its cooling. */
const afterColdMachine = (paper: Paper): Paper => ({
  ...paper,
  // An ordinary truck passes at once. A refrigerated one needs only the temperature here, while
  // the row of the cooling counts as done only with a brand as well.
  after: vehicle => !isRefrigerated(vehicle) || Boolean(vehicle.compartmentTemperature),
  locked: '请先完善冷机信息',
});

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    CysCarAddPage: {status?: string};
  }
}

/** A logistics enterprise adds a vehicle. */
export class CysCarAddPage extends VehicleForm {
  private params = this.getParams<ScreenData['CysCarAddPage']>();
  /**
   * After a reload these fields keep what the form holds, even if the back end has another value;
   * the other fields come from the back end.
   */
  protected readonly answers: (keyof Vehicle)[] = [
    'vehicleFlag',
    'emissionStandard',
    'backup1',
    'backup2',
    'isRefrigeratedTruck',
  ];
  /**
   * Replaces the defaults of VehicleForm as a whole, so backup1 and backup2 have to be repeated
   * here.
   */
  protected readonly unanswered = {vehicleFlag: '1', backup1: '0', backup2: '0', isRefrigeratedTruck: '0'};
  /**
   * The rows appear in this order, less those whose isShown refuses the vehicle.
   */
  protected readonly papers = [
    coldMachine,
    afterColdMachine(shared.truckLicence),
    afterColdMachine(shared.tractorLicence),
    shared.transportCertificate,
    shared.tractorCertificate,
    shared.temporaryPlate,
    shared.trailerLicence,
    coldTrailerCertificate,
  ];

  protected renderHead(vehicle: Vehicle) {
    return (
      <CarItemCheckView
        isFirst={isRefrigerated(vehicle)}
        title="是否冷藏车"
        onChange={isCold => (isCold ? void this.admitColdTruck(vehicle) : this.switchTo(false))}
      />
    );
  }

  /**
   * switchTo empties backup1 and backup2 for a refrigerated trailer truck, and neither question is
   * put to the user then.
   */
  protected renderQuestions(vehicle: Vehicle) {
    return isRefrigerated(vehicle) && isTrailerTruck(vehicle) ? null : super.renderQuestions(vehicle);
  }

  /**
   * Nothing changes until the user agrees and the back end has cleared the papers. Going cold also
   * selects the trailer type, vehicleFlag "2"; going back selects an ordinary truck with backup2
   * "1", that is, over 4.5 tonnes.
   */
  private switchTo(isCold: boolean) {
    this.begin(
      {msg: '切换后您当前维护的车辆证件信息/冷机信息将全部清空，是否继续操作？', ok: '确认'},
      isCold
        ? {isRefrigeratedTruck: '1', vehicleFlag: '2', backup1: '', backup2: ''}
        : {isRefrigeratedTruck: '0', vehicleFlag: '1', backup1: '0', backup2: '1'},
    );
  }

  private async admitColdTruck({vehicleId}: Vehicle) {
    const lost = '服务请求超时，请重试!';
    const reply = await query(new ReqCheckLogisticsRefrigeratedTruck({vehicleId}), {lost});
    // Without a reply there is nothing to act on, and a page that was left during the query must
    // not open a dialog.
    if (!reply || !this.isUIWorking()) return;
    if (reply.data?.isPass) this.switchTo(true);
    else await this.leadToPermit(String(reply.getCode() ?? ''), reply.getMsg() || lost, vehicleId);
  }

  /** The refusal names what the enterprise has to see to first. */
  private async leadToPermit(code: string, msg: string, vehicleId: string) {
    // MV610003, for instance, gives mode 5, the button 更新证件 and the permit's screen. MV610002 has
    // no mode and leads to the list of certificates, and any other code only shows its message.
    const permitModes: Record<string, number> = {MV610001: 4, MV610003: 5};
    const mode = permitModes[code];
    const ok = mode ? '更新证件' : code === 'MV610002' ? '去查看' : '确定';
    if (!(await this.ask({title: '温馨提示', msg, cancel: '取消', ok}))) return;
    if (code === 'MV610002') openPage('CertificateManagerPage');
    if (!mode) return;
    const {status} = this.params;
    const data = {vehicleId, mode, status, licenseType: '400002'};
    // Coming back reloads the vehicle but does not repeat the switch: the user has to choose the
    // refrigerated truck again.
    openPage('ExpiredTransportBusinessUpdatePage', data, {callBack: () => void this.reload()});
  }

  protected readonly save = [
    added({request: vehicle => new ReqEnterPriseNewVehicle(enterpriseVehicle(vehicle))}),
  ];
}
