import {PageList} from '../../../core/http/PageList';
import {ResultData} from '../../../core/http/ResultData';
import {number, optional, service, text} from '../../../core/http/service';

/** Fired with {key: 'refresh'} once a ticket was filed or its handling rated. */
export const FEEDBACK_CHANGED = 'pick_user_tickling_page';

/** By their code. */
export const problemTags: Record<string, string> = {1: '投诉', 2: '建议'};

/** Whatever is no complaint is a suggestion. */
export const tagOf = (problemTag: string) => problemTags[problemTag] ?? problemTags[2];

/** How far the handling is. */
export const ticketStates: Record<string, string> = {1: '已提交', 2: '处理中', 3: '已完成'};

/** The colour for the state of a ticket and for rating its handling. */
export const TICKET_COLOUR = '#FF602E';

export class ReqAddProblemFeedback extends service(
  'wo-app/problemFeedback/addProblemFeedback',
  {
    problemDescription: text,
    orderId: optional(text),
    contacter: text,
    contacterPhone: text,
    /** The pictures, joined by ",". */
    pfUrls: text,
    problemTag: text,
  },
  ResultData,
) {}

/** A complaint or a suggestion. */
export class FeedbackTicket {
  /** Names it to the services. */
  feedbackId = '';
  /** Names it to the user. */
  problemId = '';
  state = '';
  contacter = '';
  contacterPhone = '';
  problemTag = '';
  /** "1": its handling has been rated. */
  evaluateFlag = '';
}

export const ticketListPath = 'wo-app/problemFeedback/queryProblemFeedbackPage';

class RspProblemFeedbackDetail extends ResultData {
  feedbackId = '';
  state = '';
  contacter = '';
  contacterPhone = '';
  orderId = '';
  problemTag = '';
  /** Joined by ",". */
  pfUrls = '';
  problemDescription = '';
}

export type TicketDetail = RspProblemFeedbackDetail;

export class ReqProblemFeedbackDetail extends service(
  'wo-app/problemFeedback/problemFeedbackDetail',
  {feedbackId: text},
  RspProblemFeedbackDetail,
) {}

/** A waybill that a ticket can be about. */
export class RspQueryPromblemFeedbackOrder {
  orderId = '';
  /** "0": for the whole vehicle, "1": per unit. */
  freightType = '';
  consignorCompany = '';
  despatchPro = '';
  despatchCity = '';
  despatchDis = '';
  deliverPro = '';
  deliverCity = '';
  deliverDis = '';
  goodsDescription = '';
  money = '';
  startTime = '';
}

class WaybillPage extends PageList<RspQueryPromblemFeedbackOrder> {
  static nested = {rootArray: [RspQueryPromblemFeedbackOrder]};
}

// The back end spells it so.
export class ReqQueryPromblemFeedbackOrderList extends service(
  'wo-app/problemFeedback/queryPromblemFeedbackOrderList',
  {orderId: text, currentPage: number, pageSize: 10},
  WaybillPage,
) {}

/** Stars from 1 to 5 for the speed, the attitude and the result of the handling; 0 for none yet. */
export interface Satisfaction {
  speedValue: number;
  attitudeValue: number;
  availableValue: number;
}

export class ReqSaveEvaluate extends service(
  'wo-app/problemFeedback/saveEvaluate',
  {feedBackId: text, message: text, attitudeValue: number, speedValue: number, availableValue: number},
  ResultData,
) {}

class RspViewEvaluate extends ResultData {
  // Some come as texts.
  speedValue: number | string = 0;
  attitudeValue: number | string = 0;
  availableValue: number | string = 0;
  message = '';
}

export type StoredSatisfaction = RspViewEvaluate;

export class ReqViewEvaluate extends service(
  'wo-app/problemFeedback/viewEvaluate',
  {feedBackId: text},
  RspViewEvaluate,
) {}
