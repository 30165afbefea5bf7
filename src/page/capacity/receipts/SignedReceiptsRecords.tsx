/*
 * Lists the recorded versions of one examination order. The order handed over on opening supplies
 * its number and the two carrier ids for the query, and `renderVersion` turns each row of the
 * answer into a section. A tap on a row opens that version in the detail page, to be looked at
 * only.
 */
import {Text} from 'react-native';
import {openPage} from '../../../core/navigation/openPage';
import {UIFlatListView} from '../../widget/list/UIFlatListView';
import {look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';
import {Section} from '../../widget/Section';
import {type ExaminationOrderInfo, examinationStates} from './examinationOrder';

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    SignedReceiptsRecords: {item?: ExaminationOrderInfo};
  }
}

/** How an examination order was changed. */
export class SignedReceiptsRecords extends BaseCommPage {
  /**
   * Opened without an order, the page still renders: the ids below then become empty strings in
   * the query.
   */
  order = this.getParams<{item?: ExaminationOrderInfo}>().item ?? {};

  render() {
    const {examinationOrderNumber = '', carrierCustomerId = '', carrierUserId = ''} = this.order;
    return (
      <PageFrame page={this} title="查看历史记录">
        <UIFlatListView
          autoRefresh
          params={{
            examinationOrderNumber,
            orderStatusList: [1, 2, 3, 4, 5],
            carrierCustomerId,
            carrierUserId,
          }}
          path="ams-app/examinationOrder/queryExaminationHistoryList"
          renderItemView={renderVersion}
        />
      </PageFrame>
    );
  }
}

/**
 * An empty or missing value shows as "--". The status is turned into text for the lookup, so 3 and
 * "3" find the same state, and an unknown status leaves the section without one.
 */
const renderVersion = (item: ExaminationOrderInfo) => (
  <Section
    badge={<Text style={look.label}>单号</Text>}
    rows={[
      {label: '考核金额', value1: item.examineAmount || '--'},
      {label: '承运方名称', value1: item.carrierName || '--'},
      {label: '车牌号', value1: item.plateNumber || '--'},
      {label: '调度姓名', value1: item.dispatcher || '--'},
      {label: '创建时间', value1: item.createdTime || '--'},
      {label: '更新时间', value1: item.lastUptTime || '--'},
    ]}
    state={examinationStates[String(item.orderStatus)]}
    title={item.examinationOrderNumber ?? ''}
    onPress={() => openPage('SignedReceiptDetail', {item, onlyView: true})}
  />
);
