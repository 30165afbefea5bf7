/*
 * Shows the result of an offer and, for some carriers, the points it earned. On mounting, the page
 * takes away the host's score mark and separately asks the server for points. The answer lands in
 * the integral state, and the tag parameter then decides between a line of praise and a badge that
 * floats away. A delistFlag of "1" changes the wording from waiting for the shipper to waiting for
 * shipment, and makes closing the page open the shipments too.
 */
import {useEffect, useState} from 'react';
import {Animated, StyleSheet, Text, View} from 'react-native';
import {reportError} from '../../../core/errorReport';
import {LanguageType} from '../../../core/language/LanguageType';
import {Method} from '../../../core/Method';
import {onEvent} from '../../../core/tracking/Tracking';
import {UserType} from '../../common/login/UserType';
import {PickSourceTools} from '../../common/pick/PickSourceTools';
import {openShipments} from '../../common/waybill/openWaybills';
import {OrderSteps} from '../../common/waybill/OrderSteps';
import {colour, look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {query, quiet} from '../../widget/page/exchange';
import {ResultScreen} from '../../widget/page/ResultScreen';
import {UIImage} from '../../widget/picture/UIImage';
import {ReqAddScore, takeScoreMark} from './ReqAddScore';

interface Params {
  orderId?: string;
  flag?: string;
  /** "1": the order had been recommended to the user. */
  tag?: string;
  /**
   * Replaces the standard help text unless it is missing or empty.
   */
  msg?: string;
  /** "1": the offer has taken the order at once. */
  delistFlag?: string;
  isVoluntary?: boolean;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    OrderOfferSuccessPage: Params;
  }
}

const RECOMMENDED = '173504';
const ANY_OTHER = '415293';

/** An offer has reached the shipper. */
export class OrderOfferSuccessPage extends BaseCommPage<{integral: string}> {
  private readonly params = this.getParams<Params>();
  state = {integral: ''};

  componentDidMount() {
    super.componentDidMount();
    // The result is not used here: the call matters because it removes the mark, so a later taker
    // no longer finds it. It is not awaited, so the request for points does not depend on it.
    takeScoreMark().catch(reportError);
    void this.askForScore();
  }

  /**
   * Leaves early unless the user is a carrier for whom relevanceBoss() is false; integral then
   * stays empty and neither praise nor badge is drawn. The order's id goes out twice, as orderId
   * and as relationId.
   */
  private async askForScore() {
    if (!UserType.isCarrier() || UserType.relevanceBoss()) return;
    const {orderId = '', tag} = this.params;
    const nodeCode = tag === '1' ? RECOMMENDED : ANY_OTHER;
    const reply = await query(new ReqAddScore({orderId, relationId: orderId, nodeCode}), quiet);
    // The page may have gone while the reply was under way, so the state is set only if it is
    // still working.
    if (reply?.data?.integral && this.isUIWorking()) this.setState({integral: reply.data.integral});
  }

  /**
   * Serves both the button and the back action, so the shipments open and the event is sent
   * whichever way the user leaves.
   */
  private close = () => {
    const {orderId: orderid, delistFlag} = this.params;
    if (delistFlag === '1') openShipments();
    onEvent({pageId: 'yjy_tjjg', tableId: 'yjy_tjjg_wzdl', requestParam: {orderid}});
    Method.finish();
  };

  render() {
    const {flag, tag, msg, delistFlag, orderId} = this.params;
    const {integral} = this.state;
    const isPicked = delistFlag === '1';
    return (
      <ResultScreen
        buttons={[{text: '我知道了', onPress: this.close}]}
        head={
          String(flag) === PickSourceTools.NORMAL_OFFER && (
            <View style={styles.steps}>
              <OrderSteps
                done={1}
                start={['提交议价', '确认发货']}
                waitingFor={isPicked ? '等待发货' : '等待货主确认'}
              />
            </View>
          )
        }
        headline={isPicked ? '议价摘单成功' : '议价信息提交成功'}
        help={msg || '货主会在议价结束前选择一个合适的报价， 请耐心等待议价结果'}
        page={this}
        pageId="yjy_tjjg"
        pageParams={{orderid: orderId}}
        picture="base_tip_success"
        showBack={false}
        title={LanguageType.getTxt('提交结果')}
        onBack={this.close}
      >
        {integral !== '' && tag === '1' && (
          <Text style={[look.text, styles.praise]}>恭喜您参与推荐货源报价获得{integral}积分</Text>
        )}
        {integral !== '' && tag !== '1' && <PointsBadge points={integral} />}
      </ResultScreen>
    );
  }
}

const RISE_MS = 3000;

/** Rises and fades. */
const PointsBadge = ({points}: {points: string}) => {
  // The initialiser function runs once, so one animated value lasts through every later render. A
  // new value per render would start again from 0.
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(progress, {toValue: 1, duration: RISE_MS, useNativeDriver: true}).start();
  }, [progress]);
  // Progress from 0 to 1 lifts the badge by 150 and fades it out: at 0.5 it stands at -75 with
  // half its opacity. Only transform and opacity change, as the native driver cannot animate
  // layout. At the end the badge is invisible but still mounted, and keeps its space.
  const translateY = progress.interpolate({inputRange: [0, 1], outputRange: [0, -150]});
  const opacity = progress.interpolate({inputRange: [0, 1], outputRange: [1, 0]});
  return (
    <Animated.View pointerEvents="none" style={{opacity, transform: [{translateY}]}}>
      <View style={styles.badge}>
        <UIImage source="user_integral" style={styles.icon} />
        <Text style={styles.points}>+{points}</Text>
      </View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  steps: {maxWidth: '100%', paddingHorizontal: 14},
  praise: {marginTop: 20},
  badge: {flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 20},
  icon: {width: 20, height: 20},
  points: {...look.name, color: colour.waiting},
});
