/*
 * Runs one application form for three kinds of order: normal ones, TMS orders and carpools. The
 * navigation parameters settle the kind once, and the flags made from them choose the request for
 * the config, the form items shown, the checks and the request that sends the application. Inside
 * the form, isStop steers the rest: '1' cancels the order, '0' asks only for a fee or the deposit,
 * and '' means that the user has yet to choose. Items report their changes through this.change,
 * and the amounts and limits come from the helpers in compensation.
 */
import {Method} from '../../../core/Method';
import {TextUtils} from '../../../core/utils/TextUtils';
import {amount, isWhole} from '../../../core/utils/NumUtil';
import {BottomButton} from '../../widget/BottomButton';
import {FormTextBox} from '../../widget/form/FormRow';
import {FormScroll} from '../../widget/form/FormScroll';
import {PageFrame} from '../../widget/page/PageFrame';
import {callParty} from '../call/callParty';
import {EBreachUserName} from '../EBreachUserName';
import {mayCancel} from '../mayCancel';
import {refuseWithoutRefund} from '../RefundRow';
import {
  addBreachBatch,
  addBreachFor,
  beforeSubmitBreach,
  submitBreach,
  toBreachAddFor,
} from './applyRequests';
import {type BreachForm, isDescribed, withoutHidden} from './BreachForm';
import {type Application, BreachFormPage, PAGE_ID} from './BreachFormPage';
import type {ChosenReason} from './ChooseReasonModal';
import {hasDeposit, isFreeDingjin, isXJ, isSettled, mostCompensation} from './compensation';
import {mayRefund} from './fee';
import {FormItemDownpayment} from './FormItemDownpayment';
import {FormItemPayback} from './FormItemPayback';
import {notBeingChanged, notHandledYet, protectionMayEnd, sent} from './generalSteps';
import {FormItemCancelOrder, FormItemCancelOrderTMS, noReason} from './typeItems';

interface ApplicationParams {
  orderId?: string;
  /** Only of a TMS order, which it stands for. */
  sourceId?: string;
  consignorUserId?: string;
  isTMS?: unknown;
  /** A carpool is cancelled. */
  isZeroAssume?: unknown;
  isZeroAssumeChild?: unknown;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    BreachStartAfter30Mins: ApplicationParams;
  }
}

/** Cancels a waybill, asks for a fee, or for the deposit of a TMS order. */
export class BreachStartAfter30Mins extends BreachFormPage {
  /**
   * The fields below read this one while the object is being built, and initialisers run from top
   * to bottom, so it has to stay first.
   */
  private readonly params = this.getParams<ApplicationParams>();
  /**
   * A source order takes precedence over the order that stands for it: with sourceId 'S1' and
   * orderId 'T9' the page works on 'S1'. Because || is used, an empty sourceId falls through to
   * orderId as well.
   */
  readonly orderId = this.params.sourceId || this.params.orderId || '';
  /**
   * A sourceId is enough to make it a TMS order, even when isTMS was not passed.
   */
  private readonly isTMS = Boolean(this.params.isTMS || this.params.sourceId);
  private readonly isCarpool = Boolean(this.params.isZeroAssume);
  private readonly isCarpoolChild = Boolean(this.params.isZeroAssumeChild);
  /** Only such an order asks for its type, for who pays, and for the protections. */
  private readonly isNormal = !this.isTMS && !this.isCarpool;

  /**
   * Carpool is tested before TMS here and in postAddViolate alike. An order flagged as both is
   * thus asked about and sent as a carpool; keep the two in step.
   */
  protected askConfig() {
    const {orderId} = this;
    if (this.isCarpool) return beforeSubmitBreach({orderId, carpoolList: '1'});
    const {consignorUserId} = this.params;
    return this.isTMS ? toBreachAddFor({orderId, consignorUserId}) : beforeSubmitBreach({orderId});
  }

