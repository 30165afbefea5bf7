/*
 * Shows one examination order and lets the carrier confirm or refuse it. The page loads the order
 * by the ids in its item parameter, keeps it in state, and offers two buttons while it awaits an
 * answer. A button hands steps to Run: a refusal is asked about once more, then the answer goes
 * out, and on success the page closes. If the answer fails, the order is loaded afresh. With
 * onlyView the item is shown as it came, without a request or buttons.
 */
import {ScrollView} from 'react-native';
import {Method} from '../../../core/Method';
import {TextUtils} from '../../../core/utils/TextUtils';
import {ButtonRow} from '../../widget/Card';
import {colour} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {leave, load, quiet} from '../../widget/page/exchange';
import {loadAnyway} from '../../widget/page/loadAnyway';
import {PageFrame} from '../../widget/page/PageFrame';
import {Run, type Step} from '../../widget/page/Run';
import {Section} from '../../widget/Section';
import {tellListsIfLeft} from '../lateAnswer';
import {awaitsAnswer, type ExaminationOrderInfo, examinationStates} from './examinationOrder';
import {
  agreeVipCapacityOrderKaohe,
  refuseVipCapacityOrderKaohe,
  SelectKaoheReceiptDetail,
} from './receiptRequests';
import {EXAMINATION, REFUSED_TAB, signedReceiptTabs} from './signedReceiptTabs';

interface SignedReceiptData {
  item?: ExaminationOrderInfo;
  /** An earlier version of the order: it is shown as it is. */
  onlyView?: boolean;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    SignedReceiptDetail: SignedReceiptData;
  }
}

type AnswerStep = Step<ExaminationOrderInfo, SignedReceiptDetail>;

const surelyRefused: AnswerStep = run =>
  run.ask({msg: '请再次确认是否拒绝考核单', cancel: '取消', ok: '确认拒绝'});

/**
 * Builds the step that sends an answer; `then` runs only if it was accepted. The form is the whole
 * loaded order, so fields that the page does not show go back to the service too.
 */
const answered =
  (answer: typeof agreeVipCapacityOrderKaohe, then = () => {}): AnswerStep =>
  async run => {
    const done = await run.submit(() => answer(run.form), {refused: 'toast'});
    // This stands before the check of the result, so a list to which the user has already gone
    // back loads again after a failed answer as well.
    tellListsIfLeft(run.page);
    if (!done) {
      // The dispatcher may have changed or withdrawn it meanwhile.
      void run.page.refresh();
      return false;
    }
    Method.showToast(done.resultMsg);
    // It runs before the page closes, so the list is already set to the refused orders when the
    // user gets back to it.
    then();
    return run.accept('', [closed]);
  };

const closed: AnswerStep = run => {
  leave(run.page);
  return true;
};

/** The list to which the user goes back shows him what he has refused. */
const showRefused = () => signedReceiptTabs.showState(EXAMINATION, REFUSED_TAB);

/** Words for a code that stands for one thing, and otherwise for another. */
const eitherOf = (code: unknown, one: string, is: string, other: string) => {
  // Without this check a missing code would read as the other kind: for examineType, '' would show
  // 加款.
  if (TextUtils.isEmpty(code)) return '';
  return TextUtils.equals(code, one) ? is : other;
};

/** An examination order, which the carrier confirms or refuses. */
export class SignedReceiptDetail extends BaseCommPage<{order: ExaminationOrderInfo}> {
  params = this.getParams<SignedReceiptData>();
  /**
   * Fields are set from top to bottom, so params must stay above this line. Without onlyView the
   * order starts empty, even if the list passed an item, and is filled when the reply comes.
   */
  state = {order: (this.params.onlyView && this.params.item) || {}};

  async componentDidMount() {
    super.componentDidMount();
    if (!this.params.onlyView) this.take(await loadAnyway(this, this.question(), {refused: 'toast'}));
  }

  async refresh() {
    this.take(await load(this, this.question(), quiet));
  }

  private question() {
    const {examinationOrderNumber = '', carrierCustomerId = '', carrierUserId = ''} = this.params.item ?? {};
    return new SelectKaoheReceiptDetail({examinationOrderNumber, carrierCustomerId, carrierUserId});
  }

  /**
   * A missing reply, or one without an order, leaves the shown order as it was, so a failed
   * refresh does not empty the page.
   */
  private take(found?: {examinationDto?: ExaminationOrderInfo}) {
    if (found?.examinationDto) this.setState({order: found.examinationDto});
  }

  private answer = (...steps: AnswerStep[]) => {
    const {order} = this.state;
    return Run.start(this, `examination order ${order.examinationOrderNumber}`, steps, order);
  };

  render() {
    const order: ExaminationOrderInfo = this.state.order;
    const {orderStatus, modifyReason} = order;
    const mayAnswer = !this.params.onlyView && awaitsAnswer(order);
    return (
      <PageFrame
        bottom={
          mayAnswer && (
            <ButtonRow
              actions={[
                {
                  text: '拒绝',
                  outlined: true,
                  onPress: () =>
                    this.answer(surelyRefused, answered(refuseVipCapacityOrderKaohe, showRefused)),
                },
                {text: '确定', onPress: () => this.answer(answered(agreeVipCapacityOrderKaohe))},
              ]}
            />
          )
        }
        page={this}
        title="考核单详情"
      >
        <ScrollView>
          <Section
            rows={[
              {label: '考核日期', value1: order.examineDate},
              {label: '考核形式', value1: eitherOf(order.examineType, '1', '扣款', '加款')},
              {label: '考核金额（元）', value1: order.examineAmount, color: colour.refused},
              {label: '考核原因', value1: order.examineReason},
            ]}
            state={examinationStates[String(orderStatus)]}
            title="考核信息"
          />
          <Section
            rows={[
              {label: '车牌号', value1: order.plateNumber},
              {label: '签约类型', value1: eitherOf(order.carrierType, '2', '司机', '物流企业')},
              {label: '承运方名称', value1: order.carrierName},
              {label: '联系方式', value1: order.contact},
              {label: '调度姓名', value1: order.dispatcher},
              {label: '联系方式', value1: order.dispatcherContact},
            ]}
            title="签约信息"
          />
          {!TextUtils.equals(orderStatus, 1) && modifyReason ? (
            <Section rows={[{label: '修改原因', value1: modifyReason}]} title="修改原因" />
          ) : null}
        </ScrollView>
      </PageFrame>
    );
  }
}
