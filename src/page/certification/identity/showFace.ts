import {Method} from '../../../core/Method';
import {SafeJson} from '../../../core/utils/SafeJson';
import {takeFace} from '../../common/account/takeFace';
import type {Run} from '../../widget/page/Run';

const faceOf = (answer?: string | null) => {
  const {faceInfo} = SafeJson.parse<{faceInfo?: string}>(answer ?? '') ?? {};
  return SafeJson.parse<{orderNo?: string}>(faceInfo ?? '');
};

/** The back end finds a picture of the user's face by its order number, which the host tells. */
export const faceOrderOf = (answer?: string | null) => faceOf(answer)?.orderNo;

interface FaceOptions {
  idCardName?: string;
  idCardNo?: string;
  /** Gives "" for a picture without a number. */
  mayLackOrder?: boolean;
}

/** The host takes a picture of the user's face. Undefined: there is none, and he knows why. */
export const showFace = async (
  run: Pick<Run, 'askBy'>,
  {mayLackOrder = false, ...holder}: FaceOptions = {},
) => {
  const answer = await takeFace(run, holder);
  const face = faceOf(answer);
  if (face && (face.orderNo || mayLackOrder)) return face.orderNo ?? '';
  if (answer !== undefined) {
    Method.showToast(SafeJson.parse<{msg?: string}>(answer)?.msg || '人脸识别失败');
  }
  return undefined;
};
