/*
 * Fills a small panel once from a single row: the number of buyers needed goes into the text, and
 * the reward into the strip.
 */
import type { ActivityElevenRow } from '~/data/rows';
import { Component, type Label } from '~/engine';
import type RewardStrip from '~/ui/kit/RewardStrip';
import { format } from '~/words/format';

/** What all players have once enough gifts were bought. */
export default class doubleElevenBoxUI extends Component {
  text!: Label;
  rewards!: RewardStrip;

  init({ people, reward }: ActivityElevenRow): void {
    this.text.string = format('礼包总购买人数达到%s,\n活动结束时全服邮件发放奖励！', people);
    this.rewards.show(reward);
  }
}
