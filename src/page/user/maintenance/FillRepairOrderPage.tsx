/*
 * Collects what a repair booking needs and sends it to one service station. Choices that change
 * the screen are kept in state, while typed text is kept in plain fields. Answers that arrive
 * late, such as the phone's position or the stored licence picture, are compared with what the
 * driver has done meanwhile before they are taken. On submit the licence upload is awaited first,
 * then the required rows are checked, and only then is the request built from the current entries.
 */
import {createRef} from 'react';
import {askPosition} from '../../../core/host/location';
import type {HostPosition} from '../../../core/host/OpenNativeModule';
import {http} from '../../../core/http/http';
import {Method} from '../../../core/Method';
import {onEvent} from '../../../core/tracking/Tracking';
import {TextUtils} from '../../../core/utils/TextUtils';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {query} from '../../widget/page/exchange';
import {finish} from '../../widget/page/finish';
import {type Step, submit} from '../../widget/page/Run';
import {FormInput, FormRow, FormTextBox, FormValue} from '../../widget/form/FormRow';
import {type FormHandle, FormScroll} from '../../widget/form/FormScroll';
import {BottomButton} from '../../widget/BottomButton';
import {PageFrame} from '../../widget/page/PageFrame';
import {pictures} from '../../widget/picture/serverPictures';
import {UIImage} from '../../widget/picture/UIImage';
import type {SlotHandle} from '../../widget/picture/UIImageSingleFileView';
import {FoldArrow} from './FoldArrow';
import {LicenceSection} from './LicenceSection';
import {ReqAddAppointment, ReqQueryVehicleList, type Vehicle} from './maintenanceRequests';
import type {RepairType} from './repairTypes';
import {RepairTypeSection} from './RepairTypeSection';
import {TimeSection} from './TimeSection';
import {RepairVehicleSheet} from './RepairVehicleSheet';
import type {ScreenData} from '../../../core/navigation/ScreenName';
import {ReqVehicleDetails} from '../../certification/records/ReqVehicleDetails';

/**
 * The driver's own picture and the stored one are kept apart, so that withdrawing the permission
 * or changing the vehicle brings the own picture back. licenceUrl decides which of them counts.
 */
interface RepairOrder {
  vehicle?: Vehicle;
  /** The driver's own picture of the licence. */
  licence?: string;
  /** The one that is stored for a vehicle. */
  storedLicence?: {url: string; vehicle: Vehicle};
  /** Whether the stored picture may be used. */
  permitted: boolean;
  /**
   * Besides the value to send, it carries the label of the time row and whether the address row is
   * shown.
   */
  repairType?: RepairType;
  /** Where the vehicle is. */
  place: HostPosition;
  /**
   * In the form in which it is sent, such as 2025-06-14.
   */
  day?: string;
  /**
   * Start and end joined by a hyphen, such as 8:00-10:00; book relies on this form.
   */
  slot?: string;
  /** What the open vehicle sheet offers. */
  vehicles?: Vehicle[];
}

/**
 * Merges this page's parameters into the shared list of screens, which is where getParams takes
 * its type from below.
 */
declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    FillRepairOrderPage: {channelDealersId?: string};
  }
}

/** Books a repair with one service station. */
export class FillRepairOrderPage extends BaseCommPage<RepairOrder> {
  params = this.getParams<ScreenData['FillRepairOrderPage']>();
  state: RepairOrder = {permitted: false, place: {longitude: '', latitude: ''}};

  /**
   * Starts with the number of the login, which the driver may overwrite. Like the remark it is no
   * state, so typing does not render the page again; the code that needs it reads the field.
   */
  phone = Method.getLogin().mobile ?? '';
  remark?: string;
  /**
   * Set at the first place taken from the map and not reset afterwards, so that a later position
   * of the phone is ignored for good.
   */
  private isPlaceChosen = false;
  /** The driver is on the host's map. */
  private isChoosingPlace = false;
  private readonly form = createRef<FormHandle>();
  private readonly licencePicture = createRef<SlotHandle>();

  componentDidMount() {
    super.componentDidMount();
    // One handler serves both callbacks, so it has to cope with null.
    askPosition(this.takePosition, this.takePosition);
  }

  takePosition = (position: HostPosition | null) => {
    // The phone may still be looking for its position while the driver chooses a place.
    if (!position || this.isPlaceChosen) return;
    const {longitude, latitude, address} = position;
    this.setState({place: {longitude, latitude, address: address ?? ''}});
  };

