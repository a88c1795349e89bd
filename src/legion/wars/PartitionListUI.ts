/*
 * Lists the legions of the cross-server war in rows of two, drawn at once from what is stored and
 * again when the request calls back.
 */
import legionData from '~/data/stores/legionData';
import { Component, type Node } from '~/engine';
import type { SimpleCorpsVo } from '~/net/messages.generated';
import type tableView from '~/ui/list/tableView';
import type PartitionListItem from './PartitionListItem';

interface Opener {
  readonly isValid: boolean;
  initList?(): void;
}

/** The legions that fight between the servers, two to a row. */
export default class PartitionListUI extends Component {
  tableView!: tableView<PartitionListItem>;
  empty!: Node;
  private hub?: Opener;

  init(hub?: Opener): void {
    this.hub = hub;
  }
  start(): void {
    // The answer may come after the panel has closed, so isValid is checked before any node is
    // touched.
    const draw = () => this.isValid && this.draw();
    draw();
    // They are chosen anew each week
    legionData.getCrossCorpsBattleInfo(draw);
  }
  private draw(): void {
    const { joinCorpsVoList: legions } = legionData.crossCorpsBattleInfo;
    const array: SimpleCorpsVo[][] = [];
    // An odd count ends in a row of one: 5 legions give rows of 2, 2 and 1.
    for (let i = 0; i < legions.length; i += 2) array.push(legions.slice(i, i + 2));
    this.tableView.renew({ array });
    this.empty.active = !array.length;
  }
  afterClose(): void {
    if (this.hub?.isValid) this.hub.initList?.();
  }
}
