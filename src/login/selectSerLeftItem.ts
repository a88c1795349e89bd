/*
 * Shows one row of the group list and sends a tap on it back to the panel by its index. Which row
 * is chosen is kept in the panel's selectItem, not here, so a row's look is right as of its last
 * init.
 */
import type { ServerInfo } from '~/data/gameRoleDataManager';
import type { Label, Node } from '~/engine';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import ColorType from '~/ui/uiUtils/ColorType';
import Lang from '~/words/Lang';
import type newSelectSerUI from './newSelectSerUI';
import { groupName } from './serverGroups';

interface Groups extends ListData<ServerInfo[] | undefined> {
  fatherUI: newSelectSerUI;
}

/** A group of servers; the first row is the recommendation. */
export default class selectSerLeftItem extends viewCell {
  nameT!: Label;
  highlight!: Node;
  index = 0;
  private fatherUI!: newSelectSerUI;

  init(index: number, { array, fatherUI }: Groups): void {
    this.index = index;
    this.fatherUI = fatherUI;
    const group = array[index];
    const isChosen = fatherUI.selectItem === index;
    // Row 0 holds undefined instead of a group and gets a fixed text.
    this.nameT.string = group ? groupName(group) : Lang[100163];
    this.nameT.node.color = isChosen ? ColorType.TAVRIN_WHITE : ColorType.TAVRIN_GRAY;
    this.highlight.active = isChosen;
  }

  clicked(): void {
    this.fatherUI.selectGroup(this.index);
  }
}
