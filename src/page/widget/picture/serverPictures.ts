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
  rightArrow: '202501211158577187837.png',
};
