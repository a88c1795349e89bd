import type { Handlers } from '../handler';
import { rechargeOf } from './paying';

/** What the game asks for while it loads, and from then on. */
export const loading: Handlers = {
  getRechargeActivityInfo: (me, _, world) => rechargeOf(me, world),
  magicTrainInfo: me => me.own.training,
};
