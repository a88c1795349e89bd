/*
 * Asks for the player's stakes on start, keeps those whose bout has a winner, and shows them or
 * the note that there are none.
 */
import { Component, type Node } from '~/engine';
import { act } from '~/ui/kit/act';
import type tableView from '~/ui/list/tableView';
import type PeakBattlePeakGuessLogItem from './PeakBattlePeakGuessLogItem';

/** The player's guesses on bouts that were decided. */
export default class PeakBattlePeakGuessLogUI extends Component {
  list!: tableView<PeakBattlePeakGuessLogItem>;
  empty!: Node;

  init(_: undefined, _bracket?: unknown): void {}

  start(): void {
    act(this, {
      send: ['getTopBattlefieldGuessRecord'],
      ok: ({ recordList }) => {
        // The window may have been closed before the answer came.
        if (!this.isValid) return;
        const array = recordList.filter(({ winUserId }) => winUserId);
        this.list.show({ array });
        this.empty.active = !array.length;
      },
    });
  }
}
