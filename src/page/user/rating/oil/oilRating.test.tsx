/*
 * Plays the fuel rating screens as a user would, by pressing captions and typing, then checks the
 * requests sent, the toasts and the pages still open. Where a test needs a certain answer, it sets
 * it with `host.backEnd.reply` before the step that asks for it; the other answers come from the
 * simulated back end. The tests go from the list to the prize, then through draws, leaving in the
 * middle of saving, failed or late loading, and reading a stored rating.
 */
import {refuse} from '../../../../../host/backEnd/reply';
import {takePhoto} from '../../../../../host/testing/photos';
import {
  goBack,
  host,
  isWaiting,
  openScreen,
  pages,
  press,
  screen,
  type,
  wait,
} from '../../../../../host/testing/openScreen';
import {late} from '../../../../../host/testing/late';

const SAVE = 'ims-app/activity/submitAppraise';
const ORDER = 'oilcard-app/oilcard/queryOrderDetail';
/**
 * What the list hands over for an unrated order. The station's name is needed below, where the
 * order comes without one.
 */
const data = {tradeId: '880392', evaluationState: '1', gasStation: '合肥撮镇加油站', money: '2140.00'};

/**
 * The shortest complete answer: both questions need stars before the form may be saved. `StarRow`
 * labels a star with the question's name, its number and 星.
 */
const rate = async () => {
  await press('油品质量5星');
  await press('加油站服务4星');
  await press('确认保存');
};

test('an order is rated from the list, wins a prize, and stands among the rated ones', async () => {
  await openScreen('EvaluateManagerOilPage');
  screen.getByText('待评价(3)');
  await press('立即评价', 0);
  screen.getByText('¥2140.00');
  expect(screen.queryByText('停车环境')).toBeNull();

  // One star brings up the tag for a noise after refuelling. Going on to five stars must drop it
  // again, so it is missing from `selectedTags` below.
  await press('油品质量1星');
  await press('加油后有异响');
  await press('油品质量5星');
  await press('动力足');
  await press('油耗低');
  await type('油品质量评价', '不错');
  await takePhoto();
  // The second question has no stars yet, so this press may only bring the toast.
  await press('确认保存');
  expect(host.toasts).toEqual(['请先完成星级评价']);
  await press('加油站服务4星');
  await press('确认保存');

  const property = (propCode: string, propName: string, propValue: unknown) => ({
    propCode,
    propName,
    propValue,
  });
  // A list of exactly one request also proves that the refused press sent nothing. The question
  // without tags, comment or pictures sends empty values instead of leaving the fields out. The
  // seconds of the rating time are left open, as they depend on how long the test takes.
  expect(host.sent(SAVE)).toEqual([
    {
      oilOrderNo: 'YP20250611880392',
      userId: '102938475601',
      userName: '13862471905',
      memberName: '王建军',
      orderTime: '2025-06-11 06:26:41',
      orderAmount: 2140,
      oilStationCode: 'GS0392',
      oilStationName: '合肥撮镇加油站',
      details: [
        {
          itemId: 71,
          itemName: '油品质量',
          starLevel: 5,
          selectedTags: ['动力足', '油耗低'],
          commentContent: '不错',
          attachments: [expect.stringContaining('IMG_20250612')],
        },
        {
          itemId: 72,
          itemName: '加油站服务',
          starLevel: 4,
          selectedTags: [],
          commentContent: '',
          attachments: [],
        },
      ],
      appraiseDetails: [
        property('userName', '用户名称', '13862471905'),
        property('memberName', '会员名称', '王建军'),
        property('appraiseTime', '评价时间', expect.stringMatching(/^2025-06-12 08:30:\d\d$/)),
        property('oilOrderNo', '油品订单', 'YP20250611880392'),
        property('oilFuelType', '加注类型', '0#柴油'),
        property('orderTime', '订单时间', '2025-06-11 06:26:41'),
        property('oilStationCode', '油站编码', 'GS0392'),
        property('oilStationName', '油站名称', '合肥撮镇加油站'),
        property('oilStationType', '油站类型', '自营'),
      ],
    },
  ]);

  screen.getByText('恭喜您抽中20元加油券');
  await press('开心收下');
  expect(pages()).toEqual(['EvaluateManagerOilPage']);
  // The list has loaded again after the form closed: one order fewer than the 3 at the start.
  screen.getByText('待评价(2)');
  await press('已评价(2)');
  await press('查看评价', 0);
  screen.getByDisplayValue('不错');
  screen.getByText('油耗低');
  // The order now opens in state 2, with the stored answers and no button to save.
  expect(screen.queryByText('确认保存')).toBeNull();
});

