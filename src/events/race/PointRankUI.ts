import raceData from '~/data/stores/TheGodsRaceData';
import type { Label, Node } from '~/engine';
import TabPage from '~/events/hub/TabPage';
import type { HeldPlace, RankHolderItem } from '~/ui/kit/RankHolders';
import type tableView from '~/ui/list/tableView';
import Lang from '~/words/Lang';
import { raceRecord } from './raceRecord';
import { showRaceTime } from './raceTime';

/** Who has the most points of the race. No message tells it yet: until one does, the list is empty. */
export default class PointRankUI extends TabPage {
  ranks!: tableView<RankHolderItem>;
  empty!: Node;
  score!: Label;
  place!: Label;
  protected override readonly rules = Lang[104114];
  readonly places: readonly HeldPlace[] = [];

  protected override get store() {
    return raceRecord;
  }

  protected draw(): void {
    showRaceTime(this.time);
    this.score.string = String(raceData.allActivityData.param ?? 0);
    this.place.string = '--';
    this.ranks.show({ array: this.places });
    this.empty.active = !this.places.length;
  }
}
