/*
 * Fills one list cell with a dan's crest, name and danRewards. It keeps no row and offers no
 * claim.
 */
import type { ScoreArenaDanRow } from '~/data/rows';
import type { Label, Sprite } from '~/engine';
import type RewardStrip from '~/ui/kit/RewardStrip';
import viewCell, { type ListData } from '~/ui/list/viewCell';

/** What the season's end pays in a dan. */
export default class IntegralArenaAwardItem_sj extends viewCell {
  rankIcon!: Sprite;
  rankName!: Label;
  rewards!: RewardStrip;

  init(index: number, { array }: ListData<ScoreArenaDanRow>): void {
    const dan = array[index];
    // An index past the end of the array hides the cell, which spares the later lines a missing
    // row.
    this.node.active = !!dan;
    if (!dan) return;
    this.rankIcon.setPicture(`bg/integral/${dan.icon}`);
    this.rankName.string = dan.name;
    this.rewards.show(dan.danRewards);
  }
}
