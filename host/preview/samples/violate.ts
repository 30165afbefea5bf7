import type {ScreenSamples} from './ScreenSamples';

export const violate: ScreenSamples = {
  OrderViolateMainPage: {},
  OrderViolateListPage: {data: {orderId: '102506120831045'}},
};