// Each row holds a name, the reply to saving and the toast expected. The empty reply has no
// activity id, so there was no draw.
test.each([
  ['no draw', {}, '提交成功'],
  ['a draw that was lost', {activityId: 5, lotteryFlag: '0'}, '抱歉，您未中奖，谢谢参与'],
])('%s is told, and the form closes', async (_name, result, told) => {
  host.backEnd.reply(SAVE, result);
  await openScreen('EvaluateOilDetail', data);
  await rate();
  expect(host.toasts).toEqual([told]);
  // The form was the only page, so nothing is left once it closes.
  expect(pages()).toEqual([]);
});

test.each([
  ['no prize', {}, '提交成功'],
  ['a prize', {activityId: 5, lotteryFlag: '1', lotteryMsg: '恭喜中奖'}, '恭喜中奖'],
])('a user who is called to another screen meanwhile hears once of %s', async (_name, result, told) => {
  // The third argument puts another screen beneath the form, which the last line finds as
  // `UnknownPage`.
  await openScreen('EvaluateOilDetail', data, () => {});
  // Set only after the form has opened, so that saving is slow and loading was not. The jump below
  // then falls into the two seconds of waiting.
  host.faults.late = 2000;
  host.backEnd.reply(SAVE, result);
  await rate();
  await host.sendEvent({eventName: 'pageToJumpKey', page: 'HomeClockPage'});
  await wait(2000);
  expect(host.toasts).toEqual([told]);
  expect(pages().at(-1)).toBe('HomeClockPage');
  await goBack();
  // The prize has waited for the user's return. Without one the form has already closed by itself.
  if (told === '恭喜中奖') await press('开心收下');
  expect(pages()).toEqual(['UnknownPage']);
});

test('once the prize is closed by the back key, the button only goes back', async () => {
  // Here the id is text and the flag a number, the reverse of the rows above, and it must still
  // count as a win. As no message comes with it, the standard sentence shows.
  host.backEnd.reply(SAVE, {activityId: '5', lotteryFlag: 1});
  await openScreen('EvaluateOilDetail', data, () => {});
  await rate();
  screen.getByText('恭喜您中奖');
  // Closes the prize without its button, so the run ends without leaving the form.
  await goBack();
  expect(pages().at(-1)).toBe('EvaluateOilDetail');
  await press('确认保存');
  expect(pages().at(-1)).not.toBe('EvaluateOilDetail');
  // Still one: the second press left the page and did not send the rating again.
  expect(host.sent(SAVE)).toHaveLength(1);
});

test('an order that did not load is asked for again, for a rating without its number would be lost', async () => {
  // Stays in force until it is replaced, so both the loading on opening and the second try on
  // saving fail.
  host.backEnd.reply(ORDER, refuse('1111', '系统繁忙'));
  await openScreen('EvaluateOilDetail', data);
  await press('确定');
  await rate();
  screen.getByText('系统繁忙');
  await press('确定');
  expect(host.sent(SAVE)).toEqual([]);
  // A failed step must also take the wait overlay away, or the user could not try again.
  expect(isWaiting()).toBe(false);

  // The order now has a number but no station, so the name has to come from the data the page was
  // opened with. The amount arrives as text and goes out as a number.
  host.backEnd.reply(ORDER, {tradeImei: 'YP1', totalMoney: '99.5'});
  await press('确认保存');
  expect(host.sent(SAVE)).toMatchObject([
    {oilOrderNo: 'YP1', orderAmount: 99.5, oilStationName: '合肥撮镇加油站'},
  ]);
});

