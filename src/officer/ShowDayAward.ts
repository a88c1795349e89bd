import summonVo from '~/data/player/SummonVo';
import { Component, type Node } from '~/engine';
import type RewardStrip from '~/ui/kit/RewardStrip';
import { drawSalary } from './promotion';

/** The day's salary, with its own button. */
export default class ShowDayAward extends Component {
  items!: RewardStrip;
  draw!: Node;
  taken!: Node;
  private salary: readonly string[] = [];
  private below?: { refreshRed(): void };

  /** The entries of a title's `award`, and the panel that has opened this one. */
  init(salary: readonly string[], below: { refreshRed(): void }): void {
    Object.assign(this, { salary, below });
  }

  onEnable(): void {
    const isTaken = summonVo.getSalaryLog === 1;
    this.draw.active = !isTaken;
    this.taken.active = isTaken;
    this.items.show(this.salary.join());
  }

  getAward(): void {
    if (this.below) drawSalary(this, this.below);
  }
}
