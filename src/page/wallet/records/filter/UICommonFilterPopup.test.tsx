/*
 * Tests the filter pop-up as a user meets it: a test mounts it with one filter on a mocked route,
 * presses the visible texts and checks what `onSubmit` gets. `open` has to set `mockPage` before
 * it opens the screen, and `submitted` confirms and returns the argument of the latest call.
 */
import type {ReactNode} from 'react';
import {goBack, openScreen, press, screen} from '../../../../../host/testing/openScreen';
import type {FilterPopupBean} from './FilterPopupBean';
import {UICommonFilterPopup} from './UICommonFilterPopup';

/**
 * Read when the route renders, not when the mock is set up. Jest lets a mock factory use outer
 * variables whose names begin with `mock`.
 */
let mockPage: ReactNode;
jest.mock('../../../../app/RouteTable', () => ({
  RouteTable: [{title: '', name: 'Filters', component: () => () => mockPage}],
}));

const onSubmit = jest.fn();
beforeEach(() => onSubmit.mockClear());

const open = async (filter: FilterPopupBean, entered = {}) => {
  const others = {onClose: () => {}, onReset: () => {}};
  mockPage = <UICommonFilterPopup {...others} entered={entered} filterData={[filter]} onSubmit={onSubmit} />;
  await openScreen('Filters');
};

const submitted = async () => {
  await press('确定');
  return onSubmit.mock.lastCall?.[0];
};

test('of several choices each is turned over by itself', async () => {
  const children = ['微信', '支付宝', '银行卡'].map((label, value) => ({label, value}));
  await open({title: '支付方式', field: 'ways', children}, {ways: [0, 1]});
  // 微信 (0) goes out and 银行卡 (2) comes in, so [0, 1] becomes [1, 2].
  await press('微信');
  await press('银行卡');
  expect(await submitted()).toEqual({ways: [1, 2]});
});

const period: FilterPopupBean = {
  title: '时间',
  field: 'period',
  filterType: 'time',
  children: [{label: '近一周', value: 7}, {label: '近一月'}],
};

test('a range of days comes from a preset or from the wheels, which start today', async () => {
  await open(period);
  await press('近一月');
  expect(screen.getByRole('radio', {name: '近一月'})).toBeChecked();
  // This day lies 30 days before 2025-06-12. The wheels start at today instead, so picking the
  // 10th gives 2025-06-10.
  await press('2025-05-13');
  await press('10日');
  await press('确定');
  expect(screen.getByRole('radio', {name: '近一月'})).not.toBeChecked();
  expect(await submitted()).toEqual({period: {startTime: '2025-06-10', endTime: '2025-06-12'}});
});

test.each([
  ['2025-06-10', '12日', '选择的时间不能大于终止时间'],
  ['2025-06-11', '9日', '选择的时间不能小于起始时间'],
])('from %s on to %s is refused', async (box, day, refusal) => {
  await open(period, {period: {startTime: '2025-06-10', endTime: '2025-06-11'}});
  await press(box);
  await press(day);
  await press('确定');
  screen.getByText(refusal);
  await goBack();
  // The refused day never reached `onChange`, so there is no change to submit.
  expect(await submitted()).toEqual({});
});
