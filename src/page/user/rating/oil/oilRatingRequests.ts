import {PageList} from '../../../../core/http/PageList';
import {ResultData} from '../../../../core/http/ResultData';
import {list, number, service, text} from '../../../../core/http/service';
import {Method} from '../../../../core/Method';

const userId = () => Method.getLogin().userId ?? '';

/** An order of fuel or gas as it was paid for. */
export class EOilOrderDetail extends ResultData {
  /** The order's number. */
  tradeImei?: string;
  money?: string;
  /** What it would have cost without the saving. */
  totalMoney?: string;
  userName?: string;
  customerName?: string;
  createTime?: string;
  stationCode?: string;
  gasStation?: string;
  oilTypeDesc?: string;
  stationSource?: string;
}

export class ReqOilOrderDetail extends service(
  'oilcard-app/oilcard/queryOrderDetail',
  {oilcardType: '2', tradeId: text},
  EOilOrderDetail,
) {}

class AppraiseTag {
  tagName = '';
  tagScore = '';
  sort = '';
}

/** Something that can be rated about a purchase of fuel. The flags are 1 for yes. */
export class AppraiseConfigItem {
  static nested = {tagList: AppraiseTag};
  // The item is known by the first of these that is there.
  itemId?: number | string | null;
  id?: number | string | null;
  version?: number | string | null;
  itemName?: string | null;
  /** Only an item without it, or with 1, is asked for. */
  status?: number | string | null;
  tagFlag?: number | string;
  commentFlag?: number | string;
  attachmentFlag?: number | string;
  tagList: AppraiseTag[] = [];
}

class RspAppraiseConfig extends ResultData {
  static nested = {itemList: AppraiseConfigItem};
  itemList: AppraiseConfigItem[] = [];
}

export class ReqAppraiseConfig extends service(
  'ims-app/activity/getAppraiseConfig',
  {userId},
  RspAppraiseConfig,
) {}

/** An item as it was rated. */
export class OilEvaItemList {
  itemName = '';
  starLevel: number | string = 0;
  /** The names of the chosen tags. */
  tagList: string[] = [];
  commentContent = '';
  attachmentList: string[] = [];
}

class AppraiseInfo {
  static nested = {itemList: OilEvaItemList};
  itemList: OilEvaItemList[] = [];
}

class ReqGetAppraiseDetailData extends ResultData {
  static nested = {appraiseInfo: AppraiseInfo};
  appraiseInfo?: AppraiseInfo;
}

export class ReqGetAppraiseDetail extends service(
  'ims-app/activity/getAppraiseDetail',
  {oilOrderNo: text, userId},
  ReqGetAppraiseDetailData,
) {}

class RspAppraiseLotteryActivity extends ResultData {
  activityId?: number | string;
}

/** Whether a prize can be won with a rating. */
export class ReqAppraiseLotteryActivity extends service(
  'ims-app/activity/getAppraiseLotteryActivity',
  {userId},
  RspAppraiseLotteryActivity,
) {}

/** The rating of one item. */
export interface AppraiseDetail {
  itemId: number;
  itemName: string;
  starLevel: number;
  selectedTags: string[];
  commentContent: string;
  attachments: string[];
}

export interface AppraiseProp {
  propCode: string;
  propName: string;
  propValue: string;
}

/** What comes of a rating: perhaps a draw, and perhaps a prize. */
class RspSubmitAppraise extends ResultData {
  /** Above 0: a prize was drawn. */
  activityId?: number | string;
  /** "1": the user has won it. */
  lotteryFlag = '';
  imgUrl = '';
  lotteryMsg = '';
}

export class ReqSubmitAppraise extends service(
  'ims-app/activity/submitAppraise',
  {
    oilOrderNo: text,
    userId,
    userName: text,
    memberName: text,
    orderTime: text,
    orderAmount: number,
    oilStationCode: text,
    oilStationName: text,
    details: list<AppraiseDetail>(),
    appraiseDetails: list<AppraiseProp>(),
  },
  RspSubmitAppraise,
) {}

/** A purchase of fuel in the list. */
export interface EOilOrder {
  id?: string;
  oilcardType?: string;
  /** "1": still to be rated, "2": rated. */
  evaluationState?: string;
  /** "1": it can be rated, or its rating looked at. */
  evaluationFlag?: string;
  tradeStatus?: string;
  tradeStatusDesc?: string;
  createTime?: string;
  gasStation?: string;
  money?: string;
  totalMoney?: string;
}

class EOilOrderList extends PageList<EOilOrder> {
  /** How many there are in this state. */
  total?: number | string;
}

export class ReqQueryOrderList extends service(
  'oilcard-app/oilcard/queryOrderList',
  {evaluationState: text, nowPage: text, pageSize: '10', oilcardType: '2'},
  EOilOrderList,
) {}
