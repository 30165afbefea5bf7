/*
 * Builds one consistent set of start records from the back end's samples: an order, its cargo, a
 * vehicle, and the wallet, claim and contract around them. The ids come first, because the records
 * below read them while the module loads. For the same reason goods must stay above pick and
 * tmsPayment, which both draw on it.
 */
import {cargoes, photo, places, shippers, vehicles} from '../backEnd/samples';

/** The order, vehicle and account that the preview's screens are opened for. */

export const orderId = '102506120831045';
/**
 * Follows orderId: 2 in place of the leading 1, then 01 at the end.
 */
export const detailId = '20250612083104501';
export const sourceId = '880250612004417';
export const setId = '4107';
export const contractNo = 'HT2025060087';

export const waybill = {orderId, detailId, lineId: '1', modeType: '1', advanceState: '1'};

/**
 * Its weight also goes into the description, and its price fills four fields of goods, so these
 * cannot drift apart.
 */
const [cargo] = cargoes;

/** A cargo source as the host's cargo list hands it to a pick or bid screen. */
const goods = {
  orderId,
  sourceId,
  setId,
  consignorUserId: shippers[0].userId,
  sourceType: '1',
  goodsSource: '1',
  modeType: '1',
  cargoCategory: '1',
  weight: cargo.weight,
  goodsDescription: `${cargo.name} ${cargo.weight}吨`,
  freightType: '1',
  haveInvoice: '1',
  price: cargo.price,
  displayMoney: cargo.price,
  pbCarrierUnitMoney: cargo.price,
  pbBigCarrierUnitMoney: cargo.price,
  despatchPro: places.suzhou.province,
  despatchCity: places.suzhou.city,
  despatchDis: places.suzhou.district,
  deliverPro: places.hefei.province,
  deliverCity: places.hefei.city,
  deliverDis: places.hefei.district,
  deliverPlace: '撮镇镇合马路与龙脊山路交叉口',
};

/**
 * The source travels as JSON text, while scene and premiumBidEntry stay beside it.
 */
export const pick = {scene: 1, data: JSON.stringify(goods), premiumBidEntry: '1'};

/**
 * The first vehicle serves vehicle, tmsPayment and license alike; an empty list would throw here.
 */
export const {vehicleId, plateNumber} = vehicles[0];
export const vehicle = {vehicleId, plateNumber, mode: 0, addOrManage: 0, vehicleFlag: '1', backup1: '0'};

/**
 * City and district are joined without a space, and the coordinates are those of Suzhou, where
 * goods is despatched.
 */
export const tmsPayment = {
  pickData: {orderId, sourceId, consignorUserId: goods.consignorUserId, vehicleId, plateNumber},
  startAddress: `${goods.despatchCity}${goods.despatchDis}`,
  endAddress: `${goods.deliverCity}${goods.deliverDis}`,
  price: goods.price,
  freightType: goods.freightType,
  cargoCategory: goods.cargoCategory,
  mLongitude: places.suzhou.longitude,
  mLatitude: places.suzhou.latitude,
};

export const license = {
  targetId: vehicleId,
  licensePlateNumber: plateNumber,
  licenseCode: '204',
  licenseName: '道路运输证',
  licenseStatus: '3',
};

export const wallet = {bookNo: '6600120470183', subsidiaryId: '1001', channelType: '1', orderId: ''};
/**
 * Spreads wallet, so both name the same book number.
 */
export const account = {...wallet, depositMoney: '12680.50', accountType: '1'};
export const bankCard = {bankName: '中国农业银行', bankCardNo: '6228480402564890018', cardType: '1'};

export const claim = {id: '730021', orderId, policyProductType: '1', state: '2'};
/**
 * The carrierCustomerId is the carrierUserId with a C in front.
 */
export const examination = {
  examinationOrderNumber: 'KH20250531004',
  carrierCustomerId: 'C102938475601',
  carrierUserId: '102938475601',
  contractNo,
};

export const photos = [photo('weigh-ticket'), photo('receipt'), photo('truck-rear')];
