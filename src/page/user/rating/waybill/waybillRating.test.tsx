/*
 * Drives the waybill rating pages through the screen as a user would, against a simulated back
 * end, and checks the requests that were sent. The tests cover the way from list to stored rating,
 * the button for full marks, refusals, a slow upload and the search. The expected items 31 to 34
 * differ in kind: 31 and 32 take stars, 33 a grade, and 34 neither.
 */
import {fireEvent} from '@testing-library/react-native';
import {refuse} from '../../../../../host/backEnd/reply';
import {takePhoto} from '../../../../../host/testing/photos';
import {host, openScreen, pages, press, screen, type, wait} from '../../../../../host/testing/openScreen';

const SAVE = 'oms-app/order/evaluation/evaluationAdd';
const LIST = 'oms-app/order/evaluation/toEvaluationList';
const waybill = {orderId: '102506070903134'};

/**
 * Looks at the first save only, and is undefined while nothing has been sent.
 */
const sentItems = () => host.sent(SAVE)[0]?.evaluationItemList;

test('a waybill is rated from the list, and moves to the rated ones', async () => {
  await openScreen('EvaluateManagerPage');
  screen.getByText('7');
  await press('评价', 3);

  await press('货源真实性2星');
  await press('地址不准');
  await press('货源真实性5星');
  // This tag belongs to a low score, so it disappears at five stars, and it must not be among the
  // sent tags either.
  expect(screen.queryByText('地址不准')).toBeNull();
  await press('装货不用等');
  await press('装货地址准确');
  // The second press takes the tag back, which leaves 3102 as the only one sent.
  await press('装货不用等');
  await type('货源真实性评价', '到了就装');
  await takePhoto();
  await press('中');
  await press('确认保存');
  // The second item has no stars yet, so the save is stopped; the single request expected below
  // proves that nothing went out here.
  expect(host.toasts).toEqual(['请选择评分']);

  await press('结算速度4星');
  await press('确认保存');
  // Item 34 was not touched and sends just its id. Item 32 sends an empty tag list because its
  // stars were set. `toEqual` ignores properties that are undefined.
  expect(host.sent(SAVE)).toEqual([
    {
      businessId: waybill.orderId,
      evaluationItemList: [
        {
          configItemId: '31',
          score: 5,
          comment: '到了就装',
          evaluationFileList: [
            {fileType: 0, fileUrl: expect.stringContaining('IMG_20250612'), configItemId: '31'},
          ],
          evaluationTagList: [{tagCode: '3102', configItemId: '31'}],
        },
        {configItemId: '32', score: 4, evaluationTagList: []},
        {configItemId: '33', level: 1},
        {configItemId: '34'},
      ],
    },
  ]);
  expect(pages()).toEqual(['EvaluateManagerPage']);
  // The count fell from 7 to 6 without reopening the page, so the refresh event reached the list.
  screen.getByText('6');

  await press('已评价');
  expect(screen.getAllByText('查看评价')).toHaveLength(2);
  await press('查看评价', 0);
  screen.getByDisplayValue('到了就装');
  screen.getByText('装货地址准确');
  // Pressing a star on a stored rating must change nothing: it still reads five.
  await press('货源真实性1星');
  screen.getByText('5分');
});

test('one tap gives full marks and takes back the tags; so does the next one', async () => {
  await openScreen('EvaluatePage', waybill);
  await press('货源真实性3星');
  await press('重量有出入');
  await press('差');
  await press('有耐心');
  await press('一键好评');
  // Lowers one score after the first tap, to show that the second tap raises it to 5 again.
  await press('货源真实性4星');
  await press('一键好评');
  await press('确认保存');
  // Full marks mean 5 stars or grade 0, and the tag lists are emptied, even for the item with
  // neither stars nor grades.
  expect(sentItems()).toEqual([
    {configItemId: '31', score: 5, evaluationTagList: []},
    {configItemId: '32', score: 5, evaluationTagList: []},
    {configItemId: '33', level: 0, evaluationTagList: []},
    {configItemId: '34', evaluationTagList: []},
  ]);
});

test('a refused rating keeps what was entered', async () => {
  host.backEnd.reply(SAVE, refuse('1111', '评价内容含有敏感词'));
  await openScreen('EvaluatePage', waybill);
  await press('一键好评');
  await type('其他建议评价', '希望多一些回程货');
  await press('确认保存');
  screen.getByText('评价内容含有敏感词');
  await press('确定');
  screen.getByDisplayValue('希望多一些回程货');
  await press('确认保存');
  // The second request equals the first, so the refusal lost neither the scores nor the remark.
  expect(host.sent(SAVE)[1]).toEqual(host.sent(SAVE)[0]);
});

test('a photo that arrives between the tap and its press goes along', async () => {
  await openScreen('EvaluatePage', waybill);
  await press('一键好评');
  const upload = host.module.upFileNew;
  // The upload is slowed by 400 ms so that it can end after the save button is tapped. The picture
  // has to be in the request all the same.
  host.module.upFileNew = async path => {
    await new Promise(resolve => setTimeout(resolve, 400));
    return upload(path);
  };
  await takePhoto();
  await wait(200);
  await press('确认保存');
  expect(sentItems()).toMatchObject([{evaluationFileList: [{fileType: 0}]}, {}, {}, {}]);
});

test('without questions there is nothing to save, and they are asked for again', async () => {
  const CONFIG = 'oms-app/order/evaluation/toEvaluationAdd';
  host.backEnd.reply(CONFIG, refuse('1111', '该运单不能评价'));
  await openScreen('EvaluatePage', waybill);
  await press('确定');
  // The refused request leaves an empty list of items, which brings up this notice.
  screen.getByText('暂无可评价的内容');
  await press('确认保存');
  screen.getByText('该运单不能评价');
  await press('确定');
  host.backEnd.reply(CONFIG, {
    evaluationItemConfigDetailList: [{itemId: '1', itemName: '时效', evaluateType: '1'}],
  });
  // This press only fetches the questions; the rating is sent by the one after the stars.
  await press('确认保存');
  await press('时效5星');
  await press('确认保存');
  expect(sentItems()).toMatchObject([{configItemId: '1', score: 5}]);
  expect(host.toasts).toEqual(['提交成功']);
});

test('the search finds waybills of both kinds, and searches again once one is rated', async () => {
  await openScreen('EvaluateSearchPage');
  // Opening the search must not load anything by itself.
  expect(host.sent(LIST)).toEqual([]);
  await type('货物名称／启运地／目的地', '合肥');
  // Typing alone does not search; submitting the field does.
  fireEvent(screen.getByDisplayValue('合肥'), 'submitEditing');
  await wait(0);
  screen.getByText('查看评价');
  await press('评价', 0);
  await press('一键好评');
  await press('确认保存');
  // The first request is the search, and the second, with the same words, follows from the saved
  // rating.
  expect(host.sent(LIST)).toEqual([
    {nowPage: 1, pageSize: 10, isEvaluation: '', remark: '合肥'},
    {nowPage: 1, pageSize: 10, isEvaluation: '', remark: '合肥'},
  ]);
});
