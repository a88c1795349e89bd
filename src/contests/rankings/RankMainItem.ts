import type { Label, Sprite } from '~/engine';
import type { RankVo } from '~/net/messages.generated';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import type RankFace from './RankFace';
import type RankMainUI from './RankMainUI';
import { rankingTabs } from './rankingTabs';

const MEDALS = 3;

/** Somebody behind the first of a ranking. */
export default class RankMainItem extends viewCell {
  medal!: Sprite;
  place!: Label;
  face!: RankFace;
  private entry?: RankVo;
  private panel?: RankMainUI;

  init(
    index: number,
    { array, listUI, index: tab }: ListData<RankVo> & { listUI: RankMainUI; index: number },
  ): void {
    const entry = array[index];
    this.node.active = !!entry;
    Object.assign(this, { entry, panel: listUI });
    if (!entry) return;
    const { rank } = entry;
    this.medal.setFrame('ui', rank <= MEDALS ? `rank${rank}` : 'rankN');
    this.place.string = rank <= MEDALS ? '' : String(rank);
    this.face.show(entry, rankingTabs[tab]!);
  }

  clickFlameIcon(): void {
    this.panel?.clickFirstFlameIcon(this.entry);
  }
}
