import { dateAt } from '~/data/kit/days';
import Lang from '~/words/Lang';

/** Rules of the mines that the game tells and the world keeps. */

export const PAGES = 3;
const CRYSTAL = 4;
export const oreNames = ['', Lang[100062], Lang[100063], Lang[100064], Lang[100065]];
/** Score a minute, by the kind of ore from 1. */
export const perMinute = [0, 100, 150, 200, 300];
/** Seconds after which a miner has to leave. */
export const STAY = 6 * 3600;
/** Each linked neighbour adds so much, in hundredths of a percent. */
const PER_LINK = 1000;

/** How many players of one server have room in a mine. */
export const roomIn = (type: number): number => (type === CRYSTAL ? 1 : 3);

/** What a mine is worth to its holders for the neighbours that their server has as well; of a page, by place. */
export function linkBonuses(holders: readonly (number | undefined)[]): number[] {
  const links = holders.map(() => 0);
  for (let from = 0, to = 1; to <= holders.length; to++) {
    if (to < holders.length && holders[to] === holders[from]) continue;
    if (holders[from]) links.fill((to - from - 1) * PER_LINK, from, to);
    from = to;
  }
  return links;
}

const NIGHT = { from: 2, until: 8 };

/** Nobody digs from two at night until eight in the morning. */
export function isAwake(seconds: number): boolean {
  const { hour } = dateAt(seconds);
  return hour < NIGHT.from || hour >= NIGHT.until;
}
