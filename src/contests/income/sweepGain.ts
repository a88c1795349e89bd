/** Hours of income that one quick sweep brings. */
export const HOURS = 6;

/** Shares that the cards add, alone and while the wings shine. */
const MONTH = { plain: 0.2, winged: 0.3 };
const LIFETIME = { plain: 0.3, winged: 0.45 };
const WINGS = 0.05;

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
  const rate = hasWings ? 'winged' : 'plain';
  const month = hasMonth ? Math.floor(MONTH[rate] * earned) : 0;
  const lifetime = hasLifetime ? Math.floor(LIFETIME[rate] * earned) : 0;
  const base = Math.floor(earned * (1 + chapters));
  return { base, month, lifetime, wings: hasWings ? Math.floor(WINGS * base) : 0 };
}
