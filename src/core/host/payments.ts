import {gOpenNativeModule} from './gOpenNativeModule';
import type {PaymentAnswer} from './OpenNativeModule';
import {UPDATE_NEEDED} from './optional';

/** The host lacks the payment app, so nothing has begun. */
export const NOT_OFFERED: PaymentAnswer = {code: '9999', msg: UPDATE_NEEDED};

/** Hands a payment over to a payment app. "0000" only says that this worked: the back end knows what was paid. */
export const payments = {
  startPayBankABC: async (serial: string) => gOpenNativeModule.startPayBankABC?.(serial) ?? NOT_OFFERED,
  startPayUni: async (serial: string) => gOpenNativeModule.startPayUNI?.(serial) ?? NOT_OFFERED,
  startPayWX: async (path: string, payment: Record<string, unknown>) =>
    gOpenNativeModule.startPayWX?.(path, payment) ?? NOT_OFFERED,
  startPayZfb: async (first: unknown, second: unknown) =>
    gOpenNativeModule.startPayZfb?.(first, second) ?? NOT_OFFERED,
};
