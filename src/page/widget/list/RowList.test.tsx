/*
 * Counts how often rows are drawn, through `UIListView` for a long list and through `RowList`
 * itself for one that changes around its rows. Both tests share the mock `draw`, so its calls are
 * cleared before each one.
 */
import {render} from '@testing-library/react-native';
import {Text} from 'react-native';
import {screen, scrollToEnd} from '../../../../host/testing/openScreen';
import type {LoadState} from './LoadState';
import {RowList} from './RowList';
import {UIListView} from './UIListView';

const orders = Array.from({length: 1000}, (_, index) => ({orderId: index}));

/**
 * It stands outside the components so that each render passes the same function; a new one would
 * have all rows drawn again.
 */
const draw = jest.fn(({item}: {item: {orderId: number}}) => <Text>{item.orderId}</Text>);
const list = (count: number, state?: LoadState) => (
  <UIListView dataList={orders.slice(0, count)} loadingAchieve={state} renderItem={draw} />
);
beforeEach(() => draw.mockClear());

test('of 1,000 rows those are drawn that are near', async () => {
  render(list(1000));
  expect(draw).toHaveBeenCalledTimes(10);
  await scrollToEnd();
  await scrollToEnd();
  expect(screen.getAllByText(/\d/).length).toBeLessThan(100);
});

test('rows that never change in place are not drawn again for another footer or a further page', async () => {
  const keeping = (count: number, footer: string) => (
    <RowList
      keepsRows
      ListFooterComponent={<Text>{footer}</Text>}
      data={orders.slice(0, count)}
      renderItem={draw}
    />
  );
  const {rerender} = render(keeping(10, ''));
  rerender(keeping(10, 'MORE'));
  rerender(keeping(20, 'ALL'));
  await scrollToEnd();
  screen.getByText('19');
  // Ten rows at first, none for the new footer, then the ten added ones: 10 + 0 + 10.
  expect(draw).toHaveBeenCalledTimes(20);
});
