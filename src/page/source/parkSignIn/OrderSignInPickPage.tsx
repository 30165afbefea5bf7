/*
 * Signs a driver in at a park with a button that is enabled only while the service says he may
 * sign in where he is. Positions from the phone are sent with `whetherSign` false, as a mere
 * question, and the newest answer sets `enable`. A press runs `signIn`, which sends the same
 * request with the flag true and, on success, leads to the queue page. Both build it with
 * `signInRequest`, so a sign-in carries the last position received.
 */
import {useEffect, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Constant} from '../../../core/Constant';
import {askPosition} from '../../../core/host/location';
import type {HostPosition} from '../../../core/host/OpenNativeModule';
import {Method} from '../../../core/Method';
import {dateFormat} from '../../../core/utils/DateUtils';
import {colour, look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {load, quiet} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {Run, type Step} from '../../widget/page/Run';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {type ParkParams, parkTask, ReqSignIn} from './parkRequests';

/**
 * Two failures are told apart: a refused request ends the step after its toast, while an answer
 * without `signResult` shows the reason and offers another try.
 */
const signIn: Step<unknown, OrderSignInPickPage> = async run => {
  const {page} = run;
  const reply = await run.submit(page.signInRequest(true), {refused: 'toast'});
  if (!reply) return false;
  if (!reply.data?.signResult) {
    const msg = reply.data?.failReason;
    const isTriedAgain = await run.ask({title: '签到失败', msg, cancel: '取消', ok: '重新签到'});
    // Trying again runs the whole step anew, so the request is built afresh with whatever position
    // has come meanwhile. Cancelling gives false.
    return isTriedAgain && run.go([signIn]);
  }
  const {orderId, taskType, openOrderSource} = page.params;
  // The sign-in already counts here, so the host's list is told before the success message and
  // does not depend on what the user does with that.
  Method.onNativeToEvent('onRNWaybillListRefresh', taskType ?? '', 500);
  const showQueue = () => {
    page._openPageExit2('OrderSignSuccessPage', {orderId, taskType, openOrderSource});
    return true;
  };
  return run.accept('签到成功', [showQueue]);
};

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    OrderSignInPickPage: ParkParams;
  }
}

/** A driver who has come to a park joins the queue at its gate. */
export class OrderSignInPickPage extends BaseCommPage<{enable: boolean}> {
  /**
   * Not private, like `signInRequest`, because `signIn` stands outside the class and uses both.
   */
  readonly params = this.getParams<ParkParams>();
  state = {enable: false};

  /**
   * Undefined until the phone has found one; the button is still disabled then.
   */
  private position?: HostPosition;
  /**
   * Numbers the range queries in the order in which they are sent.
   */
  private queries = 0;
  /** The query whose answer the button shows. */
  private answered = 0;

  componentDidMount() {
    super.componentDidMount();
    // The first callback reports a missing position to the user, if the page is still there. The
    // second is `checkRange` itself, which passes over a null in silence.
    askPosition(position => {
      if (position) void this.checkRange(position);
      else if (this.isUIWorking()) this._showToast('未获取到您的位置，请开启定位后重新进入');
    }, this.checkRange);
  }

  /** The phone may find better positions later. */
  private checkRange = async (position: HostPosition | null) => {
    if (!position || !this.isUIWorking()) return;
    this.position = position;
    const query = ++this.queries;
    const reply = await load(this, this.signInRequest(false), quiet);
    // Answers may overtake each other. If query 2 is answered before query 1, `answered` is 2 and
    // the late answer is dropped, as 1 < 2. In the usual order answer 1 is shown first and then
    // replaced. A failed query leaves the button as it was.
    if (!reply || query < this.answered) return;
    this.answered = query;
    this.setState({enable: Boolean(reply.data?.whetherCanSignIn)});
  };

  /**
   * Without a position the coordinates are undefined, and the request is built all the same.
   */
  signInRequest(whetherSign: boolean) {
    const {longitude, latitude} = this.position ?? {};
    return new ReqSignIn({...parkTask(this.params), longitude, latitude, whetherSign});
  }

  private press = () => void Run.start(this, `park sign-in ${this.params.orderId}`, [signIn]);

  render() {
    const {enable} = this.state;
    return (
      <PageFrame page={this} title="签到">
        <View style={styles.content}>
          <UITouchableOpacity
            disabled={!enable}
            style={[styles.button, enable && styles.enabled]}
            onPress={this.press}
          >
            <Text style={styles.words}>签到入园</Text>
            <Clock />
          </UITouchableOpacity>
          {enable ? (
            <View style={styles.range}>
              <UIImage source="user_swirch_use_icon" style={styles.icon} />
              <Text style={look.text}>已进入园区可签到范围内</Text>
            </View>
          ) : (
            <Text style={[look.text, styles.outside]}>未进入园区可签到范围内</Text>
          )}
        </View>
      </PageFrame>
    );
  }
}

const TICK_MS = 2000;

/** Begins with the phone's time and goes on by itself, whatever that is set to meanwhile. */
const Clock = () => {
  const [time, setTime] = useState(() => Date.now());
  useEffect(() => {
    // The effect runs once, so `time` would keep its first value in here; the updater gets the
    // current one. The timer has to be cleared on unmounting or it would go on ticking.
    const timer = setInterval(() => setTime(before => before + TICK_MS), TICK_MS);
    return () => clearInterval(timer);
  }, []);
  return <Text style={styles.time}>{dateFormat(time, 'HH:mm')}</Text>;
};

/**
 * Half of it, 80, as the radius makes the button a circle.
 */
const SIZE = 160;

const styles = StyleSheet.create({
  content: {alignItems: 'center', gap: 24, paddingTop: 90},
  button: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderRadius: SIZE / 2,
    backgroundColor: Constant.color_cccccc,
  },
  enabled: {backgroundColor: colour.action},
  words: {...look.heading, color: Constant.color_white},
  time: {...look.text, color: Constant.color_white},
  range: {flexDirection: 'row', alignItems: 'center', gap: 6},
  icon: {width: 16, height: 16},
  outside: {color: colour.waiting},
});
