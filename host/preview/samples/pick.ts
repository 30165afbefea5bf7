/*
 * Start data for the picking forms, the coupon and list screens reached around them, and the
 * result screens. Forms get a whole source as JSON text through order; the others mostly get just
 * an orderId, taken from the per-ton source so that they concern the same cargo as
 * OrderCyrPickingPage.
 */
import {timeIn} from '../../backEnd/story/dates';
import {sampleSource, type SourceKind} from '../../backEnd/story/sources';
import {newVehicles} from '../../backEnd/story/vehicles';
import type {ScreenSamples} from './ScreenSamples';

/** As the host opens a form from a cargo list. */
const order = (kind: SourceKind, more?: object) => ({
  data: JSON.stringify(sampleSource(kind)),
  scene: 1,
  ...more,
});

/**
 * Read before outcome and pick, both of which use it while the module loads.
 */
const {orderId} = sampleSource('perTon');
/**
 * Its pickData is JSON text within the record and repeats the orderId, so both come from the one
 * constant. The TMS result screen adds modeType 2.
 */
const outcome = {
  orderId,
  carrierPolicyFlag: '1',
  endAddress: '安徽省合肥市肥东县撮镇镇合马路与龙脊山路交叉口',
  distance: '5',
  isVoluntary: true,
  pickData: JSON.stringify({orderId, shareAddress: '【江苏省苏州市】-【安徽省合肥市】'}),
};

/**
 * The values are fixed at load: timeIn(12) is reckoned once, so the expireTime of
 * PremiumBidSuccessPage does not move on while the preview stays open.
 * SpecifiedVehicleDriverActivity takes its orderId as JSON text under exreaData, where its
 * neighbours take a plain field.
 */
export const pick: ScreenSamples = {
  OrderCyrPickingPage: {data: order('perTon', {premiumBidEntry: '1'})},
  OrderCyrMultiPickingPage: {data: order('multiStop')},
  OrderBossPickingPage: {data: order('batch'), user: 'boss'},
  OrderBossMultiPickingPage: {data: order('multiStop'), user: 'boss'},
  OrderCysPickingPage: {data: order('perTon', {premiumBidEntry: '1'}), user: 'enterprise'},
  OrderCysMultiPickingPage: {data: order('multiStop'), user: 'enterprise'},
  OrderCysContainerPickingPage: {data: order('container'), user: 'enterprise'},
  OrderDriverListPage: {data: {orderId}, user: 'boss'},
  BoundMoneyCouponPage: {data: {orderId, carrierBondMoney: '200'}},
  UseCouponPage: {data: {orderId, heavy: '31.5', priceMoney: 4032}},
  InsuranceCouponPage: {data: {orderId, guaranteeFee: '38', compulsoryPolicy: '0'}},
  TechServiceCouponPage: {data: {orderId}},
  FreightCouponPage: {data: {orderId}},
  OrderCyrScanPickingPage: {data: {qrCodeId: 'QR20250612000417'}},
  SpecifiedVehicleDriverActivity: {data: {exreaData: JSON.stringify({orderId})}, user: 'boss'},
  DetailLoadGoodsPage: {data: {hugeOrderId: sampleSource('batch').orderId, carrierMaxWeightOrVolume: '49'}},
  OrderCarListPage: {data: {orderId, vehicleList: newVehicles()}, user: 'boss'},
  OrderTMSrCarListPage: {data: {sourceId: sampleSource('tms').sourceId, vehicleList: newVehicles()}},
  OrderPickSignETCPage: {},
  OrderPickSignAffiliationPage: {data: {vehicleId: '560017820355', bossUserId: '102938470012'}},
  OrderPickSignContractPage: {data: {url: '/form_h5/contract/index.html#/driver'}},
  OrderPickSuccessPage: {data: outcome},
  OrderPickSuccessTMSPage: {data: {...outcome, modeType: '2'}},
  OrderPickOfferFailPage: {data: {title: '该货源已被他人摘单，如有疑问请联系在线客服'}},
  OrderOfferSuccessPage: {data: {orderId, flag: '0'}},
  PremiumBidSuccessPage: {data: {expireTime: timeIn(12)}},
};
