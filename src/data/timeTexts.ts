import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { DAY, dateAt } from './kit/days';

const HOUR = 3600;
const WEEK = 7 * DAY;
/** What every time left shows once it is over. */
const OVER = '00:00:00';

/** "05". */
export const two = (value: number) => String(value).padStart(2, '0');

/** Whole hours, minutes and seconds; hours go beyond 24. */
const split = (seconds: number) => ({
  hours: Math.floor(seconds / HOUR),
  minutes: Math.floor(seconds / 60) % 60,
  seconds: Math.floor(seconds % 60),
});

/** "05:09", from an hour on "01:05:09", with `withHours` always so. */
export function second2Str(seconds: number, withHours = false): string {
  if (!(seconds > 0)) return OVER;
  const time = split(seconds);
  const short = `${two(time.minutes)}:${two(time.seconds)}`;
  return time.hours || withHours ? `${two(time.hours)}:${short}` : short;
}

/** The clock for picture digits: "01-05-09". */
export function nianUse(seconds: number): string {
  return seconds > 0 ? second2Str(seconds, true).replaceAll(':', '-') : OVER;
}

/** Days and hours, under a day the hours alone. */
export function toStr(seconds: number): string {
  if (!(seconds > 0)) return OVER;
  const { hours } = split(seconds);
  return hours < 24 ? format(Lang[100308], hours) : format(Lang[100309], Math.floor(hours / 24), hours % 24);
}

/** The one largest unit; nothing under a minute. */
export function getlesstime(seconds: number): string {
  if (seconds >= WEEK) return format(Lang[100310], Math.floor(seconds / DAY));
  if (seconds >= DAY) return format(Lang[100311], Math.floor(seconds / DAY));
  if (seconds >= HOUR) return format(Lang[100312], Math.floor(seconds / HOUR));
  return seconds >= 60 ? format(Lang[100313], Math.floor(seconds / 60)) : '';
}

/** How long somebody has been away. */
export function offlineText(seconds: number): string {
  if (seconds >= WEEK) return Lang[100314];
  if (seconds >= DAY) return format(Lang[100315], Math.floor(seconds / DAY));
  if (seconds >= HOUR) return format(Lang[100316], Math.floor(seconds / HOUR));
  return seconds >= 60 ? format(Lang[100317], Math.floor(seconds / 60)) : Lang[100318];
}

/** Hours and minutes in words. */
export function levelGiftuse(seconds: number): string {
  if (!(seconds > 0)) return OVER;
  const { hours, minutes } = split(seconds);
  return format(Lang[100321], hours, minutes);
}

/** An instant as date and time, or as "09:05" alone. */
export function activeUseTime(time: number, clockOnly = false, withYear = false): string {
  const { year, month, day, hour, minute } = dateAt(time);
  const clock = [two(hour), two(minute)];
  if (clockOnly) return clock.join(':');
  return withYear
    ? format(Lang[100319], year, month, day, ...clock)
    : format(Lang[100320], month, day, ...clock);
}
