import {ResultData} from '../../../core/http/ResultData';
import {list, optional, service, text} from '../../../core/http/service';

/** The open survey. Its ids go back with the answer. */
export class RspNPSQuestionnaire extends ResultData {
  stem = '';
  /** What the low end of the scale means. */
  startPosition = '';
  endPosition = '';
  /** The highest score: the scale begins with 1. */
  score = '';
  questionId = '';
  activityId = '';
  answerId = '';
}

/** "1" stands for the compact survey under a recommended cargo. */
export class ReqGetNPSQuestionnaire extends service(
  'ims-app/activity/getNPSQuestionnaire',
  {classification: text, researchLocation: text},
  RspNPSQuestionnaire,
) {}

/** One possible reason for a score. */
export class ENPSItem {
  newsBaseId = '';
  newsName = '';
  /** The user has chosen it. */
  select?: boolean;
}

/** What is asked after a score. */
export class NpsTreeList {
  stem = '';
  questionId = '';
  /** "1": the user may also answer in his own words. */
  hasAnswer = '';
  children?: ENPSItem[] | null;

  static nested = {children: [ENPSItem]};
}

class ReqNpsScore extends ResultData {
  treeList?: NpsTreeList[];

  static nested = {treeList: [NpsTreeList]};
}

export class ReqGetNpsScore extends service(
  'mms-app/activity/getNpsScore',
  {userType: '2', score: text, classification: text},
  ReqNpsScore,
) {}

export class ReqSaveNpsScore extends service(
  'ims-app/activity/saveNpsScore',
  {
    userType: '2',
    questionScore: text,
    questionId: text,
    userId: text,
    newbaseQuestionId: optional(text),
    newsBaseId: optional(list<string>()),
    reason: optional(text),
    activityId: text,
    answerType: '1',
    answerId: text,
    classification: text,
  },
  ResultData,
) {}
