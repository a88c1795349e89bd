/*
 * Fills the view of a single task: its words with the target number, its state and its rewards.
 */
import { Claim } from '~/data/kit/ladder';
import type TaskVo from '~/data/vo/TaskVo';
import { Component, type Label } from '~/engine';
import type RewardStrip from '~/ui/kit/RewardStrip';
import ColorType from '~/ui/uiUtils/ColorType';
import Lang from '~/words/Lang';

/** One task by itself. */
export default class TaskDetail extends Component {
  describeT!: Label;
  stateT!: Label;
  rewards!: RewardStrip;

  init({ status, xmlInfo }: TaskVo): void {
    this.describeT.string = xmlInfo.describe.replace('%s', String(xmlInfo.finishNum));
    // A status other than these two leaves the text empty, and the colour is then red.
    this.stateT.string = { [Claim.Below]: Lang[100242], [Claim.Taken]: Lang[100243] }[status] ?? '';
    this.stateT.node.color = status === Claim.Taken ? ColorType.TAVRIN_GREEN : ColorType.TAVRIN_RED;
    this.rewards.show(xmlInfo.award);
  }
}
