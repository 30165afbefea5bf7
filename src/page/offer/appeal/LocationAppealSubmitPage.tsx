/*
 * A form for one order and vehicle that checks the answers, sends them with the uploaded pictures,
 * and leaves after success. The submit method drives it: it passes complete as the step to be
 * asked and appeal as the request to send. The answers live in the state, the free text in a plain
 * field, and the pictures inside PictureGroup, so appeal has to gather from all three.
 */
import {createRef} from 'react';
import {http} from '../../../core/http/http';
import {Method} from '../../../core/Method';
import {dateFormat, dateOf} from '../../../core/utils/DateUtils';
import {BottomButton} from '../../widget/BottomButton';
import {ChoiceSheet} from '../../widget/form/ChoiceSheet';
import {FormOptions, FormRow, FormTextBox, FormValue} from '../../widget/form/FormRow';
import {type FormHandle, FormScroll} from '../../widget/form/FormScroll';
import {TimeRow} from '../../widget/form/TimeRow';
import {colour} from '../../widget/look';
import {Notice} from '../../widget/Notice';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {leave} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {type Step, submit} from '../../widget/page/Run';
import {fromAlbum} from '../../widget/picture/cameraAndAlbum';
import {PictureGroup, type PictureGroupHandle} from '../../widget/picture/PictureGroup';
import {DEVICES, OTHER_DEVICE, ReqSubmitLocationAppeal} from './appealRequests';

interface AppealParams {
  orderId?: string;
  /** "1" a single order, "2" a batch order. */
  orderType?: string;
  plateNumber?: string;
  plateColor?: string;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    LocationAppealSubmitPage: AppealParams;
  }
}

interface AppealState {
  /**
   * Undefined until the user answers, which keeps an open question apart from the answer "0".
   */
  isWithVehicle?: '1' | '0';
  device?: string;
  startTime: string;
}

/**
 * The literal types let onChange put an answer straight into isWithVehicle, which accepts no other
 * strings.
 */
const ANSWERS = [
  {label: '是', value: '1' as const},
  {label: '否', value: '0' as const},
];
/**
 * Turns the map of codes to names into options for the sheet; the code is what the state keeps and
 * the request sends.
 */
const devices = Object.entries(DEVICES).map(([value, label]) => ({value, label}));

/** The platform has no position of the vehicle, and so refuses the pick: the user says where it is, and proves it. */
export class LocationAppealSubmitPage extends BaseCommPage<AppealState> {
  private readonly params = this.getParams<AppealParams>();
  private readonly form = createRef<FormHandle>();
  private readonly files = createRef<PictureGroupHandle<string>>();
  /**
   * Kept out of the state, so typing does not redraw the page. Whoever needs the text reads this
   * field at that moment.
   */
  private note = '';
  state: AppealState = {startTime: ''};

  private chooseDevice = async () => {
    const device = await this.askView<string>(give => (
      <ChoiceSheet
        chosen={this.state.device}
        options={devices}
        title="请选择车辆定位设备类型"
        onChoose={give}
        onClose={give}
      />
    ));
    // A sheet closed without a choice leaves the earlier device in place.
    if (device) this.setState({device});
  };

  /**
   * Returns the first fault from the top of the form down, as the label of the row and the
   * message, or undefined if all is filled in. The labels repeat those in render and have to
   * change with them.
   */
  private findFault = (): [label: string, message: string] | undefined => {
    const {isWithVehicle, device, startTime} = this.state;
    // The answer 否 is the string "0", which is truthy, so this catches a missing answer and not a
    // no.
    if (!isWithVehicle) return ['本人是否与车在一起', '请选择本人是否与车在一起'];
    if (!device) return ['车辆定位设备类型', '请选择车辆定位设备类型'];
    // The note is required just for the device that shows its text box; for others the box is not
    // there to be filled.
    if (device === OTHER_DEVICE && !this.note) return ['其他定位说明', '请填写其他定位说明'];
    if (!startTime) return ['最近一次车辆启动时间', '请选择最近一次车辆启动时间'];
    // The chosen time has been cut to the full hour. At 08:30 a start of 08:00 passes, while 09:00
    // is refused.
    const isAhead = Number(dateOf(startTime)) > Date.now();
    return isAhead ? ['最近一次车辆启动时间', '最近一次车辆启动时间不能大于当前时间'] : undefined;
  };

