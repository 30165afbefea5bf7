/*
 * Checks through a real screen when `TabView` creates its pages, which one it shows and what it
 * reports. Each page adds its name to `opened` when it mounts, so a page created twice would be
 * listed twice. `props` is read as the screen renders, so a test sets it before `openScreen`.
 */
import {useEffect} from 'react';
import {Text} from 'react-native';
import {openScreen, press, screen, wait} from '../../../../host/testing/openScreen';
import {TabView, type TabViewProps} from './TabView';

let props: Partial<TabViewProps>;
const opened: string[] = [];

const Page = ({name}: {name: string}) => {
  useEffect(() => {
    opened.push(name);
  }, [name]);
  return <Text>{name}的预约单</Text>;
};

const tabs = ['可摘单', '待开抢', '已结束'].map((title, index) => ({
  title,
  count: [120, 0, undefined][index],
  page: <Page name={title} />,
}));

/**
 * Jest lifts the mock above the imports and lets its factory use outer names only if they begin
 * with `mock`.
 */
const mockPage = () => <TabView tabs={tabs} {...props} />;
jest.mock('../../../app/RouteTable', () => ({
  RouteTable: [{title: '', name: 'TabPage', component: () => mockPage}],
}));
beforeEach(() => opened.splice(0));

test('a tap on a title shows its page', async () => {
  const onChange = jest.fn();
  props = {eager: true, onChange};
  await openScreen('TabPage');
  screen.getByText('99+');
  await wait(100);
  expect(opened).toEqual(['可摘单', '待开抢', '已结束']);
  expect(screen.queryByText('已结束的预约单')).toBeNull();
  await press('已结束');
  screen.getByText('已结束的预约单');
  expect(screen.queryByText('可摘单的预约单')).toBeNull();
  // The page shown at first is not reported, only the turn to the third.
  expect(onChange.mock.calls).toEqual([[2]]);
});

test('pages are created when they are first shown, and stay', async () => {
  props = {};
  await openScreen('TabPage');
  await wait(100);
  expect(opened).toEqual(['可摘单']);
  await press('已结束');
  await press('可摘单');
  await press('已结束');
  expect(opened).toEqual(['可摘单', '已结束']);
});
