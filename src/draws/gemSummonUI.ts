/*
 * Runs the panel of one draw event, from loading it to showing what was drawn. The event's figures
 * live in the shared allSummonData: an answer from the server first changes them there, then
 * initList draws the panel from them. The type has to be set by init before onLoad asks for the
 * event. Draws by button and by advert meet in showDrawn, and an event that is over closes the
 * panel whether the load or the countdown finds it out.
 */
import config from '~/boot/config';
import globalManager from '~/data/globalManager';
import { imageOf } from '~/data/itemKinds';
import summonVo from '~/data/player/SummonVo';
import type { GeneralRow } from '~/data/rows';
import { onNewDay } from '~/data/server/newDay';
import activeData from '~/data/stores/activeData';
import timeUtil from '~/data/timeUtil';
import { Component, type Label, type Node } from '~/engine';
import type { AbstractItemVo } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import type awardShow from '~/ui/items/awardShow';
import type AdvertButton from '~/ui/kit/AdvertButton';
import { act } from '~/ui/kit/act';
import type BoxBar from '~/ui/kit/BoxBar';
import { firstShort } from '~/ui/kit/costs';
import { countDown } from '~/ui/kit/countDown';
import uicreator from '~/ui/uicreator';
import { newGetTableAwardList } from '~/ui/uiUtils/rewards';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import allSummonData from './allSummonData';
import type DrawButton from './DrawButton';
import type DrawQuestion from './DrawQuestion';
import { Kind } from './drawn';
import { tellNextFree } from './nextFree';

const ADVERT_SLOT = 1;
/** The festival's event that stands for draws. */
const FESTIVE = 40;
/** From an event's number to that of its adverts. */
const ADVERTS = 6;

/**
 * Keyed by the event's type; a type without an entry opens the help with an empty text.
 */
const rules: Record<number, string> = {
  10: '装备召唤: \nS装备25%,SR装备40% \nSSR装备13%,极品SSR装备2% \n装备兑换牌20%',
  11: '英雄召唤: \nS英雄22%,SR英雄40% \nSSR英雄13%,极品SSR英雄5% \n英雄兑换牌20%',
  12: '宝石召唤: \n4级宝石15%,5级宝石50% \n6级宝石8%,7级宝石4% \n8级宝石2%,9级宝石1% \n宝石兑换牌20%',
  13: '符文召唤: \n5级符文24%,6级符文5% \n7级符文1%,符文兑换牌70%',
};

/** An event for draws: its great prize, boxes for those who draw often, a shop for its tokens and a log. */
export default class gemSummonUI extends Component {
  title!: Label;
  eventTime!: Label;
  /** There while the festival runs, with what is drawn. */
  festive!: Node;
  festiveT!: Label;
  prize!: Node;
  prizeName!: Label;
  prizes!: awardShow;
  boxes!: BoxBar;
  score!: Label;
  one!: DrawButton;
  ten!: DrawButton;
  freeTime!: Label;
  advert!: AdvertButton;
  question!: DrawQuestion;
  /** Holds the way to more diamonds. */
  rechargeNode!: Node;
  /** Nothing can be drawn before it is filled. */
  filled!: Node;

  type = 0;
  /**
   * Stops the countdown to the next free draw; stopEvent below does the same for the end of the
   * event.
   */
  private stopClock?: () => void;
  private stopEvent?: () => void;

  init(type: number): void {
    this.type = type;
    summonVo.listUI = this;
  }

  onLoad(): void {
    this.load();
    // It brings a free draw
    onNewDay(this, () => this.load());
  }

  private load(): void {
    allSummonData.load(this.type, isOpen => {
      // The answer may come after the panel was closed, and its nodes can't be touched then.
      if (!this.isValid) return;
      if (isOpen) this.showInfo();
      else this.leave();
    });
  }

  /** The event is over. */
  private leave(): void {
    uicreator.showToast(Lang[100077]);
    this.closeBtn();
  }

  /**
   * Runs after each load, so again on a new day, and has to replace what the last run left behind.
   */
  private showInfo(): void {
    const { descripe, showBigReward, showItems } = allSummonData;
    this.filled.active = true;
    this.title.string = descripe;
    this.festive.active = activeData.judgeActiveOnByType(FESTIVE);
    this.festiveT.string = `节日${descripe}`;
    this.showPrize(showBigReward);
    this.prizes.init(newGetTableAwardList(showItems));
    this.initList();
    const end = activeData.getInfoByType(this.type)?.endTime;
    // Without this a second load would leave two countdowns writing to the same label.
    this.stopEvent?.();
    // The last of all: it may be over already, and closes the panel
    if (end)
      this.stopEvent = countDown(
        this,
        end,
        left => {
          this.eventTime.string = format('%s活动结束', timeUtil.second2Str(left, true));
        },
        () => this.leave(),
      );
  }

