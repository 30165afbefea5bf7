import {fireEvent} from '@testing-library/react-native';
import {RefreshControl} from 'react-native';
import {refuse, type ReplyData} from '../../../../host/backEnd/reply';
import {
  goBack,
  host,
  openScreen,
  pageData,
  pages,
  picture,
  press,
  pullToRefresh,
  run,
  screen,
  type,
  wait,
} from '../../../../host/testing/openScreen';

const LIST = 'mms-app/friends/goodFriends';
const DELETE = 'mms-app/friends/deleteFriend';
const ANSWER = 'mms-app/tips/handleInformNew';
const ADD = 'mms-app/friends/addOrEditorFriend';
const DETAIL = 'mms-app/friends/friendDetail';
const REQUESTS = 'mms-app/friends/newFriendList';
const SEARCH = 'mms-app/friends/queryFriendSearch';
const HISTORY = 'SP_SEARCH_FRIEND_HISTORY';

const headings = () => screen.getAllByText(/^[A-Z#]$/, {exact: true}).map(({children}) => children[0]);
const sections = () => headings().slice(0, headings().length - 27);

const friend = (more: object) => ({userId: '1', mobile: '13812345678', state: '1', ...more});

test('friends stand under the letters of their names, in the order in which they came', async () => {
  host.backEnd.reply(LIST, {
    rootArray: [
      friend({customerName: '王二'}),
      friend({customerName: '', userName: 'zhao', mobile: '1381234567'}),
      friend({customerName: '7号'}),
      friend({customerName: '王一'}),
      friend({customerName: '李四', firstLetter: 'b'}),
      friend({customerName: '钱五', firstLetter: '1'}),
      friend({customerName: null, userName: null}),
    ],
  });
  await openScreen('UserFriendListPage');
  expect(sections()).toEqual(['B', 'W', 'Z', '#']);
  const names = screen.getAllByText(/^(王.|李四|钱五|7号)$/).map(({children}) => children[0]);
  expect(names).toEqual(['李四', '王二', '王一', '7号', '钱五']);
  expect(host.called('Common.translatePinyin')).toEqual([[{words: '王二'}], [{words: '王一'}]]);
  expect(screen.getAllByText('138****5678')).toHaveLength(5);
  screen.getByText('1381234567');
});

test('a list that failed is no empty one, and an empty one says so', async () => {
  host.backEnd.reply(LIST, refuse('1111', '系统繁忙'));
  await openScreen('UserFriendListPage');
  await press('确定');
  screen.getByText('加载失败，下拉重试');

  host.backEnd.reply(LIST, {});
  await openScreen('UserFriendListPage');
  screen.getByText('您还没有添加好友');
  expect(screen.queryByText('请输入手机号进行搜索')).toBeNull();
});

test('a request is accepted in the list, and a friend deleted after a long press and a question', async () => {
  await openScreen('UserFriendListPage');
  await press('接受');
  expect(host.sent(ANSWER)).toEqual([
    {handleId: '7475634', dealState: '1', businessId: '', checkedCYR: '', operateType: '0'},
  ]);
  expect(screen.queryByText('请求添加好友')).toBeNull();

  const hold = async () => {
    fireEvent(screen.getByText('陈大勇'), 'longPress');
    await wait(0);
  };
  await hold();
  await press('删除');
  await press('取消');
  expect(host.sent(DELETE)).toEqual([]);
  await hold();
  await press('删除');
  await press('确定');
  expect(host.sent(DELETE)).toEqual([{ids: '102938475650'}]);
  await press('确定');
  expect(screen.queryByText('陈大勇')).toBeNull();
});

test('somebody is found by his number, and asked to be a friend', async () => {
  await openScreen('UserFriendListPage');
  await press(picture('user_tickling_ic_add'));
  await press('搜索');
  await type('请输入11位手机号', '1');
  await press('搜索');
  expect(host.toasts).toEqual(['请输入搜索关键词', '查询结果为空！']);
  screen.getByText('很抱歉，未能找到相关联系人');

  await type('请输入11位手机号', '15175038264');
  await press('搜索');
  await press('15175038264');
  await press('添加为好友');
  expect(host.sent(ADD)).toEqual([{friendUserId: '102938475688'}]);
  await press('确定');
  screen.getByText('待好友验证通过...');
  expect(screen.queryByText('添加为好友')).toBeNull();
  expect(host.sent(LIST)).toHaveLength(2);
});

test.each([
  [{needDelete: true}, '9', ['删除']],
  [{}, '9', []],
  [{isSearch4Add: true}, '0', ['待好友验证通过...']],
  [{isSearch4Add: true}, '1', ['删除', '待好友验证通过...']],
  [{isSearch4Add: true}, 2, ['添加为好友']],
  [{isSearch4Add: true}, '4', []],
])('opened with %p, somebody of state %p can be %p', async (way, state, offered) => {
  host.backEnd.reply(DETAIL, {
    userId: '1',
    state,
    vehicleInfo: {vehicleFlag: '1', vehicleLoad: 30},
  });
  await openScreen('UserFriendDetailPage', {friendData: {userId: '1'}, ...way});
  screen.getByText('普通/30吨');
  const words = ['删除', '添加为好友', '待好友验证通过...'];
  expect(words.filter(each => screen.queryByText(each))).toEqual(offered);
});

test('a friend deleted on his own page is gone from the list below', async () => {
  await openScreen('UserFriendListPage');
  await press('陈大勇');
  expect(pageData()).toMatchObject({friendData: {userId: '102938475650'}, needDelete: true});
  await press('删除');
  await press('确定');
  expect(pages()).toEqual(['UserFriendListPage']);
  expect(host.toasts).toEqual(['删除成功']);
  expect(screen.queryByText('陈大勇')).toBeNull();
});

test('a success without a message is told, too', async () => {
  host.backEnd.reply(DELETE, {});
  await openScreen('UserFriendListPage');
  await press('陈大勇');
  await press('删除');
  await press('确定');
  expect(host.toasts).toEqual(['操作成功']);
});

test('a user who wants to be a friend is refused, and stands among the answered', async () => {
  await openScreen('UserNewFriendPage');
  await press('拒绝');
  expect(host.sent(ANSWER)).toMatchObject([{handleId: '7475634', dealState: '2'}]);
  expect(screen.queryByText('请求添加您为好友')).toBeNull();
  expect(screen.getAllByText('已拒绝')).toHaveLength(2);
});

describe('a finger on somebody means him, also when the list loads anew under it', () => {
  const people = (names: string, more: object) =>
    [...names].map(name => friend({userId: name, handleId: name, customerName: name, ...more}));

  test('for his request', async () => {
    const open = (names: string) =>
      host.backEnd.reply(REQUESTS, {unSolvedData: people(names, {state: '0'}), solvedData: []});
    open('甲乙丙丁');
    await openScreen('UserNewFriendPage');
    const touched = screen.getAllByText('接受')[2];
    open('乙丙丁');
    await pullToRefresh();
    await press(touched);
    expect(host.sent(ANSWER)).toMatchObject([{handleId: '丙'}]);
  });

  test('for his place among the friends', async () => {
    const open = (names: string) => host.backEnd.reply(LIST, {rootArray: people(names, {firstLetter: 'A'})});
    open('甲乙丙丁');
    await openScreen('UserFriendListPage');
    const touched = screen.getByText('丙');
    open('乙丙丁');
    await pullToRefresh();
    fireEvent(touched, 'longPress');
    await wait(0);
    await press('删除');
    await press('确定');
    expect(host.sent(DELETE)).toEqual([{ids: '丙'}]);
  });
});

test('a user who was answered is not answered again in a list that was asked for before', async () => {
  const list = {unSolvedData: [friend({handleId: '乙', customerName: '乙', state: '0'})], solvedData: []};
  const answers: (() => void)[] = [];
  const late = (reply: ReplyData) => () =>
    new Promise<ReplyData>(resolve => answers.push(() => resolve(reply)));
  host.backEnd.reply(REQUESTS, list);
  await openScreen('UserNewFriendPage');
  host.backEnd.reply(REQUESTS, late(list));
  host.backEnd.reply(ANSWER, late({}));
  await run('refresh', () => void screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  await press('拒绝');
  await goBack(); // closes the wait overlay
  for (const answer of answers.slice()) await host.perform(answer);
  await press('接受');
  expect(host.sent(ANSWER)).toMatchObject([{dealState: '2'}]);
});

test('a friend who still stands there, since the list did not load, is not deleted again', async () => {
  await openScreen('UserFriendListPage');
  host.backEnd.reply(LIST, refuse('1111', '系统繁忙'));
  const remove = async () => {
    fireEvent(screen.getByText('陈大勇'), 'longPress');
    await wait(0);
    await press('删除');
  };
  await remove();
  await press('确定');
  await press('确定'); // to the message of the list
  await remove();
  screen.getByText('系统繁忙');
  expect(host.sent(DELETE)).toHaveLength(1);
});

test('while a friend is being deleted, a further press does not ask whether to delete him', async () => {
  host.backEnd.reply(DELETE, () => new Promise(() => {}));
  await openScreen('UserFriendDetailPage', {friendData: {userId: '102938475612'}, needDelete: true});
  await press('删除');
  await press('确定');
  await goBack(); // closes the wait overlay
  await press('删除');
  expect(screen.queryByText('确认删除该好友吗?')).toBeNull();
  expect(host.toasts).toEqual([expect.stringContaining('还在处理中')]);
});

test('the search among friends keeps its last five texts', async () => {
  host.module.putStringExtra(HISTORY, JSON.stringify(['A', 'B', 'C', 'D', 'E']));
  await openScreen('UserFriendSearchPage', {
    dataList: [friend({userName: 'wang', customerName: '王二'}), friend({userName: 'C7', mobile: null})],
  });
  await press('C');
  screen.getByText('搜索结果');
  await type('请输入11位手机号', '1234');
  fireEvent(screen.getByDisplayValue('1234'), 'submitEditing');
  await wait(0);
  screen.getByText('王二');
  expect(JSON.parse(host.module.getStringExtra(HISTORY)!)).toEqual(['1234', 'C', 'A', 'B', 'D']);

  await press('清空');
  await press('删除A');
  expect(JSON.parse(host.module.getStringExtra(HISTORY)!)).toEqual(['1234', 'C', 'B', 'D']);
  await press('清除');
  expect(screen.queryByText('搜索历史')).toBeNull();
});

test('somebody is asked once, also when his page fails to load anew', async () => {
  await openScreen('UserFriendDetailPage', {friendData: {userId: '102938475688'}, isSearch4Add: true});
  host.backEnd.reply(DETAIL, refuse('1111', '系统繁忙'));
  await press('添加为好友');
  await press('确定');
  await press('确定');
  expect(screen.queryByText('添加为好友')).toBeNull();
  screen.getByText('待好友验证通过...');
});

test('when no answer came, the list tells whether somebody is still a friend', async () => {
  await openScreen('UserFriendListPage');
  await press('陈大勇');
  host.backEnd.reply(DELETE, () => Promise.reject(new Error('lost')));
  host.backEnd.reply(LIST, {rootArray: [friend({customerName: '王二'})]});
  await press('删除');
  await press('确定');
  await press('确定');
  await goBack();
  screen.getByText('王二');
  expect(screen.queryByText('陈大勇')).toBeNull();
});

test('when no answer came, his page tells whether he has been asked', async () => {
  await openScreen('UserFriendDetailPage', {friendData: {userId: '102938475688'}, isSearch4Add: true});
  host.backEnd.reply(ADD, () => Promise.reject(new Error('lost')));
  host.backEnd.reply(DETAIL, {userId: '102938475688', state: '0'});
  await press('添加为好友');
  expect(host.surface('dialog').content.text).toContain('请先查看相关记录');
  await press('确定');
  screen.getByText('待好友验证通过...');
});

/** Answers that come when the test wants them to. */
const answersOf = (path: string) => {
  const answers: ((reply: ReplyData) => void)[] = [];
  host.backEnd.reply(path, () => new Promise(resolve => answers.push(resolve)));
  return async (place: number, userName: string) => {
    const found = [friend({userName, customerName: userName})];
    answers[place]({rootArray: found, unSolvedData: found});
    await wait(0);
  };
};

test('the user who was looked for last is shown, whatever answer comes last', async () => {
  const answer = answersOf(SEARCH);
  await openScreen('UserFriendAddPage');
  for (const mobile of ['13812345678', '13912345678']) {
    await type('请输入11位手机号', mobile);
    await press('搜索');
    await goBack();
  }
  await answer(1, 'second');
  await answer(0, 'first');
  screen.getByText('second');
});

test.each([
  ['UserFriendListPage', LIST],
  ['UserNewFriendPage', REQUESTS],
])(
  '%s: while the list loads anew a request is not answered again, and the newest list stays',
  async (page, list) => {
    await openScreen(page);
    const answer = answersOf(list);
    await press('接受');
    await wait(500);
    await press('拒绝');
    expect(host.sent(ANSWER)).toHaveLength(1);
    await answer(1, 'second');
    await answer(0, 'first');
    screen.getByText('second');
  },
);

test('who taps on until a request is gone does not accept the next one', async () => {
  const open = ['1', '2'].map(handleId => friend({handleId, state: '0'}));
  host.backEnd.reply(ANSWER, {});
  host.backEnd.reply(REQUESTS, () => ({unSolvedData: open.slice(host.sent(ANSWER).length)}));
  await openScreen('UserNewFriendPage');
  await press('接受', 0);
  await press('接受');
  expect(host.sent(ANSWER)).toMatchObject([{handleId: '1'}]);
  await wait(500);
  await press('接受');
  expect(host.sent(ANSWER)).toMatchObject([{handleId: '1'}, {handleId: '2'}]);
});

test('the list shows that it is busy until the friends have their letters', async () => {
  const isBusy = () => screen.UNSAFE_getByType(RefreshControl).props.refreshing;
  host.faults.late = 1000;
  await openScreen('UserFriendListPage');
  await wait(1500);
  expect(screen.queryByText('陈大勇')).toBeNull();
  expect(isBusy()).toBe(true);
  await wait(10000);
  screen.getByText('陈大勇');
  expect(isBusy()).toBe(false);
});
