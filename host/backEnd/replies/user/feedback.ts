/*
 * Handles feedback tickets: listing them by tag, showing one, adding one, and rating how it was
 * dealt with. Tickets and ratings are kept apart and joined by the feedback id, which the rating
 * requests spell feedBackId. The list of waybills lets the user choose the order that a ticket is
 * about.
 */
import {paged, refuse, type Inputs, type Replies} from '../../reply';
import {day} from '../../story/dates';
import {photo} from '../../story/photos';
import type {Story} from '../../story/Story';

/**
 * The date's digits stand between WT and the count: for a day written 2025-06-09 and the count
 * '001' this gives WT20250609001.
 */
export const ticketNumber = (daysAgo: number, count: string) =>
  `WT${day(-daysAgo).replace(/\D/g, '')}${count}`;

/**
 * The contact details are added last, from the user of the story, so the tickets look as if he had
 * written them.
 */
const storedTickets = ({user}: Story): Inputs[] =>
  [
    {
      feedbackId: '55120',
      problemId: ticketNumber(3, '001'),
      state: '3',
      problemTag: '1',
      orderId: '102506081627731',
      problemDescription: '卸货等了六个小时，收货方不肯签等待时间',
      pfUrls: [photo('loading-dock'), photo('receipt')].join(','),
    },
    {
      feedbackId: '55043',
      problemId: ticketNumber(17, '018'),
      state: '3',
      problemTag: '1',
      orderId: '102505260893496',
      problemDescription: '运费比约定的少了200元',
      pfUrls: '',
      evaluateFlag: '1',
    },
    {
      feedbackId: '55131',
      problemId: ticketNumber(1, '006'),
      state: '2',
      problemTag: '2',
      orderId: '',
      problemDescription: '希望货源列表能按装货时间排序',
      pfUrls: '',
    },
  ].map(ticket => ({...ticket, contacter: user.memberName, contacterPhone: user.mobile}));

export const feedbackReplies = (story: Story): Replies => {
  const tickets = story.hasPast ? storedTickets(story) : [];
  // Belongs to the stored ticket 55043, whose evaluateFlag is already '1'.
  const ratings: Record<string, Inputs> = {
    55043: {speedValue: 4, attitudeValue: 5, availableValue: 5, message: '当天就补上了差额'},
  };
  const find = (feedbackId: string) => tickets.find(each => each.feedbackId === feedbackId);

  return {
    'wo-app/problemFeedback/queryProblemFeedbackPage': body =>
      paged(
        body,
        tickets.filter(({problemTag}) => problemTag === body.problemTag),
      ),
    'wo-app/problemFeedback/problemFeedbackDetail': ({feedbackId}) =>
      find(feedbackId) ?? refuse('1111', '未查询到该反馈'),
    'wo-app/problemFeedback/addProblemFeedback': ticket => {
      // Taken before the insertion: with three tickets the count is '003' and the feedbackId
      // 551003. Tickets are never removed, so the count doesn't repeat, and the stored ids are a
      // digit shorter.
      const count = String(tickets.length).padStart(3, '0');
      // The id, number and state follow the spread, so sent values can't replace them.
      tickets.unshift({...ticket, feedbackId: `551${count}`, problemId: ticketNumber(0, count), state: '1'});
      return {};
    },
    'wo-app/problemFeedback/queryPromblemFeedbackOrderList': ({orderId = '', currentPage, pageSize}) =>
      paged(
        {nowPage: currentPage, pageSize},
        story.waybills
          .filter(each => each.orderId.endsWith(orderId))
          .map(waybill => ({
            ...waybill,
            money: waybill.price,
            startTime: waybill.pickedTime,
          })),
      ),
    'wo-app/problemFeedback/saveEvaluate': ({feedBackId, ...rating}) => {
      const ticket = find(feedBackId);
      if (!ticket) return refuse('1111', '未查询到该反馈');
      // A ticket is rated once; a second rating would otherwise overwrite the first.
      if (ratings[feedBackId]) return refuse('1111', '该反馈已评价');
      ratings[feedBackId] = rating;
      // The ticket carries the flag as well, so that lists and details show it as rated without
      // looking into ratings.
      ticket.evaluateFlag = '1';
      return {};
    },
    'wo-app/problemFeedback/viewEvaluate': ({feedBackId}) =>
      ratings[feedBackId] ?? refuse('1111', '该反馈还没有评价'),
  };
};
