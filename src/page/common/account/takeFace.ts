import type {FaceRecognitionParams} from '../../../core/host/identity';
import {Method} from '../../../core/Method';
import {SafeJson} from '../../../core/utils/SafeJson';
import {TextUtils} from '../../../core/utils/TextUtils';
import type {Run} from '../../widget/page/Run';

type Holder = Pick<FaceRecognitionParams, 'idCardName' | 'idCardNo'>;

/**
 * The host compares the user's face with the holder of an ID card. Its answer is a JSON text; undefined: he has given
 * up.
 */
export const takeFace = (run: Pick<Run, 'askBy'>, holder: Holder = {}) =>
  run.askBy(
    () =>
      new Promise<string>(resolve => {
        void Method.startFaceRecognition({...holder, callBack: resolve});
      }),
  );

interface FaceAnswer {
  code?: string | number;
  msg?: string;
  /** A JSON text of its own. */
  faceInfo?: string;
}

/** The same, but only the holder himself passes. Undefined: it was somebody else, and the user has been told. */
export const takeOwnFace = async (run: Pick<Run, 'askBy'>, holder: Holder) => {
  const answer = await takeFace(run, holder);
  if (answer === undefined) return undefined;
  const face = SafeJson.parse<FaceAnswer>(answer);
  const isRight = TextUtils.equals(face?.code, 200);
  const info = SafeJson.parse<{orderNo?: string}>(face?.faceInfo ?? '');
  if (isRight && info) return {orderNo: info.orderNo};
  if (!face) Method.showToast('人脸识别数据解析失败');
  else Method.showToast(isRight ? '人脸识别信息解析失败' : face.msg || '人脸识别失败');
  return undefined;
};
