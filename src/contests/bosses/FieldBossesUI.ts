/*
 * Draws a list of bosses together with the turns left, and sells more turns. A subclass fills body
 * from its reply and finds the rows; draw then makes the entries and hands the panel itself to the
 * cells as fatherUI, through which they ask for fresh data. fieldBossPage builds the tree, whose
 * names must match the fields and methods of the class.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import type { FieldBossRow } from '~/data/rows';
import type { Node, Tree } from '~/engine';
import type { getCrossWildBossInfoBack } from '~/net/messages.generated';
import { button, column, gap, label, list, page, row, skin } from '~/ui/kit';
import { nothing } from '~/ui/kit/nothing';
import type tableView from '~/ui/list/tableView';
import type viewCell from '~/ui/list/viewCell';
import type { ListData } from '~/ui/list/viewCell';
import uicreator from '~/ui/uicreator';
import ModePanel from '../ModePanel';
import type TurnsLine from '../TurnsLine';
import { turnsLine } from '../TurnsLine';
import { type Listed, listOf } from './fieldBosses';

interface Cell extends viewCell {
  init(index: number, data: ListData<Listed> & { fatherUI: FieldBossesUI }): void;
}

/** Bosses in the open, and the turns for which they are challenged. */
export default abstract class FieldBossesUI extends ModePanel {
  turns!: TurnsLine;
  list!: tableView<Cell>;
  empty!: Node;
  abstract body: getCrossWildBossInfoBack;
  /** What its turns are to the panel that sells them. */
  protected abstract readonly buying: number;
  protected abstract readonly rules: string;

  protected abstract rowOf(id: number): FieldBossRow | undefined;
  protected abstract showTurns(): void;

  /**
   * Reads body without a check, so it must not run before the reply has been stored. Entries
   * depend on the player's level as it is at this moment.
   */
  draw(): void {
    const array = listOf(this.body.bossList, id => this.rowOf(id), gameRoleDataManager.roleVo.level);
    this.list.renew({ array, fatherUI: this });
    this.empty.active = !array.length;
    this.showTurns();
  }

  onBuy(): void {
    // Not told yet
    if (!this.body) return;
    // The purchase is added to whichever body is current when the callback runs: buying 2 raises
    // both counters by 2. The record is updated even if the panel has closed meanwhile; only the
    // label needs a valid panel.
    uicreator.showBuyCountUI(this.buying, this.body.buyTimes, count => {
      this.body.times += count;
      this.body.buyTimes += count;
      if (this.isValid) this.showTurns();
    });
  }

  playerdescBtn(): void {
    uicreator.showZhaoXiangPlayDescPanel(this.rules);
  }
}

interface Words {
  hours: string;
  /** Stands before the time until the next turn. */
  before?: string;
  none: string;
}

/** The tree of such a panel; `cell` is the prefab of a boss. */
export const fieldBossPage = (cell: string, { hours, before, none }: Words): Tree<FieldBossesUI> =>
  page<FieldBossesUI>(
    '',
    { underBar: true, ground: 'bg/wildboss_Bg/wildboss_BG' },
    skin(
      'panelInset',
      { h: 100, pad: [8, 16], gap: 4 },
      row(
        { h: 48, align: 'center' },
        turnsLine('turns', 'onBuy', { before }),
        gap(),
        button('', '规则', 'playerdescBtn', { look: 'Blue', w: 110, minW: 110, h: 52 }),
      ),
      label('', hours, { size: 20 }),
    ),
    column({ grow: 1 }, list('list', cell), nothing('empty', none)),
  );
