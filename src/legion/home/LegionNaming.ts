import platformHelper from '~/channels/platformHelper';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import ItemXmlId from '~/data/ItemXmlId';
import { readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import { Component, type EditBox, type Label, type Node } from '~/engine';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import ColorType from '~/ui/uiUtils/ColorType';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type LegionFlag from '../LegionFlag';

/** What a legion will be known by, and what that costs. */
export interface Named {
  name: string;
  icon: number;
  iconTitle: string;
  cost: number;
}

/** Asks for the name of a legion and for the sign on its flag. Whoever opened it does the rest. */
export default abstract class LegionNaming extends Component {
  flag!: LegionFlag;
  nameEdit!: EditBox;
  signEdit!: EditBox;
  price!: Label;
  /** Marks the chosen colour, where there is a choice. */
  marks: Node[] = [];
  icon = 0;
  private done?: (named: Named) => void;

  /** The row of `Configs` with the price, and how the panel tells it. */
  protected abstract readonly config: number;
  protected abstract readonly says: string;
  /** The sign before anything is written. */
  protected sign = '';

  init(done?: (named: Named) => void): void {
    this.done = done;
  }

  start(): void {
    this.price.string = format(this.says, this.cost);
    this.price.node.color = this.isShort ? ColorType.TAVRIN_RED : ColorType.TAVRIN_WHITE;
    this.draw();
  }

  private get cost(): number {
    return readItems(modelData.getConfigById(this.config)?.value)[0]?.num ?? 0;
  }
  private get isShort(): boolean {
    return gameRoleDataManager.roleVo.gold < this.cost;
  }

  private draw(): void {
    this.flag.show({ icon: this.icon, iconTitle: this.signEdit.string || this.sign });
    this.marks.forEach((mark, i) => {
      mark.active = i === this.icon;
    });
  }

  editBoxChange(): void {
    this.draw();
  }
  editingDidEnded(): void {
    platformHelper.inputMsg();
  }
  touchEvent(_touch: unknown, icon: number): void {
    this.icon = icon;
    this.draw();
  }

  sureBtn(): void {
    const [name, iconTitle] = [this.nameEdit.string.trim(), this.signEdit.string.trim()];
    if (!name || !iconTitle) uicreator.showToast(Lang[101689]);
    else if (this.isShort)
      uicreator.showInsufficientPanel(ItemXmlId.GOLD, () => {
        if (this.isValid) gameContext.closePanel(this.node);
      });
    else {
      const { icon, cost, done } = this;
      gameContext.closePanel(this.node);
      done?.({ name, icon, iconTitle, cost });
    }
  }
}
