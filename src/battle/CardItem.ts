import { infoOf } from '~/data/itemKinds';
import { Component, call, fadeIn, type Node, scaleTo, sequence } from '~/engine';
import type ItemFace from '~/ui/kit/ItemFace';

const TURN = 0.3;

/** A reward as the rune robbery tells it. */
export interface CardReward {
  xmlId?: number;
  itemId?: number;
  id?: number;
  num?: number;
}

/** The panel that deals the cards. */
export interface CardTable {
  rewardList: readonly CardReward[];
  selectdItem: boolean;
  sure_button: Node;
  /** Takes the prize; the other two cards show what there was besides. */
  getTheRewards(location: number): void;
}

/** One of three cards, of which the player turns one. */
export default class CardItem extends Component {
  back!: Node;
  front!: Node;
  face!: ItemFace;
  chosen!: Node;
  /** Place on the table, 0 to 2. */
  location = 0;
  fatherUI?: CardTable;

  init(table: CardTable): void {
    this.fatherUI = table;
    this.back.active = true;
    this.front.active = this.chosen.active = false;
  }

  /** Turns over. */
  initList(reward: CardReward | undefined = this.fatherUI?.rewardList[0]): void {
    const { xmlId, itemId, id = 0, num } = reward ?? {};
    this.face.show({ info: infoOf(xmlId || itemId || id), count: num });
    const { back, front } = this;
    const show = call(() => {
      back.active = false;
      front.active = true;
      front.scaleX = 0;
      front.runAction(scaleTo(TURN, 1));
    });
    back.runAction(sequence(scaleTo(TURN, 0, 1), show));
  }

  onClicked(): void {
    const { fatherUI: table } = this;
    if (!table || table.selectdItem) return;
    table.getTheRewards(this.location);
    table.selectdItem = true;
    this.chosen.active = true;
    table.sure_button.active = true;
    table.sure_button.runAction(fadeIn(TURN));
    this.initList();
  }
}
