/*
 * Drives the survey through a page that does nothing but show it, against a simulated back end.
 * Before each test a survey is open, and scores below 4 bring a follow-up question. The tests then
 * replace single replies to cover a refused save, answers out of order, a question without
 * options, postponing, and the cases in which nothing may appear.
 */
import {host, openScreen, press, screen, type, wait} from '../../../../host/testing/openScreen';
import {refuse} from '../../../../host/backEnd/reply';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {NPSResearchView} from './NPSResearchView';

const SURVEY = 'ims-app/activity/getNPSQuestionnaire';
const FOLLOW_UP = 'mms-app/activity/getNpsScore';
const SAVE = 'ims-app/activity/saveNpsScore';

class SuccessPage extends BaseCommPage {
  render() {
    return <NPSResearchView {...this.getParams()} />;
  }
}

/**
 * Jest lifts `jest.mock` above the class, and its factory may name only outer variables that start
 * with `mock`. The function puts off reading `SuccessPage` until the class exists.
 */
const mockPage = () => SuccessPage;
jest.mock('../../../app/RouteTable', () => ({
  RouteTable: [{title: '', name: 'SuccessPage', component: () => mockPage()}],
}));

const question = {
  stem: '哪里不满意？',
  questionId: 'Q2',
  hasAnswer: '1',
  children: [
    {newsBaseId: 'A', newsName: '结算慢'},
    {newsBaseId: 'B', newsName: '等待久'},
  ],
};

beforeEach(() => {
  host.backEnd.reply(SURVEY, {
    stem: '满意吗？',
    score: '5',
    questionId: 'Q1',
    activityId: 'V1',
    answerId: 'R1',
  });
  host.backEnd.reply(FOLLOW_UP, ({score}) => ({treeList: score < 4 ? [question] : []}));
});

/**
 * The part of a saved answer that does not depend on the score. The view itself passes neither
 * `userType` nor `answerType`.
 */
const answer = {
  userType: '2',
  questionId: 'Q1',
  userId: '102938475601',
  activityId: 'V1',
  answerType: '1',
  answerId: 'R1',
};

test('sends the score with its reasons, and goes once they have arrived', async () => {
  host.backEnd.reply(SAVE, refuse('1001', '请稍后再试'));
  await openScreen('SuccessPage');
  screen.getByText('调查问卷');
  expect(screen.queryByText('提交')).toBeNull();

  await press('3');
  // A follow-up question is open but has no reason yet, so nothing may be sent.
  await press('提交');
  expect(host.toasts).toEqual(['请选择评价内容或填写评价内容!']);
  expect(host.sent(SAVE)).toEqual([]);

  await press('结算慢');
  await press('等待久');
  // The second press takes this option back, which leaves only the other one chosen.
  await press('结算慢');
  await type('请输入', '卸货等了6小时');
  // The new score brings the question afresh with no option chosen, while the typed words stay.
  // Were the old choice kept, the next press would undo it and `newsBaseId` would be empty.
  await press('2');
  await press('等待久');
  await press('提交');
  expect(host.sent(SAVE)).toEqual([
    {...answer, questionScore: '2', newbaseQuestionId: 'Q2', newsBaseId: ['B'], reason: '卸货等了6小时'},
  ]);
  expect(host.toasts.at(-1)).toBe('请稍后再试');

  host.backEnd.reply(SAVE, {});
  // The refusal has left the survey open. A score of 5 has no follow-up, so this second request
  // carries no reasons.
  await press('5');
  await press('提交');
  expect(host.sent(SAVE)[1]).toEqual({...answer, questionScore: '5'});
  expect(screen.queryByText('满意吗？')).toBeNull();
});

test('asks about the score that was chosen last, whichever answer comes first', async () => {
  let answerFirst = () => {};
  // The answer for score 1 is held back until `answerFirst` is called, after the one for score 5
  // has been asked for.
  host.backEnd.reply(FOLLOW_UP, ({score}) =>
    score === '1'
      ? new Promise(resolve => (answerFirst = () => resolve({treeList: [question]})))
      : {treeList: []},
  );
  await openScreen('SuccessPage');
  await press('1');
  await press('5');
  answerFirst();
  // Gives the late answer time to get through before its absence is checked.
  await wait(0);
  expect(screen.queryByText('哪里不满意？')).toBeNull();
});

test('takes the words alone where there are no options', async () => {
  host.backEnd.reply(FOLLOW_UP, {treeList: [{...question, children: null}]});
  await openScreen('SuccessPage');
  await press('1');
  await type('请输入', '等待久');
  await press('提交');
  expect(host.sent(SAVE)).toMatchObject([{newsBaseId: [], reason: '等待久'}]);
});

test('leaves a driver alone who has no time for it', async () => {
  await openScreen('SuccessPage', {classification: '1', researchLocation: '2'});
  expect(screen.queryByText('调查问卷')).toBeNull();
  await press('5');
  await press('下次再说');
  expect(screen.queryByText('5')).toBeNull();
  // The second query comes from postponing. It is answered with the same survey, yet the view
  // stays hidden.
  expect(host.sent(SURVEY)).toEqual([
    {classification: '1', researchLocation: '2'},
    {classification: '1', researchLocation: '2'},
  ]);
});

test.each([
  ['no survey is open', () => host.backEnd.reply(SURVEY, refuse('1001', '暂无问卷'))],
  ['the survey is empty', () => host.backEnd.reply(SURVEY, {})],
  ['the network is down', () => (host.faults.network = 'rejects')],
])('takes no room when %s', async (_name, prepare) => {
  prepare();
  await openScreen('SuccessPage');
  expect(screen.queryByText('调查问卷')).toBeNull();
  expect(host.toasts).toEqual([]);
});
