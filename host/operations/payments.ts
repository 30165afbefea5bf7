/*
 * Builds four payment operations from one template. Each puts a title and whatever arguments it
 * was given on a screen, and offers two answers: code '0000' for paid, '6001' for cancelled.
 */
import type {PaymentAnswer} from '../../src/core/host/OpenNativeModule';
import type {HostApp} from '../HostApp';

export const payments = (host: HostApp) => {
  const pay =
    (title: string) =>
    (...details: unknown[]) =>
      host.ask<PaymentAnswer>({
        kind: 'screen',
        title,
        details,
        answers: [
          {label: '完成支付', value: {code: '0000', msg: ''}},
          {label: '取消支付', value: {code: '6001', msg: '您已取消支付'}},
        ],
      });

  return {
    startPayBankABC: pay('农业银行支付'),
    startPayUNI: pay('银联支付'),
    startPayWX: pay('微信支付'),
    startPayZfb: pay('支付宝支付'),
  };
};
