/*
 * Fills the view of one donation box from values handed over beforehand: init stores them, and
 * start turns them into the condition, the status and the strip of rewards. Whether the box was
 * taken is read from the shared legionData at that moment, so init must come before start; without
 * a box, start leaves everything untouched.
 */
import legionData, { type DonateAward } from '~/data/stores/legionData';
import { Component, type Label } from '~/engine';
import type RewardStrip from '~/ui/kit/RewardStrip';
import ColorType from '~/ui/uiUtils/ColorType';
import Lang from '~/words/Lang';

/** What a box of the donations holds, and how the player stands with it. */
export default class DonateDetails extends Component {
  condition!: Label;
  status!: Label;
  items!: RewardStrip;
  private box?: DonateAward;
  private progress = 0;
  private index = 0;

  init(box: DonateAward, progress: number, index: number): void {
    Object.assign(this, { box, progress, index });
  }

  start(): void {
    const { box, progress, index } = this;
    if (!box) return;
    this.condition.string = `${Lang[101626]}${box.grade}${Lang[101627]}`;
    // The log numbers boxes from 1 while index starts at 0, so index 0 looks for entry 1. Being
    // taken is tested first and wins over any progress.
    const isTaken = legionData.corpsAll.donateRewardLog.includes(index + 1);
    const [text, color] = isTaken
      ? [Lang[100243], ColorType.TAVRIN_GREEN]
      : progress >= box.grade
        ? [Lang[101628], ColorType.TAVRIN_YELLOW]
        : [Lang[100465], ColorType.TAVRIN_RED];
    this.status.string = text;
    this.status.node.color = color;
    this.items.show(box.iteminfo.map(({ itemVo, num }) => ({ id: itemVo.id, info: itemVo, count: num })));
  }
}
