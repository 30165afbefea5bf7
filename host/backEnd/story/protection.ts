/** What can be bought with an order; several are a sum. */
export const protection = {cargo: 1, person: 2, freight: 4};

/** What the protection of the cargo costs, and what it pays. */
export const cargoCover = {
  guaranteeFee: '38',
  cargoMoney: '126000',
  deductibleDesc: '每次事故免赔额为500元或损失金额的5%，以高者为准',
};

/** Makes it cheaper, in yuan. */
export const cargoCoupon = {userCouponId: 'C2025061200417', couponMoney: '8'};

/** What the driver's own protection costs, and what it pays in ten thousands of yuan. */
export const personalCover = {
  actualPolicyFee: '3',
  accidentalDeathInsuranceAmount: '50',
  accidentalMedicalInsuranceAmount: '5',
};
