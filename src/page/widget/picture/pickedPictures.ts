import type {WatermarkedPicture} from '../../../core/host/OpenNativeModule';
import {SafeJson} from '../../../core/utils/SafeJson';
import {TextUtils} from '../../../core/utils/TextUtils';
import type {PictureSource} from './cameraAndAlbum';

/** A local file, or one with a watermark and its original. */
export type PickedPicture = string | WatermarkedPicture;

interface StoredFile {
  url: string;
  eTag?: string;
}

export interface UploadedPicture extends StoredFile {
  /** The same picture without its watermark. */
  original?: StoredFile;
}

export interface Failure {
  /** What the user is told. */
  told?: string;
  /** What the host's error report is told. */
  failure: string;
}

const namesFile = (picked: PickedPicture | null) =>
  typeof (typeof picked === 'string' ? picked : picked?.imageWater) === 'string';

/** The address under which the phone shows a picture that it has. */
export const fileOf = (picked: PickedPicture) => {
  const path = typeof picked === 'string' ? picked : picked.imageWater;
  return path.startsWith('/') ? `file://${path.split('/').map(encodeURIComponent).join('/')}` : path;
};

/** Reads what the camera or the album answered. */
export const readPicked = (
  code: number,
  text: string,
  unreadable = '请重新选择上传文件(R1001',
  faultCode = 'R1001',
): PickedPicture[] | Failure => {
  const isPicked = TextUtils.equals(code, 200);
  const isRefused = TextUtils.equals(code, -2) || TextUtils.equals(code, -3);
  // The user has left without a picture. Then the text may be anything.
  if (!isPicked && !isRefused) return {failure: `上传异常code：${code}`};

  const answer = SafeJson.parse<PickedPicture[] | {msg?: string}>(text);
  if (isRefused && answer && !Array.isArray(answer)) {
    return {told: answer.msg, failure: `上传失败：${answer.msg ?? ''}`};
  }
  if (isPicked && Array.isArray(answer) && answer.every(namesFile)) return answer;
  return {told: unreadable, failure: `上传异常(${faultCode})`};
};

/** After that an upload is taken for lost: some hosts never answer. */
const PATIENCE_MS = 60_000;

/** Calls `late` when the answer is long in coming. It may still come. */
export const uploadPicture = async (
  source: PictureSource,
  picked: PickedPicture,
  late: () => void,
): Promise<UploadedPicture | Failure> => {
  const {imageWater, imageOld} = typeof picked === 'string' ? {imageWater: picked} : picked;
  const patience = setTimeout(late, PATIENCE_MS);
  const stored = await uploadFile(source, imageWater);
  clearTimeout(patience);
  if ('failure' in stored || !imageOld) return stored;

  // The picture counts without its original, too.
  const original = await within(PATIENCE_MS, uploadFile(source, imageOld));
  return !original || 'failure' in original ? stored : {...stored, original};
};

const within = <Answer>(milliseconds: number, answer: Promise<Answer>) =>
  new Promise<Answer | undefined>(resolve => {
    const end = setTimeout(resolve, milliseconds);
    void answer.then(value => {
      clearTimeout(end);
      resolve(value);
    });
  });

const uploadFile = async (source: PictureSource, file: string): Promise<StoredFile | Failure> => {
  try {
    const {code, url, eTag, msg} = (await source.upload(file)) ?? {};
    return TextUtils.equals(code, 200) && url ? {url, eTag} : {told: msg, failure: `上传失败：${msg ?? ''}`};
  } catch (error) {
    return {failure: `upFile异常: ${error instanceof Error ? error.message : error}`};
  }
};
