import config from '~/boot/config';
import platformHelper from '~/channels/platformHelper';
import { headImage } from '~/city/player/headImage';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import rechargeInfo from '~/data/player/RechargeInfo';
import summonVo from '~/data/player/SummonVo';
import { stores } from '~/data/stores';
import activeData from '~/data/stores/activeData';
import summonData from '~/data/stores/SummonData';
import wildBossData from '~/data/stores/WildBossData';
import timeUtil from '~/data/timeUtil';
import { delay, director, forever, moveBy, place, sequence } from '~/engine';
import { writeAmount } from '~/ui/kit/writeAmount';
import utils from '~/ui/tools/utils';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import type MainCityNew from './MainCityNew';

/** Role levels at which the bonds between heroes are worth a look. */
const BONDS = [40, 60, 80, 100];
const LEVY = { from: 15, times: 20 };
const IMPERIAL_CITY = 65;
const MINE = 36;
const GOLD_ROAD = 39;
const GIFTS_FROM = 30;

/** Multiples of five, and the level at which more activities are told. */
const changesActivities = (level: number) => level === 18 || level % 5 === 0;

/** Size of an amount of money, and the room beside its icon. */
const AMOUNT = [0.84, 95] as const;

/** The player in the city's upper corner: who it is, how far, how strong, how rich. */
export default class CityHeader {
  constructor(private readonly city: MainCityNew) {}

  private lastLv?: number;
  /** Level that the header shows; none before it is first drawn. */
  private shownLevel?: number;
  /** The level before those that are still to be told. */
  private untold?: number;
  /** Percent of the level that the bar shows, and that it runs to. */
  private curShowExp = 0;
  private expGoal = 0;
  private curExp?: number;

  draw(): void {
    const { city } = this;
    city.roleVo = gameRoleDataManager.roleVo;
    this.refreshRoleMoney();
    this.refreshRoleGold();
    this.refreshCapacity();
    this.refreshExp(String(city.roleVo.level));
    this.refreshVip();
    this.refreshUserName();
    this.refreshHeadIcon(Number(city.roleVo.headIcon));
    this.refreshCharging();
  }

  /** What is about money is gone while charging is closed. */
  refreshCharging = (): void => {
    this.city.add_money_png.active = !config.isAudit && !config.isCloseCharge;
    this.city.vipBadge.active = !config.isCloseCharge;
  };

  refreshRoleMoney = (): void => {
    const { city } = this;
    const text = utils.convertMainTopNum2Str(city.roleVo.money, 7);
    for (const amount of [city.coinsNumT, city.common_money]) writeAmount(amount, text, ...AMOUNT);
  };

  refreshRoleGold = (): void => {
    const { city } = this;
    const text = utils.convertMainTopNum2Str(city.roleVo.gold, 6);
    for (const amount of [city.goldNumT, city.common_gold]) writeAmount(amount, text, ...AMOUNT);
  };

  refreshCapacity = (): void => {
    const { city } = this;
    const { capacity } = city.roleVo;
    city.capacityNode.text = `-${utils.convertMainTopNum2Str(capacity, 9)}`;
    city.lastFight ||= capacity;
  };

  refreshVip = (): void => {
    const { city } = this;
    city.vipNode.text = `-${city.roleVo.vipLv}`;
    this.playVipNodeAction();
    if (city.roleVo.vipLv === 12) city.controlAllActive?.freshSvip?.(true);
  };

  /** A light that sweeps over the badge. */
  playVipNodeAction = (): void => {
    this.city.vipEffect.stopAllActions();
    this.city.vipEffect.runAction(forever(sequence(place(-80, 0), moveBy(1.5, 160, 0), delay(2))));
  };

  refreshUserName = (): void => {
    this.city.userNameT.string = this.city.roleVo.userName || '';
  };

  refreshHeadIcon = (id: number): void => {
    const image = headImage(id);
    if (image) uiUtils.loadItemIcon(image, this.city.headIcon);
  };

  /** The title that the player has earned. */
  refreshMainOfficer = (): void => {
    const { city } = this;
    const row = city.roleVo.title ? modelData.getTitlesById(city.roleVo.title) : undefined;
    city.layoutNode.active = !!row;
    if (!row) return;
    city.officer_Icon.setFrame('officerAtlas', `flame_${row.titleRank}`);
    city.officer_name.string = row.name2;
  };

  // Level and experience

  refreshExp = (level?: string, quiet = 0): void => {
    this.refreshRoleLv(level, quiet);
  };

