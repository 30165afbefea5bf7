/** How a pick or bid screen is told its order and what to do with it. */
export const PickSourceTools = {
  // Route parameters.
  /** The order as JSON text: a cargo source or a waybill, as the scene says. */
  KEY_DATA: 'data',
  KEY_SCENE: 'scene',
  KEY_ACTION: 'action',
  /** "1" offers the premium bid. */
  KEY_PREMIUM_BID_ENTRY: 'premiumBidEntry',

  SCENE_SOURCE: 1,
  /** Any scene but `SCENE_SOURCE` counts as this one. */
  SCENE_WAYBILL: 2,

  ACTION_PICK: 'pick',
  ACTION_OFFER: 'offer',
  ACTION_OFFER_AGAIN: 'offer_again',
  ACTION_OFFER_CANCLE_AGAIN: 'offer_cancle_again',

  // What the offer success screen is told.
  NORMAL_OFFER: '0',
  OFFLINE_OFFER: '1',
} as const;