  protected begin(config: EBreachUserName): BreachForm {
    // An unsettled order starts as a cancellation ('1'). A settled one starts as '0', except a TMS
    // order with a free deposit, which starts as '' so that checkForm refuses it until a type is
    // chosen.
    const {modeType, orderSource, person} = config;
    // Without a deposit a settled TMS order can only be cancelled, which the user must choose himself.
    const isStop = !isSettled(config) ? '1' : this.isTMS && isFreeDingjin(config) ? '' : '0';
    return {
      ...(this.isTMS && noReason),
      orderId: this.orderId,
      modeType,
      orderSource,
      isStop,
      // Where the deposit goes back, nobody pays for anything.
      isPayback: isSettled(config) && !this.isTMS ? '1' : '0',
      breachMoney: isXJ(config) ? '0' : '',
      ...(this.isCarpool && {lessThanCarloadFlag: '1'}),
      ...(this.isTMS && {consignorUserId: this.params.consignorUserId}),
      ...(this.isNormal &&
        amount(person?.personalAccidentPolicyMoney) > 0 && {
          cancelPersonalInsuranceFlag: TextUtils.equals(person?.canRefundFlag, '1') ? '' : '0',
        }),
    };
  }

  /**
   * A blank isStop counts as a cancellation here, so a TMS order whose type is still open already
   * offers the cancellation reasons. Only '0' switches to the deposit reasons of a TMS order or
   * the negotiated ones of other orders.
   */
  protected reasonGroups(config: EBreachUserName) {
    const isCancelled = this.draft.values.isStop !== '0';
    const [byShipper, byCarrier] = isCancelled
      ? [config.type, config.typeOwner]
      : this.isTMS
        ? [config.typeDeposit, config.typeOwnerDeposit]
        : [config.typeNegotiate, config.typeOwnerNegotiate];
    // A carpool is cancelled for the carrier's reasons alone, and so is an order for which the platform chose him.
    const isOwnFault = isCancelled && (this.isCarpool || config.isPlatformSelected());
    // Both groups stay in the list even when the shipper's is emptied. An empty group adds no
    // choices to the sheet, and so no heading either.
    return [
      {side: '1', title: '货主原因', reasons: isOwnFault ? [] : byShipper},
      {side: '2', title: '承运方原因', reasons: byCarrier},
    ];
  }

  protected reasonTitle = this.isTMS ? '请选择退订金原因' : '请选择违约原因';

  /**
   * The side of the reason decides who is named as being in breach: the person from the config for
   * '1', otherwise the user who is logged in. The reason's memo becomes the amount and replaces
   * one typed before, or clears it when there is no memo.
   */
  protected takeReason({side, reason}: ChosenReason, config: EBreachUserName) {
    const {breachUserId, breachUserName, breachType} = config.person ?? {};
    const {userId, memberName, userType} = Method.getLogin();
    this.draft.put({
      breachType: side,
      breachTypeId: reason.id,
      breachTypeName: reason.value,
      breachMoney: isXJ(config) ? '0' : reason.memo || '',
      ...(side === '1'
        ? {breachUserId, breachUserName, breachUserType: breachType}
        : {breachUserId: userId, breachUserName: memberName, breachUserType: userType}),
    });
  }

  /**
   * Each check follows what the form shows for this kind of order, since refusing over a row that
   * is not on the screen would leave the user stuck. The first failure ends the method.
   */
  protected checkForm(form: BreachForm, config: EBreachUserName) {
    const refuse = (label: string, message: string) => this.form.current?.refuse(label, message);
    if ((this.isNormal || this.isTMS) && !form.isStop) return refuse('申请类型', '请选择【申请类型】');
    // This is the same condition under which FormItemDownpayment appears with its choice of
    // direction. If one changes, the other must too.
    if (hasDeposit(config) && !isFreeDingjin(config) && !form.depositFlowDirection) {
      return refuse('订金流向', '请选择订金流向');
    }
    if (!form.breachType) return refuse('申请原因', '请选择申请原因');
    const money = String(form.breachMoney ?? '');
    // The limit depends on the chosen reason. An amount of 600 is over the usual 500 and is
    // refused, but it lies within the 2000 allowed for 压车费 on an unsettled order whose modeType is
    // '0'.
    const most = mostCompensation(config, form);
    const isPayable = isWhole(money) && Number(money) > 0 && Number(money) <= most;
    if (form.isPayback === '1' && !isXJ(config) && !isPayable) {
      return refuse(form.breachType === '1' ? '货主支付您' : '您支付货主', `请输入1-${most}整数`);
    }
    // Only for a cancellation does the form show that choice.
    const isAsked = this.isNormal && form.isStop === '1' && mayRefund(config);
    if (isAsked && !form.cancelPersonalInsuranceFlag) {
      return refuseWithoutRefund(this.form.current);
    }
    return true;
  }

