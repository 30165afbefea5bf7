import {gOpenNativeModule} from './gOpenNativeModule';
import type {OpenNativeModule} from './OpenNativeModule';

type OptionalOperation = {
  [Name in keyof OpenNativeModule]-?: undefined extends OpenNativeModule[Name] ? Name : never;
}[keyof OpenNativeModule];
type Operation<Name extends OptionalOperation> = NonNullable<OpenNativeModule[Name]>;

export const UPDATE_NEEDED = '当前版本过低，请更新app';

/** Calls an operation that an older host lacks; without it the user is told to update, and the answer is absent. */
export const callOrAskForUpdate = <Name extends OptionalOperation>(
  name: Name,
  args: Parameters<Operation<Name>>,
  request = UPDATE_NEEDED,
): ReturnType<Operation<Name>> | undefined => {
  const host = gOpenNativeModule as unknown as Record<string, ((...args: unknown[]) => never) | undefined>;
  if (host[name]) {
    return host[name](...args);
  }
  gOpenNativeModule.showToast(request);
  return undefined;
};
