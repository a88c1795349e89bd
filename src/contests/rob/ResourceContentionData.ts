import { Claim } from '~/data/kit/ladder';
import modelData from '~/data/modelData';
import type { btGetInfoBack } from '~/net/messages.generated';
import Rivals, { BEATEN } from './Rivals';

/** Victories for each of the three boxes. */
export const PER_BOX = 2;
const BOXES = [1, 2, 3];
const REWARDS = 10_073;

/** What is in a box, as the tables tell it. */
export interface BoxReward {
  /** Counted from 0. */
  count: number;
  type: number;
  itemid: number;
  num: string;
}

/** The rivals for treasures, and how often they can be challenged. */
class ResourceContention extends Rivals {
  protected readonly limit = 10_071;
  /** Boxes taken since the rivals came. */
  rewardLogList: number[] = [];
  /** A refresh isn't asked about any more, for as long as the game runs. */
  isure = false;

  /** What isn't told stays. */
  init(body: Partial<btGetInfoBack>): void {
    Object.assign(this, body);
  }

  get beaten(): number {
    return this.enemyList.filter(({ status }) => status === BEATEN).length;
  }

  /** How a box stands, by its number from 1. */
  stateOf(box: number): Claim {
    if (this.beaten < box * PER_BOX) return Claim.Below;
    return this.rewardLogList.includes(box) ? Claim.Taken : Claim.Ready;
  }

  /** A box is earned. */
  judgeHaveGet(): boolean {
    return BOXES.some(box => this.stateOf(box) === Claim.Ready);
  }

  getRewardList(): BoxReward[] {
    const entries = String(modelData.getConfigById(REWARDS)?.value ?? '').split(',');
    return entries.filter(Boolean).map((entry, count) => {
      const [type, itemid, num = ''] = entry.split('_');
      return { count, type: Number(type), itemid: Number(itemid), num };
    });
  }

  queding(isSure: boolean): void {
    this.isure = isSure;
  }
  sure(): boolean {
    return this.isure;
  }
}

export default new ResourceContention();
