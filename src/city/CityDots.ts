import { generalRank } from '~/data/bag/heroLists';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import playerTitleData from '~/data/player/PlayerTitleData';
import summonVo from '~/data/player/SummonVo';
import stanceData from '~/data/stanceData';
import { stores } from '~/data/stores';
import type ItemVo from '~/data/vo/ItemVo';
import type { Node, Sprite } from '~/engine';
import { guard } from '~/engine/guard';
import activeData from '~/events/framework/activeData';
import fightBeastData from '~/pets/fightBeastData';
import summonData from '~/pets/SummonData';
import heroContractData from '~/support/heroContractData';
import type { DotState } from '~/ui/hub';
import CityBattles from './CityBattles';
import taskData from './TaskData';

/** Chests that are opened several at a time. */
const BY_THE_SET = new Set([20094, 20095, 20181, 20182, 20183]);
const MANY_CHESTS = 50;
const HINT_UNTIL = 55;
const RANKS_FROM = 35;
const WORSHIPS = 6;
const MUCH_CONTRIBUTION = 20_000;
const TICKETS = [20016, 20015];
const LIVENESS = 56;

const show = (dot: Node | undefined, shown: unknown): void => {
  if (dot) dot.active = !!shown;
};

/** A store's questions. */
type QuestionOf<S> = { [K in keyof S]-?: NonNullable<S[K]> extends () => unknown ? K : never }[keyof S];

/** The red dots of the city. A feature that isn't there yet counts as off. */
export default abstract class CityDots extends CityBattles {
  red_rank?: Node;
  red_officer?: Node;
  red_bag?: Node;
  red_compound?: Node;
  red_general?: Node;
  red_summon?: Node;
  red_shop?: Node;
  red_country?: Node;
  red_friend?: Node;
  red_dayTask?: Node;
  red_welfare?: Node;
  red_active?: Node;
  red_recharge?: Node;
  red_kingdomAltar?: Node;
  red_soldierBag?: Node;
  red_newYearActive?: Node;
  red_EveryDayCharge?: Node;
  red_map?: Node;
  red_SummonHeroRebate?: Node;
  red_SummonEquipRebate?: Node;
  red_pet?: Node;
  red_ForHelp?: Node;
  red_deed?: Node;
  red_magicTrain?: Node;
  red_fairyDead?: Node;
  red_Emain?: Node;
  taskIcon!: Sprite;

  /** Looks at all of them again; one in trouble doesn't keep the others back. */
  refreshRed(): void {
    const refreshAll: (() => void)[] = [
      this.refreshRankRed,
      this.refreshOfficerRed,
      this.refreshBagRed,
      this.refreshCompoundRed,
      this.refreshGeneralRed,
      this.refreshSummonRed,
      this.refreshShop,
      this.refreshExperienceRed,
      this.functionOpenRed,
      this.hangUpRed,
      this.refreshFriendRed,
      this.refreshDayTaskRed,
      this.refreshWelfare,
      this.refreshActive,
      this.refreshRechargeActive,
      this.refreshAltarsRed,
      () => this.roleVo.firstBattle || this.showFireEffect(),
      this.refreshSoldierBagRed,
      this.refreshNewYearRed,
      this.refreshEveryDayCharge,
      this.refreshCollectMapRed,
      this.refreshSummonHeroRebate,
      this.refreshSummonEquipRebate,
      this.refreshPetRed,
      this.refreshForHelp,
      this.refreshHeroDeed,
      this.refreshMagicTrain,
      this.refreshFairyDead,
      this.refreshMainOfficer,
    ];
    for (const refresh of refreshAll) guard(refresh, this);
  }

  /** Takes the state that is told; without one the feature is asked, and answers or tells it by the same way. */
  private tell<S extends object>(
    dot: Node | undefined,
    state: DotState | undefined,
    store: S | undefined,
    question: QuestionOf<S>,
  ): void {
    if (state !== undefined && state !== 0) show(dot, state === 1 || state === true);
    else {
      const ask = store?.[question] as (() => unknown) | undefined;
      const answer = ask ? ask.call(store) : false;
      if (typeof answer === 'boolean') show(dot, answer);
    }
  }

  refreshFriendRed(state?: DotState): void {
    this.tell(this.red_friend, state, stores.friendData, 'judgeRedAll');
  }
  refreshActive(state?: DotState): void {
    this.tell(this.red_active, state, stores.activeData, 'refreshMainCityRed');
  }
  refreshRechargeActive(state?: DotState): void {
    this.tell(this.red_recharge, state, stores.activeData, 'refreshMainCityRed');
  }
  refreshNewYearRed(state?: DotState): void {
    this.tell(this.red_newYearActive, state, stores.WildBossData, 'refreshMainCityRed');
  }
  refreshEveryDayCharge(state?: DotState): void {
    this.tell(this.red_EveryDayCharge, state, stores.activeData, 'refreshEveryDayChargeRed');
  }
  refreshSummonHeroRebate(state?: DotState): void {
    this.tell(this.red_SummonHeroRebate, state, stores.activeData, 'refreshSummonHeroRebateRed');
  }
  refreshSummonEquipRebate(state?: DotState): void {
    this.tell(this.red_SummonEquipRebate, state, stores.activeData, 'refreshSummonEquipRebateRed');
  }
  refreshForHelp(state?: DotState): void {
    this.tell(this.red_ForHelp, state, stores.WildBossData, 'refreshForHelpR');
  }
  /** Here 2 lights the dot too, and 0 puts it out. */
  refreshWelfare(state?: DotState): void {
    if (state === undefined) this.tell(this.red_welfare, state, stores.welfareData, 'refreshMainCityRed');
    else show(this.red_welfare, state);
  }

