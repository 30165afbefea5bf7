/*
 * Loads one application, shows it, and offers the buttons that its state allows. The loaded breach
 * and the refund choice are the shared state: the content reads them, and each action hands them
 * to a run of steps. Agreeing, submitting and decisions on TMS orders start such a run directly,
 * while refusing other orders and retracting first open a sheet that asks for a reason. In each
 * run upToDate stands directly before the step that carries out the action, so keep that order
 * when adding steps.
 */
import {createRef} from 'react';
import {LanguageType} from '../../../core/language/LanguageType';
import {onEvent} from '../../../core/tracking/Tracking';
import {ButtonRow} from '../../widget/Card';
import {holdTo} from '../../widget/form/firstSteps';
import type {FormHandle} from '../../widget/form/FormScroll';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {load} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {Run} from '../../widget/page/Run';
import {breachKey} from '../breachStates';
import {callParty} from '../call/callParty';
import {mayCancel} from '../mayCancel';
import {refuseWithoutRefund} from '../RefundRow';
import type {Retraction} from '../retraction';
import {RetractSheet} from '../RetractSheet';
import {BreachContent} from './BreachContent';
import {
  type BreachStep,
  decideBreach,
  decideBreachFor,
  retracted,
  submitted,
  sumsConfirmed,
  upToDate,
} from './decisions';
import {type Decision, ReqQueryBreachApplyDetail} from './detailRequests';
import {asksRefund} from './liability';
import {RejectSheet} from './RejectSheet';
import type {RspQueryBreachApplyDetail} from './RspQueryBreachApplyDetail';

interface BreachParams {
  breachApplyId?: string;
  orderId?: string;
}

interface BreachState {
  breach?: RspQueryBreachApplyDetail;
  /** What becomes of the driver's protection; '' until the user has chosen. */
  refund: string;
}

/**
 * Merges the parameters of this screen into the shared ScreenData type, so that they are known
 * there under the screen's name.
 */
declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    OrderViolateDetailApplyingPage: BreachParams;
  }
}

/** One application for a breach, and what the user can do about it. */
export class OrderViolateDetailApplyingPage extends BaseCommPage<BreachState> {
  private readonly params = this.getParams<BreachParams>();
  private readonly form = createRef<FormHandle>();
  state: BreachState = {refund: ''};

  componentDidMount() {
    super.componentDidMount();
    void this.queryBreachContractDetail();
  }

  private async queryBreachContractDetail() {
    const breach = await load(this, this.detailRequest(), {refused: 'toast'});
    if (breach) this.show(breach);
  }

  detailRequest() {
    const {breachApplyId, orderId} = this.params;
    return new ReqQueryBreachApplyDetail({breachApplyId, orderId});
  }

  show(breach: RspQueryBreachApplyDetail) {
    // Showing an application resets the choice. If the protection can be given back, the flag from
    // the reply is taken, and '' leaves the question open, so agreeing may be held up until the
    // user chooses. Otherwise it is "0", kept, and there is nothing to ask.
    this.setState({breach, refund: breach.canRefundFlag === '1' ? breach.cancelPersonalInsuranceFlag : '0'});
  }

  /** Runs the steps for the application as it is shown. Nothing is sent once the user has changed what `standing` reads. */
  private run(steps: BreachStep[], standing: () => unknown = () => this.state.refund) {
    const {breach, refund} = this.state;
    if (!breach) return Promise.resolve(false);
    const key = breachKey(breach.breachApplyId);
    // The breach and the refund are read once, at the start, and the steps get these values even
    // if the state changes meanwhile. holdTo comes first so that it knows what `standing` gives
    // before the other steps begin.
    return Run.start(this, key, [holdTo(standing), ...steps], {breach, refund});
  }

  /** Sends something from a sheet. True: the sheet has nothing more to ask. */
  private async runFromSheet(step: BreachStep, standing: () => unknown) {
    const {breach} = this.state;
    // The comparison is by identity: if another breach object has been put into the state during
    // the run, the sheet belongs to an application that is no longer shown, and it closes although
    // the run didn't succeed.
    return (await this.run([upToDate, step], standing)) || this.state.breach !== breach;
  }