  protected steps({isStop}: BreachForm) {
    // mayCancel matters only when the waybill is really cancelled. For a mere fee or deposit the
    // list starts with notHandledYet.
    const cancels = isStop === '1' ? [mayCancel(this.orderId, 'host')] : [];
    return [...cancels, notHandledYet, notBeingChanged, protectionMayEnd, sent];
  }

  /**
   * Later entries win: withoutHidden overrides the form's own values, and the fields named after
   * it override both. Moving the spreads down would let stale form values replace the amounts set
   * here.
   */
  postAddViolate({config, form, fileIds}: Application) {
    const {depositAmount, depositType, canRefundFlag, breachPolicyMoney, freightLossPolicyMoney} =
      config.person ?? {};
    // Protection fees belong to the cancellation of a normal order that is not a carpool's child.
    // In every other case '0' is sent for both, whatever the config holds.
    const hasFees = form.isStop === '1' && this.isNormal && !this.isCarpoolChild;
    const post = this.isCarpool ? addBreachBatch : this.isTMS ? addBreachFor : submitBreach;
    return post({
      ...form,
      ...withoutHidden(form),
      fileIds,
      depositAmount,
      depositType,
      breachMoney: isXJ(config) ? '0' : form.breachMoney,
      breachPolicyMoney: hasFees ? breachPolicyMoney : '0',
      freightLossPolicyMoney: hasFees ? freightLossPolicyMoney : '0',
      canRefundFlag,
    });
  }

  /** Once he has paid, the user finds there how things stand. */
  showApplications = () => {
    const {sourceId, consignorUserId} = this.params;
    // The preference is the reverse of the orderId field: the list gets the order from the
    // parameters first, and the source order travels separately as sourceId. With 'T9' and 'S1' it
    // receives both, not 'S1' twice.
    const orderId = this.params.orderId || this.orderId;
    this._openPageExit2('OrderViolateListPage', {orderId, sourceId, consignorUserId});
  };

  private call = () => {
    const {breachUserMobile: consultMobile, breachUserName: consultName} = this.state.config?.person ?? {};
    void callParty(
      this,
      {orderId: this.orderId, consultType: 5, consultMobile, consultName},
      {disableEditPhone: true, isNew: true},
    );
  };

  render() {
    // Until the config arrives an empty one takes its place, so the form items can read its fields
    // without checking for undefined.
    const {config = new EBreachUserName()} = this.state;
    const {values: form} = this.draft;
    // The button in the header needs a number to call, so it stays away until the config has
    // brought one, and on orders that are not TMS.
    const canCall = this.isTMS && Boolean(config.person?.breachUserMobile);
    const item = {config, form, onChange: this.change};
    return (
      <PageFrame
        bottom={<BottomButton text="确认提交" onPress={this.submit} />}
        clickRight={canCall ? this.call : undefined}
        page={this}
        pageId={PAGE_ID}
        rightText={canCall ? '联系货主' : undefined}
        title={this.isCarpool ? '取消拼车单' : '发起申请'}
      >
        <FormScroll ref={this.form}>
          {this.isTMS && <FormItemCancelOrderTMS {...item} />}
          {this.isNormal && <FormItemCancelOrder {...item} />}
          {this.reasonRow()}
          {isDescribed(form) && (
            <FormTextBox
              label="原因描述"
              maxLength={200}
              placeholder="请填写原因描述"
              text={form.reasonDescription}
              onChangeText={this.draft.typed('reasonDescription').onChangeText}
            />
          )}
          {hasDeposit(config) && <FormItemDownpayment {...item} />}
          {this.isNormal && <FormItemPayback {...item} isCarpoolChild={this.isCarpoolChild} />}
          {this.proofs('请填写原因')}
        </FormScroll>
      </PageFrame>
    );
  }
}
