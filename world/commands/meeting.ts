/*
 * Works through a queue of encounters kept on the player, of which the front one counts: handlers
 * shift it off once it has run out, been skipped or been settled, and answer with what encounter
 * then gives.
 */
import modelData from '~/data/modelData';
import type { Handlers } from '../handler';
import { refuse } from '../refusal';
import { encounter } from '../shared/encounters';
import { DIAMONDS } from '../tables/kit';
import { give, payOne } from '../things';

const ROBBERY = 1;
const WEAK = -1;
const OVER = -2;

/** Encounters on the road. */
export const meeting: Handlers = {
  getMysteriousInfo(me, _, world) {
    const now = world.seconds();
    // Drops outdated entries from the front only; one without an endTime, or with 0, stops the
    // loop.
    while (me.own.encounters[0]?.endTime && me.own.encounters[0].endTime <= now) me.own.encounters.shift();
    return encounter(me, now);
  },

  nextMysterious(me, _, world) {
    me.own.encounters.shift();
    return encounter(me, world.seconds());
  },

  /** Bandits give way to the stronger, a pedlar to diamonds. */
  getMysteriousReward(me, _, world) {
    const now = world.seconds();
    const { id, power, endTime } = encounter(me, now);
    const row = modelData.getMysterioussById(id) ?? refuse(OVER);
    if (row.type === ROBBERY) {
      if (me.capacity < power) refuse(WEAK);
    } else {
      if (endTime <= now) refuse(OVER);
      // The amount is the second part between commas: "4,50" costs 50.
      payOne(me, DIAMONDS, Number(row.showCost.split(',')[1]));
    }
    me.own.encounters.shift();
    return { itemVoList: give(me, row.fixReward), ...encounter(me, now) };
  },
};
