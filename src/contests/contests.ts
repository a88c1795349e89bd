import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import summonVo from '~/data/player/SummonVo';
import { stores } from '~/data/stores';
import wildBossData from '~/data/stores/WildBossData';
import timeUtil from '~/data/timeUtil';
import serviceProxy from '~/net/serviceProxy';
import gameContext from '~/ui/gameContext';
import type { OpenerName } from '~/ui/openers';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { isPause, wildBossReturns } from './bosses/fieldBosses';
import { grow } from './bosses/revolt';
import eliteDungeonData from './dungeons/EliteDungeonData';
import gloryTeamData from './glory/gloryTeamData';
import integralArenaData from './integral/integralArenaData';
import leagueInvadeData from './leagues/leagueInvadeData';
import { isAwake } from './mine/rules';
import { mineTurns } from './mine/standing';
import { Stage } from './peakBattle/season';
import { returningTurns } from './returningTurns';
import resourceContentionData from './rob/ResourceContentionData';
import runeRobData from './rob/RuneRobData';
import imperialCityData from './siege/imperialCityData';

/** The panel from which a mode was opened. It is drawn anew once the mode is closed. */
export interface ContestHub {
  readonly isValid: boolean;
  initList(): void;
}

/** What a mode's tile in the contest hub says and does, and when it calls. README.md tells what else a mode needs. */
export interface Contest {
  /** Function that opens it. */
  function: number;
  /** When it can be played; all day when not given. */
  schedule?: string | (() => string);
  /** Turns that are left by now; nothing where that isn't known. */
  count?: () => number | undefined;
  /** The count is a record, told in these words, and calls nobody. */
  record?: string;
  /** Something waits to be taken. */
  dot?: () => boolean;
  /** It has its hour now, and stands in front. */
  running?: () => boolean;
  /** Its panel. */
  panel: OpenerName;
  /** What a tap does where that isn't just opening the panel. */
  press?: (hub: ContestHub) => void;
}

const DAILY = Lang[100893];
const SEASON = Lang[100917];
const PAYING_OUT = Lang[100922];
const BOSS_TIMES = 10_064;
/** Role level from which the towers of generals can be chosen. */
const TOWERS = 100;

/** Some modes rest at night with the mines, and say so. */
const atDay =
  (panel: OpenerName, resting: string) =>
  (hub: ContestHub): void => {
    if (isAwake(timeUtil.getCurTime())) show(panel, hub);
    else uicreator.showToast(resting);
  };

const show = (panel: OpenerName, ...args: unknown[]): void =>
  (uicreator[panel] as (...args: unknown[]) => void)(...args);

function peak() {
  const model = stores.PealBattleModel;
  if (model?.allInfo) model.initTime?.(model.allInfo.groupTime);
  return model;
}

