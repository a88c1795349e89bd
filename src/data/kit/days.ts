/** A day's seconds. */
export const DAY = 86_400;

/** The midnight with which a day began, and those of the days around it, in seconds. */
export function midnight(at: number, days = 0): number {
  const date = new Date(1000 * at);
  date.setHours(0, 0, 0, 0);
  // Days last an hour more or less when summer time begins or ends
  date.setDate(date.getDate() + days);
  return date.getTime() / 1000;
}

/** How many midnights lie between two moments. */
export const daysBetween = (from: number, to: number): number =>
  Math.round((midnight(to) - midnight(from)) / DAY);
