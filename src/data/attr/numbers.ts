/** Takes off the binary error that sums of fractions carry: 0.29 × 100 is 29, not 28.999999999999996. */
export const exact = (value: number): number => Number(value.toPrecision(13));

/** The whole part. */
export const whole = (value: number): number => Math.trunc(exact(value));

/** To the nearest, halves upward. */
export const nearest = (value: number): number => Math.round(exact(value));

/** A share in percent, to the nearest. */
export function percent(share: number, decimals = 1): string {
  const unit = 10 ** decimals;
  return (nearest(share * 100 * unit) / unit).toFixed(decimals);
}
