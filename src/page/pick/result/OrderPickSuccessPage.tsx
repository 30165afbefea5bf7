/*
 * Tells the user that an order was taken and what to do next, on the screen and by voice. The
 * parameters and the pick record parsed from them are read once, and the reminder built from both
 * serves the speech, the text and the choice of buttons. Mounting starts several independent jobs:
 * a carrier's position is reported and his points are claimed, while the licences are checked for
 * carriers and others alike. Only the licence check comes back to the screen, through the
 * licenceWarning state.
 */
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {isLocatingAllowed} from '../../../core/device/locationGate';
import {reportError} from '../../../core/errorReport';
import {findPositionOnce} from '../../../core/host/location';
import {ResultData} from '../../../core/http/ResultData';
import {service, text} from '../../../core/http/service';
import {LanguageType} from '../../../core/language/LanguageType';
import {Method} from '../../../core/Method';
import {closeScreen} from '../../../core/navigation/closeScreen';
import {onEvent} from '../../../core/tracking/Tracking';
import {recordFrom} from '../../../core/utils/objectMapper';
import {PublicWelfareActivitiesView} from '../../common/activity/PublicWelfareActivitiesView';
import {FraudTip} from '../../common/antiFraud/FraudTip';
import {UserType} from '../../common/login/UserType';
import {OrderPickReactExtension} from '../../common/pick/OrderPickReactExtension';
import {UIPickData} from '../../common/pick/UIPickData';
import {ARRIVAL_REASON} from '../../common/waybill/arrivalReason';
import {OrderSteps} from '../../common/waybill/OrderSteps';
import {ButtonRow, CardButton} from '../../widget/Card';
import {colour, look} from '../../widget/look';
import {MarkedText} from '../../widget/MarkedText';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {query, quiet} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {UIImage} from '../../widget/picture/UIImage';
import {ReqCarrierLicenseTransitionPeriod} from '../vehicle/licenceNotice';
import {callDriver, shareWithDriver} from './callDriver';
import {GoodSourceRecommendView} from './GoodSourceRecommendView';
import {reminderOf, spokenOf} from './reminders';
import {ReqAddScore, takeScoreMark} from './ReqAddScore';

class ReqSaveTJDelistCoordinate extends service(
  'oms-app/order/carrier/saveTJDelistCoordinate',
  {orderId: text, appLongitude: text, appLatitude: text},
  ResultData,
) {}

interface Params {
  orderId?: string;
  /**
   * The pick in serialised form; recordFrom turns it into the UIPickData that supplies the driver,
   * the vehicle and the share address.
   */
  pickData?: string;
  carrierPolicyFlag?: string;
  activityShowFlag?: string;
  activityInfo?: string;
  endAddress?: string;
  /** The order shares its vehicle with others. */
  isZero?: boolean;
  /** The user found the order himself, which earns him points. */
  isVoluntary?: boolean;
  distance?: string;
  priorSelectFlag?: string;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    OrderPickSuccessPage: Params;
  }
}

const VOLUNTARY_PICK = '123789';

/** An order was taken: what comes next. */
export class OrderPickSuccessPage extends BaseCommPage<{licenceWarning: string}> {
  private readonly params = this.getParams<Params>();
  private readonly record = recordFrom(UIPickData, this.params.pickData);
  /**
   * Needs params and record, so it must stay below them. Either source may mark the order as
   * preferred, and String() lets a number 1 match as well as "1". The distance is left out: render
   * adds it for the written text, while the speech goes without.
   */
  private readonly reminder = {
    isPreferred: [this.params.priorSelectFlag, this.record.priorSelectFlag].some(
      flag => String(flag) === '1',
    ),
    isCarrier: UserType.isCarrier(),
  };
  state = {licenceWarning: ''};

  componentDidMount() {
    super.componentDidMount();
    if (this.reminder.isCarrier) {
      const {activityShowFlag, activityInfo} = this.params;
      // Not awaited, so a slow or failed position holds up neither the speech nor the licence
      // check; a failure is only reported.
      this.tellPosition().catch(reportError);
      if (!UserType.relevanceBoss() && activityShowFlag === '1') {
        OrderPickReactExtension.showPolicyActivity(activityShowFlag, activityInfo);
      }
      this.takeScore().catch(reportError);
    }
    // Read to every user, carrier or not. For an order that is not preferred, the voice leaves out
    // the radius: with a distance of "5" the page shows '5公里内', but the speech only names the
    // loading place.
    Method.readText(spokenOf(this.reminder));
    void this.checkLicences();
  }

  /** Tells where the order was taken, without asking for a permission: the host knows by itself what it may tell. */
  private async tellPosition() {
    const {orderId} = this.params;
    // The answer is ignored and the callback does nothing. What stops the report is a missing
    // position below, not a refusal here.
    await isLocatingAllowed(ARRIVAL_REASON, () => {});
    const position = await findPositionOnce();
    if (!position) return;
    const [appLongitude, appLatitude] = [String(position.longitude), String(position.latitude)];
    await query(new ReqSaveTJDelistCoordinate({orderId, appLongitude, appLatitude}), quiet);
  }