  private queryDecideBreach = (decide: Decision) => {
    const {breach, refund} = this.state;
    if (!breach) return;
    // Comes before the branches, so a missing choice stops the agreement for TMS orders too.
    // Refusing doesn't need the choice.
    if (decide === '1' && asksRefund(breach) && !refund) {
      refuseWithoutRefund(this.form.current);
    } else if (breach.isTMS()) {
      // TMS orders take both decisions this way, so a refusal opens no sheet here.
      void this.run([upToDate, decideBreachFor(decide)]);
    } else if (decide === '1') {
      const orderId = breach.orderId || this.params.orderId;
      // The check from mayCancel is added only if agreeing cancels the waybill. The order number
      // falls back to the one the page was opened with, in case the reply has none.
      const cancels = breach.isStop === '1' ? [mayCancel(orderId)] : [];
      void this.run([...cancels, sumsConfirmed, upToDate, decideBreach({decide})]);
    } else {
      this.showRejectReasonSheet();
    }
  };

  private showRejectReasonSheet() {
    // `standing` comes from the sheet and replaces the default, which would watch the refund
    // choice instead of the typed reason. The promised boolean tells the sheet whether to close.
    const reject = (rejectReason: string, standing: () => unknown) =>
      this.runFromSheet(decideBreach({decide: '2', rejectReason}), standing);
    void this.askView(close => <RejectSheet onClose={() => close()} onConfirm={reject} />);
  }

  private queryRetractBreachApply = () => {
    onEvent({pageId: 'fqsqxq', tableId: 'fqsqxq_click01'});
    const retract = (reason: Retraction, standing: () => unknown) =>
      this.runFromSheet(retracted(reason), standing);
    void this.askView(close => <RetractSheet onClose={() => close()} onConfirm={retract} />);
  };

  private querySubmitBreachApply = () => this.run([upToDate, submitted]);

  private call = () => {
    // The breach is there for certain, because render hands out this handler only when canCall
    // holds, which needs a loaded breach. A new use of it has to keep to that.
    const {orderId, consignorMobile, consignorUserName} = this.state.breach!;
    void callParty(
      this,
      {orderId, consultType: 4, consultMobile: consignorMobile, consultName: consignorUserName},
      {disableEditPhone: true},
    );
  };

  render() {
    const {breach, refund} = this.state;
    const canCall = breach?.isTMS() && breach.consignorMobile !== '';
    return (
      <PageFrame
        bottom={breach && this.renderButton(breach)}
        clickRight={canCall ? this.call : undefined}
        page={this}
        rightText={canCall ? '联系货主' : undefined}
        title="申请详情"
      >
        {breach && (
          <BreachContent
            breach={breach}
            form={this.form}
            refund={refund}
            onRefund={flag => this.setState({refund: flag})}
          />
        )}
      </PageFrame>
    );
  }

  private renderButton(breach: RspQueryBreachApplyDetail) {
    const canSubmit = breach.state === '8';
    const canDecide = breach.isDecidable();
    // Agreeing is offered for each decidable application, but refusing only in state "3" and
    // unless breachApplyType is "1". In state "3" with retraction allowed and an empty
    // breachApplyType there are three buttons: retract and refuse outlined, agree filled. Retract
    // is filled only when neither submitting nor agreeing stands beside it.
    const actions = [
      breach.haveAllowedRetract === '1' && {
        text: LanguageType.getTxt('撤回申请'),
        outlined: canSubmit || canDecide,
        onPress: this.queryRetractBreachApply,
      },
      canSubmit && {text: '提交申请', onPress: this.querySubmitBreachApply},
      breach.isHandel() &&
        breach.breachApplyType !== '1' && {
          text: '拒绝',
          outlined: true,
          onPress: () => this.queryDecideBreach('2'),
        },
      canDecide && {text: '同意', onPress: () => this.queryDecideBreach('1')},
    ];
    // If no action applies, the result is false and the frame gets no row of buttons.
    return actions.some(Boolean) && <ButtonRow actions={actions} />;
  }
}
