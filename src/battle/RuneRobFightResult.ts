/*
 * Lays out the loot of a won robbery on cards and announces it. init must come first: it reads the
 * answer and keeps the frame that start and onClose call. After a second, start's timer goes one
 * of two ways by VIP level: turnAll opens the cards at once, or wait counts down until a card
 * reports to getTheRewards. Both ways announce the same rewardList, while the fixed rewards travel
 * through the frame, which hands them over when it closes.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { Component, fadeIn, type Label, type Node } from '~/engine';
import type { Rewards } from '~/ui/kit/rewards';
import uicreator from '~/ui/uicreator';
import type LittleNode from '~/ui/widgets/LittleNode';
import type CardItem from './CardItem';
import type { ResultContext, ResultData } from './NewFightResult';
import { countTo, type ResultFrame } from './result/bodyParts';

/** VIP level from which all three cards are the player's. */
const ALL_CARDS = 11;
const MIDDLE = 1;
const SECONDS = 3;

/** A victory in the rune robbery: three cards, of which the player turns one. */
export default class RuneRobFightResult extends Component {
  cards: CardItem[] = [];
  /** What comes besides the cards. */
  extra!: Node;
  fixed!: LittleNode;
  countDown!: Node;
  time!: Label;
  sure_button!: Node;

  rewardList: Rewards = [];
  /** What else there was. */
  showList: Rewards = [];
  /** A card has been chosen; no other can be. */
  selectdItem = false;
  fatherUI!: ResultFrame;

  init({ resultData }: ResultContext, frame: ResultFrame): void {
    const { rewardList = [], showList = [], fixedReward = [] } = (resultData ?? {}) as ResultData;
    Object.assign(this, { rewardList, showList, fatherUI: frame });
    // NewFightResult.onClose passes this list to globalManager, so the whole of fixedReward is
    // received there although only its first entry is drawn here.
    frame.rewordList = fixedReward;
    const [first] = fixedReward;
    this.extra.active = !!first;
    if (first) this.fixed.initData({ itemId: first.itemId ?? 0, num: first.num ?? 0, type: first.type ?? 1 });
    this.cards.forEach((card, location) => {
      card.location = location;
      card.init(this);
    });
    // Invisible until start lets the frame fade it in, otherwise the cards would flash up first.
    this.node.opacity = 0;
  }

  start(): void {
    this.fatherUI.lazyShowUserFightResult(this.node);
    const hasAll = gameRoleDataManager.roleVo.vipLv >= ALL_CARDS;
    this.countDown.active = !hasAll;
    this.scheduleOnce(() => (hasAll ? this.turnAll() : this.wait()), 1);
  }

  private turnAll(): void {
    // Set before anything turns, as the mark that no choice is open any more.
    this.selectdItem = true;
    this.announce();
    this.cards.forEach((card, i) => {
      if (this.rewardList[i]) card.initList(this.rewardList[i]);
    });
    this.sure_button.active = true;
    this.sure_button.opacity = 0;
    this.sure_button.runAction(fadeIn(0.3));
  }

  /** Who doesn't choose gets the middle card. */
  private wait(): void {
    // The flag is read when the countdown ends, not when it starts, so a card picked in the
    // meantime isn't followed by a second one.
    const choose = () => {
      if (!this.selectdItem) this.cards[MIDDLE]!.onClicked();
    };
    countTo(this, this.time, choose, SECONDS, left => `${left}s`);
  }

  /** Called by the chosen card. */
  getTheRewards(location: number): void {
    this.announce();
    this.countDown.active = false;
    this.sure_button.opacity = 0;
    // A single reward belongs to the chosen card, so showList fills the other two; with more, the
    // rewards after the first do. If card 1 was chosen, cards 0 and 2 take others[0] and
    // others[1], and a card without an entry stays as it is.
    const others = this.rewardList.length === 1 ? this.showList : this.rewardList.slice(1);
    const hidden = this.cards.filter(card => card.location !== location);
    this.scheduleOnce(() => {
      hidden.forEach((card, i) => {
        if (others[i]) card.initList(others[i]);
      });
    }, 0.4);
  }

  /**
   * The id is the first of xmlId, itemId and id that isn't 0 or missing; a missing num counts as
   * 1, but a num of 0 stays 0.
   */
  private announce(): void {
    uicreator.showObtainList(
      this.rewardList.map(({ itemId, id, xmlId, num = 1, type }) => ({
        itemId: xmlId || itemId || id,
        num,
        type,
      })),
    );
  }

  onClose(): void {
    this.fatherUI.onClose();
  }
}
