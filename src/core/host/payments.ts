import {gOpenNativeModule} from './gOpenNativeModule';
import type {PaymentAnswer} from './OpenNativeModule';
import {UPDATE_NEEDED} from './optional';

const answerOf = async (payment: Promise<PaymentAnswer> | undefined) =>
  payment ?? {code: '9999', msg: UPDATE_NEEDED};

/** Hands a payment over to a payment app. "0000" only says that this worked: the back end knows what was paid. */
export const payments = {
  startPayBankABC: (serial: string) => answerOf(gOpenNativeModule.startPayBankABC?.(serial)),
  startPayUni: (serial: string) => answerOf(gOpenNativeModule.startPayUNI?.(serial)),
  startPayWX: (path: string, payment: Record<string, unknown>) =>
    answerOf(gOpenNativeModule.startPayWX?.(path, payment)),
  startPayZfb: (first: unknown, second: unknown) => answerOf(gOpenNativeModule.startPayZfb?.(first, second)),
};
