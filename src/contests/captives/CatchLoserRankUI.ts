/*
 * Asks for the ranking once at the start and hands the lines to the list in the order in which
 * they came; an answer without lines brings up `empty`.
 */
import { Component, type Node } from '~/engine';
import { act } from '~/ui/kit/act';
import type tableView from '~/ui/list/tableView';
import type CatchLoserRankItem from './CatchLoserRankItem';

/** The lords by their score of the season. */
export default class CatchLoserRankUI extends Component {
  list!: tableView<CatchLoserRankItem>;
  empty!: Node;

  start(): void {
    act(this, {
      send: ['getSlaveRankInfo'],
      ok: ({ rankInfo }) => {
        if (!this.isValid) return;
        this.list.show({ array: rankInfo });
        this.empty.active = !rankInfo.length;
      },
    });
  }
}
