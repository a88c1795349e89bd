import type { Handlers } from '../handler';
import { heardBy } from '../shared/messages';

/** What people say, and what is noted of their doings. */
export const people: Handlers = {
  getChatMessage: (me, { channel }, world) => ({ msgList: heardBy(world, me, channel) }),

  getGameLog: ({ own }, { type }) => ({ logs: own.logs[type] ?? [] }),
};
