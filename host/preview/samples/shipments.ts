import type {ScreenSamples} from './ScreenSamples';

/** An order of another system, under both of its numbers. */
const tms = {orderId: '102506120248316', sourceId: '202506120248316'};
const picked = {orderId: '102506120831045', detailId: '10250612083104501'};
const shipped = {orderId: '102506111994499', detailId: '10250611199449901'};

export const shipments: ScreenSamples = {
  ShipmentsTrnPage: {data: tms},
  ShipmentsTrnSuccessPage: {data: {...tms, highCargoMoneyFlag: '1'}},
  ShipmentsImgUpdatePage: {data: shipped},
  ShipmentsLoadingDetailsPage: {data: shipped},
  ShipmentsLoadingDetailsEditPage: {data: picked},
  ShipmentsLoadingSelectBatchNoPage: {data: {...picked, currentBatchNo: 'HR2506110002'}},
  OffLineShipmentsPage: {data: picked},
  ShipmentsAppealPage: {data: {orderId: '102506111576226'}},
  ShipmentsReservationPage: {data: picked},
};
