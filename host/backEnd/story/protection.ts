/** What can be bought with an order; several are a sum. */
export const protection = {cargo: 1, person: 2, freight: 4};

/** What the driver's own protection costs, and what it pays in ten thousands of yuan. */
export const personalCover = {
  actualPolicyFee: '3',
  accidentalDeathInsuranceAmount: '50',
  accidentalMedicalInsuranceAmount: '5',
};
