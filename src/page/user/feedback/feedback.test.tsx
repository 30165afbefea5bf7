/*
 * Drives the feedback pages through a simulated host: screens are opened and pressed as a user
 * would, and the checks read toasts, open pages and the bodies sent to a service path. A test can
 * replace a reply or hold it back, which makes refusals and late answers repeatable. The steps
 * inside a test build on each other, since form contents, open pages and sent requests add up.
 */
import {fireEvent} from '@testing-library/react-native';
import {refuse, type ReplyData} from '../../../../host/backEnd/reply';
import {takePhoto, uploadSlowly} from '../../../../host/testing/photos';
import {
  goBack,
  host,
  openScreen,
  pageData,
  pages,
  press,
  screen,
  type,
  wait,
} from '../../../../host/testing/openScreen';

/**
 * host.sent and host.backEnd.reply look requests up by these paths, so they must equal those in
 * feedbackRequests.
 */
const ADD = 'wo-app/problemFeedback/addProblemFeedback';
const LIST = 'wo-app/problemFeedback/queryProblemFeedbackPage';
const RATE = 'wo-app/problemFeedback/saveEvaluate';

test('a complaint about a waybill is filed and stands in the list', async () => {
  await openScreen('UserTicklingPage');
  await press('新增');
  await press('确认保存');
  expect(host.toasts).toEqual(['请选择标签']);
  await press('请选择投诉或建议');
  await press('投诉');
  await press('请输入运单号');
  await press('102506111994499');
  await takePhoto();
  await type('问题描述', '装货地址不对');
  await press('确认保存');

  // One entry only: the first press of 确认保存 gave a toast and must have sent nothing. Name and
  // phone were never typed, so they come from the page itself.
  expect(host.sent(ADD)).toEqual([
    {
      problemDescription: '装货地址不对',
      orderId: '102506111994499',
      contacter: '王建军',
      contacterPhone: '13862471905',
      pfUrls: expect.stringContaining('IMG_20250612'),
      problemTag: '1',
    },
  ]);
  expect(pages()).toEqual(['UserTicklingPage']);
  screen.getByText('已提交');
});

test('a complaint does not go out while the user is looking for its waybill', async () => {
  await openScreen('UserTicklingAddPage', {}, () => {});
  await press('请选择投诉或建议');
  await press('投诉');
  await type('问题描述', '装货地址不对');
  // A slow upload keeps the submit pending long enough to open the waybill page meanwhile.
  uploadSlowly();
  await takePhoto();
  await press('确认保存');
  await goBack(); // closes the wait overlay
  await press('请输入运单号');
  await wait(5000);
  await press('102506111994499');
  screen.getByText('您刚修改了内容，请确认后重新提交');
  expect(host.sent(ADD)).toEqual([]);
});

test('a refused suggestion keeps what was typed; without waybill and photos it names none', async () => {
  host.backEnd.reply(ADD, refuse('1111', '内容含有敏感词'));
  await openScreen('UserTicklingAddPage');
  await press('请选择投诉或建议');
  await press('建议');
  await type('问题描述', ' ');
  await press('确认保存');
  screen.getByText('内容含有敏感词');
  await press('确定');
  await type('手机号', '');
  await press('确认保存');
  expect(host.toasts).toEqual(['请输入手机号']);
  // The single entry shows that the second attempt stopped at the phone check. orderId is absent
  // rather than empty, and the description ' ' went out as typed, so a blank counts as filled in.
  expect(host.sent(ADD)).toEqual([
    {
      problemDescription: ' ',
      contacter: '王建军',
      contacterPhone: '13862471905',
      pfUrls: '',
      problemTag: '2',
    },
  ]);
});

