import modelData from '~/data/modelData';
import { Component } from '~/engine';
import type RewardStrip from '~/ui/kit/RewardStrip';

const PRIZE = 10_146;

/** The attackers' prize, shown before the guards are known. */
export default class ImperialCityLockAward extends Component {
  content!: RewardStrip;

  start(): void {
    this.content.show(String(modelData.getConfigById(PRIZE)?.value ?? ''));
  }
}
