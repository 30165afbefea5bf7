/*
 * Shows one appointment as a card with its code, station and time. The separator and both buttons
 * appear only when the caller passes actions, so a card without them is purely for reading.
 */
import {Card, CardActions, CardButton} from '../../widget/Card';
import {CommonItem} from '../../widget/commonPage/CommonItem';
import {HorizontalLine} from '../../widget/commonPage/HorizontalLine';
import type {Appointment} from './maintenanceRequests';

interface AppointmentCardProps {
  appointment: Appointment;
  /** What the driver can do with it. */
  actions?: {onCancel: () => void; onOpen: () => void};
}

/**
 * The buttons only report the press; asking for a reason and sending the cancellation are left to
 * the caller.
 */
export const AppointmentCard = ({appointment, actions}: AppointmentCardProps) => (
  <Card>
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
        <CardActions>
          <CardButton outlined text="取消预约" onPress={actions.onCancel} />
          <CardButton text="查看详情" onPress={actions.onOpen} />
        </CardActions>
      </>
    )}
  </Card>
);
