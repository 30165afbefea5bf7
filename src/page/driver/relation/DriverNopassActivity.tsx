/*
 * Lets an owner correct a driver's details, attach up to two proofs of employment, choose another
 * vehicle and apply again. The relation is loaded when the page mounts and fills only what the
 * user has not entered yet. Applying checks the fields, then waits on the pictures, and only after
 * that builds the request from the draft and the picture groups. Success closes the page.
 */
import {createRef} from 'react';
import {http} from '../../../core/http/http';
import type {ScreenData} from '../../../core/navigation/ScreenName';
import {ButtonRow} from '../../widget/Card';
import {ChoiceSheet} from '../../widget/form/ChoiceSheet';
import {Draft} from '../../widget/form/Draft';
import {FormInput, FormRow, FormValue} from '../../widget/form/FormRow';
import {type FormHandle, FormScroll} from '../../widget/form/FormScroll';
import {colour} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {isShown, load} from '../../widget/page/exchange';
import {finish} from '../../widget/page/finish';
import {PageFrame} from '../../widget/page/PageFrame';
import {type Step, submit} from '../../widget/page/Run';
import {allArrived} from '../../widget/picture/allArrived';
import {PictureGroup, type PictureGroupHandle} from '../../widget/picture/PictureGroup';
import {type CarOwnerVehicleBean, ReqCarOwnerVehicleList, ReqUpdateCteRelation} from './relationRequests';
import {showRelation, SectionTitle, VehicleNote, VehicleRows} from './relationRows';

/**
 * Each title makes one picture group and is also its React key, so no two may be equal. Their
 * order decides which picture goes into the first and which into the second field of the request.
 */
const proofTitles = ['证明材料(一)', '证明材料'];

interface Application {
  name: string;
  idCardNo: string;
  mobile: string;
  /** The one that shows; only one that was chosen here is sent. */
  vehicle?: Partial<CarOwnerVehicleBean>;
  vehicleId?: string;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    DriverNopassActivity: {relationId?: string; carrierId?: string};
  }
}

/** The owner applies again for a driver who has refused, or did not pass. */
export class DriverNopassActivity extends BaseCommPage {
  params = this.getParams<ScreenData['DriverNopassActivity']>();
  draft = new Draft<Application>(this, {name: '', idCardNo: '', mobile: ''});
  form = createRef<FormHandle>();
  /**
   * One ref for each title, made once with the page. Render and the request both rely on the refs
   * being in the order of the titles.
   */
  proofs = proofTitles.map(() => createRef<PictureGroupHandle<string>>());

  componentDidMount() {
    super.componentDidMount();
    showRelation(this, this.params.relationId ?? '', relation => {
      const {carrierName: name, carrierIdCardNo: idCardNo, carrierMobile: mobile} = relation;
      // Typed text wins over what was loaded, and an empty field takes the loaded value. The
      // vehicle is tested for undefined only, so a choice that was taken back, which is an empty
      // object, isn't overwritten by the relation's vehicle.
      const {values} = this.draft;
      // The user may have begun to type.
      this.draft.put({
        name: values.name || name,
        idCardNo: values.idCardNo || idCardNo,
        mobile: values.mobile || mobile,
        vehicle: values.vehicle ?? relation,
      });
    });
  }

  /**
   * The vehicles are fetched anew at each press. After the wait the page may no longer be shown,
   * and then no sheet is opened on it.
   */
  chooseVehicle = async () => {
    const list = await load(this, new ReqCarOwnerVehicleList(), {refused: 'toast'});
    if (!list || !isShown(this)) return;
    const shown = this.draft.values.vehicle?.plateNumber;
    const vehicles = list.rootArray ?? [];
    if (!vehicles.length) {
      this._showToast('暂无可关联的车辆');
      return;
    }
    // Choosing and closing both answer the question. If closing didn't, this method would wait for
    // ever.
    const plate = await this.askView<string>(give => (
      <ChoiceSheet
        chosen={shown}
        options={vehicles.map(({plateNumber}) => ({value: plateNumber, label: plateNumber}))}
        title="选择车辆"
        onChoose={give}
        onClose={give}
      />
    ));
    // Closed without a plate: the draft keeps the vehicle it had.
    if (!plate) return;
    // A second tap on the chosen one takes the choice back.
    const chosen = plate === shown ? undefined : vehicles.find(({plateNumber}) => plateNumber === plate);
    // Say plate A shows. Tapping A leaves an empty vehicle and no id; tapping B stores B's row and
    // B's id. The empty object stands for "none", whereas undefined means that the relation has
    // not arrived yet.
    this.draft.put({vehicle: chosen ?? {}, vehicleId: chosen?.vehicleId});
  };