test.each([
  ['leaves', () => goBack()],
  ['chooses a waybill', () => press('关联运单号')],
])('a user who %s while his ticket is being filed still hears that it was', async (_what, turnAway) => {
  // Set inside the promise when the page sends its request. The ! tells TypeScript that this
  // happens before answer is called below.
  let answer!: (reply: ReplyData) => void;
  host.backEnd.reply(ADD, () => new Promise(resolve => (answer = resolve)));
  await openScreen('UserTicklingAddPage', {}, () => {});
  await press('请选择投诉或建议');
  await press('投诉');
  await type('问题描述', '装货地址不对');
  await press('确认保存');
  await goBack(); // closes the wait overlay
  await turnAway();
  answer({});
  // Lets the waiting promise callbacks run before the toasts are read.
  await wait(0);
  expect(host.toasts).toEqual(['提交成功']);
});

test('each tab asks for its own tickets, and a change reloads the one shown', async () => {
  await openScreen('UserTicklingPage');
  await press('建议');
  screen.getByText('处理中');
  expect(screen.queryByText('已完成')).toBeNull();
  await press('满意度评价');
  for (const name of ['处理时效', '处理态度', '处理结果']) await press(`${name}4星`);
  await press('确认提交');
  await press('确定');
  // '1' is the first load, the first '2' the tap on 建议, the second '2' the reload after the
  // rating, which keeps the chosen tab.
  expect(host.sent(LIST).map(body => body?.problemTag)).toEqual(['1', '2', '2']);
  await press('评价详情');
  expect(pageData()).toMatchObject({feedbackId: '55131'});
});

test('the handling is rated once every criterion has its stars, and the same rating goes out only once', async () => {
  await openScreen('UserTicklingEvaluatePage', {feedbackId: '55120', problemId: 'WT1'}, () => {});
  await press('处理时效2星');
  await press('确认提交');
  screen.getByText('请对处理态度进行评分');
  await press('确定');
  await press('处理态度5星');
  await press('处理结果3星');
  await press('处理时效1星');
  await press('确认提交');
  // 处理时效 was set to 2 and then to 1, and the later tap counts. The press that was stopped for
  // missing stars left no entry.
  expect(host.sent(RATE)).toEqual([
    {feedBackId: '55120', message: '', attitudeValue: 5, speedValue: 1, availableValue: 3},
  ]);

  // He closes the message, and the form still stands there.
  await goBack();
  // With 5 here the rating differs from the one already sent, so it goes out again and the back
  // end refuses it.
  await press('处理结果5星');
  await press('确认提交');
  screen.getByText('该反馈已评价');
  await press('确定');
  // Back at 3 the rating equals the accepted one: the page now closes without a third request,
  // hence the length of 2.
  await press('处理结果3星');
  await press('确认提交');
  expect(pages().at(-1)).not.toBe('UserTicklingEvaluatePage');
  expect(host.sent(RATE)).toHaveLength(2);
});

test('the waybill chosen so far is marked, and a city district goes with its province', async () => {
  host.backEnd.reply('wo-app/problemFeedback/queryPromblemFeedbackOrderList', {
    nowPage: 1,
    totalPage: 1,
    rootArray: [
      {
        orderId: '1',
        despatchPro: '上海市',
        despatchCity: '市辖区',
        despatchDis: '宝山区',
        deliverDis: '肥东县',
      },
      {orderId: 2, freightType: 1, money: 146},
    ],
  });
  await openScreen('UserTicklingChooseOrderPage', {orderId: '2'});
  // 市辖区 is left out of the place, so the province stands directly before the district.
  screen.getByText('上海市 宝山区');
  screen.getByText('肥东县');
  screen.getByText('单价');
  // The orderId that the page was opened with does not narrow the query.
  expect(host.sent('wo-app/problemFeedback/queryPromblemFeedbackOrderList')).toEqual([
    {currentPage: 1, pageSize: 10},
  ]);
});

test('a waybill is looked for above the list, which then shows what was found', async () => {
  await openScreen('UserTicklingChooseOrderPage');
  await press('运单号／运单号后6位');
  await type('运单号／运单号后6位', '412772');
  fireEvent(screen.getByDisplayValue('412772'), 'submitEditing');
  await press('取消');
  screen.getByText('选择订单');
  screen.getByText('102506120412772');
  // The search ended with 取消, yet the list keeps the waybill whose last six digits were typed and
  // leaves the other one out.
  expect(screen.queryByText('102506120831045')).toBeNull();
});
