import {reportError} from '../../../core/errorReport';
import {Method} from '../../../core/Method';

/** The host extension around picking. The caller knows the form of the answer. */
export const askOrderPick = <Answer = unknown>(operation: string, params: Record<string, unknown> = {}) =>
  Method.transferNativeMethod<Answer>('OrderPickReactNativeExtension', operation, params);

/** For calls whose answer nobody reads. */
export const tellOrderPick = (operation: string, params?: Record<string, unknown>) => {
  askOrderPick(operation, params).catch(reportError);
};
