/*
 * Fills one row of the list with an entry and passes a tap on it to the panel, which knows what to
 * open.
 */
import type { RankVo } from '~/net/messages.generated';
import type PlaceMark from '~/ui/kit/PlaceMark';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import type RankFace from './RankFace';
import type RankMainUI from './RankMainUI';
import { rankingTabs } from './rankingTabs';

/** Somebody behind the first of a ranking. */
export default class RankMainItem extends viewCell {
  place!: PlaceMark;
  face!: RankFace;
  private entry?: RankVo;
  private panel?: RankMainUI;

  /**
   * The first index is the row; the one inside the data is the tab, which selects how the entry is
   * written.
   */
  init(
    index: number,
    { array, listUI, index: tab }: ListData<RankVo> & { listUI: RankMainUI; index: number },
  ): void {
    const entry = array[index];
    this.node.active = !!entry;
    Object.assign(this, { entry, panel: listUI });
    // A row past the end stays hidden.
    if (!entry) return;
    this.place.show(entry.rank);
    this.face.show(entry, rankingTabs[tab]!);
  }

  clickFlameIcon(): void {
    this.panel?.clickFirstFlameIcon(this.entry);
  }
}
