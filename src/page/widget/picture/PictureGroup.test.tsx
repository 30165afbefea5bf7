/*
 * Runs a picture group against a fake host whose album, camera and upload answers are set by each
 * test. `show` draws the group beside a button that stands for a form's press, `take` picks files,
 * and `uploadsTake` decides how long each upload lasts and whether it succeeds. After `wait` has
 * let that time pass, the tests compare the entries held, the toasts and the calls of the shared
 * mocks.
 */
import {fireEvent, render} from '@testing-library/react-native';
import {createRef} from 'react';
import {StyleSheet, Text} from 'react-native';
import {host, picture, pictures, press, screen, wait} from '../../../../host/testing/openScreen';
import {http} from '../../../core/http/http';
import {Run} from '../page/Run';
import {PictureGroup, type PictureGroupHandle, type PictureGroupProps} from './PictureGroup';
import {severalPictures} from './cameraAndAlbum';

interface Photo {
  picUrl: string;
  etag?: string;
  picOrgUrl?: string;
}

const group = createRef<PictureGroupHandle<Photo>>();
const onChange = jest.fn();
const onSubmit = jest.fn(() => true);
const showLoading = jest.fn();
// Clearing forgets the calls but keeps the implementations, so `onSubmit` goes on returning true.
beforeEach(() => jest.clearAllMocks());

/**
 * The button runs `arrived` before `onSubmit`, so a call of `onSubmit` proves that the group let
 * the press through. The given props come last and replace the defaults above them.
 */
const show = (props?: Partial<PictureGroupProps<Photo>>) =>
  render(
    <>
      <PictureGroup<Photo>
        edit
        required
        max={5}
        ref={group}
        showLoading={showLoading}
        title="人车货合影"
        transformData={({url, eTag, original}) => ({picUrl: url, etag: eTag, picOrgUrl: original?.url})}
        transformUrl={({picUrl}) => http.imagUrl(picUrl)}
        onChange={onChange}
        {...props}
      />
      <Text onPress={() => Run.start(undefined as never, 'photos', [group.current!.arrived, onSubmit])}>
        提交
      </Text>
    </>,
  );

/** Has each upload take its own time in seconds. Those without a time fail. */
const uploadsTake = (times: Record<string, number>) => {
  const answer = async (path: string) => {
    // A path without a time still takes one second before it fails, so failures also arrive while
    // other uploads are running.
    const seconds = times[path] ?? 1;
    await new Promise(resolve => setTimeout(resolve, seconds * 1000));
    return JSON.stringify(
      path in times ? {code: '200', url: path, eTag: `e${path}`} : {code: '500', msg: '超时'},
    );
  };
  host.module.upFileNew = answer;
};

const take = async (...paths: string[]) => {
  await press('添加图片');
  await host.surface('album').choose(paths);
};

const held = () => group.current!.getImages().map(({picUrl}) => picUrl);

test('what was uploaded stays when another upload fails, and the driver is told', async () => {
  uploadsTake({a: 3, c: 1});
  show({imgs: [{picUrl: 'old'}]});
  await take('a', 'b', 'c');
  // One of the five places is taken by the old picture, which leaves 4 for the album.
  expect(host.called('openCameraAndLibNew')).toEqual([[false, 4]]);
  await wait(2000);
  // After two seconds c has arrived and b has failed, while a needs one more. Entries are
  // therefore held in the order of their arrival.
  expect(held()).toEqual(['old', 'c']);
  expect(showLoading.mock.calls).toEqual([[true]]);

  await wait(1000);
  expect(held()).toEqual(['old', 'c', 'a']);
  // Once for c and once for a: the failed b changes nothing that is held.
  expect(onChange).toHaveBeenCalledTimes(2);
  expect(showLoading.mock.calls).toEqual([[true], [false]]);
  expect(host.toasts).toEqual(['1张图片上传失败，请重试']);
});

test('pictures that must keep their order are uploaded in turn', async () => {
  uploadsTake({a: 3, c: 1});
  show({inTurn: true});
  await take('a', 'b', 'c');
  // One after the other they need 3 + 1 + 1 seconds, including the failing b. Side by side, c
  // would have come before a.
  await wait(5000);
  expect(held()).toEqual(['a', 'c']);
});

