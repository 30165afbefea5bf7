import {tmsVehicleApproved, vehicleOwner} from '../../pick/check/approval';
import {position} from '../../pick/check/location';
import {transport} from '../../pick/check/papers';
import type {PickStep} from '../../pick/check/Pick';
import {role, unchanged} from '../../pick/check/role';
import {queryCheckWeightIsOut} from '../../pick/check/weight';
import {listedPrice} from './OrderGoodInfoTMSView';
import {account, canBeTaken, tmsPapers, queryCarrierVehicleSubjectSwitchTms} from './tmsChecks';

/** The order is taken with the payment, on a screen of its own. The form stays beneath. */
const openPickNextPage: PickStep = run => {
  const {pressed, record, position: place} = run.form;
  const {order} = pressed;
  return run.open('OrderPickingTMSPayPage', {
    pickData: record,
    startAddress: order.start,
    endAddress: order.end,
    price: listedPrice(order),
    freightType: order.freightType,
    cargoCategory: order.cargoCategory,
    mLongitude: place.longitude,
    mLatitude: place.latitude,
  });
};

const owner = vehicleOwner({offersChange: false, isTms: true});

/** A carrier takes an order of a shipper's own system. */
export const OrderCyrPickingTMSDto = () => [
  role,
  position,
  queryCarrierVehicleSubjectSwitchTms,
  tmsPapers,
  tmsVehicleApproved,
  owner,
  transport(),
  queryCheckWeightIsOut,
  account(canBeTaken),
  unchanged,
  openPickNextPage,
];

/** The checks when a vehicle owner takes an order of a shipper's own system for one of his drivers. */
export const OrderBossPickingTMSDto = () => [
  position,
  queryCarrierVehicleSubjectSwitchTms,
  tmsPapers,
  owner,
  transport(),
  queryCheckWeightIsOut,
  account(),
  unchanged,
  openPickNextPage,
];
