/*
 * Fills one cell of the list of paired legions, each label with server and name of one side. A row
 * is itself an array, and label `i` shows its legion `i`.
 */
import type { Label } from '~/engine';
import type { SimpleCorpsVo } from '~/net/messages.generated';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import { getServerInfoById } from '~/ui/uiUtils/texts';

/** Two legions and their servers. */
export default class PartitionListItem extends viewCell {
  labelNode: Label[] = [];

  init(index: number, { array }: ListData<SimpleCorpsVo[]>): void {
    const pair = array[index];
    this.node.active = !!pair;
    // Runs over the labels, not the legions, so a missing second legion or a whole missing row
    // clears the old text.
    this.labelNode.forEach((label, i) => {
      const legion = pair?.[i];
      label.string = legion ? `${getServerInfoById(legion.serverId).name}  ${legion.name}` : '';
    });
  }
}
