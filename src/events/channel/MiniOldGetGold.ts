import platformHelper from '~/channels/platformHelper';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { Component, type Label } from '~/engine';
import type ItemFace from '~/ui/kit/ItemFace';
import Lang from '~/words/Lang';

/** What the code is drawn as. */
const LETTER = 20_133;

/** The account's code and the players' group, for who can't pay and asks for help there. */
export default class MiniOldGetGold extends Component {
  item!: ItemFace;
  code!: Label;
  group!: Label;

  start(): void {
    const { bindCode } = gameRoleDataManager.roleVo;
    if (!bindCode) {
      this.node.destroy();
      return;
    }
    this.item.show({ id: LETTER });
    this.code.string = bindCode;
    this.group.string = globalThis.gameHost?.settings?.group ?? '';
  }

  copyGroup(): void {
    platformHelper.setClipboardData(this.group.string, Lang[100260]);
  }
  copyCode(): void {
    platformHelper.setClipboardData(this.code.string, Lang[100261]);
  }
}
