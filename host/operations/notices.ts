/** What the app tells the host after a shipment or a receipt. `host.called(name)` shows it. */
export const notices = () => ({
  onShipmentSuccess: () => {},
  onBillShipmentsServerNew: () => {},
  onPostESDKInfoObj: () => {},
  onEventShipmentsBillSuccess: () => {},
  onBillShipmentsServer: () => {},
  onReceiveSuccsss: () => {},
  startBillShipmentsServer: () => {},
});
