/*
 * Lets a driver record his position and shows the clock-ins of a waybill below the button. A tap
 * runs two steps over one shared form: the first checks the lock, the permission and the position
 * and fills the form, the second sends it and reports the outcome. The lock rests on a time kept
 * by the host, while the page's state merely mirrors it for the picture on the button. A timer and
 * the page's focus event both lead back to that stored time, so the picture catches up after a
 * wait or an absence.
 */
import {StyleSheet, Text} from 'react-native';
import {mayLocate} from '../../../core/device/locationGate';
import {findPosition} from '../../../core/host/location';
import {Method} from '../../../core/Method';
import {TextUtils} from '../../../core/utils/TextUtils';
import {AboveKeyboard} from '../../widget/AboveKeyboard';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {DialogViewBuilder} from '../../widget/page/DialogViewBuilder';
import {quiet} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {Run, type Step} from '../../widget/page/Run';
import {UIImage} from '../../widget/picture/UIImage';
import {UIImageBackGround} from '../../widget/picture/UIImageBackGround';
import {UITitleWhiteView} from '../../widget/page/UITitleWhiteView';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {ClockRecords} from './ClockRecords';
import {ReqSaveCoordinate} from './clockRequests';
import {ClockResult, type ClockResultProps, clockedIn, noPosition} from './ClockResult';
import {colour, look} from '../../widget/look';

/** The host keeps the time of the last clock-in under this name, in milliseconds. */
const CLOCK_LAST_TIME = 'CLOCK_LAST_TIME';
/**
 * Used both for the time that is left and for the restart after a clock change. The text below
 * names the same minute.
 */
const LOCK_MS = 60_000;
const ONCE_A_MINUTE = '打卡成功后1分钟内请勿再次打卡';

const startLock = () => Method.putStringExtra(CLOCK_LAST_TIME, String(Date.now()));

/** Milliseconds until the next clock-in. They pass also while the app is closed. */
const lockLeft = () => {
  // Clocked in 45,000 ms ago, this gives 60,000 - 45,000 = 15,000. A stored text that is no number
  // makes `elapsed` NaN, both comparisons fail and the result is 0, so a damaged entry cannot lock
  // the driver out.
  const elapsed = Date.now() - Number(Method.getStringExtra(CLOCK_LAST_TIME));
  if (elapsed < 0) {
    // The phone's clock was set back. The minute begins anew, or it would last until that time comes again.
    startLock();
    return LOCK_MS;
  }
  return elapsed < LOCK_MS ? LOCK_MS - elapsed : 0;
};

/**
 * The form that the two steps share. It begins with empty strings, which `located` overwrites.
 */
interface Place {
  latitude: string;
  longitude: string;
  address?: string;
}

/** The back end could make no place of the position. */
const NO_POSITION = '21399';

/**
 * Asks the stored time and not `canClock`, since the button stays pressable while locked. The lock
 * comes first, so that a driver who has to wait anyway is not asked for his permission. Returning
 * false ends the run before anything is sent.
 */
const located: Step<Place, HomeClockPage> = async run => {
  if (lockLeft()) {
    Method.showToast(ONCE_A_MINUTE);
    return false;
  }
  if (!(await run.askBy(mayLocate))) return false;
  const position = await run.query(findPosition, quiet);
  // Covers no position at all as well as one that lacks either coordinate.
  if (!position?.latitude || !position.longitude) {
    run.page.showResult(noPosition);
    return false;
  }
  // Writes into the very object that `saved` sends.
  Object.assign(run.form, position);
  return true;
};

/**
 * Relies on the form that `located` has filled. The lock starts on success alone, so after a
 * refusal the driver may try again at once.
 */