test('no more pictures than there is room for, whatever the album hands over', async () => {
  uploadsTake({a: 3, b: 3});
  // This album ignores the count it is given and hands over two files where one is allowed.
  host.module.openCameraAndLibNew = (_cameraOnly, _count, callback) => callback(200, '["a", "b"]');
  show({max: 1});
  await press('添加图片');
  // The upload is still running here, so a picture under way already takes up a place.
  expect(screen.queryByLabelText('添加图片')).toBeNull();
  await wait(3000);
  expect(held()).toEqual(['a']);
  expect(host.toasts).toEqual(['图片数量已达上限！']);
});

test('a group that has gone says nothing more, but ends its wait indication', async () => {
  uploadsTake({a: 1});
  const {rerender} = show();
  await take('a', 'b');
  rerender(<Text>下一页</Text>);
  // By now a has been stored and b has failed. Either would have been reported had the group still
  // been there; only the wait indication, which it had switched on, must still be ended.
  await wait(1000);
  expect([host.toasts, onChange.mock.calls]).toEqual([[], []]);
  expect(showLoading).toHaveBeenLastCalledWith(false);
});

test('the watermark camera: each picture is kept with its original', async () => {
  host.module.openCameraAndLibWater = jest.fn((_cameraOnly, _orderId, _count, callback) =>
    callback(200, JSON.stringify([{imageWater: 'w.jpg', imageOld: 'o.jpg'}])),
  );
  uploadsTake({'w.jpg': 1, 'o.jpg': 1});
  show({source: severalPictures({waterMarkFlag: '1', orderId: '1025', takePhoto: true})});
  await press('添加图片');
  await wait(2000);
  expect(host.module.openCameraAndLibWater).toHaveBeenCalledWith(true, '1025', 5, expect.any(Function));
  // Two files were uploaded, but they make one entry and one change. The address and the tag come
  // from the watermarked file.
  expect(onChange.mock.calls).toEqual([[[{picUrl: 'w.jpg', etag: 'ew.jpg', picOrgUrl: 'o.jpg'}]]]);
});

// Each row gives the host's code, its text, what the user is told and what is reported. Under code
// 200, an empty text, something other than a list, or a list with a gap is refused as a whole.
// Code 0 is reported without a toast.
test.each([
  [200, '', ['请重新选择上传文件(R1001'], '上传异常(R1001)'],
  [200, '{}', ['请重新选择上传文件(R1001'], '上传异常(R1001)'],
  [200, '["a.jpg", null]', ['请重新选择上传文件(R1001'], '上传异常(R1001)'],
  [-3, '{"msg":"没有相机权限"}', ['没有相机权限'], '上传失败：没有相机权限'],
  [0, '', [], '上传异常code：0'],
])('the camera answers %s %s', async (code, text, toasts, report) => {
  host.module.openCameraAndLibNew = (_cameraOnly, _count, callback) => callback(code, text);
  show({reportAs: 'BillMentFileView'});
  await press('添加图片');
  expect(host.toasts).toEqual(toasts);
  expect(host.reports).toEqual([`BillMentFileView ${report}`]);
  expect(showLoading).not.toHaveBeenCalled();
});

test('one camera for an impatient driver, and another one when the first never answered', async () => {
  const open = jest.fn();
  // This camera never calls back. The second tap comes too early to open another one, but two
  // seconds later a new attempt is allowed.
  host.module.openCameraAndLibNew = open;
  show();
  await press('添加图片');
  await press('添加图片');
  expect(open).toHaveBeenCalledTimes(1);
  await wait(2000);
  await press('添加图片');
  expect(open).toHaveBeenCalledTimes(2);
});

test('a required group asks for its pictures, with another example until the driver takes one', async () => {
  show({min: 2, exampleIcon: 'example', exampleToastIcon: 'missing'});
  // As long as an example is loading, the host's own picture beneath it shows where to tap.
  expect(pictures()).toEqual(['base_selector_view_photo_2', 'example']);
  // The load event is sent by hand, and it takes away the host's picture beneath the example.
  fireEvent(picture('example'), 'load');
  expect(pictures()).toEqual(['example']);
  await press('提交');
  expect(pictures()).toEqual(['base_selector_view_photo_2', 'missing']);
  // One picture is still fewer than `min`, so the next press is refused with the other message.
  await take('/a.jpg');
  await press('提交');
  expect(onSubmit).not.toHaveBeenCalled();
  await take('/b.jpg');
  await press('提交');
  expect(onSubmit).toHaveBeenCalled();
  expect(host.toasts).toEqual(['未上传人车货合影，请上传后再提交', '至少上传2张人车货合影后再提交']);
});

