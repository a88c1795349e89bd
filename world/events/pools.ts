import { ladders } from '~/data/events/ladders';
import { addDraw, type Pool, type PoolEvent, poolEvents, poolOdds, poolOf, pools } from '~/data/events/pools';
import modelData from '~/data/modelData';
import type { CommandName } from '~/net/cmdConfig';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { COINS } from '../tables/kit';
import { give, giveOne, payOne } from '../things';
import type { World } from '../world';
import { reachedOn, takenOn } from './ladders';
import { notesOf } from './notes';
import { type Period, periodOf, runningPeriod } from './schedule';
import { drawLeft } from './verbs';

/** Pools that empty: boxes, mines, stars, cards and targets. */

const notes = (me: Player, period: Period) => notesOf(me, period, () => ({ drawn: '' }));

/** A player's pool. Its row has the event's number. */
const poolIn = (me: Player, { event }: PoolEvent, period: Period): Pool =>
  poolOf(modelData.getFlipCardsById(event), notes(me, period).drawn);

/** Draws one of the rewards that still stand. */
export function drawFrom(
  me: Player,
  event: PoolEvent,
  world: World,
  { place, empty = -1, short = -2 }: { place?: number; empty?: number; short?: number } = {},
): { rewardIndex: number; itemVoList: ReturnType<typeof give> } {
  const period = runningPeriod(world, event.event, me);
  const pool = poolIn(me, event, period);
  const drawn = drawLeft(poolOdds(event), pool.won) ?? refuse(empty);
  const isClosed = (one: number) => one >= 1 && one <= pool.rewards.length && !pool.open.has(one);
  if (place !== undefined && !isClosed(place)) refuse(empty);
  payOne(me, pool.price.id, pool.price.num, short);
  const kept = notes(me, period);
  kept.drawn = addDraw(kept.drawn, place ?? 0, drawn.id);
  kept.draws++;
  return { rewardIndex: drawn.id, itemVoList: give(me, pool.rewards[drawn.id]!) };
}

/** What the pools add to a command's answer. */
export const poolsIn = (command: CommandName, me: Player, world: World): object =>
  Object.assign(
    {},
    ...poolEvents.map(one => {
      const period = periodOf(world, one.event, me);
      if (one.record !== command || !period) return {};
      return { ...(one.row && { [one.row]: one.event }), [one.log]: notes(me, period).drawn };
    }),
  );

/** Of the cards the record of all events tells only what lights their dot. */
export const cardsOf = (me: Player, world: World) => ({
  flipCardRecharge: reachedOn(me, ladders.luckyCards, world),
  flipCardRewardLog: takenOn(me, ladders.luckyCards, world).join('|'),
});

/** A card is coins that are bought; what it shows comes with them. */
const SOLD = 1000;

export const poolDraws: Handlers = {
  dropBoxActivity(me, { type, pos }, world) {
    const boxes = [pools.stars, pools.lucky, pools.gold].find(({ event }) => event === type) ?? refuse(-3);
    return drawFrom(me, boxes, world, { place: pos });
  },

  flipCardActivity(me, { pos }, world) {
    const won = drawFrom(me, pools.cards, world, { place: pos });
    giveOne(me, COINS, SOLD);
    return won;
  },

  shootArrowActivity: (me, _, world) => drawFrom(me, pools.arrows, world, { short: -1000 }),
};
