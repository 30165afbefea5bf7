import type {Replies} from '../../reply';
import {day} from '../../story/dates';
import {enterprises} from '../../story/people';

export const pickReplies = (): Replies => ({
  'oms-app/orderChange/checkOrderCarrierCanChange': {isConsignorLimitFlag: '0'},
  'mms-app/driver/queryAllowAgentPickOrderLEInfo': {
    rootArray: enterprises.map(({userId, company, mobile}) => ({
      ownerUserId: userId,
      userId,
      ownerName: company,
      mobile,
      isVipContractCapacity: '0',
    })),
  },
  'oms-app/order/carrier/queryPresetPlanByHugeOrderId': ({hugeOrderId}) => ({
    cargoCategory: '1',
    totalRemainWeight: '1260',
    vehicleWeight: '31.5',
    carrierUnitMoney: '126.00',
    presetCarrierUnitMoney: '128.00',
    plans: [
      {planId: '7719024', planType: 1, planWeight: '315', remainWeight: '94.5'},
      {planId: '7719025', planType: 1, planWeight: '315', remainWeight: '252'},
      {planId: '7719026', planType: 2, planWeight: '12', remainWeight: '8', unitWeight: '31.5'},
    ].map((plan, index) => ({...plan, ...loadingDay(index + 1), hugeOrderId})),
  }),
});

const loadingDay = (offset: number) => {
  const planDay = day(offset);
  return {
    planDay,
    planDayStr: planDay,
    weekdayByDate: `周${'日一二三四五六'[new Date(planDay).getUTCDay()]}`,
  };
};
