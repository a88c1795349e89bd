/** Takes off the binary error that sums of fractions carry: 0.29 × 100 is 29, not 28.999999999999996. */
export const exact = (value: number): number => Number(value.toPrecision(13));

/** The whole part. */
export const whole = (value: number): number => Math.trunc(exact(value));

/** To the nearest, halves upward. */
export const nearest = (value: number): number => Math.round(exact(value));

/** A share in percent with one decimal. */
export const percent = (share: number): string => (nearest(share * 1000) / 10).toFixed(1);
