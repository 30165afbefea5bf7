/*
 * Lists the waybills that match the keyword, and lets the user urge the platform or open the
 * host's screens for the proof. The type from the route steers the path of the list, the request
 * that urges, the pair of proof screens and the buttons. "1" is a track; another value, or none,
 * is handled as a receipt.
 */
import {StyleSheet, Text, View} from 'react-native';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import type {ScreenData} from '../../../core/navigation/ScreenName';
import {UserType} from '../../common/login/UserType';
import {CardActions} from '../../widget/Card';
import {UIFlatListView} from '../../widget/list/UIFlatListView';
import {look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';
import {submit} from '../../widget/page/Run';
import {UIImage} from '../../widget/picture/UIImage';
import {Section} from '../../widget/Section';
import {AbnormalWaybill, pathFor, proofFor, TRACK, urgeFor} from './abnormal';

/** From this length on it is the number of a waybill, else a plate. */
const NUMBER_LENGTH = 10;

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    AbnormalSearchResultPage: {type?: string; keyword?: string};
  }
}

/** The waybills found that are held up. */
export class AbnormalSearchResultPage extends BaseCommPage {
  params = this.getParams<ScreenData['AbnormalSearchResultPage']>();

  /**
   * Must stay below params, because class fields are set in the order they are written.
   */
  private readonly isTrack = this.params.type === TRACK;

  private urge = async (waybill: AbnormalWaybill) => {
    const done = await submit(this, `urge ${waybill.monitorId}`, urgeFor(this.params.type, waybill), {
      refused: 'toast',
    });
    // Without a result there is no dialog; a refusal has been shown as a toast by then.
    if (done) void this.ask({title: '催审成功', msg: done.resultMsg});
  };

  private openProof(kind: 'send' | 'look', {monitorId}: AbnormalWaybill) {
    void RouterUtils.skipRouter(proofFor(this.params.type)[kind], {monitorId});
  }

  /**
   * Handles a tap on the card. A track without a monitorId has nothing to open yet, so it only
   * gets a notice. A receipt whose needFlag is "1" does nothing here: its proof is reached by the
   * button.
   */
  gotoResult = (waybill: AbnormalWaybill) => {
    const {monitorId, examineState, needFlag} = waybill;
    if (this.isTrack && !monitorId) {
      void this.ask({title: '温馨提示', msg: '待平台处理中', cancel: '取消'});
    } else if (this.isTrack) {
      this.openProof(examineState === '0' ? 'send' : 'look', waybill);
    } else if (needFlag !== '1') {
      this.openProof('look', waybill);
    }
  };

  /**
   * Gives the text of the proof button, or undefined for no button. A track asks for proof in the
   * states "0" and "2", a receipt by its needFlag alone. In state "2" the text speaks of sending
   * again, except for a receipt when the user is a senior boss.
   */
  private proofText({examineState, needFlag}: AbnormalWaybill) {
    const isAsked = this.isTrack ? ['0', '2'].includes(examineState) : needFlag === '1';
    if (!isAsked) return undefined;
    const isRenewed = examineState === '2' && (this.isTrack || !UserType.isSeniorBoss());
    return isRenewed ? '重新提交证明材料' : '提交证明材料';
  }

  renderItemView = (waybill: AbnormalWaybill) => {
    const proofText = this.proofText(waybill);
    const mayUrge = waybill.showUrgeFlag === '1' && !(this.isTrack && waybill.triggerNodeType === '2');
    const row = (label: string, value: string) => ({label, value1: value || '--'});
    return (
      <Section
        rows={[
          row('提交时间：', waybill.createdTime),
          row('运单号：', waybill.orderId),
          row('货主：', waybill.consignorCompany),
          row('发货人：', waybill.driverUserName),
          row('发货人手机号：', waybill.driverMobile),
          row('异常类别：', waybill.exceptionType),
          row('异常原因：', waybill.message),
          row('审核意见：', waybill.handleOpinion),
        ]}
        onPress={() => this.gotoResult(waybill)}
      >
        <CardActions
          actions={[
            mayUrge && {text: '催审核', outlined: true, onPress: () => this.urge(waybill)},
            proofText && {
              text: proofText,
              outlined: true,
              // A proof to be sent again starts from the screen that shows it, as a tap on the
              // card of a track does.
              onPress: () => this.openProof(waybill.examineState === '2' ? 'look' : 'send', waybill),
            },
          ]}
        />
      </Section>
    );
  };

  render() {
    const {type, keyword = ''} = this.params;
    // One keyword fills one of two fields, and the other stays empty. "102506111994499" has 15
    // characters and goes out as orderId; "苏E7K218" has 7 and goes out as plateNumber.
    const isNumber = keyword.length >= NUMBER_LENGTH;
    return (
      <PageFrame page={this} title={this.isTrack ? '轨迹异常搜索' : '回单异常搜索'}>
        <UIFlatListView
          autoRefresh
          emptyComponentView={<AbnormalSearchResultEmptyView onPress={() => this._goBack()} />}
          itemClass={AbnormalWaybill}
          params={{
            dealType: '3',
            orderId: isNumber ? keyword : '',
            plateNumber: isNumber ? '' : keyword,
          }}
          path={pathFor(type)}
          renderItemView={this.renderItemView}
        />
      </PageFrame>
    );
  }
}

/**
 * Its text is also the way back to the search page.
 */
const AbnormalSearchResultEmptyView = ({onPress}: {onPress: () => void}) => (
  <View style={styles.empty}>
    <UIImage source="img_empty_abnormality" style={styles.picture} />
    <Text accessibilityRole="link" style={look.label} onPress={onPress}>
      未搜索到相关信息
    </Text>
  </View>
);

const styles = StyleSheet.create({
  empty: {alignItems: 'center', gap: 12, paddingTop: 100},
  picture: {width: 160, height: 120},
});
