/** The pictures on the image host that the screens always show, as file names for `http.imagUrl`. */
export const pictures = {
  customerService: 'customer_service_white.png',
  noPosition: 'no_position_bg.png',
  passageNotice: 'passage_notice_bg.png',
  addPhoto: 'photo_add.png',
  deletePhoto: 'photo_delete.png',
  emptyPage: '202406131554022016004.png',
  repairBadge: 'repair_badge.png',
  repairService: 'repair_truck_white.png',
  walletLogo: 'wallet_logo.png',
  openingGuide: 'account_opening_guide.png',
  claimHead: 'claim_head_bg.png',
  /** Who has bought the cargo protection. */
  protectionBuyer1: 'protection_buyer_1.png',
  protectionBuyer2: 'protection_buyer_2.png',
  /** How far a claim for cargo or freight is. */
  claimStep1: 'claim_step_1.png',
  claimStep2: 'claim_step_2.png',
  claimStep3: 'claim_step_3.png',
  rightArrow: '202501211158577187837.png',
};
