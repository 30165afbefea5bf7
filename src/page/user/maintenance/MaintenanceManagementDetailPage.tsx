/*
 * Loads one appointment by the id it was opened with, shows it as rows, and lets the driver cancel
 * it. Until the appointment has arrived there are neither rows nor a cancel button. The button
 * opens the sheet, which sends the cancellation itself; on success the opener is told and the page
 * closes, while a refusal is shown in a dialog and the page stays.
 */
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {http} from '../../../core/http/http';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import type {CommonItemE} from '../../widget/commonPage/CommonBody';
import {leave, load} from '../../widget/page/exchange';
import {BottomButton} from '../../widget/BottomButton';
import {PageFrame} from '../../widget/page/PageFrame';
import {Section} from '../../widget/Section';
import {UIImageSelectView} from '../../widget/picture/UIImageSelectView';
import {CancelSheet} from './CancelSheet';
import {AppointmentDetail, type AppointmentDto} from './maintenanceRequests';
import {colour, look} from '../../widget/look';

interface DetailParams {
  appointmentId?: string;
  /** Called once the appointment has been cancelled. */
  callBack?: () => void;
}

interface DetailState {
  appointment?: AppointmentDto;
  /**
   * Whether the sheet for the reason is open.
   */
  isCancelling: boolean;
}

/**
 * Adds this page and its parameters to the shared list of screens.
 */
declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    MaintenanceManagementDetailPage: DetailParams;
  }
}

/** One booked repair appointment. */
export class MaintenanceManagementDetailPage extends BaseCommPage<DetailState> {
  params = this.getParams<DetailParams>();
  state: DetailState = {isCancelling: false};

  componentDidMount() {
    super.componentDidMount();
    void this.load();
  }

  /**
   * The call inside goes to the imported load, not back to this method. If it yields no
   * appointment, the state is left alone and the page stays empty.
   */
  load = async () => {
    const {appointmentId} = this.params;
    const appointment = await load(this, new AppointmentDetail({appointmentId}), {refused: 'toast'});
    if (appointment) this.setState({appointment});
  };

  /**
   * The opener is told first, so that it can refresh its list, and then the page goes.
   */
  onCancelled = () => {
    this.params.callBack?.();
    leave(this);
  };

  /**
   * The sheet is always rendered and is opened by giving it an id, since it takes undefined as
   * closed. Staying mounted, it keeps the reason and remark when the driver closes and reopens it.
   */
  render() {
    const {appointment, isCancelling} = this.state;
    return (
      <PageFrame
        bottom={
          appointment && (
            <BottomButton outlined text="取消预约" onPress={() => this.setState({isCancelling: true})} />
          )
        }
        page={this}
        title="维修单预约详情"
      >
        {appointment && (
          <ScrollView>
            <Section rows={rowsOf(appointment)} />
          </ScrollView>
        )}
        <CancelSheet
          appointmentId={isCancelling ? (this.params.appointmentId ?? '') : undefined}
          page={this}
          onCancelled={this.onCancelled}
          onClose={() => this.setState({isCancelling: false})}
          onRefused={message => this._showMsgDialog(message)}
        />
      </PageFrame>
    );
  }
}

/**
 * Turns the appointment into rows for the section. The fault description takes two entries, one
 * for the label and one for the text below it. In the time row an absent start or end is filtered
 * out before joining, so a single time stands alone, without the line break and the 至.
 */
const rowsOf = (appointment: AppointmentDto): CommonItemE[] => {
  const {annexList, carRepairReason, appointmentTimeStart, appointmentTimeEnd} = appointment;
  return [
    {label: '报修人手机号', value1: appointment.appointmentPhoneNum},
    {label: '车牌号', value1: appointment.carNumber},
    {
      label: '行驶证照片',
      uniqueComponent: (
        <View style={styles.pictures}>
          <UIImageSelectView imgs={annexList} transformUrl={({fileUrl}) => http.imagUrl(fileUrl)} />
        </View>
      ),
    },
    {label: '故障描述'},
    {
      // Draws the entry itself instead of a label with a value, which gives a long description a
      // box of its own.
      uniqueAllLabel: () => (
        <View style={styles.reason}>
          <Text style={styles.reasonText}>{carRepairReason}</Text>
        </View>
      ),
    },
    {label: '预约单号', value1: appointment.appointmentCode},
    // Each whole on a line of its own: on one line a phone would break within the date.
    {label: '预约时间段', value1: [appointmentTimeStart, appointmentTimeEnd].filter(Boolean).join('\n至')},
  ];
};

/**
 * The box is at least 60 high, so a short or absent description still shows as a box, and a longer
 * one makes it grow.
 */
const styles = StyleSheet.create({
  // The grid has a margin of its own.
  pictures: {flex: 1, alignItems: 'flex-end', marginRight: -7},
  reason: {paddingHorizontal: 14, paddingBottom: 8, backgroundColor: colour.card},
  reasonText: {
    ...look.text,
    ...look.box,
    minHeight: 60,
    overflow: 'hidden',
    lineHeight: 20,
  },
});