test('deleting a picture deletes what shows the same one', async () => {
  // The third entry has a tag of its own but shows the same address as the first, so both go, in a
  // single change.
  show({imgs: [{picUrl: 'a.jpg'}, {picUrl: 'b.jpg'}, {picUrl: 'a.jpg', etag: '2'}]});
  await press('删除图片1');
  expect(held()).toEqual(['b.jpg']);
  expect(pictures()).toContain(http.imagUrl('b.jpg'));
  expect(onChange.mock.calls).toEqual([[[{picUrl: 'b.jpg'}]]]);
});

test('a form goes once its pictures are uploaded', async () => {
  uploadsTake({a: 2});
  show({imgs: [{picUrl: 'old'}]});
  await take('a');
  await press('提交');
  expect(onSubmit).not.toHaveBeenCalled();
  // No second tap follows: the press made during the upload waits for it and then goes on by
  // itself.
  await wait(2000);
  expect(onSubmit).toHaveBeenCalledTimes(1);
  expect(held()).toEqual(['old', 'a']);
});

test('an upload without an answer fails in the end and can be tried again or deleted', async () => {
  // Holds the resolver of each upload in the order of the calls, so that the test can answer any
  // of them at any time.
  const answers: ((text: string) => void)[] = [];
  host.module.upFileNew = () => new Promise(resolve => answers.push(resolve));
  const answer = (place: number) => answers[place](JSON.stringify({code: '200', url: `stored${place}`}));
  show();
  await take('/DCIM/a.jpg', '/DCIM/b.jpg');
  picture('file:///DCIM/a.jpg');
  // An upload is given up after 60 seconds: at 59 it still counts as running, one second later it
  // has failed.
  await wait(59_000);
  screen.getByLabelText('图片2正在上传');
  await wait(1000);
  expect(host.toasts).toEqual(['2张图片上传失败，请重试']);
  expect(showLoading.mock.calls).toEqual([[true], [false]]);
  await press('提交');
  expect(host.toasts.at(-1)).toBe('有图片上传失败，请重试或删除后再提交');

  await press('图片1上传失败，重试');
  // Places 0 and 1 are the first tries of a and b, and 2 is the retry of a. That is why `stored2`
  // is what is held in the end.
  answer(2);
  await press('删除图片2');
  // Both come after all: the first is there already, and the other one was deleted.
  answer(0);
  answer(1);
  await press('提交');
  expect(held()).toEqual(['stored2']);
  expect(onSubmit).toHaveBeenCalled();
});

test('a picture that was given up but arrives after all counts', async () => {
  uploadsTake({a: 80});
  show();
  await take('a');
  await wait(60_000);
  screen.getByLabelText('图片1上传失败，重试');
  // 60 + 20 seconds make up the 80 that the upload takes. The picture is then held without a
  // retry.
  await wait(20_000);
  expect(held()).toEqual(['a']);
});

test('a hundred photos go up a few at a time, in their order', async () => {
  const photos = Array.from({length: 100}, (_, place) => `photo${place}`);
  let underWay = 0;
  let most = 0;
  host.module.upFileNew = async path => {
    // Counts the new upload before comparing, so `most` ends as the highest number that ran at
    // once.
    most = Math.max(most, ++underWay);
    await new Promise(resolve => setTimeout(resolve, 100));
    underWay -= 1;
    return JSON.stringify({code: '200', url: path});
  };
  show({max: 100});
  await take(...photos);
  // Three at a time, 100 photos need 34 rounds of 0.1 seconds, or 3.4 in all. One by one they
  // would take 10 and not be done yet.
  await wait(5000);
  expect(held()).toEqual(photos);
  expect(most).toBe(3);
});

test('pictures with an action and a frame of their own', async () => {
  const open = jest.fn();
  const rejected = {picUrl: 'b.jpg'};
  show({
    imgs: [{picUrl: 'a.jpg'}, rejected],
    lookImagePage: open,
    // Compares by identity, so the frame appears only if the group passes on the very entry it was
    // given.
    frameOf: entry => (entry === rejected ? 'red' : undefined),
  });
  const borderOf = (name: string) => StyleSheet.flatten(picture(http.imagUrl(name)).props.style).borderColor;
  expect([borderOf('a.jpg'), borderOf('b.jpg')]).toEqual([undefined, 'red']);
  await press('图片2');
  expect(open).toHaveBeenCalledWith(rejected, http.imagUrl('b.jpg'));
  // An action given by the opener replaces the host's viewer instead of running beside it.
  expect(host.called('onLookImageClick2')).toEqual([]);
});
