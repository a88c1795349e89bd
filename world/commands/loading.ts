import type { Handlers } from '../handler';

/** What the game asks for while it loads. */
export const loading: Handlers = {
  heart_beat() {},

  getReadInfo: () => ({
    getRechargeActivityInfoBack: {},
    getActivityDataBack: { rechargeInfo: {} },
    getWelfareRecordBack: {},
    getChatMessageBack: {},
    getBlacklistBack: {},
    getRequestFriendInfoBack: {},
    getFriendInfoBack: {},
    getGameMessageBack: {},
  }),
};
