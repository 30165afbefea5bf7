/*
 * Shows what follows a confirmed shipment, for carriers and other users, with or without a
 * prepayment. The parameters from the form decide the title, the stage bar and the review tip. On
 * mounting, several independent requests start: one answer switches between full fraud warnings
 * and short tips, another adds the unloading distance to the short tips, and a third is kept for
 * the navigation button. The page renders at once with the full warnings and changes as the
 * answers come in.
 */
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {ResultData} from '../../../core/http/ResultData';
import {service} from '../../../core/http/service';
import {LanguageType} from '../../../core/language/LanguageType';
import {Method} from '../../../core/Method';
import {onEvent} from '../../../core/tracking/Tracking';
import {PublicWelfareActivitiesView} from '../../common/activity/PublicWelfareActivitiesView';
import {UserType} from '../../common/login/UserType';
import {OrderPickReactExtension} from '../../common/pick/OrderPickReactExtension';
import {ReqQueryOrderInfoForAppSkip} from '../../common/waybill/EWaybill';
import {type OrderCoordinate, ReqOrderCoordinate} from '../../common/waybill/ReqOrderCoordinate';
import {colour, look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {load, quiet} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {SuccessMark} from '../../widget/SuccessMark';
import {UIButton} from '../../widget/UIButton';
import {ReqShipmentsEGoodInfo} from '../form/deliverRequests';
import {guideTo} from './guideTo';
import {ValuableGoodsGuide} from './HighCargoMoneyFlagDilaog';
import {ShipmentRecommendOilGas} from './ShipmentRecommendOilGas';
import {FraudTips, KeepOpenTip, Liability, PLATFORM_ACCOUNT, RequirementsBox, StageBar} from './tips';

class RspQueryDictConfigScore extends ResultData {
  value?: string;
}

/** Whether the platform warns of fraud at the moment: "0" is no. */
class ReqQueryDictConfigScore extends service(
  '/mms-app/dictConfig/querySingleDictConfig',
  {dictCode: 'FRAUD_ALERT_SWITCH'},
  RspQueryDictConfigScore,
) {}

/** What the shipment forms hand on. */
interface Outcome {
  orderId?: string;
  detailId?: string;
  endAddress?: string;
  /** "1" and "2": it was about a prepayment for an order on its way. */
  scene?: string;
  /**
   * Three cases matter: true shows the review tip (with type "0") and the welfare activities,
   * false also rules out a prepayment title, and undefined shows neither extra but still lets
   * `scene` decide the title.
   */
  isAdvance?: boolean;
  activityShowFlag?: string;
  activityInfo?: string;
  promptFlag?: string;
  consignorPrompt?: string;
  platFormCargoPrompt?: string;
  /** "1": with a prepayment. */
  type?: string;
  highCargoMoneyFlag?: string;
  cargoMoney?: string;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    ShipmentsSuccessPage: Outcome;
  }
}

interface SuccessState {
  /** No warnings of fraud. */
  showSimpleTips: boolean;
  /**
   * Kilometres as text, taken over from the order; undefined until that answer comes or when it
   * has no such value.
   */
  receiveFenceDistance?: string;
}

/** The page with the code to follow the platform. */
const CODE = '/packageIndex/publicQRCode/publicQRCode';

/**
 * The event names the account and the page in one string, parted by "#", and is reported before
 * the mini program opens.
 */
const follow = () => {
  onEvent({pageId: 'ShipmentsSuccessPage', tableId: `skipMiniProgram#${PLATFORM_ACCOUNT}#${CODE}`});
  Method.openMiniProgram(PLATFORM_ACCOUNT, CODE);
};

/** The shipment is confirmed: what comes next, and what to beware of. */
export class ShipmentsSuccessPage extends BaseCommPage<SuccessState> {
  params = this.getParams<Outcome>();
  state: SuccessState = {showSimpleTips: false};

  /**
   * Field initialisers run from top to bottom, so this has to stay below `params`. The same
   * request object serves the early load and, if that gave no usable place, the second attempt in
   * `guideTo`.
   */
  private readonly placeRequest = new ReqOrderCoordinate({orderId: this.params.orderId ?? ''});
  /**
   * A plain field and not state, because nothing drawn depends on it: it is read when the button
   * is pressed. Until the answer is there it is undefined, and `guideTo` then asks again.
   */
  private place?: OrderCoordinate;

  /** The user may have applied on a form whose prepayment was switched off. */
  private readonly isPrepayment =
    ['1', '2'].includes(this.params.scene ?? '') && this.params.isAdvance !== false;

