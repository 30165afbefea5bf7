/*
 * Lets a carrier reserve a loading day from a batch order and lists his reservations by tab. Plans
 * and reservations are linked by planId: reserving takes a plan and cancelling frees it, so both
 * lists must change together.
 */
import {paged, refuse, type Replies} from '../../reply';
import {day} from '../../story/dates';
import type {Story} from '../../story/Story';

/**
 * The keys are the reservation types, which are also the tabs that the list is queried by.
 */
const states: Record<string, string> = {1: '可摘单', 2: '待开抢', 3: '已过期'};

export const reservationReplies = (story: Story): Replies => {
  const batch = story.sources.find(({kind}) => kind === 'batch')!;
  // Three days in a row from the fourth day ahead, with 240, 300 and 360 tons. The first is
  // already taken, by the second stored reservation below.
  const plans = [0, 1, 2].map(place => ({
    planId: `4400${place + 1}`,
    planDay: day(4 + place),
    planWeight: `${240 + 60 * place}吨`,
    recevedFlag: place ? '0' : '1',
  }));
  /** Loaded in that many days, and to be picked from three days before. */
  const reserve = (reserveId: string, type: string, offset: number, planId = '') => ({
    ...batch,
    reserveId,
    type,
    planId,
    orderState: states[type],
    planDay: day(offset),
    delistStartTime: day(offset - 3, '08:00:00'),
  });
  let reservations = story.hasPast
    ? [
        reserve('YY20250611000317', '1', 3),
        reserve('YY20250611000452', '2', 4, plans[0].planId),
        reserve('YY20250602000128', '3', -8),
      ]
    : [];

  return {
    'oms-app/carrier/common/queryCanSubGoodsList': () => ({data: plans}),
    'oms-app/carrier/common/addPlanSub': ({planId}) => {
      const plan = plans.find(each => each.planId === planId);
      if (!plan || plan.recevedFlag === '1') return refuse('1111', '该装货时间已被约满，请选择其他时间');
      plan.recevedFlag = '1';
      // The offset must repeat the plan's own day: plan 44002 has index 1, so it loads in 5 days
      // and can be picked from 08:00 in 2 days. Hence type '2', still waiting.
      reservations.unshift(reserve(`YY${Date.now()}`, '2', 4 + plans.indexOf(plan), planId));
      return {resultMsg: `您已预约${plan.planDay}装货，请在开抢后及时抢单`};
    },
    'oms-app/carrier/common/cancelPlanSub': ({reserveId}) => {
      const cancelled = reservations.find(each => each.reserveId === reserveId);
      // With an unknown id, cancelled is undefined, so nothing is filtered out and no plan is
      // freed.
      reservations = reservations.filter(each => each !== cancelled);
      const plan = plans.find(({planId}) => planId === cancelled?.planId);
      if (plan) plan.recevedFlag = '0';
      return {};
    },
    'oms-app/carrier/reserve/queryCarrierReserveOrderList': body => {
      // The badge counts type '1' whichever tab is asked for.
      const ofType = (wanted: string) => reservations.filter(({type}) => type === wanted);
      return {
        ...paged(body, ofType(body.queryTabType)),
        cornerMark: {canDelistCount: ofType('1').length},
      };
    },
  };
};