test('what is changed while the order is still looked up does not go out as it was', async () => {
  host.backEnd.reply(ORDER, refuse('1111', '系统繁忙'));
  await openScreen('EvaluateOilDetail', data);
  await press('确定');
  await press('油品质量1星');
  await press('加油站服务4星');
  // The answer is now delayed, which leaves time to change a mark while `orderKnown` waits.
  host.backEnd.reply(ORDER, late({tradeImei: 'YP1'}));
  await press('确认保存');
  await goBack(); // closes the wait overlay
  await press('油品质量5星');
  await wait(3000);
  // The press was made with 1 star and the form now says 5, so the run stops even though the order
  // has arrived.
  expect(host.sent(SAVE)).toEqual([]);
  await press('确定');
  await press('确认保存');
  // A new press sends the marks as they stand now.
  expect(host.sent(SAVE)).toMatchObject([{details: [{starLevel: 5}, {starLevel: 4}]}]);
});

test('questions that did not load are asked for again', async () => {
  const CONFIG = 'ims-app/activity/getAppraiseConfig';
  host.backEnd.reply(CONFIG, refuse('1111', '系统繁忙'));
  await openScreen('EvaluateOilDetail', data);
  await press('确定');
  // With no questions there is nothing to save, so the button loads them again and fails once
  // more.
  await press('确认保存');
  screen.getByText('系统繁忙');
  await press('确定');
  // An empty list gives the one toast expected below, and the next press asks again.
  host.backEnd.reply(CONFIG, {itemList: []});
  await press('确认保存');
  host.backEnd.reply(CONFIG, {itemList: [{itemId: 1, itemName: '油品质量'}]});
  await press('确认保存');
  await press('油品质量5星');
  // The press before only fetched the question; this one sends the rating.
  await press('确认保存');
  expect(host.toasts).toEqual(['暂无可评价的内容']);
  expect(host.sent(SAVE)).toHaveLength(1);
});

test('questions that come twice leave what the user has answered in between', async () => {
  const CONFIG = 'ims-app/activity/getAppraiseConfig';
  // Makes the next questions arrive after so many seconds, which lets two requests overlap.
  const after = (seconds: number, itemList: object[]) =>
    host.backEnd.reply(CONFIG, async () => {
      await new Promise(resolve => setTimeout(resolve, seconds * 1000));
      return {itemList};
    });
  after(3, [{itemId: 1, itemName: '油品质量'}]);
  await openScreen('EvaluateOilDetail', data);
  await goBack(); // closes the wait overlay
  // The first answer, with one question, comes after 3 seconds. The press sends a second request,
  // whose empty answer takes 5. The stars are given between the two, and the later answer must not
  // replace the form.
  after(5, []);
  await press('确认保存');
  await goBack();
  await wait(3000);
  await press('油品质量5星');
  await wait(3000);
  await press('确认保存');
  expect(host.sent(SAVE)).toMatchObject([{details: [{starLevel: 5}]}]);
});

test('a stored rating whose items have been renamed since shows by their places', async () => {
  // The stored name is not that of the first question, so only the position can match them. The
  // level comes as text and shows as 3分.
  host.backEnd.reply('ims-app/activity/getAppraiseDetail', {
    appraiseInfo: {itemList: [{itemName: '油品', starLevel: '3', commentContent: '还行'}]},
  });
  // Opened with `id` and `readOnly` instead of `tradeId` and a state, which must lead to the same
  // view.
  await openScreen('EvaluateOilDetail', {id: '880392', readOnly: 1});
  screen.getByText('3分');
  screen.getByDisplayValue('还行');
  // The stored comment has two characters out of the 200 allowed.
  screen.getByText('2/200');
});

test('a stored rating without a comment asks for none', async () => {
  host.backEnd.reply('ims-app/activity/getAppraiseDetail', {appraiseInfo: {itemList: [{starLevel: 3}]}});
  await openScreen('EvaluateOilDetail', {...data, evaluationState: 2});
  screen.getByText('0/200');
  // A card that only shows passes no placeholder, as nobody can answer there.
  expect(screen.queryByPlaceholderText('对本次服务满意吗？油品质量如何？')).toBeNull();
});
