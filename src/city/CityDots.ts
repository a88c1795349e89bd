/*
 * Decides which red dots of the city are lit. The dots are nodes of the city, and this class keeps
 * no state of its own. Some refreshers work the answer out from the stores at once; others go
 * through `tell`, which takes a state from the caller or asks the feature's store. `refreshRed`
 * runs the broad round, `refreshPassing` a smaller one for things that change unannounced, and
 * single refreshers can be called when their feature reports a change.
 */
import { generalRank } from '~/data/bag/heroLists';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import playerTitleData from '~/data/player/PlayerTitleData';
import summonVo from '~/data/player/SummonVo';
import stanceData from '~/data/stanceData';
import { stores } from '~/data/stores';
import activeData from '~/data/stores/activeData';
import altarData from '~/data/stores/altarData';
import fightBeastData from '~/data/stores/fightBeastData';
import heroContractData from '~/data/stores/heroContractData';
import summonData from '~/data/stores/SummonData';
import taskData from '~/data/stores/TaskData';
import { passing } from '~/data/stores/tabDots';
import welfareData from '~/data/stores/welfareData';
import type ItemVo from '~/data/vo/ItemVo';
import type { Node } from '~/engine';
import { guard } from '~/engine/guard';
import type { DotState } from '~/ui/hub';
import type MainCityNew from './MainCityNew';

/** Chests that are opened several at a time. */
const BY_THE_SET = new Set([20094, 20095, 20181, 20182, 20183]);
/**
 * The comparison is strict: 50 usable things are not yet many, 51 are.
 */
const MANY_CHESTS = 50;
const HINT_UNTIL = 55;
const RANKS_FROM = 35;
const WORSHIPS = 6;
const TICKETS = [20016, 20015];
const LIVENESS = 56;

/**
 * Takes any value by its truthiness, so a count of 0 or a missing answer puts the dot out. A node
 * that doesn't exist is passed over.
 */
const show = (dot: Node | undefined, shown: unknown): void => {
  if (dot) dot.active = !!shown;
};

/** A store's questions. */
type QuestionOf<S> = { [K in keyof S]-?: NonNullable<S[K]> extends () => unknown ? K : never }[keyof S];

/** The red dots of the city. A feature that isn't there yet counts as off. */
export default class CityDots {
  constructor(private readonly city: MainCityNew) {}

  /** Looks at all of them again; one in trouble doesn't keep the others back. */
  refreshRed = (): void => {
    const { city } = this;
    // The refreshers are arrow functions held in fields, so they keep their `this` when listed
    // bare. They run without a state here, which makes those built on `tell` ask their store.
    const refreshAll: (() => void)[] = [
      this.refreshRankRed,
      this.refreshOfficerRed,
      this.refreshBagRed,
      this.refreshCompoundRed,
      this.refreshGeneralRed,
      this.refreshSummonRed,
      this.refreshShop,
      this.refreshExperienceRed,
      () => city.functionOpenRed(),
      () => city.hangUpRed(),
      this.refreshFriendRed,
      this.refreshDayTaskRed,
      this.refreshWelfare,
      this.refreshActive,
      this.refreshRechargeActive,
      this.refreshAltarsRed,
      () => city.roleVo.firstBattle || city.showFireEffect(),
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
      city.refreshMainOfficer,
    ];
    for (const refresh of refreshAll) guard(refresh, undefined);
  };

  /** Looks again at what the clock, the purse or the bag changes, of which nobody tells. */
  refreshPassing = (): void => {
    const refreshes = [
      this.refreshExperienceRed,
      this.refreshOfficerRed,
      this.refreshCompoundRed,
      this.refreshPetRed,
      this.refreshFairyDead,
      () => welfareData.lookAll(),
      () => activeData.look(...passing),
    ];
    for (const refresh of refreshes) guard(refresh, undefined);
  };

  /** Takes the state that is told; without one the feature is asked, and answers or tells it by the same way. */
  private tell<S extends object>(
    dot: Node | undefined,
    state: DotState | undefined,
    store: S | undefined,
    question: QuestionOf<S>,
  ): void {
    // Only 1 and true light the dot; false or another number such as 2 puts it out. 0 doesn't mean
    // off here: like a missing state, it leads to the question below.
    if (state !== undefined && state !== 0) show(dot, state === 1 || state === true);
    else {
      const ask = store?.[question] as (() => unknown) | undefined;
      // `call` gives the store back as `this`, which the method lost when it was read out by name.
      // A missing store or method counts as false, so the dot goes out.
      const answer = ask ? ask.call(store) : false;
      // An answer that isn't a boolean leaves the dot as it is. Such a feature reports later by
      // calling the refresher with a state.
      if (typeof answer === 'boolean') show(dot, answer);
    }
  }

