import { flatLabels, rateLabels } from '~/data/vo/attributeLabels';
import { exact, percent } from './numbers';

/** How values are written. Panels differ in it on purpose. */
export interface Rounding {
  /** A plain number. */
  flat?(value: number): number | string;
  /** A share, as a percentage. */
  rate?(share: number): string;
}

/** Flat: what stands behind the comma falls away. */
export const cut = (value: number): number => Math.floor(Math.ceil(exact(value * 100)) / 100);
/** Rate: whole percentages, rounded up. */
export const upward = (share: number): string => `${Math.ceil(exact(share * 100))}%`;
/** Rate: to the nearest with so many decimals. */
export const decimals =
  (count: number) =>
  (share: number): string =>
    `${percent(share, count)}%`;

export interface AttrLine {
  name: string;
  value: number | string;
}

/** The attributes of a table or a bonus as names and values, in their own order; those without a name are left out. */
export function attrLines(
  attributes: { readonly [attribute: string]: number } | undefined,
  { flat = value => value, rate = decimals(1) }: Rounding = {},
): AttrLine[] {
  const flats = flatLabels().dic;
  const rates = rateLabels().dic;
  return Object.entries(attributes ?? {}).flatMap(([key, value]) => {
    const plain = flats[key];
    if (plain) return { name: plain, value: flat(value) };
    const name = rates[key];
    return name ? { name, value: rate(value) } : [];
  });
}

/** "攻击：120" as name and value. */
export function readLine(text: string): AttrLine[] {
  const [name = '', value] = text.trim().split('：');
  return value === undefined ? [] : [{ name, value }];
}
