/*
 * Lists fuel orders and takes the driver's ratings of them. Whether an order is rated isn't stored
 * in it but worked out from the ratings, so submitting one moves the order from the unrated list
 * to the rated one. Ratings are keyed by tradeImei, which the rating requests send as oilOrderNo,
 * while the order detail is looked up by the shorter id.
 */
import {paged, refuse, type Inputs, type Replies} from '../../reply';
import {day} from '../../story/dates';
import {photo} from '../../story/photos';
import type {Story} from '../../story/Story';

/**
 * tagScore groups the tags by number of stars, and sort numbers them from 1 within a score,
 * whatever their place in the array.
 */
const tag = (tagName: string, tagScore: number, sort: number) => ({tagName, tagScore, sort});

/**
 * What can be rated, and for each item whether tags, a comment and pictures are taken. The last
 * has status 0 and no tagList, so readers must not count on one.
 */
const items = [
  {
    itemId: 71,
    itemName: '油品质量',
    status: 1,
    tagFlag: 1,
    commentFlag: 1,
    attachmentFlag: 1,
    tagList: [
      tag('动力足', 5, 2),
      tag('油耗低', 5, 1),
      tag('一般', 3, 1),
      tag('动力不足', 2, 1),
      tag('加油后有异响', 1, 1),
    ],
  },
  {
    itemId: 72,
    itemName: '加油站服务',
    status: 1,
    tagFlag: 1,
    commentFlag: 0,
    attachmentFlag: 0,
    tagList: [tag('不用排队', 5, 1), tag('大车好进出', 5, 2), tag('排队久', 2, 1)],
  },
  {itemId: 73, itemName: '停车环境', status: 0, tagFlag: 0, commentFlag: 0, attachmentFlag: 0},
];

/**
 * Both numbers derive from the id: 880417 on 2025-06-12 gives the tradeImei YP20250612880417 and
 * the station code GS0417. Without a status the order counts as completed.
 */
const order = (
  id: string,
  daysAgo: number,
  time: string,
  gasStation: string,
  money: string,
  totalMoney: string,
  status: [tradeStatus: string, tradeStatusDesc: string] = ['3', '已完成'],
) => ({
  id,
  tradeImei: `YP${day(-daysAgo).replace(/\D/g, '')}${id}`,
  oilcardType: '2',
  evaluationFlag: '1',
  tradeStatus: status[0],
  tradeStatusDesc: status[1],
  createTime: day(-daysAgo, time),
  gasStation,
  stationCode: `GS${id.slice(-4)}`,
  stationSource: '自营',
  oilTypeDesc: '0#柴油',
  money,
  totalMoney,
});

/**
 * Has the shape that submitAppraise stores, so that getAppraiseDetail can return either alike.
 */
const storedRating = [
  {
    itemName: '油品质量',
    starLevel: 5,
    tagList: ['油耗低'],
    commentContent: '跑高速比上次省了两个油',
    attachmentList: [photo('truck-rear')],
  },
  {itemName: '加油站服务', starLevel: 4, tagList: [], commentContent: '', attachmentList: []},
];

/**
 * Newest first; the stored rating relies on this, as it goes to the last order.
 */
const storedOrders = () => [
  order('880417', 0, '05:48:20', '苏州唯亭加油站', '1860.00', '1986.50', ['1', '待支付']),
  order('880392', 1, '06:26:41', '合肥撮镇加油站', '2140.00', '2278.00'),
  order('880355', 4, '12:09:33', '郑州郑庵物流园加油站', '1520.50', '1520.50'),
  order('880301', 9, '21:40:15', '南京秣陵加油站', '1998.00', '2105.00'),
];

export const oilRatingReplies = (story: Story): Replies => {
  const orders = story.hasPast ? storedOrders() : [];
  // He has rated the first that he paid.
  const ratings: Record<string, unknown[]> = Object.fromEntries(
    orders.slice(-1).map(({tradeImei}) => [tradeImei, storedRating]),
  );

  return {
    'oilcard-app/oilcard/queryOrderList': body => {
      // Works on copies, so evaluationState, '2' for rated and '1' for not, is fresh on each
      // request. The total counts the matching orders, not those on the page.
      const found = orders
        .map(each => ({...each, evaluationState: ratings[each.tradeImei] ? '2' : '1'}))
        .filter(({evaluationState}) => evaluationState === body.evaluationState);
      return {...paged(body, found), total: found.length};
    },
    'oilcard-app/oilcard/queryOrderDetail': ({tradeId}) => {
      const found = orders.find(({id}) => id === tradeId);
      const {memberName, userName} = story.user;
      return found ? {...found, userName, customerName: memberName} : refuse('1111', '未查询到该订单');
    },
    'ims-app/activity/getAppraiseConfig': {itemList: items},
    'ims-app/activity/getAppraiseDetail': ({oilOrderNo}) =>
      ratings[oilOrderNo] ? {appraiseInfo: {itemList: ratings[oilOrderNo]}} : {},
    'ims-app/activity/getAppraiseLotteryActivity': {activityId: 26},
    'ims-app/activity/submitAppraise': ({oilOrderNo, details}) => {
      // An order can be rated once; a repeat is refused before anything is overwritten.
      if (ratings[oilOrderNo]) return refuse('1111', '该订单已评价');
      // Answers arrive with selectedTags and attachments but are read back as tagList and
      // attachmentList, so both are renamed here. The other fields are kept as sent.
      ratings[oilOrderNo] = details.map(({selectedTags, attachments, ...answer}: Inputs) => ({
        ...answer,
        tagList: selectedTags,
        attachmentList: attachments,
      }));
      return {activityId: 26, lotteryFlag: '1', imgUrl: '', lotteryMsg: '恭喜您抽中20元加油券'};
    },
  };
};
