/*
 * Checks when `UIListView` asks its owner for more rows, and what it says when it has none. The
 * list loads nothing itself, so `rerender` plays the owner and hands in new rows, a refresh or a
 * failure as props over the defaults of `list`. The callbacks are mocks shared by the tests, so
 * their counts are wiped before each one.
 */
import {act, render} from '@testing-library/react-native';
import {Text} from 'react-native';
import {pullToRefresh, screen, scrollToEnd, wait} from '../../../../host/testing/openScreen';
import {layOut} from '../../../../host/testing/scroll';
import {UIListView, type UIListViewProps} from './UIListView';

const coupons = (count: number) => Array.from({length: count}, (_, index) => `优惠券${index + 1}`);

const onLoadMore = jest.fn();
const onRefresh = jest.fn();
const list = (props?: Partial<UIListViewProps<string>>) => (
  <UIListView
    dataList={coupons(10)}
    renderItem={({item}) => <Text>{item}</Text>}
    onLoadMore={onLoadMore}
    onRefresh={onRefresh}
    {...props}
  />
);
beforeEach(() => jest.clearAllMocks());

test('a short list asks for nothing by itself', async () => {
  render(list({dataList: coupons(3)}));
  await act(async () => layOut(screen.UNSAFE_getByType('RCTScrollView' as never)));
  // Far longer than the 100 ms of rest after which a scroll would ask, so a late request would be
  // caught too.
  await wait(1000);
  expect(onLoadMore).not.toHaveBeenCalled();
});

test('a user who scrolls to the end gets the next page, once', async () => {
  const {rerender} = render(list());
  await scrollToEnd();
  await wait(1000);
  expect(onLoadMore).toHaveBeenCalledTimes(1);

  rerender(list({dataList: coupons(20), loadingAchieve: 'MORE'}));
  screen.getByText('正在加载更多...');
  await scrollToEnd();
  expect(onLoadMore).toHaveBeenCalledTimes(2);
  screen.getByText('优惠券20');
});

test('while the list is refreshing its end asks for nothing', async () => {
  const {rerender} = render(list());
  await pullToRefresh();
  expect(onRefresh).toHaveBeenCalledTimes(1);
  rerender(list({refreshing: true}));
  await scrollToEnd();
  expect(onLoadMore).not.toHaveBeenCalled();

  // The end reached during the refresh was used up without a request, so asking takes a new
  // scroll.
  rerender(list({refreshing: false}));
  await scrollToEnd();
  expect(onLoadMore).toHaveBeenCalled();
});

// Null counts as loaded: only undefined means that no reply has come.
test.each([
  ['no rows', []],
  ['nothing', null],
  ['a text', '无' as never],
])('%s to show', async (_name, dataList) => {
  render(list({dataList, loadingAchieve: 'ALL'}));
  screen.getByText('暂无数据');
  screen.getByText('没有更多数据了');
  await scrollToEnd();
  expect(onLoadMore).not.toHaveBeenCalled();
});

test('loading and failed are no empty list', () => {
  const {rerender} = render(list({dataList: undefined}));
  expect(screen.queryByText('暂无数据')).toBeNull();
  rerender(list({dataList: [], refreshing: true}));
  expect(screen.queryByText('暂无数据')).toBeNull();
  // `failed` is looked at first, so an empty array doesn't bring up the text for no rows.
  rerender(list({dataList: [], failed: true}));
  screen.getByText('加载失败，下拉重试');
});
