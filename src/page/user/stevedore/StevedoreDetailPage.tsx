/*
 * Shows one fee claim with its state in words and the photos of its receipts. The claim is
 * requested by the detailId from the page's parameters once the page has mounted, and is then kept
 * in state. Until it arrives the rows stand without values and the photos are left out. The button
 * at the bottom needs the same claim, since it passes the waybill number on to the page of audits.
 */
import {ScrollView, StyleSheet, View} from 'react-native';
import {http} from '../../../core/http/http';
import {openPage} from '../../../core/navigation/openPage';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {CommonItem} from '../../widget/commonPage/CommonItem';
import {load} from '../../widget/page/exchange';
import {UIImageSelectView} from '../../widget/picture/UIImageSelectView';
import {UILabel} from '../../widget/UILabel';
import {BottomButton} from '../../widget/BottomButton';
import {PageFrame} from '../../widget/page/PageFrame';
import {claimStates} from './claimStates';
import {type ESteveDoreDeatilRsp, ReqQueryHandlingChargesDetail} from './stevedoreRequests';
import {colour} from '../../widget/look';
import type {ScreenData} from '../../../core/navigation/ScreenName';

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    StevedoreDetailPage: {detailId?: string};
  }
}

/** One claim for a loading and unloading fee. */
export class StevedoreDetailPage extends BaseCommPage<{claim?: ESteveDoreDeatilRsp}> {
  params = this.getParams<ScreenData['StevedoreDetailPage']>();
  state: {claim?: ESteveDoreDeatilRsp} = {};

  async componentDidMount() {
    super.componentDidMount();
    const {detailId} = this.params;
    const claim = await load(this, new ReqQueryHandlingChargesDetail({detailId}));
    // A load that yields nothing leaves the state untouched, so render has to cope with an absent
    // claim for good, not just at the start.
    if (claim) this.setState({claim});
  }

  /**
   * The page is opened with a detailId alone, so the waybill number has to come from the loaded
   * claim. Before the answer it is undefined, and the response class starts it as ''; both lead to
   * the message.
   */
  openAudits = () => {
    const orderId = this.state.claim?.orderId;
    if (orderId) openPage('StevedoreAuditRecordPage', {orderId});
    else this._showMsgDialog('运单号为空');
  };

  /**
   * A state of '2' reads "审核通过"; a code that claimStates doesn't know is shown as it came.
   */
  render() {
    const {claim} = this.state;
    return (
      <PageFrame
        bottom={<BottomButton text="查看审核记录" onPress={this.openAudits} />}
        page={this}
        style={styles.page}
        title="装卸费详情"
      >
        <ScrollView contentContainerStyle={styles.content}>
          <UILabel style={styles.label} title="基本信息" />
          <CommonItem
            data={[
              {label: '运单号：', value1: claim?.orderId},
              {label: '车牌号: ', value1: claim?.plateNo},
              {label: '提交时间: ', value1: claim?.createdTime},
              {label: '提交状态: ', value1: claimStates[claim?.state ?? '']?.text ?? claim?.state},
              {label: '装卸费金额：', value1: claim?.money, bold: true},
              {label: '备注：', value1: claim?.remark},
            ]}
          />
          <UILabel style={styles.label} title="收据照片" />
          {claim && (
            <View style={styles.photos}>
              <UIImageSelectView imgs={claim.urlArr} transformUrl={http.imagUrl} />
            </View>
          )}
        </ScrollView>
      </PageFrame>
    );
  }
}

const styles = StyleSheet.create({
  page: {backgroundColor: colour.card},
  content: {paddingBottom: 20},
  label: {paddingHorizontal: 14},
  // With the margin of the pictures as far from the edge as the texts.
  photos: {paddingHorizontal: 7},
});
