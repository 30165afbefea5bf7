/*
 * Shows a driver's place in the queue of a park and lets him buy reminders or switch them on and
 * off. `checkServerState` loads the appointment on mounting, on a press on the refresh row and
 * when the user says that he has paid; place and reminders are both drawn from that one object. A
 * purchase happens in a mini program, and `bought` keeps a dialog open here meanwhile. A switched
 * reminder is sent to the service first and then entered in the loaded appointment, while
 * `changes` keeps an older answer from undoing it.
 */
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {http} from '../../../core/http/http';
import {Method} from '../../../core/Method';
import {amount} from '../../../core/utils/NumUtil';
import {colour, look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {load} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {submit} from '../../widget/page/Run';
import {UIDialog} from '../../widget/page/UIDialog';
import {pictures} from '../../widget/picture/serverPictures';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {
  type ParkParams,
  parkTask,
  ReqGetOmsAppointmentFromOrderNo,
  ReqUpdateAppointmentService,
  type RsqFromOrderNoData,
} from './parkRequests';
import {type Reminder, RemindersToBuy, RemindersToSwitch} from './reminders';

interface QueueState {
  /** Unknown until the park has answered. */
  appointment?: RsqFromOrderNoData;
  /** The user is buying reminders in another app, which tells nothing of it. */
  bought?: Reminder;
}

/** The account of the chat app's program in which reminders are bought. */
const RESERVATION_ACCOUNT = 'gh_park_reservation';

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    OrderSignSuccessPage: ParkParams;
  }
}

/** The driver waits at the gate of a park: his place, and how the park calls him. */
export class OrderSignSuccessPage extends BaseCommPage<QueueState> {
  private readonly params = this.getParams<ParkParams>();
  state: QueueState = {};

  componentDidMount() {
    super.componentDidMount();
    void this.checkServerState();
  }

  /** How often the user has switched a reminder. */
  private changes = 0;

  private checkServerState = async (): Promise<void> => {
    // Noted before the request goes out. If a switch is accepted during the wait, the counter goes
    // from 0 to 1, say; the two numbers differ, and the appointment is asked for again until no
    // change falls into the wait. A failed load is not repeated.
    const {changes} = this;
    const request = new ReqGetOmsAppointmentFromOrderNo(parkTask(this.params));
    const reply = await load(this, request, {refused: 'toast'});
    // The answer may be from before the change.
    if (reply && changes !== this.changes) return this.checkServerState();
    // Clearing `bought` closes the payment dialog together with the new data. Without data, both
    // it and the last known place stay as they were.
    if (reply?.data) this.setState({appointment: reply.data, bought: undefined});
    else if (reply) this._showToast('暂未查询到排队信息，请稍后重试');
  };

  /**
   * Also run from the payment dialog, with the same reminder, when the user wants to buy again.
   */
  private openServerState = (reminder: Reminder) => {
    const {appointmentId = '', parkId = ''} = this.state.appointment ?? {};
    const {mobile, userId, userName} = Method.getLogin();
    const purchase = {
      appointmentId,
      parkId,
      userMobile: mobile,
      userId,
      serviceType: reminder.type,
      serviceSourceOrderType: 1,
      userName,
      sourceType: parkTask(this.params).sourceType,
    };
    // A missing value gives `name=` and not the word "undefined".
    const inputs = Object.entries(purchase).map(([name, value]) => `${name}=${value ?? ''}`);
    Method.openMiniProgram(RESERVATION_ACCOUNT, `/packageReservation/buyService?${inputs.join('&')}`);
    this.setState({bought: reminder});
  };

  /**
   * Waits for the service before anything changes on the page, so a refused switch needs no
   * undoing.
   */
  private openCloseServer = async ({type, field}: Reminder, isOn: boolean) => {
    // The `!` holds because this handler is passed only to reminders that are drawn from a loaded
    // appointment.
    const {appointmentId} = this.state.appointment!;
    const {taskType, sourceType} = parkTask(this.params);
    const change = new ReqUpdateAppointmentService({
      appointmentId,
      serviceType: type,
      serviceOpenFlag: isOn ? 1 : 0,
      sourceType,
    });
    const done = await submit(this, `park reminder ${appointmentId} ${type}`, change, {refused: 'toast'});
    if (!done) return;
    // Raised only for an accepted change, so that a load already under way notices it and asks
    // again.
    this.changes += 1;
    this._showToast(done.resultMsg);
    // Starts from the state of this moment, as a load may have replaced the appointment during the
    // request. Only the flag of the one reminder is exchanged; its other values stay.
    this.setState(({appointment}) => ({
      appointment: appointment && {
        ...appointment,
        [field]: {...appointment[field], serviceOpenFlag: isOn},
      },
    }));
    Method.onNativeToEvent('onRNWaybillInfoRefresh', taskType ?? '', 500);
  };

  /**
   * Before the first answer, place and reminders are left out, but the refresh row is there, so a
   * failed load can be repeated.
   */
  render() {
    const {appointment, bought} = this.state;
    return (
      <PageFrame page={this} title="签到成功">
        <ScrollView>
          <View style={styles.queue}>
            <View style={styles.row}>
              <UIImage source="user_swirch_use_icon" style={styles.icon} />
              <Text style={look.text}>签到成功，入园排队中...</Text>
            </View>
            <UITouchableOpacity style={styles.row} onPress={this.checkServerState}>
              {appointment && <Text style={styles.place}>第{appointment.queueSeq}位</Text>}
              <UIImage
                accessibilityLabel="刷新"
                source={http.imagUrl(pictures.refresh)}
                style={styles.icon}
              />
            </UITouchableOpacity>
          </View>
          {appointment && this.renderReminders(appointment)}
        </ScrollView>
        {bought && (
          <UIDialog
            cancelTxt="未支付重新购买"
            dismiss={() => this.setState({bought: undefined})}
            leftOnClick={() => this.openServerState(bought)}
            okTxt="已完成支付"
            rightOnClick={this.checkServerState}
            title="支付结果查询中"
          />
        )}
      </PageFrame>
    );
  }

  /**
   * One count above 0 is enough for the switches: 0 calls and 3 texts show them, while 0 and 0
   * show the offer to buy.
   */
  private renderReminders(appointment: RsqFromOrderNoData) {
    const hasAny = [appointment.callOutService, appointment.textService].some(({count}) => amount(count) > 0);
    return hasAny ? (
      <RemindersToSwitch
        appointment={appointment}
        onBuy={this.openServerState}
        onSwitch={this.openCloseServer}
      />
    ) : (
      <RemindersToBuy onBuy={this.openServerState} />
    );
  }
}

const styles = StyleSheet.create({
  queue: {alignItems: 'center', gap: 10, paddingVertical: 24, backgroundColor: colour.card},
  row: {minHeight: 30, flexDirection: 'row', alignItems: 'center', gap: 6},
  icon: {width: 18, height: 18},
  place: {...look.heading, fontSize: 26, color: colour.action},
});
