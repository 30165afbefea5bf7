/** The steps of an order at which the driver may be warned of fraud. */
export class PickAntiDraudActionNode {
  readonly NODE_PICK = '1';
  readonly NODE_OFFER = '2';
  /** A vehicle owner assigns vehicle and driver. */
  readonly NODE_ASSIGN = '3';
  readonly NODE_CHANGE = '4';
  readonly NODE_SHIPMENT = '5';
  readonly NODE_INDEX = '6';
}