  /**
   * Claims points for an order the carrier found himself. The server is asked only if the host
   * held a mark, isVoluntary is set and relevanceBoss() is false.
   */
  private async takeScore() {
    const {orderId, isVoluntary} = this.params;
    // Taken before the other conditions are tested, so the mark is used up even when no points are
    // claimed. Testing them first would leave it for the next page that asks.
    const isMarked = await takeScoreMark();
    if (!isMarked || !isVoluntary || UserType.relevanceBoss()) return;
    await query(new ReqAddScore({orderId, userType: '2', nodeCode: VOLUNTARY_PICK}), quiet);
  }

  /**
   * Asks whether the driver or the vehicle has a licence limitation. Carriers for whom
   * relevanceBoss() is true are skipped, and a failed reply leaves the page without a warning.
   */
  private async checkLicences() {
    if (this.reminder.isCarrier && UserType.relevanceBoss()) return;
    const {driverUser, vehicle} = this.record;
    const {vehicleId, plateNumber} = vehicle ?? {};
    // A carrier drives himself, so his own login id is sent. For anybody else the driver comes
    // from the pick record, and checkDelistType goes along.
    const driving = this.reminder.isCarrier
      ? {driverUserId: Method.getLogin().userId}
      : {driverUserId: driverUser?.getCarrierId(), checkDelistType: '1'};
    const {orderId} = this.params;
    const request = new ReqCarrierLicenseTransitionPeriod({...driving, vehicleId, plateNumber, orderId});
    const reply = await query(request, quiet);
    if (!reply?.isSuccess() || !this.isUIWorking()) return;
    // Any state other than '' and '0' counts as a limitation. If the reply then has no resultMsg,
    // the warning stays empty and render draws neither the text nor the button for renewing
    // licences.
    if (!['', '0'].includes(reply.data.vehicleAndCarrierLimitationState)) {
      this.setState({licenceWarning: reply.data.resultMsg ?? ''});
    }
  }

  private goBack = () => {
    OrderPickReactExtension.orderPickEvent(0);
    closeScreen(this.props);
    onEvent({pageId: 'OrderPickSuccessActivity', tableId: 'pick_result&back'});
    onEvent({pageId: 'qdjg', tableId: 'qdjg_fh', requestParam: {orderid: this.params.orderId}});
  };

  /**
   * Opens the shipment list without closing this page; the event is sent at once, whether or not
   * the list opens.
   */
  private ship = () => {
    void OrderPickReactExtension.openShipmentOrderListPage().catch(reportError);
    onEvent({pageId: 'qdjg', tableId: 'qdjg_qrfh', requestParam: {orderid: this.params.orderId}});
  };

  /**
   * A carrier gets the shipping button unless the order shares its vehicle, a boss gets the two
   * ways to inform the driver, and other users get nothing.
   */
  private drawBottom() {
    const {orderId, isZero} = this.params;
    const {driverUser, shareAddress} = this.record;
    if (this.reminder.isCarrier) {
      return !isZero && <ButtonRow actions={[{text: LanguageType.getTxt('确认发货'), onPress: this.ship}]} />;
    }
    if (!UserType.isBoss()) return null;
    return (
      <ButtonRow
        actions={[
          {
            text: '电话通知司机',
            outlined: true,
            // The driver may be missing from the record; callDriver then shows a toast instead of
            // a dialog.
            onPress: () => callDriver(this, driverUser?.getCarrierMobile()),
          },
          {
            text: '微信分享司机',
            onPress: () => void shareWithDriver(orderId, shareAddress).catch(reportError),
          },
        ]}
      />
    );
  }

  render() {
    const {orderId, endAddress, carrierPolicyFlag, distance} = this.params;
    const {licenceWarning} = this.state;
    return (
      <PageFrame
        bottom={this.drawBottom()}
        page={this}
        pageId="qdjg"
        pageParams={{orderid: orderId}}
        title={LanguageType.getTxt('抢单结果')}
        onBack={this.goBack}
      >
        <ScrollView>
          <View style={styles.card}>
            <OrderSteps done={1} start={['抢单成功', '确认发货']} waitingFor="等待发货" />
          </View>
          <View style={styles.card}>
            <UIImage source="icon_success_title" style={styles.title} />
            <FraudTip endAddress={endAddress} />
            <Text style={look.name}>运输提醒！</Text>
            <MarkedText
              markStyle={styles.marked}
              style={styles.text}
              text="1、请在货主约定时间内装货并确保装载货物与您摘单货品一致，*并及时【确认发货】*，否则会导致异常，影响结算进度。"
            />
            <Text style={[styles.text, styles.marked]}>2、{reminderOf({...this.reminder, distance})}</Text>
            {licenceWarning !== '' && (
              <>
                <Text style={styles.text}>4.{licenceWarning}</Text>
                <CardButton
                  outlined
                  text={LanguageType.getTxt('去更新证件')}
                  onPress={Method.gotoExpiredCertificateManagement}
                />
              </>
            )}
          </View>
          <GoodSourceRecommendView />
          {String(carrierPolicyFlag) === '1' && orderId && (
            <View style={styles.welfare}>
              <PublicWelfareActivitiesView orderId={orderId} starNode="4" />
            </View>
          )}
        </ScrollView>
      </PageFrame>
    );
  }
}

const styles = StyleSheet.create({
  card: {gap: 12, marginBottom: 8, padding: 14, backgroundColor: colour.card},
  welfare: {paddingHorizontal: 14, paddingVertical: 8},
  title: {alignSelf: 'center', width: 160, height: 30},
  text: {...look.text, lineHeight: 20},
  marked: {color: colour.waiting},
});
