import {type FaceRecognitionParams} from '../../../core/host/identity';
import {Method} from '../../../core/Method';
import type {Run} from '../../widget/page/Run';

/** The host compares the user's face with the holder of an ID card. Its answer is a JSON text; undefined: he has given up. */
export const takeFace = (
  run: Pick<Run, 'pause'>,
  holder: Pick<FaceRecognitionParams, 'idCardName' | 'idCardNo'> = {},
) =>
  run.pause(
    () =>
      new Promise<string>(resolve => {
        void Method.startFaceRecognition({...holder, callBack: resolve});
      }),
  );