  /** With 0 a dot that is lit stays so. */
  refreshGeneralRed(state?: number): void {
    if (state) show(this.red_general, state === 1);
    else if (state === undefined || !this.red_general?.active)
      show(this.red_general, stanceData.getAllStanceGeneral());
  }

  refreshRankRed(): void {
    const worshipped = summonVo.rankWorshipLogList;
    show(this.red_rank, this.roleVo.level >= RANKS_FROM && worshipped && worshipped.length < WORSHIPS);
  }

  refreshOfficerRed(): void {
    const hasSalary = summonVo.getSalaryLog === 0;
    show(this.red_officer, hasSalary || taskData.judgeOfficerTask() || taskData.refreshzhaoxiangred());
  }

  refreshCompoundRed(): void {
    show(
      this.red_compound,
      [1, 2, 9].some(kind => packageData.judgeEquipAndHero(kind)),
    );
  }

  refreshSummonRed(): void {
    const { recruitEquipmentFreeTimes, recruitGeneralFreeTimes } = summonVo;
    const hasTicket = TICKETS.some(id => packageData.getItemNumByXmlId(id) > 0);
    show(this.red_summon, hasTicket || recruitEquipmentFreeTimes > 0 || recruitGeneralFreeTimes > 0);
  }

  refreshShop(): void {
    const isRich = this.roleVo.corpsContribution >= MUCH_CONTRIBUTION;
    show(this.red_shop, isRich && taskData.judgeIsFirstInGame());
  }

  refreshDayTaskRed(): void {
    show(this.red_dayTask, taskData.judgeRedAll());
  }

  /** The task button looks festive while liveness counts for an event. */
  refreshTaskIcon(): void {
    const isEvent = (activeData.getInfoByType(LIVENESS)?.downTime ?? 0) > 0;
    this.taskIcon.setPicture(isEvent ? 'plate/liveness' : 'plate/task');
  }

  /** Nothing is counted where the dot shows already what is expected. */
  refreshSoldierBagRed(state?: boolean): void {
    if (state === this.red_soldierBag?.active) return;
    const isFull = packageData.getGadListCount() >= this.roleVo.getVipEmblemBackpack() / 2;
    show(this.red_soldierBag, isFull);
  }

  refreshCollectMapRed(): void {
    const isClaimable =
      [1, 2].some(kind => modelData.getFieldGuideByType(kind, true)) ||
      [3, 4].some(kind => modelData.getFieldGuideOfRelic(kind, true));
    show(this.red_map, isClaimable);
  }

  refreshPetRed(): void {
    show(this.red_pet, fightBeastData.mainPetRed());
  }
  refreshHeroDeed(): void {
    show(this.red_deed, heroContractData.redList[0]);
  }
  refreshMagicTrain(): void {
    show(this.red_magicTrain, summonData.magicTrainData.point > 0);
  }
  refreshFairyDead(): void {
    show(this.red_fairyDead, playerTitleData.refreshMainFairyDeadRed());
  }
  refreshEmail(): void {
    show(this.red_Emain, stores.mailData?.getAwardCount?.().length);
  }
  refreshSevenRed(): void {
    this.controlAllActive?.sevenDay?.();
  }

  /** Things to open or to use lie in the bag; very many call for a hint. */
  refreshBagRed(quiet = false): void {
    let count = 0;
    for (const item of generalRank(packageData.getNoOverdueItem())) {
      if (!this.isUsable(item)) continue;
      count += item.num;
      if (count > MANY_CHESTS) break;
    }
    show(this.red_bag, count);
    this.openBox_bg.active = !quiet && count > MANY_CHESTS && this.roleVo.level < HINT_UNTIL;
  }

  private isUsable({ num, xmlId, xmlInfo }: ItemVo): boolean {
    const { useFlag = 0, needPlayerLevel = 0, usePara } = xmlInfo;
    if (useFlag < 1 || !num || this.roleVo.level < needPlayerLevel) return false;
    return !BY_THE_SET.has(xmlId) || num >= Number(usePara);
  }

  /** The altar has an open task or a box that was reached. */
  refreshAltarsRed(): void {
    show(this.red_kingdomAltar, false);
    const store = stores.altarData;
    store?.getAltarInfoRequest?.(() => {
      const { altarInfo, taskList = [] } = store;
      const boxes = altarInfo && store.getBoxExp?.(altarInfo.type, altarInfo.level);
      if (!this.isValid || !altarInfo || !boxes) return;
      const { exp, box1, box2, taskIndex } = altarInfo;
      const reached = exp > boxes.box2exp ? 2 : exp > boxes.box1exp ? 1 : 0;
      const taken = Number(!!box1) + Number(!!box2);
      const rows = modelData.getAltarTask() as Record<number, { index?: number } | undefined>;
      const hasTask = taskList.some(({ taskId, status }) => rows?.[taskId]?.index !== taskIndex && !status);
      show(this.red_kingdomAltar, hasTask || reached > taken);
    });
  }

  // The country's places: the contests know, in four groups

  refreshExperienceRed(): void {
    const contests = stores.rankMainData;
    contests?.refreshType1Red?.();
    contests?.refreshType2Red?.();
    contests?.refreshType3Red?.();
    contests?.refreshType4Red?.();
    contests?.refresh_3?.();
  }

  refreshExperienceRedAll(group?: number): void {
    const contests = stores.rankMainData;
    for (const one of group ? [group] : [1, 2, 3, 4])
      this.MainCountryUI?.refreshRedByIndex(one, !!contests?.judgeIsRedMainCity?.(one));
    show(this.red_country, contests?.judgeRedAll?.());
  }
}
