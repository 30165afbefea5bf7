/**
 * The pictures that the image host has to hold, as file names for `http.imagUrl`. Those of licences:
 * `CertificateAssets`.
 */
export const pictures = {
  customerService: 'customer_service_white.png',
  noPosition: 'no_position_bg.png',
  passageNotice: 'passage_notice_bg.png',
  addPhoto: 'photo_add.png',
  deletePhoto: 'photo_delete.png',
  emptyPage: '202406131554022016004.png',
  /** What the photos of an order should show. "Missing" asks for them after a press without any. */
  shipmentDocuments: 'shipment_documents_example.png',
  shipmentDocumentsMissing: 'shipment_documents_missing.png',
  shipmentPeople: 'shipment_people_example.png',
  shipmentPeopleMissing: 'shipment_people_missing.png',
  shipmentTrailer: 'shipment_trailer_example.png',
  shipmentTrailerMissing: 'shipment_trailer_missing.png',
  shipmentPaper: 'shipment_paper_example.png',
  shipmentPaperMissing: 'shipment_paper_missing.png',
  receiptDocuments: '202510201042062190805.png',
  receiptDocumentsMissing: '202510201056032747651.png',
  receiptPeople: '202510201119416437566.png',
  receiptPeopleMissing: '202510201118471256118.png',
  receiptTrailer: 'receipt_trailer_example.png',
  receiptTrailerMissing: 'receipt_trailer_missing.png',
  /** Opens the phone's contacts. */
  contacts: 'contacts.png',
  repairBadge: 'repair_badge.png',
  repairService: 'repair_truck_white.png',
  walletLogo: 'wallet_logo.png',
  openingGuide: 'account_opening_guide.png',
  claimHead: 'claim_head_bg.png',
  /** Behind the title of a sheet that asks why something is cancelled. */
  reasonHead: 'reason_head_bg.png',
  /** Behind the card of the order that a form is about. It begins in the blue of the title bar. */
  pickHead: 'pick_head.png',
  vipCapacity: 'vip_capacity.png',
  vehicleBadge: 'vehicle_badge.png',
  payeeEnterprise: 'payee_enterprise.png',
  callReminder: 'reminder_call.png',
  messageReminder: 'reminder_message.png',
  refresh: 'refresh_blue.png',
  redEnvelope: 'red_envelope.png',
  freightCoupon: 'freight_coupon.png',
  protectionBanner: 'shipment_protection_banner.png',
  /** What a driver meets at the unloading place. */
  fraudGuide: 'unloading_guide_fraud.png',
  refusalGuide: 'unloading_guide_refusal.png',
  /** The phone is far from the address. */
  farFromLoading: 'far_from_loading.png',
  farFromUnloading: 'far_from_unloading.png',
  multiStopBanner: 'multi_stop_receipt_banner.png',
  unloadedBanner: '202509150944274213457.png',
  alipayGuide: '202512041430186650213.png',
  surveyHead: '202505231034589071130.webp',
  surveyMark: '202505231036319701002.webp',
  consultSource: '202602110938483230777.png',
  navigation: 'location_white.png',
  openSource: '202602110938588555226.png',
  priceRaised: '202607021643366680775.png',
  prioritySource: '202602101516063187658.png',
  bulkCargo: '202507311508181263364.png',
  /** Who has bought the cargo protection. */
  protectionBuyer1: 'protection_buyer_1.png',
  protectionBuyer2: 'protection_buyer_2.png',
  /** How far a claim for cargo or freight is. */
  claimStep1: 'claim_step_1.png',
  claimStep2: 'claim_step_2.png',
  claimStep3: 'claim_step_3.png',
  rightArrow: '202501211158577187837.png',
};

const names = Object.values(pictures);

/** Whether an address leads to one of them. */
export const isServerPicture = (address?: string | null) =>
  typeof address === 'string' && address.startsWith('http') && names.some(name => address.endsWith(name));
