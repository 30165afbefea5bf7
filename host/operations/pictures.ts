/*
 * Stands in for the camera, the album, the picture viewer and the video recorder of a host app.
 * The operations that choose pictures all run through `pick`, which shows the album and reports to
 * the app's callback; they differ in title, limit and the form of the answer. Viewing needs no
 * answer, and a video goes back as the result of `host.ask` instead of through a callback.
 */
import type {HostCallback, RecordedVideo} from '../../src/core/host/OpenNativeModule';
import type {HostApp} from '../HostApp';

const CANCELLED = 0;

export const VIDEO = '/storage/emulated/0/DCIM/Camera/VID_20250612_091532.mp4';

export const pictures = (host: HostApp) => {
  /** Answers with what was chosen; `answer({code: -2, msg})` on the surface tells the app of a failure. */
  const pick = (
    title: string,
    most: number,
    callback: HostCallback,
    answerOf: (paths: string[]) => unknown = paths => paths,
  ) =>
    host.show(
      {kind: 'album', title, most, pictures: host.platform.album, answers: [{label: '取消'}]},
      (chosen?: string[] | {code: number; msg: string}) => {
        // Any array, even an empty one, counts as a choice and goes back with 200. An object
        // passes on its own code and msg, and a missing answer becomes code 0 with an empty msg.
        if (Array.isArray(chosen)) host.callBack(callback, 200, answerOf(chosen));
        else host.callBack(callback, chosen?.code ?? CANCELLED, {msg: chosen?.msg ?? ''});
      },
    );
  const watermarked = (path: string) => ({imageWater: path, imageOld: path});

  return {
    // `index` counts from 0, and the list is turned so that the picture at it comes first: index 1
    // of [a, b, c] gives the title 2/3 and the order b, c, a.
    onLookImageClick: (urls: string[], index: number) =>
      host.show({
        kind: 'viewer',
        title: `${index + 1}/${urls.length}`,
        pictures: [...urls.slice(index), ...urls.slice(0, index)],
      }),
    onLookImageClick2: (url: string) => host.show({kind: 'viewer', title: '查看图片', pictures: [url]}),

    openCamera: (callback: HostCallback) => pick('拍照', 1, callback),
    openCameraAndLib: (count: number, cameraOffered: boolean, callback: HostCallback) =>
      pick(cameraOffered ? '拍照或从相册选择' : '相册', count, callback),
    openCameraAndLibNew: (cameraOnly: boolean, count: number, callback: HostCallback) =>
      pick(cameraOnly ? '拍照' : '拍照或从相册选择', count, callback),
    openCameraLibNew: (count: number, callback: HostCallback) => pick('相册', count, callback),
    openCameraAndLibWater: (cameraOnly: boolean, _orderId: string, count: number, callback: HostCallback) =>
      pick(cameraOnly ? '水印相机' : '水印相机或相册', count, callback, paths => paths.map(watermarked)),
    // Shows nothing and answers at once, with the given path in both fields.
    openWaterActivity: (_orderId: string, path: string, callback: HostCallback) => {
      host.callBack(callback, 200, {...watermarked(path), msg: ''});
    },

    startVideoRecordAction: (_name: string, seconds: string) =>
      host.ask<RecordedVideo>({
        kind: 'screen',
        title: `录制视频（最长${seconds}秒）`,
        answers: [
          {label: '完成录制', value: {code: '200', data: VIDEO, size: 3_816_204, msg: ''}},
          {label: '取消', value: {code: '0', msg: ''}},
        ],
      }),
  };
};
