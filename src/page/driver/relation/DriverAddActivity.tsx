/*
 * An owner enters a driver's name, identity card number and mobile, may pick one of his vehicles,
 * and sends the driver in as his employee. What he types lives in a draft, and a press hands its
 * values to a run of steps: look the driver up, check the fields, create the relation, settle the
 * contract. Each step answers whether the run may go on. The new relation is kept on the page, so
 * a press after an unsettled contract doesn't create it a second time.
 */
import {createRef} from 'react';
import {View} from 'react-native';
import type {BaseResponse} from '../../../core/http/BaseResponse';
import type {PageList} from '../../../core/http/PageList';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {ButtonRow} from '../../widget/Card';
import {ChoiceGrid} from '../../widget/form/ChoiceGrid';
import {Draft} from '../../widget/form/Draft';
import {FormInput, FormRow} from '../../widget/form/FormRow';
import {type FormHandle, FormScroll} from '../../widget/form/FormScroll';
import {colour} from '../../widget/look';
import {askAgain} from '../../widget/page/askAgain';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {tellRefusal} from '../../widget/page/exchange';
import {finish} from '../../widget/page/finish';
import {PageFrame} from '../../widget/page/PageFrame';
import {Run, type Step} from '../../widget/page/Run';
import {tellUnsent} from '../../widget/page/unsent';
import {consentMissing, type Consents, CONTRACT, ContractSection, noConsents} from './ContractSection';
import {type CarOwnerVehicleBean, ReqAddDriver, ReqCarOwnerVehicleList} from './relationRequests';
import {SectionTitle, VehicleNote} from './relationRows';
import {contractOpeners, contractSettled, driverKnown} from './steps';

interface NewDriver {
  name: string;
  idCardNo: string;
  mobile: string;
  vehicleId?: string;
  consents: Consents;
}

const ADDED = '司机添加成功';

/**
 * The first text is about the contract, the second about the notice. The constant assertion fixes
 * them as a pair in that order.
 */
const MISSING_CONSENTS = [
  '不同意生成电子合同，将和车老板不能形成雇佣关系， 请确认是否勾选《同意生成电子合同》！',
  '不同意勾选合同须知，将和车老板不能形成雇佣关系， 请确认是否勾选《合同须知》！',
] as const;

/** Why the driver can't be added as he was entered, and where that stands. */
const faultOf = ({name, idCardNo, mobile, consents}: NewDriver): [row: string, fault: string] | undefined => {
  // The first fault found is the only one told, so the order here is the order in which the owner
  // hears of them: consents, name, identity card, mobile.
  const consent = consentMissing(consents, MISSING_CONSENTS);
  if (consent) return [CONTRACT, consent];
  if (!name) return ['姓名', '司机姓名不能为空！'];
  if (!idCardNo) return ['身份证号', '司机身份证号不能为空'];
  // One to 18 characters pass, digits or X in either case; a 19th character or a space fails.
  if (!/^[Xx0-9]{1,18}$/.test(idCardNo)) return ['身份证号', '身份证格式错误,请重新输入!'];
  // A 1 and ten more digits, so 11 in all. A country code in front or a space between the digits
  // fails.
  return /^1\d{10}$/.test(mobile) ? undefined : ['手机号码', '请输入正确的手机号码!'];
};

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    DriverAddActivity: {fromTag?: string};
  }
}

/** The owner of several vehicles employs a driver. */
export class DriverAddActivity extends BaseCommPage<{vehicles: CarOwnerVehicleBean[]}> {
  state: {vehicles: CarOwnerVehicleBean[]} = {vehicles: []};
  draft = new Draft<NewDriver>(this, {name: '', idCardNo: '', mobile: '', consents: noConsents});
  private readonly form = createRef<FormHandle>();
  /** Once the relation exists, a further press goes on at its contract. Another number is another driver. */
  private relation?: {relationId: string; mobile: string};

  componentDidMount() {
    super.componentDidMount();
    // A reply that is missing passes without a word, and a refusal is told but leaves the vehicles
    // as they were. A list without rows becomes an empty one, so render can map over it.
    const take = (reply?: BaseResponse<PageList<CarOwnerVehicleBean>>) => {
      if (reply?.isSuccess()) this.setState({vehicles: reply.data.rootArray ?? []});
      else if (reply) tellRefusal(this, reply, 'toast');
    };
    this.whenLeft(askAgain(new ReqCarOwnerVehicleList(), take, {}));
  }

  /**
   * The fault is shown at the row it names. With no form mounted the answer is false, so a fault
   * can't slip through to the request.
   */
  private complete: Step<NewDriver> = run => {
    const fault = faultOf(run.form);
    return !fault || (this.form.current?.refuse(...fault) ?? false);
  };

