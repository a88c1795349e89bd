import type { CommandName } from '~/net/cmdConfig';
import type { Handlers } from '../handler';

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
  'getCrossWildBossInfo',
  'getGloryTeamInfo',
  'getHelpBoxInfo',
  'getHeroKingInfo',
  'getKillGeneralInfo',
  'getLimitActivityInfo',
  'getMergerServerInfo',
  'getMineInfo',
  'getMyServerHeroKingPlayerInfo',
  'getMySlaveInfo',
  'getMysteriousInfo',
  'getNationalDayInfo',
  'getPermitInfo',
  'getPoachHeroInfo',
  'getSecretAreaInfo',
  'getSevenDayInfo',
  'getShopRecord',
  'getTopBattlefieldInfo',
  'getTotalRechargeActivityInfo',
  'getWildBossInfo',
  'skyDragonInfoActivity',
];

/** What the game asks for while it loads, and from then on. */
export const loading: Handlers = {
  ...Object.fromEntries(quiet.map(name => [name, () => undefined])),

  heart_beat: () => undefined,

  getRechargeActivityInfo: me => me.own.recharge,
  getWelfareRecord: me => me.own.welfare,
  magicTrainInfo: me => me.own.training,
  getActivityData: me => ({ rechargeInfo: me.own.recharge }),
  getActivityData2: ({ own: { recharge } }) => ({
    weeklyGiftLog: recharge.weeklyGiftLog,
    monthGiftLog: recharge.monthGiftLog,
  }),
};
