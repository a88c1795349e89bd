/*
 * Shows one box of the revolt, with its rewards and whether it is ready, taken or still out of
 * reach, and claims it. The state is worked out at each drawing from the number of bosses killed
 * in the shared revolt record; without a record that number is 0.
 */
import globalManager from '~/data/globalManager';
import summonVo from '~/data/player/SummonVo';
import { Component, type Label, type Node } from '~/engine';
import { act } from '~/ui/kit/act';
import type RewardStrip from '~/ui/kit/RewardStrip';
import { format } from '~/words/format';
import type RevoltUI from './RevoltUI';
import { boxAt, killed } from './revolt';

/** The next box for bosses that were killed. */
export default class RevoltBoxAward extends Component {
  titleText!: Label;
  rewards!: RewardStrip;
  claimButton!: Node;
  taken!: Node;
  below!: Node;
  private box = 1;
  private panel?: RevoltUI;

  init(box: number, _bossId?: number, panel?: RevoltUI): void {
    this.box = box;
    this.panel = panel;
    this.draw();
  }

  private draw(): void {
    const { revoltData } = summonVo;
    const { row, needed, isTaken, isReady } = boxAt(this.box, revoltData ? killed(revoltData) : 0);
    this.titleText.string = format('击杀%s个BOSS奖励:', needed);
    this.rewards.show(row?.award);
    this.claimButton.active = isReady;
    this.taken.active = isTaken;
    this.below.active = !isReady && !isTaken;
  }

  claim(): void {
    const { box: id } = this;
    act(this, {
      send: ['getRevoltBossReward', { id }],
      ok: ({ itemVoList }) => {
        globalManager.receiveAndShow(itemVoList);
        const { revoltData } = summonVo;
        // The claim is logged in the shared record, then the window moves on: after box 3 it holds
        // box 4, and the panel behind it, if still there, shows the progress towards box 4 too.
        if (revoltData) revoltData.bossRewardLogs = [...(revoltData.bossRewardLogs ?? []), id];
        this.box = id + 1;
        if (this.panel?.isValid) this.panel.refreshBoxT(this.box);
      },
      redraw: () => this.draw(),
      toasts: { [-1]: '已经领取过奖励了', [-4]: '未达到领取条件' },
    });
  }
}
