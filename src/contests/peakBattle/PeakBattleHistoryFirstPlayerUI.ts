/*
 * Keeps the champions given to `init` and hands them to the list in `start`. `init` has to come
 * first, or the list shows the empty array.
 */
import { Component } from '~/engine';
import type { TopBattlefieldTopVo } from '~/net/messages.generated';
import type tableView from '~/ui/list/tableView';
import type PeakBattleHistoryFirstPlayerItem from './PeakBattleHistoryFirstPlayerItem';

/** The champions of earlier seasons. */
export default class PeakBattleHistoryFirstPlayerUI extends Component {
  list!: tableView<PeakBattleHistoryFirstPlayerItem>;
  private tops: readonly TopBattlefieldTopVo[] = [];

  init(tops: readonly TopBattlefieldTopVo[], _hub?: unknown): void {
    this.tops = tops;
  }

  start(): void {
    this.list.show({ array: this.tops });
  }
}
