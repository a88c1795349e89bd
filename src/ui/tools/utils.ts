import { two } from '~/data/timeTexts';
import { random } from '~/engine/random';
import { convertMainTopNum2Str, convertMoneyNum2Str, getValidDecimals } from '~/words/shortNumbers';

interface Point {
  x: number;
  y: number;
}

const EMOJI = new RegExp(
  [
    '[\\ud83c-\\ud83e][\\udc00-\\udfff][\\u200d\\ufe0f]?',
    '[0-9*#]\\ufe0f?\\u20e3',
    '[\\u203c-\\u3299]\\ufe0f\\u200d?',
    '[\\u2122-\\u2b55\\u303d\\u3030\\u00a9\\u00ae]',
  ].join('|'),
  'g',
);

const textOf = (value: unknown) => (typeof value === 'object' ? JSON.stringify(value) : String(value));

/** Small helpers without a state. */
class Utils {
  readonly convertMainTopNum2Str = convertMainTopNum2Str;
  readonly convertMoneyNum2Str = convertMoneyNum2Str;
  readonly getValidDecimals = getValidDecimals;

  /** Whether the list holds the value; 3 and "3" are the same. */
  inArray(value: unknown, list: readonly unknown[] | undefined): boolean {
    return !!list?.some(entry => String(entry) === String(value));
  }

  /** A new record with the same fields; what they hold is shared. */
  deepClone<T extends object>(record: T): T {
    return { ...record };
  }

  /** The first of all entries that read the same. */
  distinct<T>(list: readonly T[]): T[] {
    const seen = new Map<string, T>();
    for (const entry of list) if (!seen.has(textOf(entry))) seen.set(textOf(entry), entry);
    return [...seen.values()];
  }

  /** A whole number between both, the ends half as likely as the others. */
  randomInt(low: number | string, high: number | string): number {
    const from = Number.parseInt(String(low), 10);
    return from + Math.round(random() * (Number.parseInt(String(high), 10) - from));
  }

  /** One byte a character; the text holds plain characters only. */
  strToBinary(text: string): Uint8Array<ArrayBuffer> {
    return Uint8Array.from({ length: text.length }, (_, at) => text.charCodeAt(at));
  }

  /** "05:09" within the hour. */
  timeFormatMinSec(seconds: number): string {
    return `${two(Math.floor(seconds / 60) % 60)}:${two(Math.floor(seconds % 60))}`;
  }

  /** The text without emoji and other small pictures. */
  filterSpecialChar(text: string): string {
    return text.replace(EMOJI, '');
  }

  pAdd(a: Point, b: Point): Point {
    return { x: a.x + b.x, y: a.y + b.y };
  }

  pSub(a: Point, b: Point): Point {
    return { x: a.x - b.x, y: a.y - b.y };
  }

  pMidpoint(a: Point, b: Point): Point {
    return { x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 };
  }

  pDistance(a: Point, b: Point): number {
    return Math.hypot(a.x - b.x, a.y - b.y);
  }

  /** Its angle in radians. */
  pToAngle(a: Point): number {
    return Math.atan2(a.y, a.x);
  }
}

export type { Utils };
export default new Utils();
