/*
 * Fills one list cell with a dan's crest, name, rewards and claim state. The list data brings the
 * panel along, and a press on the button goes back to that panel's claim, which does the sending.
 */
import type { Rung } from '~/data/kit/ladder';
import type { ScoreArenaDanRow } from '~/data/rows';
import type { Sprite } from '~/engine';
import type RewardRow from '~/ui/kit/RewardRow';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import { type default as IntegralArenaAwardUI, Tab } from './IntegralArenaAwardUI';

/** What a dan gives who reaches it. */
export default class IntegralArenaAwardItem_dw extends viewCell {
  icon!: Sprite;
  row!: RewardRow;
  private panel?: IntegralArenaAwardUI;
  private dan?: Rung<ScoreArenaDanRow>;

  init(
    index: number,
    { array, listUI }: ListData<Rung<ScoreArenaDanRow>> & { listUI: IntegralArenaAwardUI },
  ): void {
    const dan = array[index];
    this.node.active = !!dan;
    // Stored before the early return, so that a cell without a dan also forgets its former one and
    // cannot claim it.
    Object.assign(this, { dan, panel: listUI });
    if (!dan) return;
    this.icon.setPicture(`bg/integral/${dan.icon}`);
    this.row.show({ text: dan.name, rewards: dan.rewards, state: dan.state });
  }

  getAwardBtn(): void {
    if (this.dan) this.panel?.claim(Tab.Dans, this.dan);
  }
}
