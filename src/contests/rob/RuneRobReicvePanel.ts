/*
 * Shows the treasure for successful robs with the progress towards it, and claims it. The opener
 * passes the row to show, while the shared data decides whether it can be taken.
 */
import globalManager from '~/data/globalManager';
import type { RuneTreasureRow } from '~/data/rows';
import { Component, type Label, type Node } from '~/engine';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import type RewardStrip from '~/ui/kit/RewardStrip';
import uiUtils from '~/ui/uiUtils';
import runeRobData from './RuneRobData';

const WHITE = 1;
const RED = 7;

/** What successful robs earn next. */
export default class RuneRobReicvePanel extends Component {
  progress!: Label;
  rewards!: RewardStrip;
  getBtn!: Node;
  weidacheng!: Node;
  yilingqu!: Node;
  private closed?: () => void;

  init(row: RuneTreasureRow, closed?: () => void): void {
    const { totalRobTimes, next } = runeRobData;
    this.closed = closed;
    this.progress.string = `${totalRobTimes}/${row.robNum}`;
    uiUtils.getLabelColor(this.progress, totalRobTimes < row.robNum ? RED : WHITE);
    this.rewards.show(row.reward);
    // Just one of the three is visible: the button when the next treasure is earned, the second
    // while robs are missing, the third when no treasure is left.
    this.getBtn.active = runeRobData.canRecive();
    this.weidacheng.active = !!next && !this.getBtn.active;
    this.yilingqu.active = !next;
  }

  claim(): void {
    const { next } = runeRobData;
    if (!next) return;
    act(this, {
      send: ['getRuneReward', { id: next.id }],
      ok: ({ itemVoList }) => {
        // The next treasure is found by the length of this list, so each claim must add exactly
        // one entry.
        runeRobData.rewardLogList.push(next.id);
        globalManager.receiveAndShow(itemVoList);
      },
      redraw: () => gameContext.closePanel(this.node),
    });
  }

  /**
   * Lets the opener take taps on its box again.
   */
  afterClose(): void {
    this.closed?.();
  }
}
