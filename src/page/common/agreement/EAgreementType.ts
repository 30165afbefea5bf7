/** The kinds of agreements. Each is a node of the platform's treaty list. */
export const EAgreementType = {
  /** What a screen adds itself, such as the preview of its contract. */
  LOCAL: '000000',
  SHIP: '700017',
  /** Prepayment. */
  INTEGRITY: '700018',
  /** Cargo protection. */
  INSURANCE: '700019',
  /** The energy share. */
  OIL: '700020',
  LOGIN: '700021',
  CREDIT: '700022',
  CONSIGNOR: '700023',
  PERSONAL: '700026',
  FREIGHT: '700042',
  INVOICE: '700043',
  /** Taking an order of a shipper's own system, with the platform's invoice or without. */
  TMS_INVOICE: '700046',
  TMS: '700048',
} as const;
