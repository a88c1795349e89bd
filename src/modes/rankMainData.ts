import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import summonVo from '~/data/player/SummonVo';
import { stores } from '~/data/stores';
import gameContext from '~/ui/gameContext';
import timeUtil from '~/ui/timeUtil';

const SLOTS = 21;
const LEVY_STEP = 10044;
const SEASON_ENDS = 2;
/** The hub's tabs call from this level. */
const TABS_FROM = 10;

const role = () => gameRoleDataManager.roleVo;

/** The dots of the contest hub: one for each mode, by its id in the hub less one. They are as fresh as their last refresh. */
class RankMain {
  readonly empowermentList = new Array<boolean>(SLOTS).fill(false);
  /** The role's level when a whole tab was last looked at. */
  playerLevel = 0;

  changeEmpowerment(slot: number, isOn: boolean): void {
    if (slot in this.empowermentList) this.empowermentList[slot] = isOn;
    gameContext.mainCity?.refreshExperienceRedAll?.();
  }

  judgeIsRedMainCity(tab: number): boolean {
    return role().level >= TABS_FROM && !!tabs[tab]?.some(slot => this.empowermentList[slot]);
  }

  judgeRedAll(): boolean {
    return this.empowermentList.includes(true);
  }

  refreshType1Red(): void {
    refreshTab(1);
  }
  refreshType2Red(): void {
    refreshTab(2);
  }
  refreshType3Red(): void {
    refreshTab(3);
  }
  refreshType4Red(): void {
    refreshTab(4);
  }
}

const hub = new RankMain();

const isOpen = (id: number): boolean => timeUtil.functionOpen(id).isOpen;
const reaches = (id: number): boolean => {
  const row = modelData.getFunctionOpen(id);
  return !!row && hub.playerLevel >= row.finishNum;
};
/** Attempts are left; a mode that isn't built yet has none. */
const some = (count = 0): boolean => count > 0;

/** These dots, once lit by the hub itself, go out without a word to the city. */
function putOut(slot: number): undefined {
  hub.empowermentList[slot] = false;
}

function canLevy(): boolean {
  const { levyNum, lastLevyNumRecoverTime } = summonVo;
  const passed = timeUtil.getCurTime() - lastLevyNumRecoverTime;
  return levyNum > 0 || passed >= Number(modelData.getConfigById(LEVY_STEP)?.value);
}

/** The next box is reached; once all are taken the last one counts. */
export function hasRuneBox(): boolean {
  const { totalRobTimes = 0, rewardLogList = [] } = stores.RuneRobData ?? {};
  const taken = rewardLogList.length;
  const box = modelData.getRuneTreasuresById(taken + 1) ?? modelData.getRuneTreasuresById(taken);
  return !!box && totalRobTimes >= box.robNum;
}

function hasPeakBattle(): boolean | undefined {
  const peak = stores.PealBattleModel;
  if (peak?.allInfo) peak.initTime?.(peak.allInfo.groupTime);
  if (peak?.status === SEASON_ENDS) return false;
  return peak?.allInfo && some(peak.allInfo.count);
}

/** Whether a mode has something to do. Without an answer its dot is left alone. */
const asks = {
  0: () => !!stores.killGeneralData?.judgeRed?.(),
  1: () => hub.playerLevel >= 15 && canLevy(),
  2: () =>
    hub.playerLevel >= 20 && (some(summonVo.countDailyDungeonTimes().residue) || summonVo.judgeIsHaveAward()),
  3: () => false,
  4: () => isOpen(8) && summonVo.judgeRevoltAll(),
  5: () => reaches(10) && !!stores.ResourceContentionData?.judgeHaveGet?.(),
  6: () => isOpen(11) && !!stores.LegendData?.haveCanBuy,
  7: () => isOpen(12) && !!gameContext.mainCity?.MainTimeManager?.isBossAward,
  8: () => reaches(14) && hasRuneBox(),
  10: () => putOut(10),
  11: () => isOpen(22) && some(stores.WildBossData?.wildbosslist.times),
  12: () => {
    const { rewardLogList = [], eliteId = 0 } = stores.EliteDungeonData ?? {};
    return rewardLogList.length < Math.floor(eliteId / 6);
  },
  13: () => isOpen(28) && stores.WildBossData?.secretdata.resetCount === 0,
  14: () => putOut(14),
  15: () => isOpen(35) && some(stores.WildBossData?.corssWildbosslist.times),
  16: () => (isOpen(33) ? hasPeakBattle() : putOut(16)),
  17: () => isOpen(36) && some(stores.WildBossData?.mineData.times),
  18: () => isOpen(38) && some(stores.gloryTeamData?.gloryTeamInfo?.fightCount),
  19: () => isOpen(39) && !!stores.goldLoadData?.isRed?.(),
  20: () => {
    const league = stores.leagueInvadeData?.leagueData;
    return league && isOpen(53) && some(league.times);
  },
} satisfies Record<number, () => boolean | undefined>;

type Slot = keyof typeof asks;

const tabs: { readonly [tab: number]: readonly Slot[] | undefined } = {
  1: [1, 5, 8],
  2: [14, 16, 17, 18],
  3: [0, 2, 6, 12, 13],
  4: [4, 7, 10, 11, 15, 19, 20],
};

function refresh(slot: Slot, tellsCity = false): void {
  const isOn = asks[slot]();
  if (isOn === undefined) return;
  hub.empowermentList[slot] = isOn;
  if (tellsCity) hub.changeEmpowerment(slot, isOn);
}

function refreshTab(tab: number): void {
  hub.playerLevel = role().level;
  for (const slot of tabs[tab]!) refresh(slot);
  gameContext.mainCity?.refreshExperienceRedAll?.(tab);
}

type Refreshes = { [S in Slot as `refresh_${S}`]: (tellsCity?: boolean) => void };

/** One for each mode; with true the city shows it at once. */
const refreshes = Object.fromEntries(
  Object.keys(asks).map(slot => [
    `refresh_${slot}`,
    (tellsCity?: boolean) => refresh(Number(slot) as Slot, tellsCity),
  ]),
) as Refreshes;

export default Object.assign(hub, refreshes);