  /**
   * Gives undefined until `controlAllActive` exists, and `show` then does nothing.
   */
  private activity = (name: string) => this.city.controlAllActive?.dot(name);

  refreshFriendRed = (state?: DotState): void => {
    this.tell(this.city.red_friend, state, stores.friendData, 'judgeRedAll');
  };
  refreshActive = (state?: DotState): void => {
    this.tell(this.city.red_active, state, stores.activeData, 'refreshMainCityRed');
  };
  refreshRechargeActive = (state?: DotState): void => {
    this.tell(this.activity('rechargeEnter_btn'), state, stores.activeData, 'refreshMainCityRed');
  };
  refreshNewYearRed = (state?: DotState): void => {
    this.tell(this.activity('newYearActivity_btn'), state, stores.WildBossData, 'refreshMainCityRed');
  };
  refreshEveryDayCharge = (state?: DotState): void => {
    this.tell(this.activity('everydayCharge_btn'), state, stores.activeData, 'refreshEveryDayChargeRed');
  };
  refreshSummonHeroRebate = (state?: DotState): void => {
    this.tell(this.activity('SummonHeroRebate_btn'), state, stores.activeData, 'refreshSummonHeroRebateRed');
  };
  refreshSummonEquipRebate = (state?: DotState): void => {
    this.tell(
      this.activity('SummonEquipRebate_btn'),
      state,
      stores.activeData,
      'refreshSummonEquipRebateRed',
    );
  };
  refreshForHelp = (state?: DotState): void => {
    this.tell(this.activity('forHelpBtn'), state, stores.WildBossData, 'refreshForHelpR');
  };
  /** Here 2 lights the dot too, and 0 puts it out. */
  refreshWelfare = (state?: DotState): void => {
    // Must not pass a given state on to `tell`, which would put the dot out for 2 and ask the
    // store for 0.
    if (state === undefined)
      this.tell(this.city.red_welfare, state, stores.welfareData, 'refreshMainCityRed');
    else show(this.city.red_welfare, state);
  };

  /** With 0 a dot that is lit stays so. */
  refreshGeneralRed = (state?: number): void => {
    const { city } = this;
    // 1 lights the dot and other numbers except 0 put it out. 0 asks the stances only while the
    // dot is dark, whereas a call without a state always asks them and may put out a lit dot.
    if (state) show(city.red_general, state === 1);
    else if (state === undefined || !city.red_general?.active)
      show(city.red_general, stanceData.getAllStanceGeneral());
  };

  refreshRankRed = (): void => {
    const worshipped = summonVo.rankWorshipLogList;
    // Until the worship list is there the dot stays dark. With it, a player of level 35 or more
    // sees the dot at 0 to 5 entries, and no longer at 6.
    show(
      this.city.red_rank,
      this.city.roleVo.level >= RANKS_FROM && worshipped && worshipped.length < WORSHIPS,
    );
  };

  refreshOfficerRed = (): void => {
    // Strictly 0, so a value that hasn't been set yet doesn't count as a waiting salary.
    const hasSalary = summonVo.getSalaryLog === 0;
    show(this.city.red_officer, hasSalary || taskData.judgeOfficerTask() || taskData.refreshzhaoxiangred());
  };

  refreshCompoundRed = (): void => {
    show(
      this.city.red_compound,
      [1, 2, 9].some(kind => packageData.judgeEquipAndHero(kind)),
    );
  };

  refreshSummonRed = (): void => {
    const { recruitEquipmentFreeTimes, recruitGeneralFreeTimes } = summonVo;
    const hasTicket = TICKETS.some(id => packageData.getItemNumByXmlId(id) > 0);
    show(this.city.red_summon, hasTicket || recruitEquipmentFreeTimes > 0 || recruitGeneralFreeTimes > 0);
  };

  /** The day's free sweep. */
  refreshSweep = (): void => {
    const { cost, freeCount } = summonVo.getMoppingTimesInfo();
    show(this.city.red_sweep, !cost && freeCount > 0);
  };

  refreshShop = (): void => {
    show(this.city.red_shop, !!stores.legionData?.hasShopDot);
  };

  refreshDayTaskRed = (): void => {
    show(this.city.red_dayTask, taskData.judgeRedAll());
  };

  /** The task button looks festive while liveness counts for an event. */
  refreshTaskIcon = (): void => {
    const isEvent = (activeData.getInfoByType(LIVENESS)?.downTime ?? 0) > 0;
    this.city.taskIcon.setPicture(isEvent ? 'plate/liveness' : 'plate/task');
  };

