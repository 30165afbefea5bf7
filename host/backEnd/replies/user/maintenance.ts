/*
 * Books repair appointments for the user's vehicles and lets him list, open and cancel them.
 * Stored and new appointments pass through the same two helpers, slot for the times and
 * appointment for the rest, so they have the same shape. They share one list, newest booking
 * first, and cancelling changes the state without removing anything.
 */
import {paged, refuse, type Replies} from '../../reply';
import {day} from '../../story/dates';
import {users} from '../../story/people';
import {photo} from '../../story/photos';
import type {Story} from '../../story/Story';
import {vehicles} from '../../story/vehicles';

/**
 * The states are numbers and compared strictly, so a list request has to send its state as a
 * number too.
 */
const BOOKED = 1;
const DONE = 2;
const CANCELLED = 3;

const [truck, tractor] = vehicles;

/**
 * The same times in two forms, one to show and two with seconds: 2025-06-13 with 08:00 and 10:00
 * gives "2025-06-13 08:00-10:00", "2025-06-13 08:00:00" and "2025-06-13 10:00:00".
 */
const slot = (date: string, start: string, end: string) => ({
  appointmentTimeStr: `${date} ${start}-${end}`,
  appointmentTimeStart: `${date} ${start}:00`,
  appointmentTimeEnd: `${date} ${end}:00`,
});

/**
 * The code joins the date of the appointment, not of the booking, with the id: 61044 on 2025-06-13
 * becomes YY2025061361044. Phone and picture are defaults, which a new booking overrides.
 */
const appointment = (
  appointmentId: string,
  state: number,
  proposedChannelDealersName: string,
  carNumber: string,
  carRepairReason: string,
  time: ReturnType<typeof slot>,
) => ({
  appointmentId,
  appointmentCode: `YY${time.appointmentTimeStart.slice(0, 10).replaceAll('-', '')}${appointmentId}`,
  state,
  proposedChannelDealersName,
  appointmentPhoneNum: users.carrier.mobile,
  carNumber,
  carRepairReason,
  annexList: [{fileUrl: photo('driving-licence')}],
  ...time,
});

/**
 * Built anew on each call, because cancelling changes the objects themselves.
 */
const storedAppointments = () => [
  appointment(
    '61044',
    BOOKED,
    '苏州唯亭重卡服务站',
    truck.plateNumber,
    '刹车时车头有异响，方向往右偏，昨天在高速上开始的。',
    slot(day(1), '08:00', '10:00'),
  ),
  appointment(
    '61038',
    BOOKED,
    '合肥撮镇商用车维修中心',
    tractor.plateNumber,
    '空调不制冷',
    slot(day(3), '14:00', '16:00'),
  ),
  appointment(
    '60915',
    DONE,
    '苏州唯亭重卡服务站',
    truck.plateNumber,
    '更换机油和滤芯',
    slot(day(-18), '10:00', '12:00'),
  ),
  appointment(
    '60872',
    CANCELLED,
    '商丘梁园货车快修',
    tractor.plateNumber,
    '右后轮胎漏气',
    slot(day(-31), '16:00', '18:00'),
  ),
];

export const maintenanceReplies = (story: Story): Replies => {
  const appointments = story.hasPast ? storedAppointments() : [];
  const find = (id: string) => appointments.find(({appointmentId}) => appointmentId === id);

  return {
    'mms-app/vehicle/queryVehicleList': {
      rootArray: story.vehicles.map(({vehicleId, plateNumber, freezeType}) => ({
        vehicleId,
        plateNumber,
        freezeType,
        // Here "0" has passed.
        examineType: freezeType,
      })),
    },
    'mms-app/vehicle/crm/appointmentList': body =>
      paged(
        body,
        appointments.filter(({state}) => state === body.state),
      ),
    'mms-app/vehicle/crm/appointmentDetail': ({appointmentId}) =>
      find(appointmentId) ?? refuse('1001', '预约单不存在'),
    'mms-app/vehicle/crm/appointmentCancel': ({appointmentId}) => {
      const cancelled = find(appointmentId);
      // An unknown id ends here too, as undefined is not BOOKED. Finished and cancelled
      // appointments can't be cancelled.
      if (cancelled?.state !== BOOKED) return refuse('1002', '该预约单已处理，不能取消');
      cancelled.state = CANCELLED;
      return {};
    },
    'mms-app/vehicle/crm/addAppointment': ({
      appointmentTimeStart: start,
      appointmentTimeEnd: end,
      ...body
    }) => {
      // Starts just above the highest stored id, 61044: an empty list gives 61045, the four stored
      // ones 61049. This relies on appointments never leaving the list.
      const id = String(61045 + appointments.length);
      // Expects times like "2025-06-13 08:00:00", from which it cuts the date and the hours with
      // minutes. The date of the end is ignored, so a slot lies within one day.
      const time = slot(start.slice(0, 10), start.slice(11, 16), end.slice(11, 16));
      const {appointmentPhoneNum, carNumber, carRepairReason = '', annexList} = body;
      // Phone and pictures follow the spread to replace the defaults in appointment. The service
      // station is the same for every new booking.
      appointments.unshift({
        ...appointment(id, BOOKED, '苏州唯亭重卡服务站', carNumber, carRepairReason, time),
        appointmentPhoneNum,
        annexList,
      });
      return {resultMsg: '预约提交成功，请保持电话畅通'};
    },
  };
};
