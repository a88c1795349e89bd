import type { Good } from '~/data/events/eventShops';
import type { Weighted } from '~/data/events/odds';
import { offerState, Sale } from '~/data/kit/offer';
import { readItems } from '~/data/kit/textLists';
import type { RandomSource } from '~/engine/random';
import type { AbstractItemVo } from '~/net/messages.generated';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { oneOf } from '../shared/odds';
import { give, payOne, SHORT } from '../things';
import type { World } from '../world';
import { notesOf } from './notes';
import type { Period } from './schedule';
import { sell, stockLeft } from './stock';

/** What nearly all commands of events do. Their results are data: each command has its own numbers. */

type Run = Pick<Period, 'name' | 'round'>;
interface Rewards {
  itemVoList: AbstractItemVo[];
}

/** Claim: a reward once a period, when it is reached. */
export function claim(
  me: Player,
  period: Run,
  { id, rewards }: { id: number; rewards: string },
  isReached: boolean,
  { taken = -1, below = -2 } = {},
): Rewards {
  const notes = notesOf(me, period);
  if (notes.taken.includes(id)) refuse(taken);
  if (!isReached) refuse(below);
  notes.taken.push(id);
  return { itemVoList: give(me, rewards) };
}

/** A reward that was reached and not taken. */
export interface Waiting {
  /** Until when it can be claimed. */
  until: number;
  rewards: string;
  /** Notes that it is taken. */
  take: () => void;
}

/** Those of the rewards reached that `claim` would still give. */
export function waitingIn(
  me: Player,
  period: Period,
  reached: readonly { id: number; rewards: string }[],
): Waiting[] {
  if (!reached.length) return [];
  const { taken } = notesOf(me, period);
  return reached
    .filter(({ id }) => !taken.includes(id))
    .map(({ id, rewards }) => ({ until: period.endTime, rewards, take: () => void taken.push(id) }));
}

/**
 * Buy: checks day, levels, limit, stock and price of a good. Nothing is taken before all of them allow it. Its days are
 * those of the player's server unless it says so.
 */
export function buy(
  me: Player,
  world: World,
  period: Period,
  good: Good,
  {
    num = 1,
    day = world.day(me),
    bought: once = -1,
    locked = -2,
    out = -4,
    short = SHORT,
  }: { num?: number; day?: number; bought?: number; locked?: number; out?: number; short?: number } = {},
): Rewards {
  const { bought } = notesOf(me, period);
  const { id, price, things, stock, limit = 1 } = good;
  // What was ordered in time is there, also when others have paid for the last piece since
  const inStock = stock && Math.max(Number(world.isHonouring), stockLeft(world, period, { id, stock }));
  const { sale, left } = offerState({ ...good, inStock }, me, `${id}_${bought[id] ?? 0}`, day);
  if (sale === Sale.Bought && limit === 1) refuse(once);
  if (!(num >= 1) || sale === Sale.Ahead || sale === Sale.Locked) refuse(locked);
  if (num > left) refuse(out);
  for (const cost of readItems(price)) payOne(me, cost.id, cost.num * num, short);
  bought[id] = (bought[id] ?? 0) + num;
  // What all share stays changed after a refusal: it comes last
  if (stock) sell(world, period, { id, stock }, me, num);
  return { itemVoList: give(me, things, num) };
}

/** Draw: one row by its weight. `chances` tells the odds of the same rows. */
export function draw<R extends Weighted>(rows: readonly R[], chance?: RandomSource): R {
  return rows[
    oneOf(
      rows.map(({ weight }, i) => [i, weight]),
      chance,
    )
  ]!;
}

/** The same from a pool that empties: what was drawn before is out of it. */
export const drawLeft = <R extends Weighted & { id: number }>(
  rows: readonly R[],
  drawn: readonly number[],
  chance?: RandomSource,
): R | undefined => {
  const left = rows.filter(({ id }) => !drawn.includes(id));
  return left.length ? draw(left, chance) : undefined;
};
