import type {ScreenSamples} from './ScreenSamples';

export const violate: ScreenSamples = {
  OrderViolateMainPage: {},
  OrderViolateDetailApplyingPage: {data: {breachApplyId: '560041'}},
  OrderViolateListPage: {data: {orderId: '102506120831045'}},
};
