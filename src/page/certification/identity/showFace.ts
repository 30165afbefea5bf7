import {Method} from '../../../core/Method';
import {SafeJson} from '../../../core/utils/SafeJson';
import type {Run} from '../../widget/page/Run';

/** The back end finds a picture of the user's face by its order number, which the host tells. */
export const faceOrderOf = (answer?: string | null) => {
  const {faceInfo} = SafeJson.parse<{faceInfo?: string}>(answer ?? '') ?? {};
  return SafeJson.parse<{orderNo?: string}>(faceInfo ?? '')?.orderNo;
};

/** The host takes a picture of the user's face. Undefined: he has given up. */
export const showFace = async (
  run: Pick<Run, 'pause'>,
  holder: {idCardName?: string; idCardNo?: string} = {},
) => {
  const answer = await run.pause(
    () =>
      new Promise<string>(resolve => {
        void Method.startFaceRecognition({...holder, callBack: resolve});
      }),
  );
  return faceOrderOf(answer);
};
