import type { CommandName } from '~/net/cmdConfig';
import { rechargedFor, totalFor } from '../events/recharged';
import type { Handlers } from '../handler';
import { comingOf } from './bosses';
import { rechargeOf } from './paying';

/** Stores ask for these at every login. Until something is built behind one, its answer is an empty state. */
const quiet: CommandName[] = [
  'crossCorpsBattleInfo',
  'getActivityCrossInfo',
  'getActivityElevenInfo',
  'getActivityFestivalBossInfo',
  'getActivityGrouponInfo',
  'getActivityPuzzleInfo',
  'getActivityVipLimitBuyInfo',
  'getAltarInfo',
  'getCoalitionInvadedInfo',
  'getConsumeActivityInfo',
  'getCorpsDungeonInfo',
  'getHelpBoxInfo',
  'getLimitActivityInfo',
  'getMergerServerInfo',
  'getNationalDayInfo',
  'getPermitInfo',
  'getSevenDayInfo',
  'skyDragonInfoActivity',
];

/** What the game asks for while it loads, and from then on. */
export const loading: Handlers = {
  ...Object.fromEntries(quiet.map(name => [name, () => undefined])),

  heart_beat: () => undefined,

  getRechargeActivityInfo: (me, _, world) => rechargeOf(me, world),
  getTotalRechargeActivityInfo: (me, { type }, world) => ({ total: totalFor(me, type, world) }),
  getWelfareRecord: me => me.own.welfare,
  magicTrainInfo: me => me.own.training,
  getActivityData(me, _, world) {
    const { group, beaten } = comingOf(me, world);
    return {
      ...rechargedFor(me, world),
      rechargeInfo: rechargeOf(me, world),
      bossCommingGroup: group,
      bossCommingStage: 100 * group + beaten,
    };
  },
  getActivityData2: ({ own: { recharge } }) => ({
    weeklyGiftLog: recharge.weeklyGiftLog,
    monthGiftLog: recharge.monthGiftLog,
  }),
};
