import { format } from './format';
import Lang from './Lang';

const WAN = 1e4;
const YI = 1e8;

/** Rounded to so many places (2 when none are given), without zeros at the end. */
export function getValidDecimals<T>(value: T, places?: number): T | number {
  if (typeof value !== 'number') return value;
  return Number(value.toFixed(places && places > 0 ? places : 2));
}

/**
 * Shortens a number of at least `minDigits` characters to 万 or 亿, with 9 always to 万. Without `inWords` the
 * full quotient stands before "w" or "b", for picture digits.
 */
export function convertMainTopNum2Str(
  value: number | string | undefined,
  minDigits: number,
  inWords = true,
  places = 2,
): string {
  const number = Number(value) || 0;
  const digits = String(number).length;
  if (digits < minDigits) return String(Math.max(0, number));
  const inWan = digits < 10 || minDigits === 9;
  const short = number / (inWan ? WAN : YI);
  if (!inWords) return `${short}${inWan ? 'w' : 'b'}`;
  return format(inWan ? Lang[100338] : Lang[100341], getValidDecimals(short, places));
}

/** The usual form, from five digits on. */
export const convertMoneyNum2Str = (
  value: number | string | undefined,
  places?: number,
  inWords?: boolean,
): string => convertMainTopNum2Str(value, 5, inWords, places);
