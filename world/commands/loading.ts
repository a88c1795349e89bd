import type { CommandName } from '~/net/cmdConfig';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { paidIn, rechargedFor, sumOf } from '../recharged';
import type { World } from '../world';
import { comingOf } from './bosses';
import { renewDoubles } from './paying';

/** Stores ask for these at every login. Until something is built behind one, its answer is an empty state. */
const quiet: CommandName[] = [
  'getActivityCrossInfo',
  'getActivityElevenInfo',
  'getActivityFestivalBossInfo',
  'getActivityGrouponInfo',
  'getActivityPuzzleInfo',
  'getActivityVipLimitBuyInfo',
  'getAltarInfo',
  'getCoalitionInvadedInfo',
  'getConsumeActivityInfo',
  'getHelpBoxInfo',
  'getLimitActivityInfo',
  'getMergerServerInfo',
  'getMineInfo',
  'getNationalDayInfo',
  'getPermitInfo',
  'getSevenDayInfo',
  'skyDragonInfoActivity',
];

const rechargeOf = (me: Player, _: object, world: World) => {
  renewDoubles(me, world);
  return me.own.recharge;
};

/** What the game asks for while it loads, and from then on. */
export const loading: Handlers = {
  ...Object.fromEntries(quiet.map(name => [name, () => undefined])),

  heart_beat: () => undefined,

  getRechargeActivityInfo: rechargeOf,
  getTotalRechargeActivityInfo: (me, { type }, world) => ({ total: sumOf(paidIn(me, world, type)) }),
  getWelfareRecord: me => me.own.welfare,
  magicTrainInfo: me => me.own.training,
  getActivityData(me, _, world) {
    const { group, beaten } = comingOf(me, world);
    return {
      ...rechargedFor(me, world),
      rechargeInfo: rechargeOf(me, _, world),
      bossCommingGroup: group,
      bossCommingStage: 100 * group + beaten,
    };
  },
  getActivityData2: ({ own: { recharge } }) => ({
    weeklyGiftLog: recharge.weeklyGiftLog,
    monthGiftLog: recharge.monthGiftLog,
  }),
};
