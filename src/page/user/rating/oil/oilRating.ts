/*
 * Translates between the shapes the rating service uses for a fuel order and the questions and
 * ratings a form works with. `questionOf` turns a configured item into a question, `storedRating`
 * finds what was answered to it before, and `answerOf` turns a rating into what is submitted.
 * `orderFields` adds the facts of the order, taking the order's detail first and the login or the
 * list's data where the detail has none. Nothing here sends a request or keeps state.
 */
import {Method} from '../../../../core/Method';
import {dateFormat} from '../../../../core/utils/DateUtils';
import {amount} from '../../../../core/utils/NumUtil';
import {TextUtils} from '../../../../core/utils/TextUtils';
import type {Rating, RatingQuestion} from '../Rating';
import type {
  AppraiseConfigItem,
  AppraiseDetail,
  AppraiseProp,
  EOilOrderDetail,
  OilEvaItemList,
} from './oilRatingRequests';

/** With what the list knows of an order it opens the rating. */
export interface OilOrderData {
  tradeId?: string;
  /** Another name of `tradeId`. */
  id?: string;
  oilcardType?: string;
  gasStation?: string;
  money?: string;
  /** "2": it is rated. */
  evaluationState?: string;
  readOnly?: boolean | number | string;
}

/**
 * The flags are typed as number or string, so a plain `=== 1` would miss the string form.
 */
const isYes = (value: unknown) => TextUtils.equals(value, 1);

/**
 * A status that is null or absent counts as 1, so such an item is asked for. A status of 0 is kept
 * by `??`, and that item is left out.
 */
export const isAsked = ({status}: AppraiseConfigItem) => (status ?? 1) === 1 || isYes(status);

/**
 * The tags are copied before sorting, because `sort` would reorder the item's own list. A tag's
 * name doubles as its id, so chosen tags come back as names, the same form in which `storedRating`
 * returns them.
 */
export const questionOf = (item: AppraiseConfigItem): RatingQuestion => ({
  name: item.itemName ?? '',
  hasStars: true,
  hasGrades: false,
  parts: [
    isYes(item.tagFlag) && 'tags',
    isYes(item.commentFlag) && 'comment',
    isYes(item.attachmentFlag) && 'pictures',
  ],
  tags: [...item.tagList]
    .sort((one, other) => amount(one.sort) - amount(other.sort))
    .map(({tagName, tagScore}) => ({id: tagName, name: tagName, score: Number(tagScore)})),
});

/** The stored rating of an item. Items that have been renamed since are known by their places. */
export const storedRating = (
  {itemName}: AppraiseConfigItem,
  place: number,
  stored: OilEvaItemList[],
): Rating | undefined => {
  // The name is tried first, and the place only when no name fits: item "B" at place 1 against
  // stored "A" and "C" gets "C". Without either match the result is undefined.
  const found = stored.find(each => each.itemName && each.itemName === itemName) ?? stored[place];
  return (
    found && {
      score: Number(found.starLevel),
      tags: found.tagList,
      comment: found.commentContent,
      pictures: found.attachmentList,
    }
  );
};

/**
 * An item without any of the three ids is numbered by its place, so the third one (place 2) gets
 * 3. Parts left unanswered are sent as 0, an empty text or an empty list, not left out.
 */
export const answerOf = (item: AppraiseConfigItem, rating: Rating, place: number): AppraiseDetail => ({
  itemId: Number(item.itemId ?? item.id ?? item.version ?? place + 1),
  itemName: item.itemName ?? '',
  starLevel: rating.score ?? 0,
  selectedTags: rating.tags ?? [],
  commentContent: rating.comment ?? '',
  attachments: rating.pictures ?? [],
});

/**
 * Only null or undefined moves on to the next source, so a `money` of "0" is kept.
 */
export const paidFor = (order: EOilOrderDetail | undefined, data: OilOrderData) =>
  order?.money ?? order?.totalMoney ?? data.money;

/** What the rating tells of the order, and again as a list of its properties. */
export const orderFields = (order: EOilOrderDetail, data: OilOrderData) => {
  const login = Method.getLogin();
  const userName = order.userName ?? login.userName;
  const memberName = order.customerName ?? login.memberName;
  const station = order.gasStation ?? data.gasStation;
  // Rows without a value are dropped from `appraiseDetails`, while the plain fields fall back to
  // an empty text. `appraiseTime` is the moment of this call.
  const properties: [propCode: string, propName: string, propValue?: string | null][] = [
    ['userName', '用户名称', userName],
    ['memberName', '会员名称', memberName],
    ['appraiseTime', '评价时间', dateFormat(new Date(), 'YYYY-MM-DD HH:mm:ss')],
    ['oilOrderNo', '油品订单', order.tradeImei],
    ['oilFuelType', '加注类型', order.oilTypeDesc],
    ['orderTime', '订单时间', order.createTime],
    ['oilStationCode', '油站编码', order.stationCode],
    ['oilStationName', '油站名称', station],
    ['oilStationType', '油站类型', order.stationSource],
  ];
  return {
    oilOrderNo: order.tradeImei ?? '',
    userName: userName ?? '',
    memberName: memberName ?? '',
    orderTime: order.createTime ?? '',
    orderAmount: amount(paidFor(order, data)),
    oilStationCode: order.stationCode ?? '',
    oilStationName: station ?? '',
    appraiseDetails: properties.flatMap(([propCode, propName, value]): AppraiseProp[] =>
      value ? [{propCode, propName, propValue: String(value)}] : [],
    ),
  };
};
