import config from '~/boot/config';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import rechargeInfo from '~/data/player/RechargeInfo';
import type RoleVo from '~/data/player/RoleVo';
import summonVo from '~/data/player/SummonVo';
import {
  call,
  type Digits,
  delay,
  director,
  forever,
  type Label,
  moveBy,
  type Node,
  type ProgressBar,
  place,
  type Sprite,
  sequence,
} from '~/engine';
import activeData from '~/events/framework/activeData';
import { headImage } from '~/login/headImage';
import platformHelper from '~/login/platformHelper';
import summonData from '~/pets/SummonData';
import timeUtil from '~/ui/timeUtil';
import utils from '~/ui/tools/utils';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import CityPanels from './CityPanels';

/** Role levels at which the bonds between heroes are worth a look. */
const BONDS = [40, 60, 80, 100];
const LEVY = { from: 15, times: 20 };
const IMPERIAL_CITY = 65;
const GIFTS_FROM = 30;

/** Multiples of five, and the level at which more activities are told. */
const changesActivities = (level: number) => level === 18 || level % 5 === 0;

/** Size of an amount of money, and the room beside its icon: long ones are written smaller. */
const AMOUNT = { scale: 0.84, room: 95 };
function write(amount: Digits, text: string): void {
  amount.text = text;
  amount.node.scale = Math.min(AMOUNT.scale, AMOUNT.room / amount.node.width);
}

/** The player in the city's upper corner: who it is, how far, how strong, how rich. */
export default abstract class CityHeader extends CityPanels {
  roleVo: RoleVo = gameRoleDataManager.roleVo;

  headIcon!: Sprite;
  userNameT!: Label;
  lv!: Digits;
  expNode!: ProgressBar;
  capacityNode!: Digits;
  vipNode!: Digits;
  vipEffect!: Node;
  coinsNumT!: Digits;
  goldNumT!: Digits;
  /** The same over full panels. */
  common_money!: Digits;
  common_gold!: Digits;
  add_money_png!: Node;
  layoutNode!: Node;
  officer_Icon!: Sprite;
  officer_name!: Label;
  starNode!: Node;
  officer_star!: Label;

  /** Combat power that was last told. */
  lastFight?: number;
  lastLv?: number;
  /** The bond panel that is up. */
  lastNode?: Node;
  /** Runs when the present battle is over. */
  fightCall?: () => void;

  /** Level that the header shows; none before it is first drawn. */
  private shownLevel?: number;
  /** Percent of the level that the bar shows, and that it runs to. */
  private curShowExp = 0;
  private expGoal = 0;
  private curExp?: number;

  abstract refresh(): void;
  abstract functionOpenRed(): void;
  abstract hangUpRed(): void;
  abstract refreshGeneralRed(value?: number): void;

  protected drawHeader(): void {
    this.roleVo = gameRoleDataManager.roleVo;
    this.refreshRoleMoney();
    this.refreshRoleGold();
    this.refreshCapacity();
    this.refreshExp(String(this.roleVo.level));
    this.refreshVip();
    this.refreshUserName();
    this.refreshHeadIcon(Number(this.roleVo.headIcon));
    this.add_money_png.active = !config.isAudit && !config.isCloseCharge;
  }

  refreshRoleMoney(): void {
    const text = utils.convertMainTopNum2Str(this.roleVo.money, 7);
    for (const amount of [this.coinsNumT, this.common_money]) write(amount, text);
  }

  refreshRoleGold(): void {
    const text = utils.convertMainTopNum2Str(this.roleVo.gold, 6);
    for (const amount of [this.goldNumT, this.common_gold]) write(amount, text);
  }

  refreshCapacity(): void {
    const { capacity } = this.roleVo;
    this.capacityNode.text = `-${utils.convertMainTopNum2Str(capacity, 9)}`;
    this.lastFight ||= capacity;
  }

  refreshVip(): void {
    this.vipNode.text = `-${this.roleVo.vipLv}`;
    this.playVipNodeAction();
    if (this.roleVo.vipLv === 12) this.controlAllActive?.freshSvip?.(true);
  }

  /** A light that sweeps over the badge. */
  playVipNodeAction(): void {
    this.vipEffect.stopAllActions();
    this.vipEffect.runAction(forever(sequence(place(-80, 0), moveBy(1.5, 160, 0), delay(2))));
  }

  refreshUserName(): void {
    this.userNameT.string = this.roleVo.userName || '';
  }

