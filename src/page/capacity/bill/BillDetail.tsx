/*
 * Lists the lines of one monthly bill under four tabs and opens the paper behind a line. The table
 * of tabs drives it all: the chosen tab supplies the path to load from, the rows of a card and
 * whether the line belongs to a waybill. An examination paper opens straight from its line, while
 * a dispatch order is looked up first, because its state decides which page shows it.
 */
import {openPage} from '../../../core/navigation/openPage';
import {TextUtils} from '../../../core/utils/TextUtils';
import {CardActions} from '../../widget/Card';
import type {CommonItemE} from '../../widget/commonPage/CommonBody';
import {UIFlatListView} from '../../widget/list/UIFlatListView';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {isShown} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {Run} from '../../widget/page/Run';
import {TabBar} from '../../widget/tabs/TabBar';
import {ReqVipContractCapacityOrderService} from '../dispatch/dispatchRequests';
import {openDispatchOrder} from '../dispatch/openDispatchOrder';
import {NumberedCard} from '../NumberedCard';
import type {BillLine, IncomeBill} from './incomeBill';

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    BillDetail: {item?: IncomeBill};
  }
}

/**
 * One tab of the page. `rows` is called for each line that is drawn and picks the fields that
 * matter under that tab.
 */
interface BillTab {
  title: string;
  path: string;
  rows: (line: BillLine) => CommonItemE[];
  /** Its lines are adjustments for waybills, not orders to look at. */
  isByWaybill?: boolean;
}

/**
 * The position in this list is the `tab` of the state, so the first entry is the one shown on
 * opening.
 */
const tabs: BillTab[] = [
  {
    title: '实际收入',
    path: 'ams-app/capacity/bill/queryBillDetailActualIncomeList',
    rows: line => [
      {label: '费用', value1: line.carrierMoney},
      {label: '车牌号', value1: line.plateNumber},
      {label: '任务类型', value1: line.dispatchOrderTypeStr},
      {label: '费用类型', value1: line.tradeDesc},
      {label: '首次卸货时间', value1: line.firstUnloadFinishTime},
    ],
  },
  {
    title: '应得收入',
    path: 'ams-app/capacity/bill/queryBillDetailEarnedIncomeList',
    rows: line => [
      {label: '费用', value1: line.tradeMoney},
      {label: '任务类型', value1: line.dispatchOrderTypeStr},
      {label: '费用类型', value1: line.tradeDesc},
      {label: '首次确认时间', value1: line.firstConfirmTime},
    ],
  },
  {
    title: '实际里程',
    path: 'ams-app/capacity/bill/queryBillDetailActualMileageList',
    rows: line => [
      {label: '实际行驶里程(KM)', value1: line.distance},
      {label: '任务类型', value1: line.dispatchOrderTypeStr},
      {label: '首次确认时间', value1: line.firstConfirmTime},
    ],
  },
  {
    title: '调差明细',
    path: 'ams-app/capacity/bill/queryAdjustCreditBookMonthOrderDetail',
    rows: line => [{label: '调差金额', value1: line.adjustMoney}],
    isByWaybill: true,
  },
];

/** The single sums and distances of a month. */
export class BillDetail extends BaseCommPage<{tab: number; presses: number}> {
  /**
   * Falls back to an empty text when the page is opened without a bill, so the list still gets a
   * billNo.
   */
  billNo = this.getParams<{item?: IncomeBill}>().item?.billNo ?? '';
  state = {tab: 0, presses: 0};

  /**
   * `presses` is the key of the list, so each press, even on the tab already open, builds a new
   * list that starts over. From tab 0 with 0 presses, pressing tab 0 again gives key 1. No lines
   * of the former tab are left to be drawn with the rows of the new one.
   */
  show = (tab: number) => this.setState({tab, presses: this.state.presses + 1});

  openOrder = (line: BillLine) => {
    const {dispatchOrderNo: dispatchOrderNumber} = line;
    if (isExamination(line)) {
      // The page for examination papers expects the number under another name, so it is added to a
      // copy of the line.
      openPage('SignedReceiptDetail', {item: {...line, examinationOrderNumber: dispatchOrderNumber}});
      return;
    }
    void Run.start(this, 'open order of a bill', [
      async run => {
        const question = new ReqVipContractCapacityOrderService({dispatchOrderNumber});
        // A refusal is shown as a toast, and the page stays where it is.
        const reply = await run.load(question, {refused: 'toast'});
        // The carrier may have left while the lookup was under way; then no page is opened over
        // the one he is on now.
        if (reply && isShown(this)) openDispatchOrder({dispatchOrderNumber}, reply.data?.orderState);
        return Boolean(reply);
      },
    ]);
  };

  render() {
    const {tab, presses} = this.state;
    return (
      <PageFrame page={this} title="账单明细">
        <TabBar index={tab} tabs={tabs} onPress={this.show} />
        <UIFlatListView
          key={presses}
          autoRefresh
          params={{billNo: this.billNo}}
          path={tabs[tab].path}
          renderItemView={this.renderLine}
        />
      </PageFrame>
    );
  }

  /**
   * Labels and numbers depend on the tab as well as on the line: under a tab by waybill the
   * orderId is shown without a button, elsewhere the dispatchOrderNo with one that names the
   * paper.
   */
  renderLine = (line: BillLine) => {
    const {rows, isByWaybill} = tabs[this.state.tab];
    const paper = isExamination(line) ? '考核单' : '派车单';
    return (
      <NumberedCard
        label={isByWaybill ? '运单号' : `${paper}号`}
        number={isByWaybill ? line.orderId : line.dispatchOrderNo}
        rows={rows(line)}
      >
        {!isByWaybill && (
          <CardActions
            actions={[{text: `查看${paper}`, outlined: true, onPress: () => this.openOrder(line)}]}
          />
        )}
      </NumberedCard>
    );
  };
}

/**
 * Type 3 marks an examination paper. Both the button's text and the way it opens rest on this one
 * test, so they can't disagree.
 */
const isExamination = ({dispatchOrderType}: BillLine) => TextUtils.equals(dispatchOrderType, 3);
