/*
 * Lists appeals page by page under four tabs, one for all and one for each state. A press on a tab
 * changes the state, and the list, keyed by that tab, is mounted anew and asks through load.
 * Asking for the first page also refreshes the counts on the tabs, independently of the list.
 */
import {openPage} from '../../../core/navigation/openPage';
import type {CardState} from '../../widget/Card';
import {UIPagingListView} from '../../widget/list/UIPagingListView';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {query, quiet} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {Section} from '../../widget/Section';
import {TabBar} from '../../widget/tabs/TabBar';
import {
  DEVICES,
  type ELocationAppeal,
  ReqQueryCarrierAppealRecordCount,
  ReqQueryLocationAppealList,
  RspCarrierAppealRecordCount,
} from './appealRequests';

/**
 * The keys are the appealState values. The tabs after the first follow the same order, and load
 * relies on that.
 */
const STATES: Record<string, CardState> = {
  '0': {text: '待审核', color: '#5086FC'},
  '1': {text: '已通过', color: '#52C41A'},
  '2': {text: '已驳回', color: '#FF5F2D'},
};

/**
 * An end whose city and district are both empty is dropped, so no arrow is left without a place
 * beside it.
 */
const routeOf = ({despatchCity, despatchDis, deliverCity, deliverDis}: ELocationAppeal) =>
  [despatchCity + despatchDis, deliverCity + deliverDis].filter(Boolean).join(' → ');

/**
 * Rows without a value are passed to Section as falsy entries in place of a row. An appealState
 * outside STATES gives no state label.
 */
const renderAppeal = (appeal: ELocationAppeal) => {
  const {appealId, plateNumber, isWithVehicle, locationDeviceType: device} = appeal;
  const state = STATES[appeal.appealState];
  const route = routeOf(appeal);
  // The attachment row needs both a positive count and an appealId, because the page it opens
  // loads by that id.
  const hasFiles = Number(appeal.fileCount) > 0 && appealId;
  // Gives back the empty value itself when there is nothing to show, otherwise the row.
  const row = (label: string, value1: string) => value1 && {label, value1};
  return (
    <Section
      rows={[
        route && {label: route, bold: true},
        row('本人是否与车在一起', isWithVehicle && (isWithVehicle === '1' ? '是' : '否')),
        row('车辆定位设备类型', DEVICES[device] ?? device),
        row('其他定位说明', appeal.locationDeviceName),
        row('最近一次车辆启动时间', appeal.lastStartTime),
        row('提交时间', appeal.appealTime),
        hasFiles && {
          label: '附件',
          value1: '查看附件',
          onPress: () => openPage('LocationAppealAttachmentPage', {appealId}),
        },
        row('审核备注', appeal.examineRemark),
      ]}
      state={state}
      title={plateNumber || state ? plateNumber : undefined}
    />
  );
};

interface RecordState {
  tab: number;
  counts: RspCarrierAppealRecordCount;
}

/** The appeals of the user against picks that were refused for want of a position. */
export class LocationAppealPage extends BaseCommPage<RecordState> {
  state: RecordState = {tab: 0, counts: new RspCarrierAppealRecordCount()};

  /**
   * The page may be gone by the time the reply is there, hence the isUIWorking check before
   * setState. If the query fails, the earlier counts stay.
   */
  private count = async () => {
    const reply = await query(new ReqQueryCarrierAppealRecordCount(), quiet);
    if (reply?.isSuccess() && this.isUIWorking()) this.setState({counts: reply.data});
  };

  /**
   * Builds the request for one page of the current tab. Tab 0 sends no appealState and so does not
   * filter; the others send their index less one, so tab 3, 已驳回, asks for 2. Counting on page 1
   * alone spares a count request with each further page.
   */
  private load = (nowPage: number) => {
    const {tab} = this.state;
    if (nowPage === 1) void this.count();
    return new ReqQueryLocationAppealList({nowPage, appealState: tab > 0 ? tab - 1 : undefined});
  };

  render() {
    const {tab, counts} = this.state;
    return (
      <PageFrame page={this} title="申诉记录">
        <TabBar
          index={tab}
          tabs={[
            {title: '全部'},
            {title: '待审核', count: Number(counts.pendingCount)},
            {title: '已通过', count: Number(counts.approvedCount)},
            {title: '已驳回', count: Number(counts.rejectedCount)},
          ]}
          onPress={index => this.setState({tab: index})}
        />
        <UIPagingListView ends="short" key={tab} query={this.load} renderItem={renderAppeal} />
      </PageFrame>
    );
  }
}
