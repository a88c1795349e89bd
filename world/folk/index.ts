import { DAY } from '~/data/kit/days';
import { answerApplicants, foundings, legionDoings } from '../shared/legionLife';
import { inOrder } from '../shared/moments';
import type { World } from '../world';
import { requests } from './asking';
import { bouts } from './daring';
import { growth } from './growing';
import { talk } from './talking';

const MINUTE = 60;
/** While nobody looks for longer, they rest. */
const LONGEST = 30 * DAY;

/**
 * Lets the world's own people do what has become due since somebody last asked for anything: all of it in its order, so
 * that it comes out the same whether somebody looks once or a hundred times.
 */
export function liveAmongPlayers(world: World): void {
  const { state } = world;
  const now = MINUTE * Math.floor(world.seconds() / MINUTE);
  // The clock may have been set back
  let from = Math.min(Math.max(state.lived || now, now - LONGEST), now);
  state.lived = now;
  // What a new legion does is known only once it is there
  for (const to of from < now ? [...foundings(from, now), now] : []) {
    const doings = [growth, bouts, legionDoings, requests, talk].flatMap(kind => kind(world, from, to));
    for (const { does } of inOrder(doings)) does();
    from = to;
  }
  answerApplicants(world);
}
