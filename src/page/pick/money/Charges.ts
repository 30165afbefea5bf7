/** What the user pays, in yuan. */
export interface Charges {
  cargo?: string;
  freight?: string;
  personal?: string;
  /** What the platform keeps of the freight. */
  dispatch?: string;
  /** Not in yuan: the part of the freight that the user gets as oil, gas or electricity. */
  energy?: string;
  /** Not in yuan: "1" if a part of the freight is paid in advance, for which the platform charges. */
  prepay?: string;
}
