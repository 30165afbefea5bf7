import type {HostCallback, UploadedFile} from '../../../core/host/OpenNativeModule';
import {Method} from '../../../core/Method';
import {SafeJson} from '../../../core/utils/SafeJson';

/** How the host takes and stores pictures. */
export interface PictureSource {
  /** The most pictures of one pick, if the host's operation knows no number. */
  most?: number;
  pick: (count: number, callback: HostCallback) => void;
  upload: (file: string) => Promise<Partial<UploadedFile> | null>;
}

/** As the host answers when the user has taken no picture. */
export const NO_PICTURE = 0;

interface CameraOptions {
  /** No album. */
  takePhoto?: boolean;
  /** "1": the watermark camera, which writes the order into the pictures. */
  waterMarkFlag?: string;
  orderId?: string;
}

/** Up to as many pictures as there is room for, from the camera or the album. */
export const severalPictures = ({
  takePhoto = false,
  waterMarkFlag,
  orderId = '',
}: CameraOptions = {}): PictureSource => ({
  pick: (count, callback) =>
    waterMarkFlag === '1'
      ? Method.openCameraAndLibWater(takePhoto, orderId, count, callback)
      : Method.openCameraAndLibNew(takePhoto, count, callback),
  upload: async file => SafeJson.parse(await Method.upFileNew(file)),
});

/** No camera. */
export const fromAlbum: PictureSource = {...severalPictures(), pick: Method.openCameraLibNew};

/** One picture, with the host's older operations. */
export const onePicture = ({takePhoto = false}: Pick<CameraOptions, 'takePhoto'> = {}): PictureSource => ({
  most: 1,
  pick: (count, callback) =>
    takePhoto ? Method.openCamera(callback) : Method.openCameraAndLib(count, true, callback),
  upload: file =>
    new Promise(resolve => {
      Method.upFile(file, (code, text) => {
        const answer = SafeJson.parse<{url?: string; msg?: string}>(text);
        resolve(answer && {...answer, code: String(code)});
      });
    }),
});
