/*
 * Lists the versions of one dispatch order. The order number comes from the navigation parameters,
 * loadVersions turns a page number from the list into a request, and renderVersion draws a record
 * as a card with words for its codes.
 */
import {UIFlatListView} from '../../widget/list/UIFlatListView';
import {colour} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';
import {NumberedCard} from '../NumberedCard';
import {getTaskType} from './dispatchOrder';
import {ReqQueryVipCapacityOrderRecord, type RspVipCapacityOrderRecord} from './dispatchRequests';

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    HistoryListPage: {dispatchOrderNumber?: string};
  }
}

const decisions = new Map([
  [1, '同意'],
  [2, '拒绝'],
]);

/** How a dispatch order was issued and changed, and what the carrier said to it. */
export class HistoryListPage extends BaseCommPage {
  dispatchOrderNumber = this.getParams<{dispatchOrderNumber?: string}>().dispatchOrderNumber;

  /**
   * An arrow field keeps `this` when the list calls it, and stays the same function from one
   * render to the next.
   */
  loadVersions = (nowPage: number) =>
    new ReqQueryVipCapacityOrderRecord({dispatchOrderNumber: this.dispatchOrderNumber, nowPage});

  render() {
    return (
      <PageFrame page={this} title="变更历史记录">
        <UIFlatListView load={this.loadVersions} renderItemView={renderVersion} />
      </PageFrame>
    );
  }
}

/**
 * Missing codes have defaults: a task type other than the number 0 reads as loaded, a record type
 * other than 1 as newly issued. A missing carrier state becomes 0, which `decisions` lacks, so the
 * card says 待确认.
 */
const renderVersion = (version: RspVipCapacityOrderRecord) => (
  <NumberedCard
    number={version.dispatchOrderNumber}
    rows={[
      {label: '车牌号', value1: version.plateNumber},
      {label: '任务类型', value1: getTaskType(version.taskType === 0 ? 0 : 1)},
      {label: '确认类型', value1: version.recordType === 1 ? '变更' : '新增'},
      {label: '发起时间', value1: version.createdTime},
      {label: '处理时间', value1: version.carrierHandleTime},
    ]}
    state={{text: decisions.get(version.carrierOperState ?? 0) ?? '待确认', color: colour.label}}
    trip={version}
  />
);
