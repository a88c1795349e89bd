/*
 * Shows the log of guesses with one tab for each bag reached so far. `init` takes the log and has
 * to come before `start`, which builds the tabs; `welfareInfoShow` then filters the log for one
 * bag.
 */
import { BAGS } from '~/data/legions';
import legionData from '~/data/stores/legionData';
import { Component, type Node } from '~/engine';
import type { CorpsFortuneBagLogVo } from '~/net/messages.generated';
import type TabStrip from '~/ui/kit/TabStrip';
import type tableView from '~/ui/list/tableView';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type WelfareDetailItem from './WelfareDetailItem';

/** All guesses of the week, bag by bag. */
export default class WelfareDetailUI extends Component {
  tabs!: TabStrip;
  list!: tableView<WelfareDetailItem>;
  empty!: Node;
  private log: readonly CorpsFortuneBagLogVo[] = [];

  init(log: readonly CorpsFortuneBagLogVo[]): void {
    this.log = log;
  }

  start(): void {
    // Once all bags are open `waves` is greater than `BAGS`, and without the cap there would be a
    // tab for a bag that doesn't exist. The latest bag is the one handed over as chosen.
    const last = Math.min(BAGS, legionData.corpsVo.waves);
    const waves = Array.from({ length: last }, (_, i) => ({
      type: i + 1,
      caption: format(Lang[101806], i + 1),
    }));
    this.tabs.show(waves, last);
  }

  welfareInfoShow(wave: number): void {
    const array = this.log.filter(({ waves }) => waves === wave);
    // A bag that nobody has guessed at yet shows the `empty` node over an empty list.
    this.empty.active = !array.length;
    this.list.show({ array });
  }
}