  /**
   * The pictures are looked at only when the three fields are filled, so the user hears of an
   * empty field first.
   */
  private complete: Step = async run =>
    this.draft.isComplete(this.form, [
      ['name', '姓名', '司机姓名不能为空！'],
      ['mobile', '手机号码', '司机手机号码不能为空！'],
      ['idCardNo', '身份证号', '司机身份证号不能为空！'],
    ]) &&
    allArrived(
      run,
      this.proofs.map(({current}) => current),
    );

  /**
   * Handed over as a function, not as a finished request, so the draft and the pictures are read
   * when it is called and not when the button is pressed.
   */
  private application = () => {
    const {relationId = '', carrierId = ''} = this.params;
    const {name: carrierName, mobile: carrierMobile, vehicleId} = this.draft.values;
    // A group holds at most one picture, so the first is the one. A group without a picture, or
    // one that isn't mounted, gives an empty text.
    const [employmentVerificationUrl1, employmentVerificationUrl2] = this.proofs.map(
      ({current}) => current?.getImages()[0] ?? '',
    );
    return new ReqUpdateCteRelation({
      relationId,
      vehicleId,
      carrierMobile,
      carrierName,
      carrierId,
      employmentVerificationUrl1,
      employmentVerificationUrl2,
    }).request();
  };

  /**
   * The relation id makes the key, in the same form as in the driver list. Without a result the
   * page stays open with everything that was entered.
   */
  apply = async () => {
    const {relationId = ''} = this.params;
    const options = {asked: this.complete, refused: 'toast'} as const;
    const done = await submit(this, `relation ${relationId}`, this.application, options);
    if (done) finish(this, {sayIfAway: done.resultMsg});
  };

  render() {
    const {draft} = this;
    // Decides the kind of the apply button: "load" until the relation has arrived, "send" from
    // then on. An empty vehicle counts as arrived, because an object is truthy.
    const {vehicle} = draft.values;
    return (
      <PageFrame
        bottom={
          <ButtonRow
            actions={[
              {text: '放弃申请', outlined: true, onPress: () => this._goBack()},
              {action: vehicle ? 'send' : 'load', text: '确定申请', onPress: this.apply},
            ]}
          />
        }
        page={this}
        title="司机详情"
      >
        <FormScroll ref={this.form}>
          <SectionTitle title="关联司机信息" />
          <FormRow label="姓名" required="after">
            <FormInput {...draft.typed('name')} />
          </FormRow>
          <FormRow label="身份证号" required="after">
            <FormInput {...draft.typed('idCardNo')} />
          </FormRow>
          <FormRow label="手机号码" required="after">
            <FormInput keyboardType="phone-pad" {...draft.typed('mobile')} />
          </FormRow>
          <SectionTitle title="雇佣证明" />
          {proofTitles.map((title, place) => (
            <PictureGroup<string>
              key={title}
              max={1}
              ref={this.proofs[place]}
              style={PROOF}
              title={title}
              transformData={({url}) => url}
              transformUrl={http.imagUrl}
            />
          ))}
          <SectionTitle title="选择关联车辆(非必填)" />
          <VehicleNote />
          <FormRow label="车牌号码" onPress={this.chooseVehicle}>
            <FormValue value={vehicle?.plateNumber} />
          </FormRow>
          <VehicleRows vehicle={vehicle} />
        </FormScroll>
      </PageFrame>
    );
  }
}

const PROOF = {padding: 7, backgroundColor: colour.card};
