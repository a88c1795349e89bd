/*
 * Fills one cell of the lineup list and lets the rewards of that lineup be claimed. Filling works
 * out from the store how far the lineup has come and gives the chest that state, which a tap on it
 * later acts on. Claims by the chest and by the small hero cells both end in a reload of the whole
 * table.
 */
import { Claim } from '~/data/kit/ladder';
import type { TeamRecommendRow } from '~/data/rows';
import summonData from '~/data/stores/SummonData';
import type { Label } from '~/engine';
import type { RewardBox } from '~/ui/kit/BoxBar';
import type { ListData } from '~/ui/list/viewCell';
import viewCell from '~/ui/list/viewCell';
import uicreator from '~/ui/uicreator';
import ColorType from '~/ui/uiUtils/ColorType';
import { claim, counts, heroesOf, lineupTexts } from './lineups';
import type Summon_zrtjItemSmall from './Summon_zrtjItemSmall';

/** A lineup: its five heroes, how many of them the player has had, and the chest for all. */
export default class Summon_zrtjItem extends viewCell {
  title!: Label;
  motto!: Label;
  count!: Label;
  box!: RewardBox;
  heroes: Summon_zrtjItemSmall[] = [];
  private row?: TeamRecommendRow;

  init(index: number, { array }: ListData<TeamRecommendRow>): void {
    const row = array[index];
    this.node.active = !!row;
    this.row = row;
    if (!row) return;
    const ids = heroesOf(row);
    // A hero whose reward was taken still counts here after it has left, so a finished lineup does
    // not fall back from 5/5 to 4/5.
    const held = ids.filter(id => counts(row.id, id)).length;
    const isTaken = !summonData.isReceive(row.id, 0);
    // Taken is asked first and wins over the numbers; otherwise 3 of 5 gives Below and 5 of 5
    // gives Ready.
    const state = isTaken ? Claim.Taken : held < ids.length ? Claim.Below : Claim.Ready;
    [this.title.string, this.motto.string] = lineupTexts[row.id] ?? [row.name, ''];
    this.count.string = `${held}/${ids.length}`;
    this.count.node.color = isTaken ? ColorType.TAVRIN_YELLOW : ColorType.TAVRIN_RED;
    // The box knows four looks, so a lineup numbered 6 would share the look of 4.
    this.box.show(state, Math.min(4, row.id) as 1 | 2 | 3 | 4);
    this.box.tapped = () => this.receive(state);
    // Cells beyond the last id get undefined and hide themselves.
    this.heroes.forEach((cell, i) => void cell.show(row.id, ids[i], () => this.redraw()));
  }

  private receive(state: Claim): void {
    const { row } = this;
    if (!row) return;
    if (state === Claim.Ready) claim(this, row.id, 0, () => this.redraw());
    else uicreator.showFutureAward(row.collectionReward.split(','), '奖励预览', state, undefined, true);
  }

  private redraw(): void {
    this.tableView?.reload();
  }

  getDescBtn(): void {
    if (this.row) uicreator.showSummon_zrtj_DescUI(this.row);
  }
}
