/*
 * Tests the slot together with an owner that keeps the address, since an uploaded picture stays
 * only if the owner hands it back as `url`. The album is opened by a tap or through the handle in
 * `slot`.
 */
import {render} from '@testing-library/react-native';
import {createRef, useState} from 'react';
import {Text} from 'react-native';
import {host, picture, press, wait} from '../../../../host/testing/openScreen';
import {photo} from '../../../../host/backEnd/story/photos';
import {fromAlbum} from './cameraAndAlbum';
import {
  type SlotHandle,
  UIImageSingleFileView,
  type UIImageSingleFileViewProps,
} from './UIImageSingleFileView';

const slot = createRef<SlotHandle>();

/** Its owner takes no picture of a cat. */
const Licence = (props: UIImageSingleFileViewProps) => {
  // `props.url` counts only at first; after that the slot's callbacks change the address.
  const [url, setUrl] = useState(props.url);
  return (
    <>
      <UIImageSingleFileView
        defaultValue="template"
        ref={slot}
        {...props}
        url={url}
        onDelPic={() => setUrl('')}
        onPostSuccess={next => !next.includes('cat') && setUrl(next)}
      />
      <Text onPress={() => slot.current!.triggerUpload()}>重新上传证件</Text>
    </>
  );
};

const choose = (path: string) => host.surface('album').choose([path]);

test('a picture shows while it is uploaded, and stays only if the owner takes it', async () => {
  render(<Licence />);
  await press('添加图片');
  const {upFileNew} = host.module;
  // Holds the upload back for 2000 ms, so that the phone's own file can be seen in the slot before
  // the answer comes.
  host.module.upFileNew = async path => {
    await new Promise(resolve => setTimeout(resolve, 2000));
    return upFileNew(path);
  };
  await choose('/DCIM/cat.jpg');
  picture('file:///DCIM/cat.jpg');
  await wait(2000);
  // The upload has left the slot and the owner has refused its address, so with no `url` the
  // template shows again.
  picture('template');
});

test('another one from the album replaces it', async () => {
  render(<Licence source={fromAlbum} url="old.jpg" />);
  await press('重新上传证件');
  expect(host.called('openCameraLibNew')).toEqual([[1]]);
  await choose('/DCIM/new.jpg');
  picture(photo('new'));
});

test('one that may not be changed', async () => {
  render(<Licence edit={false} />);
  // The tap and the handle both end in `add`, which returns before it opens anything when `edit`
  // is false.
  await press('添加图片');
  await press('重新上传证件');
  expect(host.surfaces).toEqual([]);
});
