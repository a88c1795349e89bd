import type { Amount } from '~/data/kit/costs';
import packageData from '~/data/packageData';

/** One thing that must be paid, beside what the player holds of it now. */
export interface Cost extends Amount {
  held: number;
  short: boolean;
}

export function costsOf(amounts: readonly Amount[]): Cost[] {
  return amounts.map(({ id, num }) => {
    const held = packageData.getItemNumByXmlId(id);
    return { id, num, held, short: held < num };
  });
}

/** The first thing of which there is too little. */
export const firstShort = (amounts: readonly Amount[]): Cost | undefined =>
  costsOf(amounts).find(({ short }) => short);
