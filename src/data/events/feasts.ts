import { Claim } from '../kit/ladder';
import modelData from '../modelData';
import type { Span } from './spans';

/** Feasts at fixed hours of the day. Each can be had once. */

const WINDOWS = 10_092;
/** What each brings. */
export const FEAST = '20068_5,10008_300';

interface Feast extends Span {
  /** "12.00-14.00" */
  hours: string;
}

/** The feasts of the day that began at that midnight; tables write them "12:00_14:00,18:00_20:00". */
export function feastsOn(midnight: number): Feast[] {
  const written = String(modelData.getConfigById(WINDOWS)?.value ?? '');
  return written.split(',').flatMap(window => {
    const times = window.split('_').map(time => time.split(':').map(Number));
    const [beginTime, endTime] = times.map(([hours, minutes = 0]) => midnight + 3600 * hours! + 60 * minutes);
    return endTime ? { beginTime, endTime, hours: window.replaceAll(':', '.').replace('_', '-') } : [];
  });
}

const isWithin = ({ beginTime, endTime }: Span, time: number) => beginTime < time && time < endTime;

/** How a feast stands for who had the last one then. */
export const feastState = (feast: Feast, last: number, now: number): Claim => {
  if (isWithin(feast, last)) return Claim.Taken;
  return isWithin(feast, now) ? Claim.Ready : Claim.Below;
};

/** A feast is laid and can be had. */
export const isFeastOpen = (midnight: number, last: number, now: number): boolean =>
  feastsOn(midnight).some(feast => feastState(feast, last, now) === Claim.Ready);

/** When the next feast begins or ends; it has done so a second later. */
export function nextFeastChange(midnight: number, now: number): number {
  const borders = feastsOn(midnight).flatMap(({ beginTime, endTime }) => [beginTime + 1, endTime]);
  return borders.find(border => border > now) ?? 0;
}
