/*
 * Drives `UIFlatListView` on a whole screen against a simulated back end and judges it by the
 * rows, texts and toasts shown and by the requests sent. A test sets the reply with `answer` or
 * `host.backEnd.reply`, opens the screen with `openBills`, then scrolls, pulls or presses. The
 * reply must be set before the step that loads. `asked` lists the page numbers of all requests of
 * a test so far, so the expected arrays grow from step to step.
 */
import {act} from '@testing-library/react-native';
import {type ReactNode, useReducer, useRef} from 'react';
import {Text, View} from 'react-native';
import {type Inputs, paged, refuse} from '../../../../host/backEnd/reply';
import {
  goBack,
  host,
  openScreen,
  press,
  pullToRefresh,
  run,
  screen,
  scrollToEnd,
  wait,
} from '../../../../host/testing/openScreen';
import {layOut} from '../../../../host/testing/scroll';
import {EventBus} from '../../../core/EventBus';
import {ResultData} from '../../../core/http/ResultData';
import {number, pagedService, service} from '../../../core/http/service';
import {openPage} from '../../../core/navigation/openPage';
import type {Class} from '../../../core/utils/objectMapper';
import {submit} from '../page/Run';
import {UIButton} from '../UIButton';
import {type ListHandle, UIFlatListView, type UIFlatListViewProps} from './UIFlatListView';

const PATH = 'ams-app/capacity/bill/queryBillList';

/**
 * Jest moves `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`. The route reads it when it is rendered, by which time `openBills` has
 * set it.
 */
let mockPage: () => ReactNode;
jest.mock('../../../app/RouteTable', () => ({
  RouteTable: [
    {title: '收入账单', name: 'Bills', component: () => () => mockPage()},
    {title: '账单详情', name: 'Detail', component: () => () => null},
  ],
}));

/**
 * `Bill` serves as a type alone here: its class is declared below and cannot be read yet when this
 * line runs.
 */
class ReqBills extends pagedService(
  PATH,
  {nowPage: number, pageSize: number},
  Object as unknown as Class<Bill>,
) {}

class Bill {
  name = '';
  state = '';
  /**
   * No reply carries this function, so `renderBill` would throw on an entry that was not made into
   * a `Bill`.
   */
  getTitle = () => `${this.state}账单${this.name}`;
}

const renderBill = (bill: Bill) => <Text>{bill.getTitle()}</Text>;

/** Bills in two states, each behind its tab. */
const openBills = (props: Partial<UIFlatListViewProps<Bill>> = {}) => {
  // Made once for each opening, outside `mockPage`, so that a further render of the route keeps
  // the list and its rows mounted.
  const Bills = () => {
    const list = useRef<ListHandle<Bill>>(null);
    return (
      <View>
        {['待确认', '已确认'].map(state => (
          <UIButton key={state} text={state} onPress={() => list.current?.onRefresh({state})} />
        ))}
        <UIButton text="详情" onPress={() => openPage('Detail' as never)} />
        <UIFlatListView
          autoRefresh
          itemClass={Bill}
          params={{contractNo: 'HY01'}}
          path={PATH}
          ref={list}
          renderItemView={renderBill}
          {...props}
        />
      </View>
    );
  };
  mockPage = () => <Bills />;
  // Above another screen, so that the user can leave it.
  return openScreen('Bills', {}, () => {});
};

/**
 * The state asked for comes back in each bill, so a title tells which filter its row answers:
 * '已确认账单1' after a press on 已确认, '账单1' without a filter.
 */
const answer = (count: number) =>
  host.backEnd.reply(PATH, ({state = '', ...body}: Inputs) =>
    paged(
      body,
      Array.from({length: count}, (_, index) => ({name: `${index + 1}`, state})),
    ),
  );

const shown = () => screen.queryAllByText(/账单/).map(({children}) => children.join(''));
const asked = () => host.sent(PATH).map(body => body?.nowPage);

