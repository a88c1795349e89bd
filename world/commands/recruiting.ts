/*
 * Lists the wandering heroes, which all players share, and lets a player pay prestige for a chance
 * to win one of them.
 */
import modelData from '~/data/modelData';
import { type Handlers, RESULT } from '../handler';
import { refuse } from '../refusal';
import { countPrestige } from '../settle';
import { takeAway, wandererOf, wanderers } from '../shared/wanderers';
import { PRESTIGE } from '../tables/kit';
import { giveOne, payOne } from '../things';

const [TAKEN, GONE, LOW_TITLE] = [-1, -2, -3] as const;
const RECRUITED = 2;

/** Winning over heroes who wander through the land. */
export const recruiting: Handlers = {
  getPoachHeroInfo: (_me, _, world) => ({ list: wanderers(world) }),

  /** A try costs prestige, whether the hero listens or not. */
  poachHero(me, { id }, world) {
    const now = world.seconds();
    const hero = wandererOf(world, id) ?? refuse(GONE);
    if (hero.isTaken) refuse(TAKEN);
    const terms = modelData.getPoachHeros(hero.cid) ?? refuse();
    if (me.title < terms.titleLv) refuse(LOW_TITLE);
    countPrestige(me, now);
    payOne(me, PRESTIGE, terms.cost);
    // The chance is in ten-thousandths, so 2500 succeeds one time in four. A failed try ends here
    // with the cost paid and the hero still free for anyone, as takeAway comes later.
    if (Math.random() >= terms.costChance / 10_000) return undefined;
    takeAway(world, id, me.userName);
    return { [RESULT]: RECRUITED, itemVoList: [giveOne(me, hero.cid, 1)] };
  },
};
