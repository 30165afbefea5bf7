import {Method} from '../../../core/Method';
import {waitSwitch} from '../../../core/overlay/waitOverlay';
import {SafeJson} from '../../../core/utils/SafeJson';
import {TextUtils} from '../../../core/utils/TextUtils';

/** Answers where the video is stored, or nothing: then the user has been told why. The host may know its size. */
type Upload = (file: string, bytes?: number) => Promise<string | undefined>;

/** Where a video comes from, as a choice. */
export interface VideoSource {
  label: string;
  value: () => Promise<string | undefined>;
}

const uploadWith =
  (send: (file: string) => Promise<{code?: unknown; url?: string; msg?: string} | null>): Upload =>
  async file => {
    const wait = waitSwitch();
    wait.on();
    const {code, url, msg} = (await send(file).catch(() => null)) ?? {};
    wait.off();
    if (TextUtils.equals(code, 200) && url) return url;
    Method.showToast(msg || '上传失败，请重试');
    return undefined;
  };

export const uploadVideo = uploadWith(async file => SafeJson.parse(await Method.upFileNew(file)));

/** For what proves that goods were loaded or unloaded. */
export const uploadEvidence = uploadWith(async file => {
  const {sigleUrl, ...answer} = await Method.upFilExtensionNew(file, 'shoufahuozuozhengshipin/', false);
  return {...answer, url: sigleUrl};
});

const MOST_BYTES = 200 * 1024 * 1024;

/** Refuses what would take the phone's network too long. */
export const unlessTooLarge =
  (upload: Upload): Upload =>
  async (file, bytes) => {
    const size = bytes ?? (await Method.getFileSize(file).catch(() => null))?.size ?? 0;
    if (size <= MOST_BYTES) return upload(file);
    Method.showToast('该视频大于200MB，请重新选择');
    return undefined;
  };

/** The uploads of one group. The user may close the wait overlay and go on with the form, for minutes. */
export class VideoUploads {
  private underWay = 0;

  constructor(private readonly upload: Upload) {}

  start: Upload = (file, bytes) => {
    this.underWay++;
    return this.upload(file, bytes).finally(() => this.underWay--);
  };

  /** Whether the form may be sent. Not while a video is being uploaded: then the user has been told. */
  check = () => {
    if (this.underWay) Method.showToast('视频正在上传，请稍候再提交');
    return !this.underWay;
  };
}

/** Gives no video if the user records none. */
export const camera = (seconds: number, upload: Upload): VideoSource => ({
  label: '拍摄',
  value: async () => {
    const {code, data, msg, size} = (await Method.startVideoRecordAction('', String(seconds), '0')) ?? {};
    if (TextUtils.equals(code, -1)) Method.showToast(msg);
    return TextUtils.equals(code, 200) && data ? upload(data, size) : undefined;
  },
});

export const album = (upload: Upload): VideoSource => ({
  label: '相册',
  value: async () => {
    const {code, data} = (await Method.startOpenVideoSelectAction(false, 1, true)) ?? {};
    const [file] = (TextUtils.equals(code, 200) && SafeJson.parse<string[]>(data)) || [];
    return file ? upload(file) : undefined;
  },
});

/** The address must be a full one. */
export const playVideo = (url: string) =>
  Method.transferNativeMethod('CommonReactNativeExtension', 'videoPlay', {url});
