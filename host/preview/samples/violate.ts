/*
 * Start data for the breach screens; OrderViolateListPage and BreachStartAfter30Mins share an
 * order, BreachStart has another.
 */
import type {ScreenSamples} from './ScreenSamples';

export const violate: ScreenSamples = {
  OrderViolateMainPage: {},
  OrderViolateDetailApplyingPage: {data: {breachApplyId: '560041'}},
  OrderViolateListPage: {data: {orderId: '102506120831045'}},
  BreachStart: {data: {orderId: '102506120412772'}},
  BreachStartAfter30Mins: {data: {orderId: '102506120831045'}},
};
