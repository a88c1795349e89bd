import type { ItemInfo } from '~/data/itemKinds';
import { Component, type Node } from '~/engine';
import type { CellPrefab } from '../list/tableView';

export interface StripReward {
  itemId: number;
  xmlInfo?: ItemInfo;
  type: number;
  num: number;
}

/** A cell that moves to the left by itself and calls `toNext` when it is out. */
interface MovingCell extends Component {
  init(reward: StripReward | undefined, strip: awardShow): void;
}

const CELLS = 7;
const STEP = 100;

/** An endless strip of rewards: the cell that leaves on the left comes in again on the right. */
export default class awardShow extends Component {
  /** One cell, whose component is `gemSummonItem`. */
  showItem!: CellPrefab;
  allRewards: readonly StripReward[] = [];
  showItems: Node[] = [];
  /** Place in the list of the reward that came in last. */
  currIndex = 0;

  get maxIndex(): number {
    return this.allRewards.length;
  }

  /** A short list begins again before all cells are filled. */
  init(rewards: readonly StripReward[]): void {
    this.allRewards = rewards;
    for (const old of this.showItems.splice(0)) old.destroy();
    this.currIndex = -1;
    if (!rewards.length) return;
    for (let i = 0; i < CELLS; i++) {
      const cell = this.node.addChild(this.showItem.instantiate());
      cell.setPosition(STEP / 2 + i * STEP, 0);
      this.showItems.push(cell);
      this.fill(cell);
    }
  }

  toNext({ node }: Component): void {
    this.fill(node);
    node.x += node.width * CELLS;
  }

  private fill(cell: Node): void {
    this.currIndex = (this.currIndex + 1) % this.maxIndex;
    const moving = cell.getComponent('gemSummonItem') as MovingCell | undefined;
    moving?.init(this.allRewards[this.currIndex], this);
  }
}
