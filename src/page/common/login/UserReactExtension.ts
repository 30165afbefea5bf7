import {Method} from '../../../core/Method';

export const UserReactExtension = {
  /** The JSON text of an `EUser`. */
  queryUserInfo: () => Method.transferNativeMethod<string>('CommonReactNativeExtension', 'queryUserInfo'),
};
