import modelData from '~/data/modelData';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { give } from '../things';
import type { World } from '../world';
import { notesOf } from './notes';
import { dayOf, periodOf } from './schedule';
import { drawLeft } from './verbs';

/** Turns of a wheel for who stays online: each place is won once a day. */

const EVENT = 54;
const PLACES = [0, 1, 2, 3, 4, 5].map(id => ({ id, weight: 1 }));

/** The places won today, and since when the next turn is waited for: from the day's first sign-in on. */
function todayOf(me: Player, world: World) {
  const period = periodOf(world, EVENT, me);
  const blank = () => ({ won: [] as number[], since: world.seconds() });
  return period && notesOf(me, dayOf(world, period), blank);
}

export function onlineGiftsOf(me: Player, world: World) {
  const today = todayOf(me, world);
  return today
    ? {
        turnOnNumberOfTimes: today.won.length,
        turnOnList: PLACES.map(({ id }) => Number(today.won.includes(id))),
        turnOnLastTime: today.since,
      }
    : {};
}

export const onlineGifts: Handlers = {
  onlineTurn(me, _, world) {
    const today = todayOf(me, world) ?? refuse(-3);
    const row = modelData.getOnlineTurnsById(today.won.length + 1) ?? refuse(-1);
    const now = world.seconds();
    if (now < today.since + row.time) refuse(-2);
    const place = drawLeft(PLACES, today.won)!.id;
    today.won.push(place);
    today.since = now;
    return { itemVoList: give(me, row.reward.split(',')[place]), onlineTurnItemIndex: place };
  },
};
