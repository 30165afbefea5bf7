import {
  confrimOrderDeliver,
  confrimOrderDeliver1,
  confrimOrderDeliver2,
  doAdvanceApplyByDeliverAndNotReceive,
  doTrnConfirmDeliver,
} from './deliver';
import {
  openScene,
  openTrnScene,
  selectOrderImgObj,
  selectPeopleVehicleImgObj,
  selectTrailerImageObj,
} from './openScene';

/** How the shipment forms are opened, and the steps by which they are sent. */
export const ShipmentsModel = {
  openScene,
  openTrnScene,
  selectOrderImgObj,
  selectPeopleVehicleImgObj,
  selectTrailerImageObj,
  confrimOrderDeliver,
  confrimOrderDeliver1,
  confrimOrderDeliver2,
  doAdvanceApplyByDeliverAndNotReceive,
  doTrnConfirmDeliver,
};
