import type { CommandName } from '~/net/cmdConfig';
import type { Handlers } from '../handler';
import { rechargeOf } from './paying';

/** Stores ask for these at every login. Until something is built behind one, its answer is an empty state. */
const quiet: CommandName[] = ['crossCorpsBattleInfo'];

/** What the game asks for while it loads, and from then on. */
export const loading: Handlers = {
  ...Object.fromEntries(quiet.map(name => [name, () => undefined])),

  heart_beat: () => undefined,

  getRechargeActivityInfo: (me, _, world) => rechargeOf(me, world),
  magicTrainInfo: me => me.own.training,
};