  /**
   * The note is added by hand because it is not part of the state.
   */
  entered() {
    const {isWithVehicle, device, startTime} = this.state;
    return [isWithVehicle, device, startTime, this.note];
  }

  /**
   * The faults of the form come first, and the pictures are looked at only once there is none. A
   * missing form or picture handle counts as false, so the step does not pass by accident.
   */
  private complete: Step = run => {
    const fault = this.findFault();
    if (fault) return this.form.current?.refuse(...fault) ?? false;
    return this.files.current?.arrived(run) ?? false;
  };

  /**
   * Builds the request from what is on the page when it is called, so complete has to have passed
   * before. A note typed for the other device and then left behind by a change of device is sent
   * as an empty string. Pictures are numbered from 1 in their order, so three of them get sortNo
   * 1, 2 and 3.
   */
  private appeal = () => {
    const {orderId, orderType, plateNumber} = this.params;
    const {isWithVehicle, device, startTime} = this.state;
    const files = this.files.current?.getImages() ?? [];
    return new ReqSubmitLocationAppeal({
      orderId,
      orderType,
      plateNumber,
      isWithVehicle,
      locationDeviceType: device,
      locationDeviceName: device === OTHER_DEVICE ? this.note : '',
      lastStartTime: startTime,
      fileList: files.map((fileUrl, place) => ({fileUrl, sortNo: place + 1})),
    }).request();
  };

  private submit = async () => {
    const {orderId, plateNumber} = this.params;
    // The name of the task carries the plate, or the order id where the plate is missing or empty,
    // so appeals for different vehicles have different names.
    const done = await submit(this, `location appeal ${plateNumber || orderId}`, this.appeal, {
      asked: this.complete,
      refused: 'toast',
      done: '提交成功',
    });
    // Without a result the page stays open with what was entered, so the user can try again.
    if (!done) return;
    Method.showToast(done.resultMsg);
    leave(this);
  };

  render() {
    const {isWithVehicle, device, startTime} = this.state;
    return (
      <PageFrame
        bottom={<BottomButton text="提交申诉" onPress={() => void this.submit()} />}
        page={this}
        title="摘单定位申诉"
      >
        <FormScroll ref={this.form}>
          <Notice text="为您正在摘单的运单提交申诉。提交后，运营人员将结合车辆实时轨迹进行审核，审核结果会通过APP推送通知。申诉记录可在栖木衡远App【首页-待办事项-摘单定位拦截申诉】中查看。" />
          <FormRow label="本人是否与车在一起" required="after">
            <FormOptions
              options={ANSWERS}
              selected={isWithVehicle}
              onChange={answer => this.setState({isWithVehicle: answer})}
            />
          </FormRow>
          <FormRow label="车辆定位设备类型" required="after" onPress={() => void this.chooseDevice()}>
            <FormValue value={device && DEVICES[device]} />
          </FormRow>
          {device === OTHER_DEVICE && (
            <FormTextBox
              required
              label="其他定位说明"
              lines={2}
              maxLength={20}
              placeholder="请输入"
              text={this.note}
              onChangeText={note => {
                // No setState here: the field alone changes, and the next redraw for another
                // reason passes it back to the box.
                this.note = note;
              }}
            />
          )}
          <TimeRow
            isPast
            label="最近一次车辆启动时间"
            mode="datetime-hour"
            required="after"
            shownAs="YYYY-MM-DD HH:mm"
            title="请选择"
            value={startTime}
            onChange={time => this.setState({startTime: dateFormat(time, 'YYYY-MM-DD HH:00:00')})}
          />
          <PictureGroup
            max={5}
            ref={this.files}
            rowSize={4}
            source={fromAlbum}
            style={FILES}
            title="附件上传"
            toast="支持jpeg、jpg、png格式图片，最多5张，单文件≤20MB"
            transformData={({url}) => url}
            transformUrl={http.imagUrl}
          />
          <Notice text="如有带时间载的轨迹定位证明（如：定位App截图、车载设备历史轨迹回放、平台轨迹截图等），可作为附件上传，将有助于运营人员快速核验。" />
        </FormScroll>
      </PageFrame>
    );
  }
}

/**
 * Declared below the class, which works because render reads it only after the module has loaded.
 */
const FILES = {padding: 7, backgroundColor: colour.card};
