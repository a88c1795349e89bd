import type { MineRow } from '~/data/rows';
import type { Node, Sprite } from '~/engine';
import gameContext from '~/ui/gameContext';
import type CrossMineUI from './CrossMineUI';
import MinePanel from './MinePanel';
import { digsElsewhere } from './standing';

/** A free mine, held by nobody but its guards. */
export default class CrossMineSureUI extends MinePanel {
  ore!: Sprite;
  /** That his own mine is lost with this one. */
  loses!: Node;
  protected readonly forHeld = false;

  init(row: MineRow, map?: CrossMineUI): void {
    Object.assign(this, { row, map });
  }

  protected draw(): void {
    this.ore.setPicture(`crossMine/ore_${this.row.type}`);
    this.loses.active = digsElsewhere(this.row.id);
  }

  fight(): void {
    this.attack(() => gameContext.closePanel(this.node));
  }
}
