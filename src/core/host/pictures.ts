import {gOpenNativeModule} from './gOpenNativeModule';
import type {HostCallback, RecordedVideo} from './OpenNativeModule';
import {askCommon} from './transport';

/** The host's viewer, camera, album and video recorder. */
export const pictures = {
  onLookImageClick: (urls: string[], index = 0) => gOpenNativeModule.onLookImageClick(urls, index),
  onLookImageClick2: (url: string) => gOpenNativeModule.onLookImageClick2(url),

  openCamera: (callback: HostCallback = () => {}) => gOpenNativeModule.openCamera(callback),
  openCameraAndLib: (count = 1, cameraOffered = true, callback: HostCallback) =>
    gOpenNativeModule.openCameraAndLib(count, cameraOffered, callback),
  openCameraAndLibNew: (cameraOnly = false, count = 1, callback: HostCallback) =>
    gOpenNativeModule.openCameraAndLibNew(cameraOnly, count, callback),
  openCameraLibNew: (count = 1, callback: HostCallback) =>
    gOpenNativeModule.openCameraLibNew
      ? gOpenNativeModule.openCameraLibNew(count, callback)
      : gOpenNativeModule.openCameraAndLib(count, false, callback),
  openCameraAndLibWater: (cameraOnly = false, orderId: string, count = 1, callback: HostCallback) =>
    gOpenNativeModule.openCameraAndLibWater(cameraOnly, orderId, count, callback),
  openWaterActivity: (orderId: string, path: string, callback: HostCallback) =>
    gOpenNativeModule.openWaterActivity(orderId, path, callback),

  startVideoRecordAction: async (
    name: string,
    seconds: string,
    mode = '0',
  ): Promise<RecordedVideo | undefined> => gOpenNativeModule.startVideoRecordAction?.(name, seconds, mode),
  /** Code 200 comes with the JSON text of a list of local paths. */
  startOpenVideoSelectAction: (capture: boolean, selectCount: number, permission: boolean) =>
    askCommon<{code: number | string; data: string}>('openVideos', {capture, selectCount, permission}),
};
