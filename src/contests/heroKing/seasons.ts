import { DAY, dateAt } from '~/data/kit/days';
import uiUtils from '~/ui/uiUtils';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

const MINUTE = 60;
const HOUR = 60 * MINUTE;
/** Seasons last from these days of a month to those. */
const [FIRST, SECOND] = [
  [1, 12],
  [16, 27],
] as const;

/** "2026-12-16 0:0:0", from seconds. */
export const dateText = (seconds: number): string =>
  uiUtils.formateTime('yyyyMMddhhmmss', false, 1000 * seconds);

/** The days of the next season: "12.16-12.27". */
export function nextSeason(now: number): string {
  const { month, day } = dateAt(now);
  const isFirst = day < SECOND[0];
  const [at, [from, to]] = isFirst ? [month, SECOND] : [(month % 12) + 1, FIRST];
  return `${at}.${from}-${at}.${to}`;
}

/** To the nearest minute. */
export function timeLeft(seconds: number): string {
  const left = MINUTE * Math.max(0, Math.round(seconds / MINUTE));
  return format(
    Lang[105194],
    Math.floor(left / DAY),
    Math.floor((left % DAY) / HOUR),
    (left % HOUR) / MINUTE,
  );
}
