import {Method} from '../../../core/Method';
import {waitSwitch} from '../../../core/overlay/waitOverlay';
import {SafeJson} from '../../../core/utils/SafeJson';
import {TextUtils} from '../../../core/utils/TextUtils';

/** Answers where the video is stored, or nothing: then the user has been told why. */
type Upload = (file: string) => Promise<string | undefined>;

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

/** The user may change his mind: then there is none. */
export const recordVideo = async (seconds: number, upload: Upload) => {
  const {code, data, msg} = (await Method.startVideoRecordAction('', String(seconds), '0')) ?? {};
  if (TextUtils.equals(code, -1)) Method.showToast(msg);
  return TextUtils.equals(code, 200) && data ? upload(data) : undefined;
};

export const chooseVideo = async (upload: Upload) => {
  const {code, data} = (await Method.startOpenVideoSelectAction(false, 1, true)) ?? {};
  const [file] = (TextUtils.equals(code, 200) && SafeJson.parse<string[]>(data)) || [];
  return file ? upload(file) : undefined;
};

/** The address must be a full one. */
export const playVideo = (url: string) =>
  Method.transferNativeMethod('CommonReactNativeExtension', 'videoPlay', {url});
