import {gVersion} from '../gVersion';
import {gOpenNativeModule} from './gOpenNativeModule';
import type {OpenNativeModule, SignedHeaders} from './OpenNativeModule';
import {withoutPersonalData} from './withoutPersonalData';

type Params = Record<string, unknown>;

/** Asks any operation of a host extension. The caller knows the form of the answer. */
const transferNativeMethod = async <Answer = unknown>(
  extension: string,
  operation: string,
  params: Params = {},
) => (await gOpenNativeModule.transferNativeMethod(extension, operation, params)) as Answer;

/** Asks the extension that holds the host's general screens and tools. */
export const askCommon = <Answer = unknown>(operation: string, params: Params = {}) =>
  transferNativeMethod<Answer>('CommonReactNativeExtension', operation, params);

/** For calls whose answer nobody reads: a failure reaches the error report as an unhandled rejection. */
export const tellCommon = (operation: string, params: Params = {}) => {
  askCommon(operation, params);
};

/** Exchanges with the back end, reports, and the way to everything that the bridge has no operation for. */
export const transport = {
  httpReuest: async (...exchange: Parameters<OpenNativeModule['httpReuest']>) =>
    gOpenNativeModule.httpReuest(...exchange),
  getEncryptHeader: (body: string): SignedHeaders => JSON.parse(gOpenNativeModule.getEncryptHeader(body)),
  transferNativeMethod,
  onCheckVersion: () => gOpenNativeModule.onCheckVersion?.(JSON.stringify(gVersion)),
  postException: (text: string) => gOpenNativeModule.postException?.(withoutPersonalData(text)),
  /** Has the host raise its own event of that type after `delay` milliseconds. */
  onNativeToEvent: (type: string, json: string, delay = 0) =>
    tellCommon('onNativeEvent', {type, time: delay, json}),
};
