import { down, order } from '~/data/kit/order';
import { Component, type Node } from '~/engine';
import uiUtils from '../uiUtils';
import type { Reward } from '../uiUtils/rewards';
import type WordItem from './WordItem';

/** Whatever has rewards: a stage, a box, a collection. */
export interface Rewarding {
  id?: number;
  reward?: string;
  boxReward?: string;
  rewards?: string;
  /** Of stages. */
  stageDiamond?: number;
}

const best = order<Reward>(down(({ xmlInfo }) => Number(xmlInfo?.borderColor || xmlInfo?.star || 0)));

/** The best rewards of something, before they are claimed or after. */
export default class MapRewardPanel extends Component {
  /** In place of rewards that there aren't. */
  empty!: Node;
  cells: WordItem[] = [];
  data?: Rewarding;
  callback?: () => void;
  /** 1: all has been claimed. */
  spType = 0;
  fatherUI?: Node;

  init(data: Rewarding, callback?: () => void, spType = 0, fatherUI?: Node): void {
    Object.assign(this, { data, callback, spType, fatherUI });
    const text = data.reward || data.boxReward || data.rewards || '';
    const shown = uiUtils.getTableAwardList(text.split(',')).sort(best);
    this.empty.active = !shown.length;
    this.cells.forEach((cell, i) => void cell.init(shown[i], this));
  }

  afterClose(): void {
    this.callback?.();
  }
}