test('the pages follow one another until the last one', async () => {
  answer(25);
  await openBills();
  expect(shown()).toHaveLength(10);

  await scrollToEnd();
  await scrollToEnd();
  expect(shown()).toHaveLength(25);
  expect(shown().at(-1)).toBe('账单25');
  screen.getByText('没有更多数据了');

  await scrollToEnd();
  // 25 bills fill pages of 10, 10 and 5. The third scroll finds the list at its last page and
  // sends nothing.
  expect(asked()).toEqual([1, 2, 3]);

  await pullToRefresh();
  expect(shown()).toHaveLength(10);
});

test.each([{}, {endless: true}])('rows that fit on the screen ask for the next page: %j', async source => {
  /** As a phone does after each page. */
  const showRows = () => run('showRows()', () => layOut(screen.UNSAFE_getByType('RCTScrollView' as never)));
  answer(30);
  await openBills({pageSize: 3, ...source});
  host.backEnd.reply(PATH, refuse('1111', '系统繁忙'));
  await showRows();
  await showRows();
  // The first layout asked for page 2, which was refused. The second must not ask again, or a
  // failing service would be called without end.
  expect(asked()).toEqual([1, 2]);

  answer(30);
  await pullToRefresh();
  expect(asked()).toEqual([1, 2, 1, 2]);
  await showRows();
  await showRows();
  await showRows();
  // Pages 1 to 3 of three rows each: filling stops there, although 30 bills would make ten pages.
  expect(shown()).toHaveLength(9);
});

test('the fields are sent in their order, those of a refresh only with that one request', async () => {
  answer(25);
  await openBills();
  await press('已确认');
  await scrollToEnd();
  // Compared as text, since `toEqual` on objects ignores the order of fields. The state goes with
  // the refresh and is gone from the request for page 2.
  expect(host.requests.map(({body}) => JSON.stringify(body))).toEqual([
    '{"contractNo":"HY01","nowPage":1,"pageSize":10}',
    '{"contractNo":"HY01","nowPage":1,"state":"已确认","pageSize":10}',
    '{"contractNo":"HY01","nowPage":2,"pageSize":10}',
  ]);
});

test('an empty list asks for nothing at its end, loaded or not', async () => {
  answer(0);
  await openBills({autoRefresh: false});
  expect(screen.queryByText('暂无数据')).toBeNull();
  await scrollToEnd();
  expect(asked()).toEqual([]);

  await pullToRefresh();
  await scrollToEnd();
  // The one request comes from the pull. Reaching the end of an empty list adds none, although the
  // list has loaded by then.
  expect(asked()).toEqual([1]);
  screen.getByText('暂无数据');
  expect(screen.queryByText('没有更多数据了')).toBeNull();
});

test('a page that failed is asked for again when the user scrolls to the end, and none is left out', async () => {
  answer(25);
  await openBills();
  host.backEnd.reply(PATH, refuse('1111', '系统繁忙'));
  await scrollToEnd();
  expect(host.toasts).toEqual(['系统繁忙']);
  expect(shown()).toHaveLength(10);

  host.faults.network = 'rejects';
  await scrollToEnd();
  expect(host.toasts).toEqual(['系统繁忙', '网络异常，请稍后重试！']);

  host.faults.network = 'up';
  answer(25);
  await scrollToEnd();
  // Page 2 is asked for three times: refused, broken off by the network, then answered. A failure
  // does not move the list on to page 3.
  expect(asked()).toEqual([1, 2, 2, 2]);
  expect(shown()).toHaveLength(20);
});

test('after a failed refresh the rows stay, and the end of the list asks for the first page again', async () => {
  answer(25);
  await openBills();
  await scrollToEnd();
  host.faults.network = 'down';
  await pullToRefresh();
  expect(shown()).toHaveLength(20);

  host.faults.network = 'up';
  await scrollToEnd();
  // The third request is the failed pull. The scroll after it asks for page 1 again, not page 3,
  // and its 10 rows take the place of the 20.
  expect(asked()).toEqual([1, 2, 1, 1]);
  expect(shown()).toHaveLength(10);
});

