import modelData from '~/data/modelData';
import { random } from '~/engine';
import utils from '../tools/utils';

const pick = (from: number, to: number) => from + Math.floor(random() * (to - from + 1));

/** A whole number between two bounds; with decimals a real one rounded to them; without bounds 0 to 1. */
export function randomNum(a?: number, b?: number, decimals?: number): number {
  if (a === undefined || b === undefined) return random();
  const low = Math.min(a, b);
  const high = Math.max(a, b);
  if (decimals === undefined) return pick(Math.ceil(low), Math.floor(high));
  return Number((low + random() * (high - low)).toFixed(decimals));
}

/** Three letters and three digits. */
export function randomOpenId(): string {
  const letters = Array.from({ length: 3 }, () => String.fromCharCode(pick(97, 122)));
  return letters.join('') + Array.from({ length: 3 }, () => pick(0, 9)).join('');
}

/** A name of three drawn parts; six signs where there are no parts. */
export function changeRandomName(): string {
  const rows = Object.values(modelData.getNames() ?? {});
  const draw = () => rows[Math.floor(random() * (rows.length - 1))];
  const name = rows.length ? `${draw()?.f ?? ''}${draw()?.m ?? ''}${draw()?.l ?? ''}` : '';
  return name || randomOpenId();
}

/** A name without pictures. */
export const newNameChange = (name: string): string => utils.filterSpecialChar(name);

/** The next step of a wandering triple of small numbers. */
export function randomCoherentList([a, b, c]: readonly [number, number, number]): [number, number, number] {
  const within = (n: number) => (n > 4 ? 3 : n < 1 ? 2 : n);
  const beside = (n: number) => n + (random() < 0.5 ? 1 : -1);
  const first = a < 1 ? a + 1 : within(beside(b));
  const second = within(beside(first));
  const others = Array.from({ length: second }, (_, i) => i + 1).filter(n => n !== c);
  return [first, second, others[Math.floor(random() * others.length)] ?? 1];
}

/** A colour as hexadecimal digits without their sign. */
export const getRandomColor = (): string => Math.floor(random() * 0x1000000).toString(16);

/** Whether a list holds a value, by itself or under a key; counts the find where a counter is named. */
export function whichHaveLog<T>(
  list: readonly T[],
  value: unknown,
  key?: keyof T,
  counter?: keyof T,
): boolean {
  const found = list.find(entry => (key === undefined ? entry === value : entry[key] === value));
  if (found == null) return false;
  if (counter !== undefined) (found[counter] as number)++;
  return true;
}

/** The same entries, the smallest value first. */
export function sortObj(record: Record<string, number>): Record<string, number> {
  return Object.fromEntries(Object.entries(record).sort(([, a], [, b]) => a - b));
}

/** Replaces every match of a pattern, or the first plain occurrence. */
export function returnReg(pattern: string, replacement: string, text: string, byPattern = true): string {
  return byPattern
    ? text.replace(new RegExp(`(${pattern})`, 'g'), replacement)
    : text.replace(pattern, () => replacement);
}