  /**
   * Opens the map at the present place and takes over the answer. Any code other than 200 leaves
   * the place as it was. The flag is cleared in finally, because if it stayed set after a failed
   * call, entered would go on reporting an open map.
   */
  choosePlace = async () => {
    const {latitude, longitude, address} = this.state.place;
    const start = {latitudeStr: latitude, longitudeStr: longitude, locationAddress: address};
    this.isChoosingPlace = true;
    const chosen = await Method.openMapLocationAction(JSON.stringify(start)).finally(() => {
      this.isChoosingPlace = false;
    });
    if (!chosen || !TextUtils.equals(chosen.code, 200)) return;
    // Must be set along with the new place: a position arriving later would otherwise overwrite
    // it.
    this.isPlaceChosen = true;
    const {latitudeStr, longitudeStr, locationAddress} = chosen;
    this.setState({place: {latitude: latitudeStr, longitude: longitudeStr, address: locationAddress}});
  };

  /**
   * Fetches the list anew on each press. The sheet opens only for a list with entries; an empty or
   * refused one ends in a toast, with the server's message if there is one.
   */
  openVehicles = async () => {
    const reply = await query(new ReqQueryVehicleList());
    if (!reply) return;
    const vehicles = reply.isSuccess() ? reply.data.rootArray : undefined;
    if (vehicles?.length) this.setState({vehicles});
    else this._showToast(reply.getMsg() || '暂未查询到相关车辆信息');
  };

  chooseVehicle = (vehicle: Vehicle) => {
    // The fetch waits for the callback of setState, because fetchLicence reads the vehicle from
    // this.state, which may still hold the previous one right after the call.
    this.setState({vehicle, vehicles: undefined}, () => {
      if (this.state.permitted) void this.fetchLicence();
    });
  };

  /**
   * Turns the permission on or off. Only turning it on fetches; turning it off needs no request,
   * since licenceUrl then passes over the stored picture.
   */
  permit = () => {
    if (!this.state.vehicle) {
      this._showToast('请先选择车辆');
      return;
    }
    const permitted = !this.state.permitted;
    this.setState({permitted}, () => {
      if (permitted) void this.fetchLicence();
    });
  };

  /**
   * Looks up the picture stored for the chosen vehicle. The state is read before the request and
   * again after it, and the answer is dropped if the two no longer agree.
   */
  fetchLicence = async () => {
    const {vehicle, licence} = this.state;
    const reply = await query(new ReqVehicleDetails({vehicleId: vehicle?.vehicleId}));
    // Meanwhile the driver may have chosen another vehicle, or taken a photo himself.
    const now = this.state;
    // Vehicles are compared as objects. If the same one is picked again from a newly fetched list,
    // this answer is dropped too, but that choice has started a fetch of its own.
    if (!reply || !vehicle || !now.permitted || now.vehicle !== vehicle || now.licence !== licence) return;
    const url = reply.isSuccess() && reply.data.triverPermitUrl;
    if (url) this.setState({storedLicence: {url, vehicle}});
    else if (reply.isSuccess()) this._showToast('该车辆没有已上传的行驶证图片，请自行上传');
    else this._showMsgDialog(reply.getMsg());
  };

  /** The stored one must not go out with the plate of another vehicle, or once the driver has forbidden it. */
  licenceUrl() {
    const {licence, storedLicence, permitted, vehicle} = this.state;
    // With the truck's picture stored and the tractor chosen, this is false until the tractor's
    // own picture arrives; until then the driver's photo is used, or none.
    const isStored = permitted && storedLicence && storedLicence.vehicle.vehicleId === vehicle?.vehicleId;
    return (isStored ? storedLicence.url : licence) ?? '';
  }

  /** A better position that the phone finds meanwhile is no change of the driver's. */
  entered() {
    // While the map is open the last entry is true, with a place chosen on it the place itself,
    // otherwise false. So opening the map already counts as a change, before the new address is
    // known.
    const {vehicle, repairType, day, slot, place} = this.state;
    const chosenPlace = this.isChoosingPlace || (this.isPlaceChosen && place);
    return [this.phone, this.remark, vehicle, repairType, day, slot, chosenPlace];
  }

  /**
   * Leaves waiting for a running upload, and refusing a failed one, to the picture slot. If the
   * slot is not mounted, the booking stops.
   */
  private licenceArrived: Step = run => this.licencePicture.current?.arrived(run) ?? false;