  /**
   * The relation is stored with the mobile from the run's own form, not from the draft, because
   * the owner may type on while the request is under way. Submit later compares that number with
   * the draft.
   */
  private added: Step<NewDriver> = async run => {
    const {name: carrierName, mobile: carrierMobile, idCardNo, vehicleId} = run.form;
    const request = new ReqAddDriver({carrierName, carrierMobile, idCardNo, vehicleId});
    const added = await run.submit(request, {refused: 'toast'});
    if (added) run.tellWhoIsAway(ADDED);
    if (added) this.relation = {relationId: added.relationId, mobile: carrierMobile};
    return Boolean(added);
  };

  /**
   * Needs the relation that was stored by the step before it or by an earlier press. If the
   * contract isn't settled the relation stays, and the next press starts from there.
   */
  private contracted: Step<NewDriver> = async run => {
    const {relationId = ''} = this.relation ?? {};
    // The form may stay open beneath the contract, so the owner hears now what was not submitted.
    const isTold = tellUnsent(this);
    const isSettled = await run.go([contractSettled({relationId, from: contractOpeners.newDriver})]);
    // When the owner has just been told what was not submitted, the success text is left out.
    if (isSettled) finish(this, {say: isTold ? undefined : ADDED});
    return isSettled;
  };

  /**
   * The mobile is demanded before the run starts, since the first step looks the driver up by it.
   * The other fields wait for the step that checks them all.
   */
  submit = () => {
    const {values} = this.draft;
    if (!this.draft.isComplete(this.form, [['mobile', '手机号码', '司机手机号码不能为空!']])) return;
    const known = driverKnown(
      {carrierMobile: values.mobile},
      {
        incomplete: '您即将与司机进行关联。该司机的会员资料还未完善，关联后请尽快联系司机完善资料',
      },
    );
    // On a first press there is no relation, so all four steps run. If the driver was added and
    // the mobile is unchanged, only the check and the contract follow; with another mobile it is
    // four steps again.
    const isAdded = this.relation?.mobile === values.mobile;
    const steps = isAdded
      ? [this.complete, this.contracted]
      : [known, this.complete, this.added, this.contracted];
    void Run.start(this as BaseCommPage, 'new driver', steps, values);
  };

  /**
   * The place is an index into the vehicles in state, which holds because the grid's options are
   * mapped from that list in the same order. Choosing the vehicle that is already chosen clears
   * it, as a vehicle is optional.
   */
  private chooseVehicle = (place: number) => {
    const {vehicleId} = this.state.vehicles[place];
    this.draft.put({vehicleId: vehicleId === this.draft.values.vehicleId ? '' : vehicleId});
  };

  render() {
    const {vehicles} = this.state;
    const {draft} = this;
    // The draft keeps the vehicle's id while the grid marks its choice by plate number, so render
    // looks the plate up. With nothing chosen the lookup gives undefined.
    const {vehicleId, consents} = draft.values;
    return (
      <PageFrame
        bottom={
          <ButtonRow
            actions={[
              {text: '放弃添加', outlined: true, onPress: () => this._goBack()},
              {text: '确认添加', onPress: this.submit},
            ]}
          />
        }
        clickRight={() =>
          void RouterUtils.skipRouter(RouterUrl.OnLineCallActivity, {customField6: '车老板添加司机'})
        }
        page={this}
        rightText="在线客服"
        title="添加司机"
      >
        <FormScroll ref={this.form}>
          <SectionTitle title="关联司机信息" />
          <FormRow label="姓名" required="after">
            <FormInput placeholder="请输入司机姓名" {...draft.typed('name')} />
          </FormRow>
          <FormRow label="身份证号" required="after">
            <FormInput placeholder="请输入司机身份证号" {...draft.typed('idCardNo')} />
          </FormRow>
          <FormRow label="手机号码" required="after">
            <FormInput keyboardType="phone-pad" placeholder="请输入司机手机号码" {...draft.typed('mobile')} />
          </FormRow>
          <ContractSection consents={consents} onChange={next => draft.put({consents: next})} />
          <SectionTitle title="选择关联车辆(非必填)" />
          <VehicleNote />
          <View style={VEHICLES}>
            <ChoiceGrid
              chosen={vehicles.find(each => each.vehicleId === vehicleId)?.plateNumber}
              options={vehicles.map(({plateNumber: label}) => ({label}))}
              onChoose={this.chooseVehicle}
            />
          </View>
        </FormScroll>
      </PageFrame>
    );
  }
}

/**
 * A constant below the class works because it is read only when render runs, after the module has
 * loaded.
 */
const VEHICLES = {backgroundColor: colour.card};
