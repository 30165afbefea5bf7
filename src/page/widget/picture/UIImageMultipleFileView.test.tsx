/*
 * Checks when a new `imgs` makes the group give up pictures that the user has added.
 */
import {render} from '@testing-library/react-native';
import {host, press, screen} from '../../../../host/testing/openScreen';
import {UIImageMultipleFileView} from './UIImageMultipleFileView';

const group = (...imgs: string[]) => <UIImageMultipleFileView imgs={imgs} max={4} />;

const count = () => screen.queryAllByLabelText(/^图片/).length;

test('only a list of other pictures replaces those that the user has added', async () => {
  const {rerender} = render(group('a.jpg'));
  await press('添加图片');
  await host.surface('album').choose(2);
  expect(count()).toBe(3);
  // A new array with the same content: the one given and the two added stay, 1 + 2 = 3.
  rerender(group('a.jpg'));
  expect(count()).toBe(3);
  rerender(group('b.jpg', 'c.jpg'));
  expect(count()).toBe(2);
});
