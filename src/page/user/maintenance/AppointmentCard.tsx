import {StyleSheet, View} from 'react-native';
import {Constant} from '../../../core/Constant';
import {CommonItem} from '../../widget/commonPage/CommonItem';
import {HorizontalLine} from '../../widget/commonPage/HorizontalLine';
import {UIButton} from '../../widget/UIButton';
import type {Appointment} from './maintenanceRequests';

interface AppointmentCardProps {
  appointment: Appointment;
  /** What the driver can do with it. */
  actions?: {onCancel: () => void; onOpen: () => void};
}

export const AppointmentCard = ({appointment, actions}: AppointmentCardProps) => (
  <View style={styles.card}>
    <CommonItem
      data={[
        {label: '预约单号', value1: appointment.appointmentCode},
        {label: '服务站名称', value1: appointment.proposedChannelDealersName},
        {label: '预约时间', value1: appointment.appointmentTimeStr},
      ]}
    />
    {actions && (
      <>
        <HorizontalLine />
        <View style={styles.actions}>
          <UIButton
            backgroundColor={Constant.color_white}
            height={38}
            text="取消预约"
            textColor={Constant.color_5086fc}
            width={90}
            onPress={actions.onCancel}
          />
          <UIButton height={38} text="查看详情" width={90} onPress={actions.onOpen} />
        </View>
      </>
    )}
  </View>
);

const styles = StyleSheet.create({
  card: {marginHorizontal: 10, marginTop: 10, borderRadius: 8, backgroundColor: Constant.color_white},
  actions: {flexDirection: 'row', justifyContent: 'flex-end', gap: 10, padding: 10},
});