test('the newest filter wins over all earlier requests, also over one that never ends', async () => {
  answer(25);
  await openBills();
  // This reply serves both page 2 and the press on 待确认, so two requests are still open when 已确认 is
  // pressed.
  host.backEnd.reply(PATH, () => new Promise(() => {}));
  await scrollToEnd();
  screen.getByText('正在加载更多...');
  await press('待确认');
  answer(25);
  host.faults.late = 1000;
  await press('已确认');
  await wait(1000);
  expect(shown()).toHaveLength(10);
  expect(shown()[0]).toBe('已确认账单1');
});

test('rows of an earlier filter do not stand under one that failed', async () => {
  answer(25);
  await openBills();
  host.backEnd.reply(PATH, refuse('1111', '系统繁忙'));
  await press('已确认');
  // A failed pull leaves the rows standing, but here the filter has changed and the old rows would
  // pass for its result.
  expect(shown()).toEqual([]);
  screen.getByText('加载失败，下拉重试');
});

test('the list loads anew at its event and when the user comes back', async () => {
  answer(5);
  await openBills({reloadOn: 'bills', reloadOnFocus: true});
  expect(asked()).toEqual([1]);
  answer(6);
  await act(async () => EventBus.getInstance().fireEvent('bills'));
  await wait(0);
  expect(shown()).toHaveLength(6);

  await press('详情');
  answer(7);
  await goBack();
  expect(shown()).toHaveLength(7);
  // One request each for the opening, the event and the return from the other screen.
  expect(asked()).toEqual([1, 1, 1]);
});

test('loading, failed and empty are told apart', async () => {
  host.faults.late = 1000;
  host.backEnd.reply(PATH, refuse('1111', '系统繁忙'));
  await openBills();
  expect(screen.queryByText('暂无数据')).toBeNull();
  await wait(1000);
  screen.getByText('加载失败，下拉重试');
  answer(0);
  await pullToRefresh();
  await wait(1000);
  screen.getByText('暂无数据');
  await press('已确认');
  // The new request is still under way for 1000 ms, so the text of the earlier, empty result must
  // be gone already.
  expect(screen.queryByText('暂无数据')).toBeNull();
});

test('without a count of pages, an unfilled or an empty one is the last', async () => {
  answer(15);
  const load = (nowPage: number) => new ReqBills({nowPage, pageSize: 10});
  await openBills({load, path: undefined, ends: 'short'});
  await scrollToEnd();
  await scrollToEnd();
  // With `ends: 'short'` the 5 rows of page 2 are fewer than 10 and end the list.
  expect(asked()).toEqual([1, 2]);

  await openBills({load, path: undefined, endless: true});
  await scrollToEnd();
  await scrollToEnd();
  await scrollToEnd();
  // The first two numbers belong to the first opening. With `endless` the short page 2 does not
  // end the list; the empty page 3 does.
  expect(asked()).toEqual([1, 2, 1, 2, 3]);
  expect(shown()).toHaveLength(15);
});

test('a refreshed row keeps nothing of the entry that stood there', async () => {
  const Unfolding = ({bill}: {bill: Bill}) => {
    const [unfolded, unfold] = useReducer(() => true, false);
    return <UIButton text={`${bill.getTitle()}${unfolded ? '的明细' : ''}`} onPress={unfold} />;
  };
  answer(1);
  await openBills({renderItemView: bill => <Unfolding bill={bill} />});
  await press('账单1');
  await pullToRefresh();
  // A pull for the same bill keeps its row mounted, so it stays unfolded. The other filter mounts
  // a new row, which begins folded.
  expect(shown()).toEqual(['账单1的明细']);
  await press('已确认');
  expect(shown()).toEqual(['已确认账单1']);
});

const CONFIRM = 'ams-app/capacity/bill/confirm';
class ReqConfirm extends service(CONFIRM, {}, ResultData) {}

