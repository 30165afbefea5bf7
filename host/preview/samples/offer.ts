/*
 * Start data for the offer and picking forms. Most entries go through order, which turns a sample
 * source of the wanted kind into JSON text under data, sets scene to 1 and lays any further fields
 * beside them. The user then decides which role opens the form, with the carrier as default. All
 * of it is worked out once, when the module loads.
 */
import {sampleSource, type SourceKind} from '../../backEnd/story/sources';
import {vehicles} from '../../backEnd/story/vehicles';
import type {ScreenSamples} from './ScreenSamples';

/** As the host opens a form from a cargo list. */
const order = (kind: SourceKind, more?: object) => ({
  data: JSON.stringify(sampleSource(kind)),
  scene: 1,
  ...more,
});

/**
 * Kept as an object, since OrderPickingTMSPayPage takes single fields of it, while
 * OrderCyrPickingTMSPage gets the same kind as JSON text.
 */
const tms = sampleSource('tms');

/**
 * Further fields land outside the JSON: order('offer', {action: 'offer_again'}) gives data, scene
 * and action side by side. OrderBossOfferMindPage is written out because its preset flags belong
 * inside the text, and so must be merged before JSON.stringify. In RouteWeatherQuery, origin and
 * destination put longitude before latitude.
 */
export const offer: ScreenSamples = {
  OrderCyrOfferPage: {data: order('offer')},
  OrderBossOfferPage: {data: order('batch'), user: 'boss'},
  OrderCysOfferPage: {data: order('offer', {action: 'offer_again'}), user: 'enterprise'},
  OrderCyrPickingInvoicePage: {data: order('invoice')},
  OrderBossPickingInvoicePage: {data: order('invoice'), user: 'boss'},
  OrderCyrOfferInvoicePage: {data: order('invoice')},
  OrderBossOfferInvoicePage: {data: order('invoice', {action: 'offer_again'}), user: 'boss'},
  OrderCyrReferralOfferPage: {data: order('offer')},
  OrderBossReferralOfferPage: {data: order('batch', {action: 'offer_cancle_again'}), user: 'boss'},
  OrderCyrMindOfferPage: {data: order('offer')},
  OrderBossOfferMindPage: {
    data: {
      data: JSON.stringify({...sampleSource('batch'), presetFlag: '1', presetPlanType: '1'}),
      scene: 1,
    },
    user: 'boss',
  },
  OrderCyrPickingTMSPage: {data: order('tms')},
  OrderBossPickingTMSPage: {data: order('tms'), user: 'boss'},
  OrderCyrZeroAssumePickingPage: {data: order('carpool')},
  OrderBossZeroAssumePickingPage: {data: order('carpool'), user: 'boss'},
  OrderCysZeroAssumePickingPage: {data: order('carpool'), user: 'enterprise'},
  OfflineZoneListPage: {},
  OrderCyrOfflineOfferPage: {data: order('offline')},
  OrderOfflineBossOfferPage: {data: order('offline'), user: 'boss'},
  OrderOfflineCysOfferPage: {data: order('offline'), user: 'enterprise'},
  GrabOrdersPage: {data: order('offline')},
  RouteWeatherQuery: {
    data: {
      startAddress: '苏州市 工业园区',
      endAddress: '合肥市 肥东县',
      origin: '120.745312,31.366874',
      destination: '117.469321,31.887940',
      plate: vehicles[0].plateNumber,
      weight: '31.5',
    },
  },
  LocationAppealPage: {},
  LocationAppealAttachmentPage: {data: {appealId: '5107'}},
  LocationAppealSubmitPage: {
    data: {
      orderId: sampleSource('perTon').orderId,
      orderType: '1',
      plateNumber: vehicles[0].plateNumber,
      plateColor: '黄色',
    },
  },
  OrderPickingTMSPayPage: {
    data: {
      pickData: {
        orderId: tms.orderId,
        sourceId: tms.sourceId,
        consignorUserId: tms.consignorUserId,
        modeType: tms.modeType,
        vehicle: vehicles[1],
      },
      startAddress: '南京市 江宁区',
      endAddress: '合肥市 肥东县',
      price: tms.price,
      freightType: tms.freightType,
      cargoCategory: tms.cargoCategory,
      mLongitude: '120.745312',
      mLatitude: '31.366874',
    },
  },
  OrderCyrContainerPickingPage: {data: order('container')},
  OrderBossContainerPickingPage: {data: order('container'), user: 'boss'},
};
