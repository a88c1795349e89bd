import type { Tagged } from '~/data/bag/runeLists';
import { Picks } from '~/data/kit/picks';
import { Component, type Label, type Node, type Tree } from '~/engine';
import Lang from '~/words/Lang';
import gameContext from '../gameContext';
import type tableView from '../list/tableView';
import uicreator from '../uicreator';
import ColorType from '../uiUtils/ColorType';
import { button, column, flow, label, list } from './blocks';
import type { Owned } from './Chooser';
import type ExpItem from './ExpItem';
import { nothing } from './nothing';
import { CELL, CELLS } from './places';
import { modal } from './templates';

/** What the player is to choose from. `apartRune(list, true)` lays stacks out piece by piece. */
export interface Materials<Vo extends Owned = Owned> {
  need: number;
  list: readonly Tagged<Vo>[];
  /** Chosen before. */
  chosen?: readonly Tagged<Vo>[];
  /** It must be just as many: this is said while they are fewer. */
  short?: string;
}

/** Lets the player choose so many things to be used up. Whoever closes it without OK has chosen nothing. */
export default class MaterialChooser<Vo extends Owned = Owned> extends Component {
  count!: Label;
  pieces!: tableView<ExpItem>;
  empty!: Node;
  picks = new Picks<Vo>();
  private materials!: Materials<Vo>;
  private callback?: (chosen?: Tagged<Vo>[]) => void;
  private chosen?: Tagged<Vo>[];

  /** The callback gets what was chosen, or nothing, once the chooser has closed. */
  init(materials: Materials<Vo>, callback?: (chosen?: Tagged<Vo>[]) => void): void {
    Object.assign(this, { materials, callback });
  }

  start(): void {
    const { need, list: array, chosen = [] } = this.materials;
    const picks = new Picks<Vo>(() => this.tell(), need);
    this.picks = picks;
    picks.set(chosen);
    this.empty.active = !array.length;
    this.pieces.show({ array, picks: picks as unknown as Picks<Owned> });
  }

  private tell(): void {
    const { need } = this.materials;
    const { length } = this.picks.list;
    this.count.string = `(${length}/${need})`;
    this.count.node.color = length < need ? ColorType.TAVRIN_RED : ColorType.TAVRIN_GREEN;
  }

  sure(): void {
    const { need, short } = this.materials;
    const chosen = this.picks.list;
    if (short && chosen.length < need) uicreator.showToast(short);
    else {
      this.chosen = chosen;
      gameContext.closePanel(this.node);
    }
  }

  afterClose(): void {
    this.callback?.(this.chosen);
  }
}

/** Its tree: `class ChoseRunePanel extends MaterialChooser<RuneVo> {}`, `prefab(ChoseRunePanel, materialChooser())`. */
export const materialChooser = <Vo extends Owned>(title = '选择材料'): Tree<MaterialChooser<Vo>> =>
  modal<MaterialChooser>(
    title,
    { w: 608, h: 720, pad: [56, 24, 24, 24] },
    flow<MaterialChooser>(
      { h: 32, gap: 8, justify: 'center' },
      label('', Lang[101078], { size: 22 }),
      label('count', '', { size: 22 }),
    ),
    column<MaterialChooser>(
      { grow: 1 },
      list('pieces', 'module/equipment/runeLevelItem', { w: 5 * (CELL + CELLS), grow: 1 }),
      nothing('empty', Lang[101079]),
    ),
    button('', Lang[100140], 'sure', { w: 200, self: 'center' }),
  ) as unknown as Tree<MaterialChooser<Vo>>;
