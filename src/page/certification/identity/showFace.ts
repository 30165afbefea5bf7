import {Method} from '../../../core/Method';
import {SafeJson} from '../../../core/utils/SafeJson';
import {takeFace} from '../../common/account/takeFace';
import type {Run} from '../../widget/page/Run';

/** The back end finds a picture of the user's face by its order number, which the host tells. */
export const faceOrderOf = (answer?: string | null) => {
  const {faceInfo} = SafeJson.parse<{faceInfo?: string}>(answer ?? '') ?? {};
  return SafeJson.parse<{orderNo?: string}>(faceInfo ?? '')?.orderNo;
};

/** The host takes a picture of the user's face. Undefined: there is none, and he knows why. */
export const showFace = async (
  run: Pick<Run, 'askBy'>,
  holder: {idCardName?: string; idCardNo?: string} = {},
) => {
  const answer = await takeFace(run, holder);
  const orderNo = faceOrderOf(answer);
  if (answer !== undefined && !orderNo) {
    Method.showToast(SafeJson.parse<{msg?: string}>(answer)?.msg || '人脸识别失败');
  }
  return orderNo;
};
