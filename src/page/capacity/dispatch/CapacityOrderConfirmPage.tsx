/*
 * Lets a carrier agree to or refuse a dispatch order that is loaded on opening. A button starts a
 * run of steps with the loaded order as its form: a refusal is first confirmed, then either
 * decision goes through the same step, decided, which differs just by the request, the toast and
 * the codes given to it. The reply then closes the screen, leads to the latest state of the order,
 * or explains the refusal and leaves the screen open for another try. The host's list is refreshed
 * wherever it may no longer hold.
 */
import {LanguageType} from '../../../core/language/LanguageType';
import {Method} from '../../../core/Method';
import {ButtonRow} from '../../widget/Card';
import {isShown, leave, load} from '../../widget/page/exchange';
import {Run, type Step} from '../../widget/page/Run';
import {tellListsIfLeft} from '../lateAnswer';
import {CHANGED, type DispatchOrder, isEmptyTrip, isLoadedTrip, NEW} from './dispatchOrder';
import {type DispatchOrderData, DispatchOrderPage} from './DispatchOrderPage';
import {
  ReqAgreeVipCapacityOrder,
  ReqQueryVipCapacityOrderNdDealDetail,
  ReqRefuseVipCapacityOrder,
} from './dispatchRequests';

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    CapacityOrderConfirmPage: DispatchOrderData;
  }
}

type DecisionStep = Step<DispatchOrder, CapacityOrderConfirmPage>;

/** The order was changed or decided meanwhile. */
const OUTDATED = '0014';

const agreement = {
  Request: ReqAgreeVipCapacityOrder,
  done: '派车单已同意',
  /** Whether the host's list no longer holds after a refusal with that code. */
  outdatesList: (code: string) => code !== '4014',
};

const refusal: typeof agreement = {
  Request: ReqRefuseVipCapacityOrder,
  done: '派车单已拒绝',
  // After a failed refusal 4014 and 4011 outdate the list; after a failed agreement each code but
  // 4014 does.
  outdatesList: code => ['4014', '4011'].includes(code),
};

const surelyRefused: DecisionStep = run =>
  run.ask({
    title: '温馨提示',
    msg: '请再次核实是否拒绝该派车单？',
    cancel: '返回看看',
    ok: '确认拒绝',
  });

const decided =
  ({Request, done, outdatesList}: typeof agreement): DecisionStep =>
  async run => {
    const {dispatchOrderNumber} = run.page.params;
    // The id, version and time go back just as they were loaded, so they name the state of the
    // order that the user saw.
    const {id, lastUptTime, version} = run.form;
    const reply = await run.send(new Request({dispatchOrderNumber, id, lastUptTime, version}));
    tellListsIfLeft(run.page);
    // A lost answer counts here as well, because the decision may have gone through.
    if (!reply || reply.isSuccess()) Method.refreshOrderList();
    if (!reply) return false;
    if (reply.isSuccess()) return run.accept(done, [closed(done)]);

    // Made text, since the codes below are compared strictly with strings.
    const code = String(reply.getCode());
    const told = {title: '温馨提示', msg: reply.getMsg()};
    // Returns before outdatesList is asked, as showLatest does its own refresh.
    if (code === OUTDATED) return run.refuse({...told, ok: '刷新', onOk: run.page.showLatest});
    if (outdatesList(code)) Method.refreshOrderList();
    return run.refuse({...told, ok: '我知道了'});
  };

const closed =
  (told: string): DecisionStep =>
  run => {
    // A user who has moved to another screen gets no toast from here, but the screen is left all
    // the same.
    if (isShown(run.page)) Method.showToast(told);
    leave(run.page);
    return true;
  };

/** A dispatch order that the carrier agrees to or refuses. */
export class CapacityOrderConfirmPage extends DispatchOrderPage {
  protected async findOrder() {
    const {dispatchOrderNumber} = this.params;
    // orderIn tells the user when the reply holds no order; then the state stays empty and there
    // are no buttons.
    return this.orderIn(await load(this, new ReqQueryVipCapacityOrderNdDealDetail({dispatchOrderNumber})));
  }

  /** In the place of the order as it was loaded here. */
  showLatest = () => {
    const {dispatchOrderNumber} = this.params;
    this._openPageExit2('WaybillCapacityOrderDetailPage', {dispatchOrderNumber, id: this.state.order?.id});
    Method.refreshOrderList();
  };

  /**
   * The first step that yields false ends the run, so a cancelled question never reaches the
   * request.
   */
  private decide = (...steps: DecisionStep[]) =>
    Run.start(this, `dispatch order ${this.params.dispatchOrderNumber}`, steps, this.state.order);

  /**
   * Drops the navigation button that the base class puts under the order.
   */
  protected renderEnd() {
    return null;
  }

  protected renderButtons() {
    const {order} = this.state;
    if (!order) return null;
    const isNew = isLoadedTrip(order) && order.orderState === NEW;
    // An empty trip can be refused in whatever state it is, a loaded one just when it was changed.
    // A loaded trip in another state, or another task type, gets no buttons at all.
    const mayRefuse = isEmptyTrip(order) || (isLoadedTrip(order) && order.orderState === CHANGED);
    if (!isNew && !mayRefuse) return null;
    return (
      <ButtonRow
        actions={[
          isNew && {
            text: LanguageType.getTxt('暂不处理'),
            outlined: true,
            // Puts the decision off: nothing is sent, and the order stays as it is.
            onPress: () => this._goBack(),
          },
          mayRefuse && {
            text: LanguageType.getTxt('拒绝'),
            outlined: true,
            onPress: () => this.decide(surelyRefused, decided(refusal)),
          },
          {text: LanguageType.getTxt('确认无误'), onPress: () => this.decide(decided(agreement))},
        ]}
      />
    );
  }
}
