/*
 * Links a driver to the vehicle owner he drives for, whose name and mobile come with the
 * navigation parameters. A press runs in order: consent to share the location, check of the
 * entries, creation of the relation, contract for an owner who is already registered, and face
 * recognition. The relation id and the owner as he was linked stay on the page, so after a later
 * step fails the next press leaves out the creation. Only an owner who is not registered needs an
 * identity card number from the driver.
 */
import {Method} from '../../../core/Method';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {showFace} from '../../certification/identity/showFace';
import {ButtonRow} from '../../widget/Card';
import {Draft} from '../../widget/form/Draft';
import {FormInput, FormRow} from '../../widget/form/FormRow';
import {FormScroll} from '../../widget/form/FormScroll';
import {Notice} from '../../widget/Notice';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';
import {Run, type Step} from '../../widget/page/Run';
import {consentMissing, type Consents, ContractSection, noConsents} from './ContractSection';
import {ReqAddCarrierBoss, ReqAddExitCarrierBoss, ReqFaceRecognitionForRelation} from './ownerRequests';
import {Settled, SectionTitle} from './relationRows';
import {contractOpeners, contractSettled} from './steps';

interface OwnerParams {
  name?: string;
  mobile?: string;
  /** "1": the owner is not registered yet, "2": he is. */
  flag?: string | number;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    RegisterAddCarOwnerActivity: OwnerParams;
  }
}

interface Owner {
  idCardNo: string;
  consents: Consents;
}

const LOCATION_NOTICE =
  '尊敬的用户，感谢您对栖木衡远（下称“我们”）的信任！为了向您提供在线货物运输交易服务，使您所在车队的车老板能够实时掌握货物运输情况，' +
  '我们将向您所在车队的车老板提供您的实时位置、轨迹信息。请您知悉，实时位置、轨迹信息可能构成您的敏感个人信息，' +
  '如您拒绝我们向您所在车队的车老板提供上述个人信息的，您将无法继续操作关联车老板！';

const MISSING_CONSENTS = [
  '请点击《同意生成电子合同》，否则无法成功与车老板形成雇佣关系',
  '不同意勾选合同须知，将和车老板不能形成雇佣关系， 请确认是否勾选《合同须知》！',
] as const;

/** The driver has a risk to see to before. */
const AT_RISK = 'MC300357';
/** The relation was there already. */
const EXISTS = 'MC300362';

/**
 * Worked out at each call, so it follows whoever is logged in. The user id in the key keeps one
 * driver's consent from counting for another.
 */
const consentKey = () => `cyzgz_one${Method.getLogin().userId}`;

/** Asks each driver once for his consent that the owner sees where he is. */
const locationShared: Step = async run => {
  // Only an agreement is stored. A driver who declined is asked again at his next press, and his
  // refusal ends this one.
  if (Method.getStringExtra(consentKey()) === '1') return true;
  const isAgreed = await run.ask({
    title: '个人信息共享告知同意书',
    msg: LOCATION_NOTICE,
    cancel: '不同意',
    ok: '我已充分理解并同意',
  });
  if (isAgreed) Method.putStringExtra(consentKey(), '1');
  return isAgreed;
};

/**
 * The page is opened without waiting for it, and the step counts as done at once.
 */
const successShown: Step = () => {
  void RouterUtils.skipRouter(RouterUrl.RegisterAddCarSuccessActivity);
  return true;
};

/** A driver links the owner for whom he drives. The host opens it with the owner already chosen. */
export class RegisterAddCarOwnerActivity extends BaseCommPage {
  params = this.getParams<OwnerParams>();
  /**
   * The flag may be a number or text, so 1 and "1" both mean a new owner. Anything else reads as
   * registered here, which is why submit rejects other flags before a run starts.
   */
  private isNew = String(this.params.flag) === '1';
  draft = new Draft<Owner>(this, {idCardNo: '', consents: noConsents});
  /** Once the relation exists, a further press goes on after that step. */
  private relationId = '';
  /** The owner as he was linked. That stays so, whatever the driver changes. */
  private linkedOwner?: Owner;

  entered() {
    return this.linkedOwner ?? this.draft.values;
  }

  /**
   * Gives the first fault, or undefined if there is none. Consents come first for both kinds of
   * owner. A registered one then needs only a name and a mobile; a new one needs a mobile of
   * exactly 11 characters, an identity card number that isn't blank, and a name.
   */
  private faultOf({idCardNo, consents}: Owner) {
    const {name, mobile = ''} = this.params;
    const consent = consentMissing(consents, MISSING_CONSENTS);
    if (consent) return consent;
    if (!this.isNew) {
      if (!name) return '车老板姓名不能为空!';
      return mobile ? undefined : '车老板注册号不能为空!';
    }
    if (!mobile) return '手机号码不能为空!';
    if (mobile.length !== 11) return '你输入手机号码有误,请确认后重新输入!';
    if (!idCardNo.trim()) return '请输入车老板身份证号码';
    return name ? undefined : '请输入车老板姓名';
  }

