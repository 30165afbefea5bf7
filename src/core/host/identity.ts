import {PermissionType, PermissionUtil} from '../device/PermissionUtil';
import {reportError} from '../errorReport';
import type {BaseResponse} from '../http/BaseResponse';
import {ReqFaceInfo, ReqInitOcr} from '../http/identityRequests';
import {waitSwitch} from '../overlay/waitOverlay';
import {NO_NETWORK} from '../words';
import {gOpenNativeModule} from './gOpenNativeModule';
import {messages} from './messages';
import {transport} from './transport';

const FACE_EXTENSION = 'FaceInfoActionNativeExtension';

export interface FaceRecognitionParams {
  idCardName?: string;
  idCardNo?: string;
  /** Gets the host's answer, a JSON text, and the back end's order number. Not called when the check cannot start. */
  callBack?: (answer: string, orderNo: string) => void;
}

/**
 * Has the back end prepare a check, under the wait overlay: a user who sees nothing happen taps again, and gets two
 * checks. If that fails, the user is told, and the answer is absent.
 */
const prepare = async <T>(request: {request(): Promise<BaseResponse<T>>}) => {
  const wait = waitSwitch();
  wait.on();
  const reply = await request.request().catch((failure): undefined => void reportError(failure));
  wait.off();
  if (reply?.isSuccess()) {
    return reply.data;
  }
  messages.showToast(reply?.getMsg() || NO_NETWORK);
  return undefined;
};

const recogniseFace = async ({idCardName, idCardNo, callBack}: FaceRecognitionParams) => {
  const order = await prepare(new ReqFaceInfo({idCardName, idCardNo}));
  if (order) {
    gOpenNativeModule.startFaceRecognition(JSON.stringify(order)).then(
      answer => callBack?.(answer, order.orderNo ?? ''),
      () => messages.showToast('人脸识别失败'),
    );
  }
};

const recogniseText = async (kind: string, callback: (fields?: string | null) => void) => {
  const order = await prepare(new ReqInitOcr());
  if (order) {
    const recognition = gOpenNativeModule.startOcrInfo(kind, JSON.stringify(order));
    callback(await recognition.catch(() => undefined));
  }
};

/** Runs the step when the permission service says yes, else tells the user why not. */
const ifGranted = (step: () => void) => (code: number, message: string) =>
  code === 200 ? step() : messages.showToast(message);

/** Face and document recognition: the back end prepares a check, the host performs it. */
export const identity = {
  startFaceRecognition: (params: FaceRecognitionParams) =>
    PermissionUtil.applyPermission(
      '请授相机和存储权限用于人脸识别服务',
      ifGranted(() => recogniseFace(params)),
      PermissionType.CAMERA,
      PermissionType.STORAGE,
    ),
  /** The callback gets the recognised fields as JSON text, or nothing when the recognition failed. */
  startOcrInfo: (kind: string, callback: (fields?: string | null) => void) =>
    PermissionUtil.applyPermissionNew(
      '是否允许访问您的相机?',
      '栖木衡远申请您的相机权限用于OCR识别服务',
      ifGranted(() => recogniseText(kind, callback)),
      PermissionType.CAMERA,
    ),
  /** The result of the last face check: the JSON text of {faceInfo: JSON text with orderNo}. */
  getFaceInfo: () => transport.transferNativeMethod<string>(FACE_EXTENSION, 'onFaceInfo'),
  initFaceRecognition: () => transport.transferNativeMethod(FACE_EXTENSION, 'initFaceRecognition'),
};
