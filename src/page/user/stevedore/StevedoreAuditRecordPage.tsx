/*
 * Lists the audits of one waybill's fee, each as a section with the auditor, amount, time and
 * opinion. The orderId from the page's parameters goes into every request, and the list supplies
 * the page number that is asked for next.
 */
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {UIFlatListView} from '../../widget/list/UIFlatListView';
import {PageFrame} from '../../widget/page/PageFrame';
import {Section} from '../../widget/Section';
import {type FeeAudit, ReqFeeAudits} from './stevedoreRequests';
import {colour} from '../../widget/look';
import type {ScreenData} from '../../../core/navigation/ScreenName';

/**
 * A code without an entry, as the '' that stands in for an absent result, gives undefined, so that
 * section gets no state.
 */
const results: Record<string, {text: string; color: string}> = {
  2: {text: '通过', color: colour.waiting},
  3: {text: '驳回', color: colour.refused},
};

const auditors: Record<string, string> = {1: '平台', 2: '货主'};

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    StevedoreAuditRecordPage: {orderId?: string};
  }
}

/** Every audit of the fees claimed for one waybill. */
export class StevedoreAuditRecordPage extends BaseCommPage {
  params = this.getParams<ScreenData['StevedoreAuditRecordPage']>();

  render() {
    const {orderId} = this.params;
    return (
      <PageFrame page={this} title="查看审核记录">
        <UIFlatListView load={nowPage => new ReqFeeAudits({orderId, nowPage})} renderItemView={renderAudit} />
      </PageFrame>
    );
  }
}

/**
 * An amount of '260' reads "260元"; an absent or empty one passes through without the unit.
 */
const renderAudit = ({
  orderId,
  examineResult = '',
  examineRoleType = '',
  money,
  examineTime,
  examineOpinion,
}: FeeAudit) => (
  <Section
    title={`运单号：${orderId ?? ''}`}
    rows={[
      {label: '审核角色：', value1: auditors[examineRoleType]},
      {label: '装卸费金额：', value1: money && `${money}元`, bold: true},
      {label: '审核时间：', value1: examineTime},
      {label: '审核意见：', value1: examineOpinion},
    ]}
    state={results[examineResult]}
  />
);
