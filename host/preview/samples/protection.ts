/*
 * Start data for the protection screens, wrapped as an item within data.
 */
import type {ScreenSamples} from './ScreenSamples';

const order = {data: {item: {orderId: '102506120831045'}}};
/**
 * The type must suit the screen: the person screens get 2, the goods screens 1. Claim 730041
 * serves both editing and supplementing.
 */
const claim = (id: string, policyProductType: string) => ({data: {item: {id, policyProductType}}});

export const protection: ScreenSamples = {
  PersonalSafetyPage: {},
  ApplyProtectionMainPage: {},
  ApplyGoodInsurancePage: order,
  ApplyPersonInsurancePage: order,
  ApplyProgressPersonPage: claim('730015', '2'),
  ApplyProgressGoodPage: claim('730009', '1'),
  ApplyEditGoodInsurancePage: claim('730041', '1'),
  ApplyEditPersonInsurancePage: claim('730038', '2'),
  ApplySupplementDataPage: claim('730041', '1'),
};
