/** The protections that can be bought with an order. A claim is about one of them. */
export const CARGO = '1';
export const SAFETY = '2';
export const FREIGHT = '3';

export const productNames: Partial<Record<string, string>> = {
  [CARGO]: '货物保障服务',
  [SAFETY]: '人身安全保障服务',
  [FREIGHT]: '运费保障服务',
};

/** How far a claim is. It can be changed only while nobody has taken it. */
export const PENDING = '1';
export const HANDLING = '2';
export const HANDLED = '3';
export const CANCELLED = '4';

/** Claims are taken from 8 to 17 o'clock; at other times the user calls the hotline. */
export const checkTimeOn = () => {
  const hour = new Date().getHours();
  return hour >= 8 && hour < 17;
};

/** Fired whenever a claim may have changed: the lists load anew. */
export const CLAIMS_CHANGED = 'refreshApplyProtection';

/** Whatever changes a claim has this key, so that no two changes of it are under way at once. */
export const claimKey = (id?: string) => `protection claim ${id}`;

/** What the screens of one claim are opened with: its entry in the list. */
export interface ClaimData {
  item?: {id?: string; policyProductType?: string};
}