test('a press loads the list anew only if it, or an earlier one, has changed the row', async () => {
  const reload = () => EventBus.getInstance().fireEvent('bills');
  const confirm = (row: Bill) => submit(undefined, 'confirm bill', new ReqConfirm({}), {row, reload});
  answer(1);
  host.backEnd.reply(CONFIRM, refuse('1111', '账单已变更'));
  await openBills({
    reloadOn: 'bills',
    renderItemView: bill => <UIButton text="确认" onPress={() => void confirm(bill)} />,
  });
  await press('确认');
  // The refused confirmation changed nothing, so the opening remains the one request for the list.
  expect(asked()).toEqual([1]);

  host.backEnd.reply(CONFIRM, {});
  host.backEnd.reply(PATH, refuse('1111', '系统繁忙'));
  await press('确认');
  await press('确认');
  expect(asked()).toEqual([1, 1, 1]);
  // Three presses, two confirmations: one refused, one accepted. The reload after the second
  // failed and left the changed row standing, so the third press sends no confirmation and just
  // loads the list again.
  expect(host.sent(CONFIRM)).toHaveLength(2);
});

test('after a success a row sends nothing more until the list has loaded anew', async () => {
  const confirm = (row: Bill) => submit(undefined, 'confirm bill', new ReqConfirm({}), {row});
  answer(1);
  host.backEnd.reply(CONFIRM, {});
  await openBills({renderItemView: bill => <UIButton text="确认" onPress={() => void confirm(bill)} />});
  await press('确认');
  await press('确认');
  // No `reload` is given here, so the confirmed row stays on the screen and its second press must
  // send nothing. The pull then brings a new entry, which may be confirmed again.
  expect(host.sent(CONFIRM)).toHaveLength(1);
  await pullToRefresh();
  await press('确认');
  expect(host.sent(CONFIRM)).toHaveLength(2);
});

test('nothing is said once the user has left', async () => {
  host.faults.late = 1000;
  host.backEnd.reply(PATH, refuse('1111', '系统繁忙'));
  await openBills();
  await goBack();
  await wait(1000);
  // The refusal arrives after the user has gone back, so its toast would appear over another
  // screen.
  expect(host.toasts).toEqual([]);
});

test.each([
  ['last', [1, 2, 2]],
  ['first', [1, 2, 1]],
])('a service that answers its %s page again adds nothing', async (_which, answered) => {
  host.backEnd.reply(PATH, ({nowPage}) => ({
    rootArray: Array.from({length: 10}, (_, index) => ({name: `${answered[nowPage - 1]}-${index}`})),
  }));
  await openBills({endless: true});
  for (const _page of answered) await scrollToEnd();
  // Page 3 brings rows that are already there, those of page 2 or of page 1. It adds none and ends
  // the list: the third scroll asks for nothing.
  expect(asked()).toEqual([1, 2, 3]);
  expect(shown()).toHaveLength(20);
});

const rows = [{name: '1'}];

// After the reply come the number of rows shown and the pages asked for after one scroll to the
// end. A page number that is absent or stays at 1 does not hold up page 2, whereas without a
// number of pages the first one is the last.
test.each([
  ['numbers as texts', {rootArray: rows, nowPage: '1', totalPage: '10'}, 1, [1, 2]],
  ['no page number', {rootArray: rows, totalPage: 2}, 1, [1, 2]],
  ['the first page named each time', {rootArray: rows, nowPage: 1, totalPage: 3}, 1, [1, 2]],
  ['no number of pages', {rootArray: rows, nowPage: 1}, 1, [1]],
  ['a text in place of the rows', {rootArray: '无', nowPage: 1, totalPage: 2}, 0, [1]],
])('a reply with %s', async (_name, reply, count, pages) => {
  host.backEnd.reply(PATH, reply);
  await openBills();
  expect(shown()).toHaveLength(count);
  await scrollToEnd();
  expect(asked()).toEqual(pages);
});

test('a reply of another form is read by the owner, whatever its code', async () => {
  host.backEnd.reply(PATH, {...refuse('1111', '系统繁忙'), list: rows});
  await openBills({
    pageField: 'pageNum',
    transform: reply => ({rootArray: (reply.data as {list: Bill[]}).list}),
  });
  // `transform` finds the rows under `list` despite the refusing code, and no toast appears. The
  // entries still become `Bill`s, or they would have no title.
  expect(shown()).toEqual(['账单1']);
  expect(host.toasts).toEqual([]);
  expect(host.sent(PATH)).toEqual([{contractNo: 'HY01', pageNum: 1, pageSize: 10}]);
});
