/*
 * Lists the applications for one waybill, and lets the user start a new one, call in the platform,
 * take one back or open it. The parameters of the screen feed both the list request and the form
 * for a new application. The row actions refresh the list through its handle, and a return to the
 * screen reloads it too, so an application made on another screen shows up.
 */
import {createRef} from 'react';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import type {ScreenData} from '../../../core/navigation/ScreenName';
import {TextUtils} from '../../../core/utils/TextUtils';
import {BottomButton} from '../../widget/BottomButton';
import {CardActions} from '../../widget/Card';
import {type ListHandle, UIFlatListView} from '../../widget/list/UIFlatListView';
import {colour} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';
import {Run, type Step} from '../../widget/page/Run';
import {Section} from '../../widget/Section';
import {Req11RetractBreachApply} from '../retraction';
import {DetailLink} from '../DetailLink';
import {ReqQueryBreachUserName} from '../EBreachUserName';
import {ReqCheckAddBreachApply, ReqQueryAllBreachApply} from './listRequests';
import {RetractBreachApplyDialog} from './RetractBreachApplyDialog';
import {applyIntervention, openBreach, retractBreach} from './rowActions';
import type {RspQueryAllBreachApply} from './RspQueryAllBreachApply';

/**
 * An empty sourceId is what marks an ordinary order in openForm.
 */
interface WaybillParams {
  orderId?: string;
  /** Only of a TMS order. */
  sourceId?: string;
  consignorUserId?: string;
}

/**
 * Merges the parameters of this screen into the shared type, from which openForm takes the type of
 * its form.
 */
declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    OrderViolateListPage: WaybillParams;
  }
}

/** Opens the form for a new application: orders that the platform gave to a carrier have one of their own. */
const openForm: Step<ScreenData['OrderViolateListPage']> = async run => {
  // An ordinary order must first pass the check, and then a second load tells which form fits; if
  // either fails, no form opens. An order with a sourceId skips both loads and goes straight to
  // the last line.
  const {orderId, sourceId} = run.form;
  if (TextUtils.isEmpty(sourceId)) {
    if (!(await run.load(new ReqCheckAddBreachApply({orderId}), {refused: 'host'}))) return false;
    const order = await run.load(new ReqQueryBreachUserName({orderId}), {refused: 'host'});
    if (!order) return false;
    // This form gets only the two ids; the other one below gets consignorUserId as well.
    if (order.isPlatformSelected()) return run.open('BreachStart', {orderId, sourceId});
  }
  return run.open('BreachStartAfter30Mins', run.form);
};

/** All applications for breaches of one waybill. */
export class OrderViolateListPage extends BaseCommPage {
  private readonly params = this.getParams<WaybillParams>();
  private readonly list = createRef<ListHandle<RspQueryAllBreachApply>>();

  private apply = () => {
    const {orderId, sourceId, consignorUserId} = this.params;
    // The fields are copied into a new object, which becomes the form that openForm reads.
    void Run.start(this, `new breach ${orderId}`, [openForm], {orderId, sourceId, consignorUserId});
  };

  /**
   * The handle is null until the list is mounted; a call before that does nothing.
   */
  private reload = () => void this.list.current?.refresh();

  private intervene = async (breach: RspQueryAllBreachApply) => {
    await applyIntervention(this, breach, 'host');
    // Runs whatever the outcome was, so a row that changed in the meantime is corrected after a
    // refusal too.
    this.reload();
  };

  /**
   * The reload takes no notice of whether the application was taken back. The card in
   * OrderViolateApplyingItemView differs: it fires its event only after success.
   */
  private retract = (breach: RspQueryAllBreachApply) =>
    retractBreach(this, breach, {
      refused: 'host',
      reload: this.reload,
      Request: Req11RetractBreachApply,
      Sheet: RetractBreachApplyDialog,
    });

  render() {
    return (
      <PageFrame bottom={<BottomButton text="+新增违约" onPress={this.apply} />} page={this} title="违约申请">
        <UIFlatListView
          reloadOnFocus
          load={nowPage => new ReqQueryAllBreachApply({orderId: this.params.orderId, nowPage})}
          ref={this.list}
          renderItemView={this.renderBreach}
        />
      </PageFrame>
    );
  }

  private renderBreach = (breach: RspQueryAllBreachApply) => {
    // The state picks the buttons: "1" offers the platform and taking back, "3" the platform and
    // handling, "8" only taking back, and other states nothing. specifyFlag "1" removes the
    // platform's button in both cases.
    const {orderId, state, specifyFlag} = breach;
    const open = () => openBreach(breach);
    const openWaybill = () => void RouterUtils.skipRouter(RouterUrl.WaybillCommDetailRouter, {orderId});
    const color = colour.waiting;
    return (
      <Section
        rows={[
          {
            label: '提交时间:',
            value1: breach.applyTime,
            uniqueComponent: <DetailLink onPress={open} />,
          },
          {label: '运单号:', value1: orderId, onPress: openWaybill},
          {label: '申请单号:', value1: breach.breachApplyNumber},
          {label: '责任方:', value1: breach.breachUserName},
          {label: '申请原因:', value1: breach.breachTypeName},
          {label: '责任金额:', value1: breach.breachMoney, color, bold: true},
          {label: '申请状态:', value1: breach.formatBreachState(), color},
        ]}
      >
        <CardActions
          actions={[
            ['1', '3'].includes(state) &&
              specifyFlag !== '1' && {
                text: '申请平台介入',
                outlined: true,
                onPress: () => this.intervene(breach),
              },
            ['1', '8'].includes(state) && {
              text: '撤回申请',
              outlined: true,
              onPress: () => this.retract(breach),
            },
            state === '3' && {text: '去处理', onPress: open},
          ]}
        />
      </Section>
    );
  };
}
