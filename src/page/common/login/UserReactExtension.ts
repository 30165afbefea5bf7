/*
 * Asks the native side for the user's details as JSON text; `getUser` also turns that text into an
 * `EUser`.
 */
import {Method} from '../../../core/Method';
import {recordFrom} from '../../../core/utils/objectMapper';
import {EUser} from './EUser';

const queryUserInfo = () =>
  Method.transferNativeMethod<string>('CommonReactNativeExtension', 'queryUserInfo');

export const UserReactExtension = {
  /** The JSON text of an `EUser`. */
  queryUserInfo,
  getUser: async () => recordFrom(EUser, await queryUserInfo()),
};
