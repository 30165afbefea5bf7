import {gOpenNativeModule} from './gOpenNativeModule';

/** What the host is told after a shipment or a receipt. The notices are JSON texts. */
export const notices = {
  onShipmentSuccess: (value: unknown) => gOpenNativeModule.onShipmentSuccess(value),
  onBillShipmentsServerNew: (notice: string) => gOpenNativeModule.onBillShipmentsServerNew?.(notice),
  onPostESDKInfoObj: (notice: string) => gOpenNativeModule.onPostESDKInfoObj?.(notice),
  onEventShipmentsBillSuccess: (kind: number) => gOpenNativeModule.onEventShipmentsBillSuccess?.(kind),
  onBillShipmentsServer: (notice: string) => gOpenNativeModule.onBillShipmentsServer?.(notice),
  onReceiveSuccsss: (notice: string) => gOpenNativeModule.onReceiveSuccsss?.(notice),
  startBillShipmentsServer: (type: string, detailId: string, first: boolean, second: boolean) =>
    gOpenNativeModule.startBillShipmentsServer(type, detailId, first, second),
};