  /** Draws level and experience. A level that is given counts as told already. */
  refreshRoleLv = (level?: string, quiet = 0): void => {
    const now = this.city.roleVo.level;
    if (level !== undefined) this.shownLevel = Number(level);
    const before = this.shownLevel;
    this.shownLevel = now;
    this.city.lv.text = `-${now}`;
    if (before !== undefined && before !== now) {
      this.tellLevel(before, now);
      this.reached(before, now);
      if (!quiet) this.refreshUserInfo();
    }
    this.runExp(before !== now);
    const from = this.lastLv ?? now;
    this.levelTrigger(from);
    if (now !== from && now % 5 === 0) platformHelper.getCity(from);
    this.lastLv = now;
  };

  /** The level-up panel; it waits for the end of a battle, and tells of all levels that came by then. */
  private tellLevel(before: number, now: number): void {
    this.untold ??= before;
    const tell = () => {
      const from = this.untold ?? before;
      this.untold = undefined;
      director.canvas.getChildByName('newUpgrade')?.destroy();
      uicreator.showUpgraderPanle(from, now);
    };
    if (this.city.isFighting) this.city.fightCall = tell;
    else tell();
  }

  /** What single levels bring, once each, and what waits in a mode that has just opened. */
  private reached(before: number, now: number): void {
    const passes = (level: number) => before < level && level <= now;
    if (passes(LEVY.from)) {
      summonVo.levyNum = LEVY.times;
      summonVo.lastLevyNumRecoverTime = timeUtil.getCurTime();
    }
    if (passes(IMPERIAL_CITY)) this.city.MainTimeManager.initImperialCity();
    const { refreshExperienceRed, refreshRankRed } = this.city;
    const opens = (id: number) => passes(modelData.getFunctionOpen(id)?.finishNum ?? 0);
    if (opens(MINE)) wildBossData.getCrossMineData(refreshExperienceRed);
    if (opens(GOLD_ROAD)) stores.goldLoadData?.refreshOneItemInfo(refreshExperienceRed);
    refreshExperienceRed();
    refreshRankRed();
    if (BONDS.some(passes)) uicreator.showfetterUI();
  }

  /** The bar fills up percent by percent; after a new level it starts from empty. */
  private runExp(isNewLevel: boolean): void {
    const { city } = this;
    const { exp } = city.roleVo;
    if (!isNewLevel && exp === this.curExp) return;
    this.curExp = exp;
    const needed = city.roleVo.getLvUpXmlInfo()?.levelUpExp;
    this.expGoal = needed ? Math.min(100, Math.trunc((exp / needed) * 100)) : 0;
    if (this.curShowExp > this.expGoal) this.curShowExp = 0;
    city.unschedule(this.fillExp);
    city.expNode.progress = this.curShowExp / 100;
    if (this.curShowExp < this.expGoal) city.schedule(this.fillExp, 0.01);
  }

  private fillExp = (): void => {
    this.city.expNode.progress = ++this.curShowExp / 100;
    if (this.curShowExp >= this.expGoal) this.city.unschedule(this.fillExp);
  };

  refreshUserInfo = (heroes = false): void => {
    if (heroes) this.city.refreshGeneralRed();
    this.city.functionOpenRed();
  };

  /** What the levels passed since then bring to the activities and offers. */
  levelTrigger = (from: number): void => {
    if (this.levelsSince(from).some(changesActivities)) this.city.refresh();
    this.rechageActiveTrigger(from);
  };

  private levelsSince(from: number): number[] {
    return Array.from({ length: Math.max(0, this.city.roleVo.level - from) }, (_, i) => from + 1 + i);
  }

  rechageActiveTrigger = (from: number): void => {
    if (config.isCloseCharge || config.isAudit) return;
    for (const level of this.levelsSince(from)) {
      if (level === (config.payLv || 10) && activeData.superRechargeId === 1)
        this.city.offer('oneRMB', () => uicreator.showOneRMBUI());
      else if (level === GIFTS_FROM) this.showEveryDayGifts();
      else if (level >= 20 && level % 10 === 0)
        this.city.offer('firstRecharge', () => rechargeInfo.choseRecharge(undefined, undefined, true));
    }
  };

  /** Charging has become possible. */
  openCharge = (from: number): void => {
    this.city.refresh();
    this.city.functionOpenRed();
    this.city.hangUpRed();
    this.rechageActiveTrigger(from);
  };

  showEveryDayGifts = (): void => {
    if (config.isCloseCharge || config.isAudit || this.city.roleVo.level < GIFTS_FROM) return;
    if (!activeData.judgeActiveOnByType(52)) return;
    // What is left of them may be told only after the city is there
    this.city.offer('everydayGifts', () => {
      if (summonData.judgeMianIcon()) uicreator.showEverydayGiftsUI();
    });
  };
}
