/*
 * Drives the view through the simulated host: once editable, with an upload that fails, is retried
 * and makes room again, and once for looking only.
 */
import {render} from '@testing-library/react-native';
import {host, press, screen} from '../../../../host/testing/openScreen';
import {UIImageSelectView} from './UIImageSelectView';

const show = (edit: boolean) =>
  render(
    <UIImageSelectView
      edit={edit}
      imgs={['a.jpg']}
      max={2}
      transformData={url => url}
      transformUrl={url => url}
    />,
  );

test('one picture at a time, by the host’s older operations', async () => {
  show(true);
  await press('添加图片');
  expect(host.called('openCameraAndLib')).toEqual([[1, true]]);
  host.faults.network = 'down';
  await host.surface('album').choose(1);
  expect(host.toasts).toEqual(['上传失败，请检查网络后重试']);

  host.faults.network = 'up';
  await press('图片2上传失败，重试');
  // 'a.jpg' and the new picture fill the `max` of 2, so the tile that adds stays away until one of
  // them is deleted.
  expect(screen.queryByLabelText('添加图片')).toBeNull();
  await press('删除图片1');
  screen.getByLabelText('添加图片');
});

test('pictures to look at only', async () => {
  show(false);
  expect(screen.queryByLabelText(/添加|删除/)).toBeNull();
  await press('图片1');
  expect(host.called('onLookImageClick2')).toEqual([['a.jpg']]);
});
