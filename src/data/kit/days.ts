/** A day's seconds. */
export const DAY = 86_400;

/** Seconds by which the server's clocks are ahead of UTC, where they aren't set as the device's. */
let ahead: number | undefined;

const deviceOffset = (at: number): number => -60 * new Date(1000 * at).getTimezoneOffset();

/** Seconds by which clocks are ahead of UTC at a moment. */
export const offsetAt = (at: number): number => ahead ?? deviceOffset(at);

/** Days and hours are those of the server, which told its offset at that moment; without one they are the device's. */
export function liveBy(offset: string, at: number): void {
  ahead = undefined;
  const told = Number.parseInt(offset, 10);
  // Who lives in the server's zone has its summer time as well
  if (!Number.isNaN(told) && told !== offsetAt(at)) ahead = told;
}

/** What calendar and clock show at a moment, in seconds; months count from 1. */
export function dateAt(at: number) {
  const date = new Date(1000 * (at + offsetAt(at)));
  return {
    year: date.getUTCFullYear(),
    month: date.getUTCMonth() + 1,
    day: date.getUTCDate(),
    hour: date.getUTCHours(),
    minute: date.getUTCMinutes(),
    second: date.getUTCSeconds(),
  };
}

/** The moment that a written date and time means, in seconds. */
export function momentOf(text: string): number {
  const at = Date.parse(text) / 1000;
  return at + deviceOffset(at) - offsetAt(at);
}

/** The midnight with which a day began, and those of the days around it, in seconds. */
export function midnight(at: number, days = 0): number {
  if (ahead !== undefined) return DAY * (Math.floor((at + ahead) / DAY) + days) - ahead;
  const date = new Date(1000 * at);
  date.setHours(0, 0, 0, 0);
  // Days last an hour more or less when summer time begins or ends
  date.setDate(date.getDate() + days);
  return date.getTime() / 1000;
}

/** How many midnights lie between two moments. */
export const daysBetween = (from: number, to: number): number =>
  Math.round((midnight(to) - midnight(from)) / DAY);
