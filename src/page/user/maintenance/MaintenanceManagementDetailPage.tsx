import {StyleSheet, Text, View} from 'react-native';
import {Constant} from '../../../core/Constant';
import {http} from '../../../core/http/http';
import {BaseCommPage} from '../../widget/BaseCommPage';
import {CommonBody, type CommonItemE} from '../../widget/commonPage/CommonBody';
import {CommonPage} from '../../widget/commonPage/CommonPage';
import {leave, waiting} from '../../widget/exchange';
import {UIImageSelectView} from '../../widget/picture/UIImageSelectView';
import {CancelSheet} from './CancelSheet';
import {AppointmentDetail, type AppointmentDto} from './maintenanceRequests';

interface DetailParams {
  appointmentId?: string;
  /** Called once the appointment has been cancelled. */
  callBack?: () => void;
}

interface DetailState {
  appointment?: AppointmentDto;
  isCancelling: boolean;
}

/** One booked repair appointment. */
export class MaintenanceManagementDetailPage extends BaseCommPage<DetailState> {
  params = this.getParams<DetailParams>();
  state: DetailState = {isCancelling: false};

  componentDidMount() {
    super.componentDidMount();
    void this.load();
  }

  load = async () => {
    const {appointmentId} = this.params;
    const reply = await waiting(() => new AppointmentDetail({appointmentId}).request());
    if (!reply) return;
    if (reply.isSuccess()) this.setState({appointment: reply.data});
    else this._showToast(reply.getMsg());
  };

  onCancelled = () => {
    this.params.callBack?.();
    leave(this);
  };

  render() {
    const {appointment, isCancelling} = this.state;
    return (
      <View style={styles.page}>
        <CommonPage
          source={
            new CommonBody({
              title: '维修单预约详情',
              data: appointment && rowsOf(appointment),
              hasButton: Boolean(appointment),
              ButtonInfo: {
                isOneButton: true,
                ensureText: '取消预约',
                ensureTextColor: Constant.color_5086fc,
                ensureBorderColor: Constant.color_5086fc,
                ensureStyle: {backgroundColor: Constant.color_white},
                onConfirm: () => this.setState({isCancelling: true}),
              },
            })
          }
        />
        <CancelSheet
          appointmentId={isCancelling ? (this.params.appointmentId ?? '') : undefined}
          page={this}
          onCancelled={this.onCancelled}
          onClose={() => this.setState({isCancelling: false})}
          onRefused={message => this._showMsgDialog(message)}
        />
        {this.initCommView()}
      </View>
    );
  }
}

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
      uniqueAllLabel: () => (
        <View style={styles.reason}>
          <Text style={styles.reasonText}>{carRepairReason}</Text>
        </View>
      ),
    },
    {label: '预约单号', value1: appointment.appointmentCode},
    {label: '预约时间段', value1: [appointmentTimeStart, appointmentTimeEnd].filter(Boolean).join('至')},
  ];
};

const styles = StyleSheet.create({
  page: {flex: 1},
  // The grid has a margin of its own.
  pictures: {flex: 1, alignItems: 'flex-end', marginRight: -7},
  reason: {paddingHorizontal: 14, paddingBottom: 8, backgroundColor: Constant.color_white},
  reasonText: {
    minHeight: 60,
    padding: 10,
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: Constant.color_f3f3f3,
    fontSize: 14,
    lineHeight: 20,
    color: Constant.color_333333,
  },
});
