/** What "event_order_heavy_change" tells the sections of a pick or bid form: the new quantity, the new offer, or both. */
export interface MoneyWeightEvent {
  heavy?: string;
  carrierBidingMoney?: string;
}
