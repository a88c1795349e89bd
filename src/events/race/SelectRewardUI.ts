import raceData from '~/data/stores/TheGodsRaceData';
import type { Label, Node } from '~/engine';
import { act } from '~/ui/kit/act';
import type tableView from '~/ui/list/tableView';
import NinePage from './NinePage';
import type SelectRewardItem from './SelectRewardItem';

/** The nine gifts are chosen: once a race, and for good. */
export default class SelectRewardUI extends NinePage {
  protected readonly isDrawing = false;
  list!: tableView<SelectRewardItem>;
  content!: Node;
  chosen!: Label;
  private isShown = false;

  protected override draw(): void {
    // Nobody knows yet whether they were chosen before
    this.content.active = raceData.isKnown && !raceData.hasChosen;
    super.draw();
    if (!this.content.active || this.isShown) return;
    this.isShown = true;
    this.list.show({ array: [1, 2, 3], fatherUI: this });
  }

  override showInfo(): void {
    super.showInfo();
    this.chosen.string = `${raceData.getAllId().length}/${raceData.maxSelsct}`;
  }

  setAward(): void {
    const ids = raceData.getAllId();
    act(this, {
      check: () => (ids.length === raceData.maxSelsct ? undefined : '选择总奖励数量不足。'),
      send: ['nineGiftChooser', { ids }],
      ok: () => {
        raceData.allActivityData.chooseIds = ids;
        raceData.changed();
      },
      // They may have been chosen by a press whose answer was lost
      failed: raceData.initData,
    });
  }
}
