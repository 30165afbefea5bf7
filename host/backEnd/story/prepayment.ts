/** What a carrier can have before he unloads: percent of the freight, and the fee in yuan. */
export const prepayment = {ratio: '30', fee: '16.12'};