  /** Nothing is counted where the dot shows already what is expected. */
  refreshSoldierBagRed = (state?: boolean): void => {
    const { city } = this;
    // A call without a state gets past this whenever the dot exists, since `active` is then true
    // or false. A state that differs from the dot isn't taken over; it only causes a new count.
    if (state === city.red_soldierBag?.active) return;
    // Half of the room is enough: with 100 places the dot lights from 50 on.
    const isFull = packageData.getGadListCount() >= city.roleVo.getVipEmblemBackpack() / 2;
    show(city.red_soldierBag, isFull);
  };

  refreshCollectMapRed = (): void => {
    const isClaimable =
      [1, 2].some(kind => modelData.getFieldGuideByType(kind, true)) ||
      [3, 4].some(kind => modelData.getFieldGuideOfRelic(kind, true));
    show(this.city.red_map, isClaimable);
  };

  refreshPetRed = (): void => {
    show(this.city.red_pet, fightBeastData.mainPetRed());
  };
  refreshHeroDeed = (): void => {
    show(this.city.red_deed, heroContractData.redList[0]);
  };
  refreshMagicTrain = (): void => {
    show(this.city.red_magicTrain, summonData.magicTrainData.point > 0);
  };
  refreshFairyDead = (): void => {
    show(this.city.red_fairyDead, playerTitleData.refreshMainFairyDeadRed());
  };
  refreshEmail = (): void => {
    // Uses the number of mails with an award, so an empty list, or no mail store, puts the dot
    // out.
    show(this.city.red_Emain, stores.mailData?.getAwardCount?.().length);
  };
  refreshSevenRed = (): void => {
    this.city.controlAllActive?.sevenDay?.();
  };

  /** Things to open or to use lie in the bag; very many call for a hint. */
  refreshBagRed = (quiet = false): void => {
    const { city } = this;
    let count = 0;
    for (const item of generalRank(packageData.getNoOverdueItem())) {
      if (!this.isUsable(item)) continue;
      count += item.num;
      // The exact total doesn't matter beyond this point, as both uses below ask only for more
      // than 0 and more than 50. Stacks of 30 and 25 make 55 and end the loop.
      if (count > MANY_CHESTS) break;
    }
    show(city.red_bag, count);
    // `quiet` suppresses only the hint; the dot is still drawn. From level 55 on the hint stays
    // away however full the bag is.
    city.openBox_bg.active = !quiet && count > MANY_CHESTS && city.roleVo.level < HINT_UNTIL;
  };

  /**
   * An item counts if it has a use, is there at least once and suits the player's level. For
   * chests opened by the set, `usePara` is the size of a set: with 10, a stack of 9 doesn't count
   * and one of 10 does. Without a `usePara` the comparison is with NaN and fails.
   */
  private isUsable({ num, xmlId, xmlInfo }: ItemVo): boolean {
    const { useFlag = 0, needPlayerLevel = 0, usePara } = xmlInfo;
    if (useFlag < 1 || !num || this.city.roleVo.level < needPlayerLevel) return false;
    return !BY_THE_SET.has(xmlId) || num >= Number(usePara);
  }

  /** The altar has an open task or a box that was reached; it says itself when it stands in the city. */
  refreshAltarsRed = (): void => {
    const { city } = this;
    // Dark until the answer comes, so an old state isn't shown meanwhile.
    show(city.red_kingdomAltar, false);
    const store = altarData;
    store.getAltarInfoRequest(() => {
      // The city may have been destroyed before the answer arrives, and its nodes must not be
      // touched then.
      if (!city.isValid) return;
      show(city.functionNode('kingdomAltar_btn'), store.altarInfo?.isOpen);
      show(city.red_kingdomAltar, store.hasDot);
    });
  };

  // The country's places: the contests know, in four groups

  refreshExperienceRed = (): void => {
    // Sets no dot itself: it prompts the contests to look again. Each call is optional, so a store
    // or method that isn't there is skipped.
    const contests = stores.rankMainData;
    contests?.refreshType1Red?.();
    contests?.refreshType2Red?.();
    contests?.refreshType3Red?.();
    contests?.refreshType4Red?.();
    contests?.refresh_3?.(true);
  };

  refreshExperienceRedAll = (group?: number): void => {
    const contests = stores.rankMainData;
    this.city.MainCountryUI?.refreshRed_0();
    // Without a group, or with 0, all four are redrawn; with 3, only the third.
    for (const one of group ? [group] : [1, 2, 3, 4])
      this.city.MainCountryUI?.refreshRedByIndex(one, !!contests?.judgeIsRedMainCity?.(one));
    // Judged over all groups even when one was named, since the dot on the country button stands
    // for them together.
    show(this.city.red_country, contests?.judgeRedAll?.());
  };
}
