import { idleRates } from '~/data/idleRates';

/** Hours of income that one quick sweep brings. */
export const HOURS = 6;

export interface Boosts {
  /** Share that passed chapters add. */
  chapters: number;
  hasMonth: boolean;
  hasLifetime: boolean;
  hasWings: boolean;
}

/** The experience of a quick sweep, from that of an hour: what is earned anyway, and what each boost adds. */
export function sweepGain(hourly: number, { chapters, hasMonth, hasLifetime, hasWings }: Boosts) {
  const earned = HOURS * hourly;
  const rates = idleRates(hasWings);
  const month = hasMonth ? Math.floor(rates.month * earned) : 0;
  const lifetime = hasLifetime ? Math.floor(rates.lifetime * earned) : 0;
  const base = Math.floor(earned * (1 + chapters));
  return { base, month, lifetime, wings: Math.floor(rates.wings * base) };
}