const saved: Step<Place, HomeClockPage> = async run => {
  const {page} = run;
  const reply = await run.send(new ReqSaveCoordinate(run.form));
  if (!reply) return false;
  if (reply.isSuccess()) {
    startLock();
    // Not by `checkCanClock`: a phone stores the time only a moment later.
    page.lock(LOCK_MS);
    page.showResult(clockedIn);
  } else if (TextUtils.equals(reply.getCode(), NO_POSITION)) {
    // For the driver this is the same failure as a phone without a position, so he gets the same
    // dialog instead of the back end's message.
    page.showResult(noPosition);
  } else {
    page._showMsgDialog(reply.getMsg());
  }
  return reply.isSuccess();
};

/** Records where the driver is, at most once a minute. */
export class HomeClockPage extends BaseCommPage<{canClock: boolean}> {
  /**
   * Chooses the picture on the button and nothing else.
   */
  state = {canClock: true};

  private unlocking?: ReturnType<typeof setTimeout>;
  private stopFollowing?: () => void;

  componentDidMount() {
    super.componentDidMount();
    this.checkCanClock();
    // The page stays mounted while another one covers it, so coming back needs a check of its own.
    this.stopFollowing = this.props.navigation.addListener('focus', this.checkCanClock);
  }

  componentWillUnmount() {
    super.componentWillUnmount();
    this.stopFollowing?.();
    clearTimeout(this.unlocking);
  }

  /**
   * An arrow function, because the listener and the timer call it without the page.
   */
  checkCanClock = () => this.lock(lockLeft());

  /**
   * Takes the milliseconds left, 0 meaning unlocked. The old timer is cleared first, so that
   * repeated checks leave one pending at most. When it fires it reads the stored time again
   * instead of simply unlocking.
   */
  lock(left: number) {
    this.setState({canClock: !left});
    clearTimeout(this.unlocking);
    if (left) this.unlocking = setTimeout(this.checkCanClock, left);
  }

  /**
   * Each tap gets a fresh form, so no coordinates of an earlier attempt can be sent.
   */
  clockIn = () => Run.start(this, 'clock in', [located, saved], {latitude: '', longitude: '', address: ''});

  /**
   * Once the page can no longer show a dialog, the title is all that is said and `text` is
   * dropped.
   */
  showResult(result: ClockResultProps) {
    if (!this.isUIWorking()) this._showToast(result.title);
    else this._showViewDialog(new DialogViewBuilder(close => <ClockResult {...result} onClose={close} />));
  }

  render() {
    return (
      <PageFrame
        head={
          <>
            <UIImage resizeMode="stretch" source="icon_clock_bg" style={styles.background} />
            <UITitleWhiteView isBlack isShowCustomer={false} />
          </>
        }
        page={this}
      >
        <AboveKeyboard style={styles.body}>
          <ClockRecords page={this}>
            <UIImageBackGround resizeMode="stretch" source="icon_clock_tip_bg" style={styles.tip}>
              <Text style={styles.tipText}>
                打卡为辅助功能，<Text style={styles.bold}>请保持App全程开启并合规操作</Text>
              </Text>
              <Text style={styles.tipText}>仅展示运单关联的打卡记录</Text>
            </UIImageBackGround>
            <UITouchableOpacity
              accessibilityLabel="打卡"
              activeOpacity={1}
              style={styles.button}
              onPress={this.clockIn}
            >
              <UIImage source={this.state.canClock ? 'icon_clock' : 'icon_clocked'} style={styles.clock} />
            </UITouchableOpacity>
            <Text style={styles.hint}>{ONCE_A_MINUTE}</Text>
          </ClockRecords>
        </AboveKeyboard>
      </PageFrame>
    );
  }
}

const styles = StyleSheet.create({
  background: {position: 'absolute', top: 0, width: '100%', height: 200},
  body: {flex: 1},
  tip: {gap: 4, marginHorizontal: 16, paddingHorizontal: 12, paddingVertical: 10},
  tipText: {...look.label, lineHeight: 20},
  bold: {fontWeight: 'bold', color: colour.text},
  button: {alignSelf: 'center', marginTop: 28, marginBottom: 16},
  clock: {width: 150, height: 150},
  hint: {...look.hint, textAlign: 'center'},
});
