/*
 * Checks the two deposit screens from the outside: a fake back end answers, the tests press and
 * type as a user would, and then compare the request bodies, texts and toasts. The last test calls
 * getGrantType directly, to pin down how a payment gets its name.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {
  host,
  openScreen,
  pageData,
  press,
  pullToRefresh,
  screen,
  type,
} from '../../../../host/testing/openScreen';
import {getGrantType, grantNames} from './grantNames';

const PATH = 'ams-app/security/deposit/querySecurityDepositReleaseManageList';
/**
 * Reads the bodies sent so far at each call, so their number shows whether a press led to a
 * request.
 */
const asked = () => host.sent(PATH);
/**
 * Makes the service answer with a single page of one release; a later call sets the answer for the
 * requests after it.
 */
const one = (release: object) =>
  host.backEnd.reply(PATH, {rootArray: [release], nowPage: '1', totalPage: '1'});

test('the payments of a month, for periods of 90 days at most', async () => {
  // Months count from 0, so this is 31 March 2024. A month earlier there is no 31st, and the
  // period begins on 29 February.
  jest.setSystemTime(new Date(2024, 2, 31, 12));
  await openScreen('MyDeposit');
  expect(JSON.stringify(asked())).toBe(
    '[{"page":1,"rows":10,"startTime":"2024-02-29 00:00:00","endTime":"2024-03-31 23:59:59",' +
      '"userId":"102938475601","businessType":1,"ffStates":[1,2,3]}]',
  );
  const choose = async (cell: string, ...presses: string[]) => {
    await press(cell);
    for (const entry of presses) await press(entry);
    await press('确定');
  };

  await choose('2024-02-29', '1月', '1日');
  expect(asked()[1]).toMatchObject({startTime: '2024-01-01 00:00:00'});
  await choose('2024-03-31', '4月', '1日');
  // The picker is not given the cell's date and begins at today, 31 March. Changing just the year
  // therefore gives 2023-03-31, not 2023-04-01, and that is before the start date.
  await choose('2024-04-01', '2023年');
  expect(host.toasts).toEqual(['查询时间间隔不能超过90天', '开始时间不能晚于结束时间']);
  screen.getByText('2023-03-31');

  // What was refused is not asked for later, either.
  await pullToRefresh();
  expect(asked()).toHaveLength(3);
  expect(asked()[2]).toEqual(asked()[1]);
});

test('a card shows no more of the bank card than its end, and why a payment failed', async () => {
  one({orderId: '1', payeeBankName: '建设银行', payeeBankNo: '6217001210024477013', failReson: '已销户'});
  await openScreen('MyDeposit');
  screen.getByText('建设银行（7013）');
  screen.getByText('发放失败原因：已销户');

  await press('名称说明');
  screen.getByText(/南京启程供应链管理有限公司为：【保障金】/);
  await press('我知道了');

  // The reason is set here as well, so its absence below shows that the search page leaves it out,
  // not that there was none.
  one({payeeBankNo: '', failReson: '已销户'});
  await press('搜索');
  expect(pageData()).toEqual({orderId: ''});
  screen.getByText('--（--）');
  expect(screen.queryByText(/失败原因/)).toBeNull();
});

test('what comes in another shape than a text is left out', async () => {
  // Objects stand where texts belong. They must be dropped, while the proper text beside them
  // still shows.
  one({
    orderId: {no: '1'},
    bzjAmount: {value: 30},
    subsidiaryName: {id: 4},
    ffState: 2,
    ffStateStr: '已发放',
  });
  await openScreen('MyDeposit');
  screen.getByText('已发放');
  expect(screen.queryByText(/object Object/)).toBeNull();
});

test('a waybill is searched for without the blanks around it', async () => {
  // A refusal is enough here, since the test looks at what is sent and not at the cards.
  host.backEnd.reply(PATH, refuse('1111', '系统繁忙'));
  await openScreen('MyDepositSearchPage', {orderId: ''});
  screen.getByText('加载失败，下拉重试');
  await type('请输入运单号', ' 1025 ');
  await press('搜索');
  screen.getByDisplayValue('1025');
  await press('清空');
  expect(asked().map(body => body?.orderId)).toEqual(['', '1025', '']);
});

/**
 * Taken from the list itself, so a renamed firm doesn't break the cases below.
 */
const [first, second] = grantNames.map(({companyName}) => companyName);

// The service's own name wins; an empty one falls back to the firm, which is found even with a
// suffix after its name. An unknown or absent firm gives '--'.
test.each([
  [{nameDefinition: '运力券', subsidiaryName: first}, '运力券'],
  [{nameDefinition: '', subsidiaryName: `${first}（总部）`}, '保障金'],
  [{subsidiaryName: second}, '运力券'],
  [{subsidiaryName: '别家公司'}, '--'],
  [{}, '--'],
])('what %j is called', (release, name) => {
  expect(getGrantType(release)).toBe(name);
});