  refreshHeadIcon(id: number): void {
    const image = headImage(id);
    if (image) uiUtils.loadItemIcon(image, this.headIcon);
  }

  /** The title that the player has earned. */
  refreshMainOfficer(): void {
    const row = this.roleVo.title ? modelData.getTitlesById(this.roleVo.title) : undefined;
    this.layoutNode.active = !!row;
    if (!row) return;
    this.officer_Icon.setFrame('officerAtlas', `flame_${row.titleRank}`);
    this.officer_name.string = row.name2;
    this.officer_star.string = String(row.starNum);
    this.starNode.active = row.starNum > 0;
  }

  // Level and experience

  refreshExp(level?: string, quiet = 0): void {
    this.refreshRoleLv(level, quiet);
  }

  /** Draws level and experience. A level that is given counts as told already. */
  refreshRoleLv(level?: string, quiet = 0): void {
    const now = this.roleVo.level;
    if (level !== undefined) this.shownLevel = Number(level);
    const before = this.shownLevel;
    this.shownLevel = now;
    this.lv.text = `-${now}`;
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
  }

  /** The level-up panel; it waits for the end of a battle. */
  private tellLevel(before: number, now: number): void {
    const tell = () => {
      director.canvas.getChildByName('newUpgrade')?.destroy();
      uicreator.showUpgraderPanle(before, now);
    };
    if (this.isFighting) this.fightCall = tell;
    else tell();
  }

  /** What single levels bring, once each. */
  private reached(before: number, now: number): void {
    const passes = (level: number) => before < level && level <= now;
    if (passes(LEVY.from)) {
      summonVo.levyNum = LEVY.times;
      summonVo.lastLevyNumRecoverTime = timeUtil.getCurTime();
    }
    if (passes(IMPERIAL_CITY)) this.MainTimeManager?.initImperialCity?.();
    if (BONDS.some(passes)) uicreator.showfetterUI();
  }

  /** The bar fills up percent by percent; after a new level it starts from empty. */
  private runExp(isNewLevel: boolean): void {
    const { exp } = this.roleVo;
    if (!isNewLevel && exp === this.curExp) return;
    this.curExp = exp;
    const needed = this.roleVo.getLvUpXmlInfo()?.levelUpExp;
    this.expGoal = needed ? Math.min(100, Math.trunc((exp / needed) * 100)) : 0;
    if (this.curShowExp > this.expGoal) this.curShowExp = 0;
    this.unschedule(this.fillExp);
    this.expNode.progress = this.curShowExp / 100;
    if (this.curShowExp < this.expGoal) this.schedule(this.fillExp, 0.01);
  }

  private fillExp = (): void => {
    this.expNode.progress = ++this.curShowExp / 100;
    if (this.curShowExp >= this.expGoal) this.unschedule(this.fillExp);
  };

  refreshUserInfo(heroes = false): void {
    if (heroes) this.refreshGeneralRed();
    this.functionOpenRed();
  }

  /** What the levels passed since then bring to the activities and offers. */
  levelTrigger(from: number): void {
    if (this.levelsSince(from).some(changesActivities)) this.refresh();
    this.rechageActiveTrigger(from);
  }

  private levelsSince(from: number): number[] {
    return Array.from({ length: Math.max(0, this.roleVo.level - from) }, (_, i) => from + 1 + i);
  }

  rechageActiveTrigger(from: number): void {
    if (config.isCloseCharge || config.isAudit) return;
    for (const level of this.levelsSince(from)) {
      if (level === (config.payLv || 10) && activeData.superRechargeId === 1)
        this.node.runAction(
          sequence(
            delay(0.5),
            call(() => uicreator.showOneRMBUI()),
          ),
        );
      else if (level === GIFTS_FROM) this.showEveryDayGifts();
      else if (level >= 20 && level % 10 === 0) rechargeInfo.choseRecharge(undefined, undefined, true);
    }
  }

  /** Charging has become possible. */
  openCharge(from: number): void {
    this.refresh();
    this.hangUpRed();
    this.rechageActiveTrigger(from);
  }

  showEveryDayGifts(): void {
    if (config.isCloseCharge || config.isAudit || this.roleVo.level < GIFTS_FROM) return;
    if (activeData.judgeActiveOnByType(52) && summonData.judgeMianIcon()) uicreator.showEverydayGiftsUI();
  }
}
