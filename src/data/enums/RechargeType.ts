/** Rows of `Charges` that panels ask for by name. */
const RechargeType = {
  FIRSTCHARGE: 10027,
  GROWTHFUND: 5005,
  LOWDAYCHARGE: 15100,
  HIGHDAYCHARGE: 15101,
  /** The two month cards. */
  TWNTYFIVE: 5101,
  FIFTY: 5102,
} as const;

export default RechargeType;
