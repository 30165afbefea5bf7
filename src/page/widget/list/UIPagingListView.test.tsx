import {act, render} from '@testing-library/react-native';
import {createRef} from 'react';
import {Text} from 'react-native';
import {pullToRefresh, screen, scrollToEnd, wait} from '../../../../host/testing/openScreen';
import {type PagingListHandle, UIPagingListView, type UIPagingListViewProps} from './UIPagingListView';

interface Call {
  id: string;
}

const LATE = 1000;
const later = () => new Promise(resolve => setTimeout(resolve, LATE));

/** 25 call records. What a test changes in `service` holds for the queries that begin from then on. */
const openCalls = async (props: Partial<UIPagingListViewProps<Call>> = {}) => {
  const list = createRef<PagingListHandle<Call>>();
  const service = {filter: '通话', fails: false, asked: [] as number[]};
  const first = props.defaultPageNo ?? 1;
  render(
    <UIPagingListView
      query={async (pageNo, pageSize) => {
        service.asked.push(pageNo);
        const {filter, fails} = service;
        await later();
        if (fails) return list.current?.complete([], false);
        const from = (pageNo - first) * pageSize;
        const ids = Array.from({length: 25}, (_, index) => ({id: `${filter}${index + 1}`}));
        return list.current?.complete(ids.slice(from, from + pageSize), from + pageSize >= 25);
      }}
      ref={list}
      renderItem={({item}) => <Text>{item.id}</Text>}
      {...props}
    />,
  );
  await wait(0);
  return {list: list.current!, service};
};

const shown = () => screen.queryAllByText(/^(通话|来电)/).map(({children}) => children.join(''));

test('the pages follow one another until the last one', async () => {
  const {service} = await openCalls();
  screen.getByText('正在加载 ...');
  await wait(LATE);
  expect(shown()).toHaveLength(10);

  for (const _page of [2, 3, 4]) {
    await scrollToEnd();
    await wait(LATE);
  }
  expect(service.asked).toEqual([1, 2, 3]);
  expect(shown()).toHaveLength(25);
  screen.getByText('没有更多了 ...');

  await pullToRefresh();
  expect(shown()).toHaveLength(25);
  await wait(LATE);
  expect(shown()).toHaveLength(10);
});

test('the newest filter wins over the page under way', async () => {
  const {list, service} = await openCalls();
  await wait(LATE);
  await scrollToEnd();
  service.filter = '来电';
  await act(async () => void list.reload());
  await wait(LATE);
  expect(shown()[0]).toBe('通话1');
  await wait(LATE);
  expect(service.asked).toEqual([1, 2, 1]);
  expect(shown()[0]).toBe('来电1');
  expect(shown()).toHaveLength(10);
});

test('a further page that failed is asked for again', async () => {
  const {service} = await openCalls();
  await wait(LATE);
  service.fails = true;
  await scrollToEnd();
  await wait(LATE);
  service.fails = false;
  await scrollToEnd();
  await wait(LATE);
  expect(service.asked).toEqual([1, 2, 2]);
  expect(shown()).toHaveLength(20);
});

test('an owner who never answers leaves a list that can be pulled', async () => {
  const query = jest.fn(later);
  await openCalls({query: query as never});
  await wait(LATE);
  screen.getByText('暂无数据');
  expect(screen.queryByText('正在加载 ...')).toBeNull();
  await pullToRefresh();
  expect(query).toHaveBeenCalledTimes(2);
});

test('an owner may hand over its page without a promise', async () => {
  const {list} = await openCalls({query: () => undefined});
  await wait(LATE);
  screen.getByText('正在加载 ...');
  await act(() => list.complete([{id: '通话1'}], true));
  expect(shown()).toEqual(['通话1']);
});

test('pages may count from 0, and wait before they show', async () => {
  const {service} = await openCalls({defaultPageNo: 0, delay: 500});
  await wait(LATE);
  expect(shown()).toHaveLength(0);
  await wait(500);
  expect(shown()).toHaveLength(10);
  await scrollToEnd();
  expect(service.asked).toEqual([0, 1]);
});
