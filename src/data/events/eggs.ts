import { moneyOf } from '../kit/money';

/** Golden eggs: so much money brings a hammer, and so many there are a day. */
export const hammers = { price: 30, aDay: 10 } as const;

export const hammersFor = (paidOnDay: number): number =>
  Math.min(hammers.aDay, Math.floor(moneyOf(paidOnDay) / hammers.price));

/** Which egg was whole the server tells by a 0. */
export const Egg = { WHOLE: 0, BROKEN: 1 } as const;
export const newEggs = (): number[] => [Egg.WHOLE, Egg.WHOLE, Egg.WHOLE];

/** So many diamonds lie in one egg of each set; nothing else is counted like this. */
export const GREAT_PRIZE = 1000;
