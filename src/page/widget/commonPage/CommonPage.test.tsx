/*
 * Opens a mocked screen whose content each test supplies, and checks what the page draws from its
 * `CommonBody`: rows, links, the empty page and the list. `mockPage` holds the content and
 * `mockShown` the screen instance that `CommonPage` needs as its `page`. Both are shared by all
 * tests, so a test sets `mockPage` before it opens the screen. Requests and web pages are read
 * back from `host`.
 */
import {type ReactNode, useReducer} from 'react';
import {Text} from 'react-native';
import {paged} from '../../../../host/backEnd/reply';
import {host, openScreen, pageData, pages, picture, press, screen} from '../../../../host/testing/openScreen';
import {BaseCommPage} from '../page/BaseCommPage';
import {UIButton} from '../UIButton';
import {CommonBody} from './CommonBody';
import {CommonPage} from './CommonPage';
import {uniqueAllLabelView} from './uniqueAllLabelView';

let mockPage: () => ReactNode;
let mockShown: BaseCommPage;
/**
 * A real subclass, because `CommonPage` wants a `BaseCommPage` instance. It stores itself before
 * it calls `mockPage`, which reads `mockShown` while drawing.
 */
class mockScreen extends BaseCommPage {
  render() {
    // oxlint-disable-next-line typescript/no-this-alias -- the content is drawn by the test
    mockShown = this;
    return mockPage();
  }
}
jest.mock('../../../app/RouteTable', () => ({
  RouteTable: ['Contract', 'ContractMarginDetailsPage'].map(name => ({
    title: name,
    name,
    // Wrapped in a function because the hoisted factory may run before the class above is
    // initialised.
    component: () => mockScreen,
  })),
}));

/**
 * For tests whose content needs no state: one `CommonPage` fills the screen.
 */
const open = (source: CommonBody) => {
  mockPage = () => <CommonPage page={mockShown} source={source} />;
  return openScreen('Contract');
};

test('the page shows what its screen has changed in place', async () => {
  const source = new CommonBody({title: '保证金明细', data: [{label: '应交保证金'}]});
  const Contract = () => {
    const [, redraw] = useReducer((count: number) => count + 1, 0);
    // Changes the very object that the page already holds, so React sees no new state in it;
    // `redraw` raises a counter just to make `Contract` render again.
    const load = () => {
      source.data![0].value1 = '5000元';
      source.data!.push({label: '已交保证金', value1: ''});
      redraw();
    };
    return (
      <>
        <CommonPage page={mockShown} source={source} />
        <UIButton text="刷新" onPress={load} />
      </>
    );
  };
  // An element rather than a call of `Contract()`: the screen is a class, and hooks may not run
  // inside its `render`.
  mockPage = () => <Contract />;
  await openScreen('Contract');
  expect(screen.queryByText('5000元')).toBeNull();
  await press('刷新');
  screen.getByText('5000元');
  screen.getByText('已交保证金');
});

// Both link rows set `h5`. The one with `url` leads to a screen and hands over `params`, the one
// with `h5Url` to a web page titled with `h5Name`.
test('link rows open a screen or a web page, and rows of height 0 are hidden', async () => {
  await open(
    new CommonBody({
      data: [
        {
          uniqueAllLabel: uniqueAllLabelView({
            text: '保证金明细',
            h5: true,
            url: 'ContractMarginDetailsPage',
            params: {contractVersion: '2'},
          }),
        },
        {
          uniqueAllLabel: uniqueAllLabelView({
            text: '查看电子合同',
            h5: true,
            h5Url: 'https://h5.test/1',
            h5Name: '合同',
          }),
        },
        {label: '合同编号', height: 0},
      ],
    }),
  );
  expect(screen.queryByText('合同编号')).toBeNull();
  await press('查看电子合同');
  expect(host.surface('web').content).toMatchObject({title: '合同', address: 'https://h5.test/1'});
  await host.surface('web').close();
  await press('保证金明细');
  expect(pages()).toEqual(['Contract', 'ContractMarginDetailsPage']);
  expect(pageData()).toEqual({contractVersion: '2'});
});

// `whitePage` is set together with a list and a row to show that it wins over both.
test('a page with nothing to show keeps its title and its buttons', async () => {
  const onConfirm = jest.fn();
  await open(
    new CommonBody({
      title: '签约运力',
      whitePage: true,
      isFlashList: true,
      uiFlashListPath: 'mms-app/list',
      data: [{label: '合同编号'}],
      hasButton: true,
      ButtonInfo: {isOneButton: true, ensureText: '申请成为平台签约运力', onConfirm},
    }),
  );
  screen.getByText('签约运力');
  // The source names neither text nor picture, so these are the defaults.
  screen.getByText('暂无信息');
  picture('https://pictures.carrier.example/202406131554022016004.png');
  expect(screen.queryByText('合同编号')).toBeNull();
  // The list is never mounted, so its path is not asked for.
  expect(host.requests).toEqual([]);
  await press('申请成为平台签约运力');
  expect(onConfirm).toHaveBeenCalledTimes(1);
});

/**
 * Shared by the two list tests, which differ in what the back end answers.
 */
const appointments = {
  isFlashList: true,
  uiFlashListPath: 'mms-app/list',
  uiFlashListParams: {state: 1},
  whitePageText: '您暂时无预约单',
  renderListItem: ({name}: Record<string, unknown>) => <Text>{String(name)}</Text>,
};

test('a page may begin with a list', async () => {
  host.backEnd.reply('mms-app/list', body => paged(body, [{name: '沪A12345'}]));
  await open(new CommonBody({...appointments, data: [{label: '联系电话'}]}));
  screen.getByText('沪A12345');
  screen.getByText('联系电话');
  // The page's own parameters travel together with the paging fields, in a single request.
  expect(host.sent('mms-app/list')).toEqual([{state: 1, nowPage: 1, pageSize: 10}]);
});

// The reply carries no entries, so the list shows the empty view, which `CommonPage` builds with
// `whitePageText`.
test('a list without entries says so in the words of the page', async () => {
  host.backEnd.reply('mms-app/list', {});
  await open(new CommonBody(appointments));
  screen.getByText('您暂时无预约单');
});