  private showPrize(text: string): void {
    const [reward] = newGetTableAwardList([text]);
    const { xmlInfo, type } = reward ?? {};
    // A prize that can't be read leaves the name and picture as they were.
    if (!xmlInfo) return;
    this.prizeName.string = xmlInfo.name;
    // Heroes get their own effect, all else a picture. The last number of that is 1 for gems and
    // runes (12, 13) and 2 for equipment and heroes' events (10, 11).
    if (type === Kind.Hero)
      activeData.heroEffect({ xmlInfo: xmlInfo as GeneralRow }, this.prize, xmlInfo.star, 2, 1.3);
    else activeData.imgEffect(imageOf(xmlInfo), this.prize, this.type > 11 ? 1 : 2);
  }

  /** All that a draw changes. */
  initList(): void {
    const { boxes, score, residueFreeTime: free } = allSummonData;
    // A free draw goes for the single button only; ten are shown at their cost even while one is
    // free.
    this.one.show(Lang[100391], allSummonData.terms(1).cost, free > 0);
    this.ten.show(Lang[100388], allSummonData.terms(10).cost);
    this.boxes.show(score, boxes);
    this.score.string = String(score);
    // Event 11 has the adverts of type 5. A free draw that is left makes the advert idle.
    this.advert.show({
      type: this.type - ADVERTS,
      slot: ADVERT_SLOT,
      isIdle: free > 0,
      given: ({ itemVoList }) => this.showDrawn(1, itemVoList, true),
    });
    // The old countdown is stopped before the text is cleared, or it could write into the label
    // again after a free draw has come.
    this.stopClock?.();
    this.stopClock = undefined;
    this.freeTime.string = '';
    if (!free) this.stopClock = tellNextFree(this, this.freeTime);
  }

  // Draws

  /** Draws once or ten times, after the question. */
  drawOne(): void {
    this.reBuyBtn(1);
  }
  drawTen(): void {
    this.reBuyBtn(10);
  }
  /**
   * The question gets two ways on: one sends the draw, the other leads to more diamonds.
   */
  private reBuyBtn(count: number): void {
    this.question.ask(
      allSummonData.terms(count),
      () => this.buyBtn(count),
      () => this.tellWays(),
    );
  }

  private tellWays(): void {
    // Where charging is switched off there is only a toast, as the recharge tip would lead
    // nowhere.
    if (config.isCloseCharge) uicreator.showToast(Lang[100324]);
    else uicreator.showRachargeTip(this.rechargeNode, this);
  }

  private buyBtn(count: number): void {
    act(this, {
      check: () => {
        // The terms are read again here, because a repeated draw comes straight from the result
        // panel without passing the question.
        if (!firstShort([allSummonData.terms(count).cost])) return undefined;
        this.tellWays();
        return '';
      },
      send: ['activityRecruitLuckDraw', { type: this.type, ten: count > 1 ? 1 : 0 }],
      toasts: { [-3]: Lang[100077], [-4]: Lang[100458] },
      ok: ({ itemVoList }) => this.showDrawn(count, itemVoList),
      failed: result => {
        // The server can find too few diamonds although the check passed; the player is then led
        // the same way.
        if (result === -1000) this.tellWays();
      },
    });
  }

  /**
   * Books the draws first, since the terms and the score shown afterwards depend on them. An
   * advert's draw comes through here as well, marked so that addScore can tell it apart.
   */
  private showDrawn(count: number, rewards: AbstractItemVo[], isAdvert = false): void {
    allSummonData.addScore(count, isAdvert);
    globalManager.receiveNoShow(rewards);
    gameContext.mainCity?.controlAllActive?.refreshRed?.(this.type);
    const again = {
      expend: allSummonData.onceExpend * count,
      des: Lang[count > 1 ? 100456 : 100457],
      // A function, so the terms are worked out when asked for; the expend above is fixed now, at
      // ten times the single price for ten draws.
      terms: () => allSummonData.terms(count),
    };
    // Drawing again skips the question and goes right to the purchase, but only while this panel
    // still stands.
    uicreator.showGetItemPanel(rewards, again, () => {
      if (this.isValid) this.buyBtn(count);
    });
    // The rewards and the score are booked even if the panel has closed meanwhile; only the
    // drawing needs it.
    if (this.isValid) this.initList();
  }

  // Boxes and what leads elsewhere

  openBox(index: number): void {
    // The index fits because initList gave the bar this same array, in this order.
    const { id } = allSummonData.boxes[index]!;
    act(this, {
      send: ['getActivityRecruitBoxReward', { id }],
      toasts: { [-3]: Lang[100077] },
      ok: ({ itemVoList }) => {
        // Noted in the store before the redraw, which reads the state of the boxes from there.
        allSummonData.addBoxInfo(id);
        globalManager.receiveAndShow(itemVoList);
        gameContext.mainCity?.controlAllActive?.refreshRed?.(this.type);
      },
      redraw: () => this.initList(),
    });
  }

  showShop(): void {
    uicreator.showSummonShopUI();
  }
  showLuckyRank(): void {
    uicreator.showLuckyRunkUI();
  }
  detilBtn(): void {
    uicreator.showHowToPlay(rules[this.type] ?? '');
  }
  closeBtn(): void {
    gameContext.closePanel(this.node);
  }
}