  private complete: Step<Owner> = run => {
    const fault = this.faultOf(run.form);
    if (fault) Method.showToast(fault);
    return !fault;
  };

  /**
   * Creates the relation with one of two requests, depending on whether the owner is new. True
   * means that the relation id and the linked owner are stored, which the contract and the face
   * recognition build on.
   */
  private linked: Step<Owner> = async run => {
    const {name: carrierBossName, mobile: carrierBossMobile} = this.params;
    const owner = {carrierBossName, carrierBossMobile};
    const reply = await run.send(
      this.isNew
        ? new ReqAddCarrierBoss({...owner, carrierBossIdCard: run.form.idCardNo.trim()})
        : new ReqAddExitCarrierBoss(owner),
    );
    if (!reply) return false;
    const code = reply.getCode();
    // For a registered owner an existing relation is as good as a new one, and its id is taken
    // from the reply. For a new owner the same code is a refusal and its message is shown.
    if (reply.isSuccess() || (code === EXISTS && !this.isNew)) {
      this.relationId = reply.data?.relationId ?? '';
      this.linkedOwner = run.form;
      return true;
    }
    // From here on the answer is false in any case. Even when the driver goes off to clear the
    // risk, he has to press again afterwards.
    const msg = reply.getMsg();
    if (code !== AT_RISK) Method.showToast(msg);
    else if (await run.ask({title: '温馨提示', msg, cancel: '取消', ok: '解除风险'})) {
      void RouterUtils.skipRouter(RouterUrl.UserAuthentRouter);
    }
    return false;
  };

  /**
   * For a new owner this is true at once and no contract opens; the run goes straight on to the
   * face recognition.
   */
  private contracted: Step<Owner> = async run =>
    this.isNew || run.go([contractSettled({relationId: this.relationId, from: contractOpeners.driver})]);

  private faceShown: Step<Owner> = async run => {
    // The linked owner holds the number that was sent, the draft the one on screen now. If the
    // driver has changed it since, he is told that the change did not go out, and the run
    // continues with the relation as it is.
    const isSent = this.linkedOwner?.idCardNo === this.draft.values.idCardNo;
    if (!isSent) Method.showToast('车老板已关联，之后修改的身份证号未提交');
    // Even without an order number the service decides.
    const orderNo = await showFace(run, {mayLackOrder: true});
    // Only undefined ends the step here; an empty order number still goes to the service.
    if (orderNo === undefined) return false;
    const {relationId} = this;
    const reply = await run.send(new ReqFaceRecognitionForRelation({orderNo, relationId}));
    if (!reply) return false;
    // The user may come back to the form from there, and press again.
    if (reply.isSuccess()) return run.accept('添加成功', [successShown]);
    // The failure page gets the relation id, and the relation is kept here too, so the next press
    // begins again without linking the owner twice.
    void RouterUtils.skipRouter(RouterUrl.AddBossFaceFailActivity, {jumpType: '0', relationId});
    return false;
  };

  submit = () => {
    if (!['1', '2'].includes(String(this.params.flag))) {
      this._showMsgDialog('车老板信息有误，请返回后重新选择');
      return;
    }
    // A first press has five steps. Once a relation id is stored the linking drops out and four
    // remain; the location consent and the check of the entries are gone through again.
    const linked = this.relationId ? [] : [this.linked];
    const steps = [locationShared, this.complete, ...linked, this.contracted, this.faceShown];
    void Run.start(this as BaseCommPage, `owner ${this.params.mobile}`, steps, this.draft.values);
  };

  render() {
    // Both are shown for the driver to compare and can't be edited here. Without a mobile its row
    // is left out.
    const {name, mobile} = this.params;
    const {draft} = this;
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
        page={this}
        title="添加车老板"
      >
        <FormScroll>
          <Notice text={name && `请核对车老板 ${name} 的信息后，再确认`} />
          <SectionTitle title="填写车老板信息" />
          <Settled asInput required label="姓名" value={name} />
          {this.isNew && (
            <FormRow label="身份证号" required="after">
              <FormInput {...draft.typed('idCardNo')} />
            </FormRow>
          )}
          {mobile ? <Settled required label="车老板注册号" value={mobile} /> : null}
          <ContractSection
            consents={draft.values.consents}
            link="合同详细"
            note="添加车老板将和车老板生成电子雇佣合同，请确认是否同意生成电子合同。"
            onChange={consents => draft.put({consents})}
          />
        </FormScroll>
      </PageFrame>
    );
  }
}