/** All modes by their number in `Experiences`. */
export const contests: { readonly [id: number]: Contest | undefined } = {
  1: {
    function: 1,
    schedule: DAILY,
    dot: () => !!stores.killGeneralData?.judgeRed?.(),
    panel: 'showKillGeneral',
    press: hub =>
      gameRoleDataManager.roleVo.level >= TOWERS
        ? uicreator.showKillGeneralChoice(hub)
        : uicreator.showKillGeneral(hub, 1),
  },
  2: { function: 2, count: () => summonVo.getLevy().levyNum, panel: 'showLevy' },
  3: {
    function: 3,
    schedule: DAILY,
    count: () => summonVo.countDailyDungeonTimes().residue,
    dot: () => summonVo.judgeIsHaveAward(),
    panel: 'showMaterialCopyUI',
  },
  4: { function: 4, count: () => summonVo.arenaRemainDareTimes, panel: 'showNewArena' },
  5: {
    function: 8,
    count: () => summonVo.revoltData && grow(summonVo.revoltData, timeUtil.getCurTime()).count,
    dot: () => summonVo.judgeRevoltAll(),
    panel: 'showRevoltUI',
  },
  6: {
    function: 10,
    schedule: DAILY,
    count: () => resourceContentionData.turns,
    dot: () => resourceContentionData.judgeHaveGet(),
    panel: 'showResourceContentionUI',
  },
  7: {
    function: 11,
    count: () => summonVo.historyDungeonStar,
    record: '已获星数：%s',
    dot: () => !!stores.LegendData?.haveCanBuy,
    panel: 'showLegendUI',
  },
  8: {
    function: 12,
    schedule: () =>
      format('每天%s,%s 开启', ...String(modelData.getConfigById(BOSS_TIMES)?.value ?? '').split('|')),
    dot: () => !!gameContext.mainCity?.MainTimeManager?.isBossAward,
    running: () => !!gameContext.mainCity?.MainTimeManager?.bossEnd,
    panel: 'showWorldBossUI',
  },
  9: {
    function: 14,
    count: () => runeRobData.turns,
    dot: () => runeRobData.canRecive(),
    panel: 'showRuneRobUI',
  },
  11: {
    function: 15,
    schedule: '隔天20:30开启',
    running: () => imperialCityData.isNear(),
    panel: 'showImperialCityLockUI',
    press: hub =>
      imperialCityData.isNear()
        ? uicreator.showImperialCityFightShowUI(hub)
        : uicreator.showImperialCityLockUI(hub),
  },
  12: {
    function: 22,
    schedule: '每30分钟刷新一次',
    count: () => {
      const { wildbosslist } = wildBossData;
      const now = timeUtil.getCurTime();
      if (!isAwake(now) || isPause(wildbosslist.bossList ?? [], now)) return undefined;
      return returningTurns(wildbosslist, wildBossReturns).count;
    },
    panel: 'showWildBossUI',
    press: atDay('showWildBossUI', Lang[104087]),
  },
  13: {
    function: 24,
    dot: () => eliteDungeonData.hasBox,
    panel: 'showEliteCopyUI',
    press: hub => eliteDungeonData.getEliteDungeonInfoRequest(() => uicreator.showEliteCopyUI(hub)),
  },
  14: {
    function: 28,
    schedule: '每天0点重置',
    count: () => wildBossData.secretdata.maxStar,
    record: '历史最大%s星',
    dot: () => wildBossData.secretdata.resetCount === 0,
    panel: 'showSecretUI',
  },
  15: {
    function: 30,
    schedule: Lang[100909],
    count: () => (integralArenaData.getCanOpen() ? integralArenaData.turns().count : undefined),
    dot: () => integralArenaData.getCanOpen() > 0 && integralArenaData.hasReward(),
    panel: 'showIntegralArenaUI',
    press: hub =>
      integralArenaData.getCanOpen() ? uicreator.showIntegralArenaUI(hub) : uicreator.showToast(Lang[100248]),
  },
  16: {
    function: 35,
    schedule: '8点-次日2点开放',
    count: () => (isAwake(timeUtil.getCurTime()) ? wildBossData.corssWildbosslist.times : undefined),
    panel: 'showCrossServerWildbossUI',
    press: atDay('showCrossServerWildbossUI', Lang[104088]),
  },
  17: {
    function: 33,
    schedule: SEASON,
    count: () => {
      const { status, allInfo } = peak() ?? {};
      return status === Stage.SCORE ? allInfo?.count : undefined;
    },
    panel: 'showPeakBattleUI',
    press: hub => (peak()?.status ? uicreator.showPeakBattleUI(hub) : uicreator.showToast(PAYING_OUT)),
  },
  18: {
    function: 36,
    schedule: Lang[100915],
    count: () => (isAwake(timeUtil.getCurTime()) ? mineTurns().count : undefined),
    panel: 'showCrossMineUI',
    press: atDay('showCrossMineUI', Lang[100923]),
  },
  19: {
    function: 38,
    schedule: SEASON,
    count: () => (gloryTeamData.isOpen() ? gloryTeamData.turns().count : undefined),
    panel: 'showGloryTeamUI',
    press: hub => (gloryTeamData.isOpen() ? uicreator.showGloryTeamUI(hub) : uicreator.showToast(PAYING_OUT)),
  },
  20: {
    function: 39,
    count: () => stores.goldLoadData?.lastWorkingTimes,
    // While the ship is at sea, voyages that are left call nobody
    record: Lang[100385],
    dot: () => !!stores.goldLoadData?.isRed?.(),
    panel: 'showGoldLoadUI',
  },
  21: {
    function: 53,
    schedule: Lang[104230],
    count: () => (leagueInvadeData.functionOpen() ? leagueInvadeData.turns().count : undefined),
    dot: () => leagueInvadeData.functionOpen() && (leagueInvadeData.scoreRed || leagueInvadeData.enemyRed),
    running: () => leagueInvadeData.functionOpen(),
    panel: 'showLeagueInvadeUI',
    press: hub =>
      leagueInvadeData.initData(message =>
        leagueInvadeData.functionOpen()
          ? uicreator.showLeagueInvadeUI(hub)
          : uicreator.showToast(message || Lang[100077]),
      ),
  },
  22: {
    function: 54,
    schedule: '每月1号、16号开启',
    panel: 'showHeroKingUI',
    press: hub =>
      serviceProxy.getHeroKingInfo(({ head, body }) => {
        if (head.result !== 1) return;
        stores.HeroKingData?.init?.(body);
        if (body.status > 0) uicreator.showHeroKingUI(undefined, hub);
        else uicreator.showToast(Lang[105093]);
      }),
  },
  23: {
    function: 63,
    schedule: Lang[105397],
    panel: 'showCatchLoserUI',
    press: hub =>
      serviceProxy.getMySlaveInfo(({ head, body }) => {
        const lords = stores.catchLoserData;
        if (head.result === 1) lords?.init?.(body);
        if (head.result === 1 && lords?.isOpen?.()) uicreator.showCatchLoserUI(undefined, hub);
        else uicreator.showToast(PAYING_OUT);
      }),
  },
};

export const isOpen = (contest: Contest): boolean => timeUtil.functionOpen(contest.function).isOpen;

/** Something can be done in it now: the one rule behind the dots of its tile, its tab and the city. */
export function calls(contest: Contest | undefined): boolean {
  if (!contest || !isOpen(contest)) return false;
  const { count, record, dot } = contest;
  return !!dot?.() || (!record && (count?.() ?? 0) > 0);
}

/** Leads into a mode; a closed one says what opens it. */
export function enterContest(contest: Contest, hub: ContestHub): void {
  if (!timeUtil.functionOpen(contest.function, true).isOpen) return;
  if (contest.press) contest.press(hub);
  else show(contest.panel, hub);
}
