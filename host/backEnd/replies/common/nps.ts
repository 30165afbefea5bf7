/*
 * Runs the survey from question to saved answer. The questionnaire is offered until a score has
 * been saved, after which it is refused with code 1001.
 */
import {refuse, type Replies} from '../../reply';

const reason = (newsBaseId: string, newsName: string) => ({newsBaseId, newsName});

export const npsReplies = (): Replies => {
  // Lives as long as this set of replies; another call of npsReplies starts unanswered.
  let answered = false;

  // Scores 9 and 10 get an empty tree; 8 or less, or a missing score (NaN), brings the follow-up
  // question.
  return {
    'ims-app/activity/getNPSQuestionnaire': () =>
      answered
        ? refuse('1001', '暂无问卷')
        : {
            stem: '您有多大可能把我们推荐给其他司机朋友？',
            startPosition: '完全不可能',
            endPosition: '非常愿意',
            score: '10',
            questionId: '7300126',
            activityId: '41058',
            answerId: '90817342',
          },
    'mms-app/activity/getNpsScore': ({score}) => ({
      treeList:
        Number(score) > 8
          ? []
          : [
              {
                stem: '您觉得哪些方面需要改进？',
                questionId: '7300127',
                hasAnswer: '1',
                children: [
                  reason('51201', '运费结算慢'),
                  reason('51202', '货源信息不准'),
                  reason('51203', '装卸等待太久'),
                  reason('51204', '客服难接通'),
                  reason('51205', '操作太复杂'),
                ],
              },
            ],
    }),
    'ims-app/activity/saveNpsScore': () => {
      // Without this the questionnaire would be offered again after saving.
      answered = true;
      return {};
    },
  };
};
