import type { Handlers } from '../handler';
import { heardBy } from '../shared/messages';
import { recruitLog } from '../shared/wanderers';

const RECRUITS = 1;

/** What people say, and what is noted of their doings. */
export const people: Handlers = {
  getChatMessage: (me, { channel }, world) => ({ msgList: heardBy(world, me, channel) }),

  /** All can read who recruited whom; any other log is the player's own. */
  getGameLog: ({ own }, { type }, world) => ({
    logs: type === RECRUITS ? recruitLog(world) : (own.logs[type] ?? []),
  }),
};