  /**
   * Finds the first required value that is missing and has the form refuse it at its row. The list
   * follows the order on the screen, and each row name must equal the label of its row. The repair
   * type stands before day and slot because it supplies their label.
   */
  private filledIn: Step = () => {
    const {vehicle, repairType, day, slot} = this.state;
    const missing = [
      {value: this.phone.trim(), row: '报修人手机号', request: '请输入手机号'},
      {value: vehicle?.plateNumber, row: '车牌号', request: '请选择车牌号'},
      {value: this.licenceUrl(), row: '行驶证照片', request: '请上传行驶证'},
      {value: repairType, row: '选择维修类型', request: '请选择维修类型'},
      {value: day, row: repairType?.dayLabel, request: '请选择维修时间'},
      {value: slot, row: repairType?.dayLabel, request: '请选择维修时间段'},
    ].find(({value}) => !value);
    return !missing || (this.form.current?.refuse(missing.row ?? '', missing.request) ?? false);
  };

  /**
   * Builds the request from the entries at the moment it is called. The assertions on slot,
   * repairType and vehicle hold only because filledIn has passed before.
   */
  private book = () => {
    const {vehicle, repairType, place, day, slot} = this.state;
    // For day 2025-06-14, slot 8:00-10:00 splits into 8:00 and 10:00; padding to five characters
    // gives 2025-06-14 08:00:00 and 2025-06-14 10:00:00.
    const [start, end] = slot!.split('-').map(time => `${day} ${time.padStart(5, '0')}:00`);
    return new ReqAddAppointment({
      appointmentPhoneNum: this.phone,
      channelDealersId: this.params.channelDealersId,
      repairType: repairType!.value,
      repairAddress: place.address,
      repairAddressLongitude: place.longitude,
      repairAddressLatitude: place.latitude,
      carNumber: vehicle!.plateNumber,
      carRepairReason: this.remark,
      annexList: [{fileUrl: this.licenceUrl()}],
      appointmentTimeStart: start,
      appointmentTimeEnd: end,
    }).request();
  };

  /**
   * The press is tracked before any check, so refused attempts are counted as well. submit gets
   * book as a function, not a finished request, so that what the driver enters during the wait is
   * not missed. The page closes only on success, with the server's message.
   */
  commit = async () => {
    onEvent({pageId: 'FillRepairOrderPage', tableId: 'bt#UIButton'});
    const done = await submit(this, 'repair appointment', this.book, {
      asked: run => run.go([this.licenceArrived, this.filledIn]),
      done: '预约成功',
    });
    if (done) finish(this, {say: done.resultMsg});
  };

  /**
   * A new or cleared own photo also drops the stored picture; otherwise the stored one would go on
   * hiding it. The address row depends on the repair type, but the place is sent in either case.
   */
  render() {
    const {vehicle, permitted, repairType, place, day, slot, vehicles} = this.state;
    return (
      <PageFrame
        bottom={
          <BottomButton
            ornament={<UIImage source={http.imagUrl(pictures.repairService)} style={ORNAMENT} />}
            text="提交预约"
            onPress={this.commit}
          />
        }
        page={this}
        title="填写维修单"
      >
        <FormScroll ref={this.form}>
          <FormRow label="报修人手机号" required="before">
            <FormInput
              keyboardType="numeric"
              maxLength={11}
              placeholder="请输入手机号"
              value={this.phone}
              onChangeText={phone => (this.phone = phone)}
            />
          </FormRow>
          <FormRow label="车牌号" required="before" onPress={this.openVehicles}>
            <FormValue icon={<FoldArrow />} placeholder="请选择车牌号" value={vehicle?.plateNumber} />
          </FormRow>
          <LicenceSection
            permitted={permitted}
            slot={this.licencePicture}
            url={this.licenceUrl()}
            onChange={licence => this.setState({licence, storedLicence: undefined})}
            onPermit={this.permit}
          />
          <FormTextBox
            label="故障描述"
            lines={6}
            maxLength={500}
            placeholder="请输入"
            onChangeText={remark => (this.remark = remark)}
          />
          <RepairTypeSection chosen={repairType} onChoose={type => this.setState({repairType: type})} />
          {repairType?.hasPlace && (
            <FormRow label="维修地址" required="before" onPress={this.choosePlace}>
              <FormValue icon={null} placeholder="请输入地址" value={place.address} />
            </FormRow>
          )}
          {repairType && (
            <TimeSection
              day={day}
              repairType={repairType}
              slot={slot}
              onChooseDay={chosen => this.setState({day: chosen})}
              onChooseSlot={chosen => this.setState({slot: chosen})}
            />
          )}
        </FormScroll>
        {vehicles && (
          <RepairVehicleSheet
            chosen={vehicle}
            vehicles={vehicles}
            onChoose={this.chooseVehicle}
            onClose={() => this.setState({vehicles: undefined})}
          />
        )}
      </PageFrame>
    );
  }
}

/**
 * With as const the position keeps its literal type, which a style needs instead of a plain
 * string.
 */
const ORNAMENT = {position: 'absolute', top: 12, right: 20, width: 36, height: 30} as const;
