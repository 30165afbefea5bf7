/*
 * Runs `UIPagingListView` against an owner that answers two full pages, and checks the page
 * numbers asked for, the rows and the closing words.
 */
import {render} from '@testing-library/react-native';
import {Text} from 'react-native';
import {BaseResponse} from '../../../core/http/BaseResponse';
import {screen, scrollToEnd, wait} from '../../../../host/testing/openScreen';
import {UIPagingListView} from './UIPagingListView';

test('the owner is asked for one page after the other', async () => {
  const query = jest.fn(async (nowPage: number, pageSize: number) => {
    // Numbered through from 0: page 1 gives 0 to 9, page 2 gives (2 - 1) * 10 + 9 = 19 as its
    // last.
    const ids = Array.from({length: pageSize}, (_, index) => ({
      id: `通话${(nowPage - 1) * pageSize + index}`,
    }));
    const data = {resultCode: '0000', rootArray: ids, nowPage, totalPage: 2};
    return Object.assign(new BaseResponse<{id: string}>(), {code: '200', data});
  });
  render(<UIPagingListView query={query} renderItem={({id}) => <Text>{id}</Text>} />);
  await wait(0);
  await scrollToEnd();
  expect(query.mock.calls).toEqual([
    [1, 10],
    [2, 10],
  ]);
  screen.getByText('通话19');
  screen.getByText('没有更多了 ...');
});