  /**
   * None of the requests waits for another, so their answers may come in any order. That works
   * because each one writes its own field, and `setState` merges the two that go into state.
   */
  componentDidMount() {
    super.componentDidMount();
    const {orderId = '', detailId = '', activityShowFlag, activityInfo} = this.params;
    OrderPickReactExtension.showEActivityInfo(activityShowFlag, activityInfo);
    // `String` lets the number 0 count like the text "0". Without an answer the comparison is
    // 'undefined' === '0', which is false, so the full warnings stay.
    void load(this, new ReqQueryDictConfigScore(), quiet).then(config =>
      this.setState({showSimpleTips: String(config?.value) === '0'}),
    );
    void load(this, this.placeRequest, quiet).then(place => (this.place = place));
    // The back end expects this, though nothing shows the answer.
    void load(this, new ReqQueryOrderInfoForAppSkip({orderId}), quiet);
    // A missing answer sets the distance to undefined, which leaves the fence tip out.
    void load(this, new ReqShipmentsEGoodInfo({orderId, detailId}), quiet).then(order =>
      this.setState({receiveFenceDistance: order?.receiveFenceDistance}),
    );
  }

  /**
   * The prepayment is tested before the role, so a user who is no carrier also reads of the
   * prepayment when scene is "1" or "2" and `isAdvance` is not false.
   */
  private title() {
    if (this.isPrepayment) return '预付申请成功';
    return UserType.isCarrier() ? '装货成功' : '确认发货';
  }

  render() {
    const {params, isPrepayment} = this;
    const {showSimpleTips} = this.state;
    // A prepayment counts as loaded whatever the role. Scene "1" therefore gives the bar "确认装货"
    // followed by "预付款申请"; without a prepayment `waitingFor` is undefined and `StageBar` falls
    // back to its own "等待卸货".
    const isLoaded = isPrepayment || UserType.isCarrier();
    return (
      <PageFrame page={this} pageId="zhcgy" title={LanguageType.getTxt(this.title())}>
        <ScrollView contentContainerStyle={styles.content}>
          <StageBar
            done={isLoaded ? '确认装货' : '确认发货'}
            waitingFor={isPrepayment ? '预付款申请' : undefined}
          />
          <View style={styles.card}>
            <SuccessMark />
            <Liability {...params} />
            {showSimpleTips ? this.simpleTips() : this.warnings()}
            <RequirementsBox {...params} />
          </View>
          <ShipmentRecommendOilGas page={this} type={params.type} />
          <UIButton
            style={styles.button}
            text={LanguageType.getTxt('导航去卸货地')}
            width={260}
            onPress={() => void guideTo(this, this.placeRequest, this.place)}
          />
          {params.isAdvance && (
            <View style={styles.card}>
              <PublicWelfareActivitiesView orderId={params.orderId} starNode="5" />
            </View>
          )}
        </ScrollView>
        <ValuableGoodsGuide {...params} />
      </PageFrame>
    );
  }

  /**
   * `FraudTips` ends with the item numbered 2, so the review tip goes on with 3. Adding a tip
   * there means changing the number here.
   */
  private warnings() {
    return (
      <>
        <Text style={styles.warning}>谨防诈骗!</Text>
        <FraudTips endAddress={this.params.endAddress} />
        {this.reviewTip(3)}
      </>
    );
  }

  private simpleTips() {
    // A missing distance becomes '', which parses to NaN, and NaN >= 0 is false, so no fence tip
    // appears. "0" and "5" both pass, while "-1" does not.
    const distance = this.state.receiveFenceDistance ?? '';
    // This also fixes the numbering below: `KeepOpenTip` is 1, the fence tip takes 2 when it
    // shows, and the review tip gets 3 after it or 2 without it.
    const isFenced = UserType.isCarrier() && parseFloat(distance) >= 0;
    return (
      <>
        {!this.isPrepayment && (
          <Text style={styles.success}>{UserType.isCarrier() ? '装货成功!' : '发货成功!'}</Text>
        )}
        <KeepOpenTip />
        {isFenced && (
          <Text style={[styles.text, styles.action]}>
            {`2、货主要求必须在目的地${distance}公里内进行卸货，否则无法卸货，请注意卸货地点`}
          </Text>
        )}
        {this.reviewTip(isFenced ? 3 : 2)}
      </>
    );
  }

  /** The way to hear how the review of a prepayment goes, when there is one. */
  private reviewTip(number: number) {
    // Both conditions are needed: type "0" with `isAdvance` true gives the tip, while type "1", or
    // an `isAdvance` that is false or undefined, gives null. `scene` plays no part, so the tip can
    // stand under a title that speaks of loading only.
    const {type, isAdvance} = this.params;
    if (type !== '0' || !isAdvance) return null;
    return (
      <Text accessibilityRole="link" style={styles.text} onPress={follow}>
        {`${number}、您的预付申请需要平台审核，若想及时了解预付审核进度信息，请关注微信公众号【栖木衡远晴岚小栈】。`}
        <Text style={styles.action}>一键关注</Text>
      </Text>
    );
  }
}

const styles = StyleSheet.create({
  content: {gap: 8, paddingBottom: 20},
  card: {gap: 12, padding: 14, backgroundColor: colour.card},
  text: {...look.text, lineHeight: 20},
  action: {color: colour.action},
  warning: {...look.heading, color: colour.refused, textAlign: 'center'},
  success: {...look.heading, color: colour.action, textAlign: 'center'},
  button: {alignSelf: 'center', marginVertical: 8},
});
