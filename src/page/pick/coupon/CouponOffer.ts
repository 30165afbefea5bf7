/** What a protection tells of its coupons. */
export interface CouponOffer {
  /** How many fit. */
  count: number;
  /** The one in use. */
  id: string;
  off: number;
  tip?: string;
  fee: string;
  /** Only of the cargo: "1" where the shipper demands the protection. */
  compulsoryPolicy?: string;
}
