import {KeyboardAvoidingView, StyleSheet, Text} from 'react-native';
import {Constant} from '../../../core/Constant';
import {PermissionType, PermissionUtil} from '../../../core/device/PermissionUtil';
import {askPosition} from '../../../core/host/location';
import type {HostPosition} from '../../../core/host/OpenNativeModule';
import {Method} from '../../../core/Method';
import {TextUtils} from '../../../core/utils/TextUtils';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {DialogViewBuilder} from '../../widget/page/DialogViewBuilder';
import {send} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {UIImage} from '../../widget/picture/UIImage';
import {UIImageBackGround} from '../../widget/picture/UIImageBackGround';
import {UITitleWhiteView} from '../../widget/page/UITitleWhiteView';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {ClockRecords} from './ClockRecords';
import {ReqSaveCoordinate} from './clockRequests';
import {ClockResult, type ClockResultProps, clockedIn, noPosition} from './ClockResult';

/** The host keeps the time of the last clock-in under this name, in milliseconds. */
const CLOCK_LAST_TIME = 'CLOCK_LAST_TIME';
const LOCK_MS = 60_000;

const startLock = () => Method.putStringExtra(CLOCK_LAST_TIME, String(Date.now()));

/** Milliseconds until the next clock-in. They pass also while the app is closed. */
const lockLeft = () => {
  const elapsed = Date.now() - Number(Method.getStringExtra(CLOCK_LAST_TIME));
  if (elapsed < 0) {
    // The phone's clock was set back. The minute begins anew, or it would last until that time comes again.
    startLock();
    return LOCK_MS;
  }
  return elapsed < LOCK_MS ? LOCK_MS - elapsed : 0;
};

/** The back end could make no place of the position. */
const NO_POSITION = '21399';

/** Records where the driver is, at most once a minute. */
export class HomeClockPage extends BaseCommPage<{canClock: boolean}> {
  state = {canClock: true};

  private unlocking?: ReturnType<typeof setTimeout>;
  private stopFollowing?: () => void;

  componentDidMount() {
    super.componentDidMount();
    this.checkCanClock();
    this.stopFollowing = this.props.navigation.addListener('focus', this.checkCanClock);
  }

  componentWillUnmount() {
    super.componentWillUnmount();
    this.stopFollowing?.();
    clearTimeout(this.unlocking);
  }

  checkCanClock = () => {
    const left = lockLeft();
    this.setState({canClock: !left});
    clearTimeout(this.unlocking);
    if (left) this.unlocking = setTimeout(this.checkCanClock, left);
  };

  checkGPS = () => {
    if (!Method.isOpenGPS()) {
      Method.showDialog({
        message: '定位功能未打开,会影响到APP的功能使用.请到【设置】>【定位】中打开开关',
        hideCancel: true,
        okText: '去设置',
        okAction: Method.openGPS,
      });
      return;
    }
    PermissionUtil.applyPermission(
      '请允许访问定位权限',
      code => {
        if (code === 200) this.getGPS();
        else this._showToast('请开启APP定位权限');
      },
      PermissionType.LOCATION,
    );
  };

  private getGPS() {
    askPosition(position => {
      if (position?.latitude && position.longitude) void this.saveCoordinate(position);
      else this.showResult(noPosition);
    });
  }

  private async saveCoordinate({latitude, longitude, address}: HostPosition) {
    // Only now, since several taps may have waited for the position.
    if (lockLeft()) return;
    const request = new ReqSaveCoordinate({latitude, longitude, address});
    const reply = await send('clock in', () => request.request());
    if (!reply) return;
    if (reply.isSuccess()) {
      startLock();
      this.checkCanClock();
      this.showResult(clockedIn);
    } else if (TextUtils.equals(reply.getCode(), NO_POSITION)) {
      this.showResult(noPosition);
    } else {
      this._showMsgDialog(reply.getMsg());
    }
  }

  private showResult(result: ClockResultProps) {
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
        <KeyboardAvoidingView behavior="padding" style={styles.body}>
          <ClockRecords page={this}>
            <UIImageBackGround resizeMode="stretch" source="icon_clock_tip_bg" style={styles.tip}>
              <Text style={styles.tipText}>
                打卡为辅助功能，<Text style={styles.bold}>请保持App全程开启并合规操作</Text>
              </Text>
              <Text style={styles.tipText}>仅展示运单关联的打卡记录</Text>
            </UIImageBackGround>
            <UITouchableOpacity
              accessibilityLabel="打卡"
              accessibilityRole="button"
              activeOpacity={1}
              style={styles.button}
              onPress={this.checkGPS}
            >
              <UIImage source={this.state.canClock ? 'icon_clock' : 'icon_clocked'} style={styles.clock} />
            </UITouchableOpacity>
            <Text style={styles.hint}>打卡成功后1分钟内请勿再次打卡</Text>
          </ClockRecords>
        </KeyboardAvoidingView>
      </PageFrame>
    );
  }
}

const styles = StyleSheet.create({
  background: {position: 'absolute', top: 0, width: '100%', height: 200},
  body: {flex: 1},
  tip: {gap: 4, marginHorizontal: 16, paddingHorizontal: 12, paddingVertical: 10},
  tipText: {fontSize: 13, lineHeight: 18, color: Constant.color_66666},
  bold: {fontWeight: 'bold', color: Constant.color_333333},
  button: {alignSelf: 'center', marginTop: 28, marginBottom: 16},
  clock: {width: 150, height: 150},
  hint: {fontSize: 13, textAlign: 'center', color: Constant.color_999999},
});
