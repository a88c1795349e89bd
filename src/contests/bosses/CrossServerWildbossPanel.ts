/*
 * Looks up the row of the given boss and hands its two reward lists to two strips; without a row
 * both strips are given undefined.
 */
import modelData from '~/data/modelData';
import { Component } from '~/engine';
import type { WildBossVO } from '~/net/messages.generated';
import type RewardStrip from '~/ui/kit/RewardStrip';

/** What a boss between the servers drops. */
export default class CrossServerWildbossPanel extends Component {
  sure!: RewardStrip;
  rare!: RewardStrip;

  init({ bossId }: Pick<WildBossVO, 'bossId'>): void {
    const row = modelData.getCrossWildBosssById(bossId);
    this.sure.show(row?.reward);
    this.rare.show(row?.reward2);
  }
}
