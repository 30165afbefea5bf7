/*
 * Answers for signing in at a park and for the reminders about the queue there.
 */
import type {Replies} from '../../reply';

export const parkReplies = (): Replies => {
  const services = {
    callOutService: {count: 3, serviceOpenFlag: false},
    textService: {count: 0, serviceOpenFlag: false},
  };
  return {
    'wo-app/park/oms/open/signIn': ({whetherSign}) => ({
      data: {whetherCanSignIn: true, signResult: whetherSign},
    }),
    'wo-app/park/oms/open/getAppointmentService': () => ({
      data: {queueSeq: '12', appointmentId: '20250612000871', parkId: '3304', ...services},
    }),
    'wo-app/park/oms/open/updateAppointmentService': ({serviceType, serviceOpenFlag}) => {
      // The number 1 picks the call-out, and other values the text message. The service is changed
      // in place, so the next appointment query, which spreads services, shows the new flag.
      const service = services[serviceType === 1 ? 'callOutService' : 'textService'];
      service.serviceOpenFlag = serviceOpenFlag === 1;
      return {resultMsg: serviceOpenFlag === 1 ? '叫号提醒已开启' : '叫号提醒已关闭'};
    },
  };
};
