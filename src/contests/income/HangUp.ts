/*
 * Shows what one sweep would bring and carries it out. The server first tells which cards the
 * player has; draw then works out the gains from the city's income, passed chapters, cards and
 * wings, and writes them with the sweeps left. A sweep redraws just the times, while a new day or
 * a return from the card shop or the recharge leads back to ask.
 */
import config from '~/boot/config';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import ItemXmlId from '~/data/ItemXmlId';
import { gradeOf, infoOf } from '~/data/itemKinds';
import { readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import rechargeInfo from '~/data/player/RechargeInfo';
import summonVo from '~/data/player/SummonVo';
import { onNewDay } from '~/data/server/newDay';
import activeData from '~/data/stores/activeData';
import instanceData from '~/data/stores/InstanceData';
import moneyWingsData from '~/data/stores/moneyWingsData';
import timeUtil from '~/data/timeUtil';
import { Component, type Label, type Node, touch } from '~/engine';
import type { getRechargeActivityInfoBack } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import { writePrice } from '~/ui/kit/costs';
import type RewardStrip from '~/ui/kit/RewardStrip';
import uicreator from '~/ui/uicreator';
import ColorType from '~/ui/uiUtils/ColorType';
import Lang from '~/words/Lang';
import { convertMainTopNum2Str } from '~/words/shortNumbers';
import { HOURS, sweepGain } from './sweepGain';

const CANDY_EVENT = 66;
const CANDY = 20_304;
const CARDS = 41;
/** Bonuses of passed chapters, by what they raise. */
const bonuses: { readonly [id: number]: number | undefined } = {
  [ItemXmlId.EXP]: 2,
  [ItemXmlId.MONEY]: 6,
  [ItemXmlId.HERO_EXP]: 8,
};
/**
 * Stands in the end time of the second card once it is owned, so it is compared for equality and
 * not with the clock.
 */
const LIFETIME = 1;
const NO_MORE = -1;
/**
 * A sweep refused with this result opens the panel for missing gold.
 */
const SHORT = -1000;

/** Takes some hours of the road's income at once. */
export default class HangUp extends Component {
  rewards!: RewardStrip;
  base!: Label;
  month!: Label;
  lifetime!: Label;
  wings!: Label;
  wingsLine!: Node;
  monthButton!: Node;
  lifetimeButton!: Node;
  times!: Label;
  free!: Node;
  priceLine!: Node;
  price!: Label;
  private callback?: () => void;
  private cards?: getRechargeActivityInfoBack;

  init(callback?: () => void): void {
    this.callback = callback;
  }

  start(): void {
    this.drawTimes();
    this.ask();
    onNewDay(this, () => this.ask());
  }
  afterClose(): void {
    this.callback?.();
    gameContext.mainCity?.refreshUserInfo?.(true);
  }

  /** Which cards the player has decides what a sweep brings. */
  ask(): void {
    act(this, {
      send: ['getRechargeActivityInfo'],
      ok: body => {
        this.cards = body;
      },
      // Without the cards the gains can't be told, so the panel closes rather than show wrong
      // ones.
      failed: () => gameContext.closePanel(this.node),
      redraw: () => this.draw(),
      toasts: { other: '请求信息失败' },
    });
  }

  private draw(): void {
    // Missing end times count as 0, which means no card of either kind.
    const { monthcard1EndTime = 0, monthcard2EndTime = 0 } = this.cards ?? {};
    const { taskCityId, cityID } = instanceData;
    const income = modelData.getInstancesInfoById(taskCityId || cityID)?.fixedReward;
    const found = readItems(income);
    // A city without experience income gives 0; if experience is listed twice, the last entry
    // counts.
    const hourly = found.findLast(({ id }) => id === ItemXmlId.EXP)?.num ?? 0;
    const chapters = (id: number) => Number(instanceData.getParsentByIndex(bonuses[id] ?? 0));
    const boosts = {
      chapters: chapters(ItemXmlId.EXP),
      hasMonth: monthcard1EndTime >= timeUtil.getCurTime(),
      hasLifetime: monthcard2EndTime === LIFETIME,
      hasWings: moneyWingsData.isMyServer(),
    };
    const gain = sweepGain(hourly, boosts);
    const exp = gain.base + gain.month + gain.lifetime + gain.wings;
    // Cards and wings raise experience alone. Other items get the chapters' share: with num 100
    // and a share of 0.5 it is 150 for each of the HOURS, rounded down once at the end.
    const things = found.map(({ id, num }) => ({
      id,
      count: id === ItemXmlId.EXP ? exp : Math.floor(HOURS * num * (1 + chapters(id))),
    }));
    // The candy is listed with count 0, as no amount is worked out for it here.
    const extra = activeData.judgeActiveOnByType(CANDY_EVENT) ? [{ id: CANDY, count: 0 }] : [];
    const grade = ({ id }: { id: number }) => gradeOf(infoOf(id)) ?? 0;
    this.rewards.show([...things, ...extra].sort((a, b) => grade(b) - grade(a)));

    const tell = (label: Label, value: number, isOn = true) => {
      label.string = isOn ? `+${convertMainTopNum2Str(value, 6)}` : '未激活';
      label.node.color = isOn ? ColorType.TAVRIN_GREEN : ColorType.TAVRIN_GRAY;
    };
    tell(this.base, gain.base);
    tell(this.month, gain.month, boosts.hasMonth);
    tell(this.lifetime, gain.lifetime, boosts.hasLifetime);
    // No isOn here: without wings the whole line is hidden below, not greyed.
    tell(this.wings, gain.wings);
    this.wingsLine.active = boosts.hasWings;
    this.monthButton.active = !boosts.hasMonth && !config.isAudit;
    this.lifetimeButton.active = !boosts.hasLifetime && !config.isAudit;
    this.drawTimes();
  }

  /**
   * freeCount is the number of sweeps left, paid ones included: 3 left at cost 0 shows free, 3
   * left at cost 50 the price, and none left shows neither.
   */
  private drawTimes(): void {
    const { cost, freeCount, maxCount } = summonVo.getMoppingTimesInfo();
    this.times.string = `${freeCount}/${maxCount}`;
    this.free.active = !cost && freeCount > 0;
    this.priceLine.active = cost > 0 && freeCount > 0;
    writePrice(this.price, cost, '0');
  }

  sweep(): void {
    if (!summonVo.getMoppingTimesInfo().freeCount) {
      // Who just taps on still reads what the last one has brought
      if (!touch.isHasty && gameRoleDataManager.roleVo.getVipInfo())
        rechargeInfo.choseRecharge(undefined, () => this.again());
      else uicreator.showToast(Lang[100392]);
      return;
    }
    const changed = () => gameContext.mainCity?.hangUpRed?.();
    act(this, {
      send: ['mopping'],
      ok: ({ itemVoList }) => {
        // Counted up here, since the answer is read for its items alone.
        summonVo.moppingTimes++;
        globalManager.receiveNoShow(itemVoList);
        uicreator.showObtainList(itemVoList);
        changed();
      },
      // A sweep leaves the cards as they were, so the times alone are drawn again.
      redraw: () => this.drawTimes(),
      failed: result => {
        if (result === SHORT)
          uicreator.showInsufficientPanel(ItemXmlId.GOLD, () => gameContext.closePanel(this.node));
        changed();
      },
      toasts: { [NO_MORE]: Lang[100392] },
    });
  }

  buyCard(): void {
    uicreator.showActiveUI(CARDS, () => this.again());
  }
  toWings(): void {
    uicreator.showMoneyWingsShowFirstUI(moneyWingsData.getWingsData());
  }
  /**
   * The shop or the recharge may call back after this panel was closed, hence isValid; asking
   * again brings in a card just bought.
   */
  private again(): void {
    if (this.isValid) this.ask();
  }
}
