import type { MineRow } from '~/data/rows';
import wildBossData from '~/data/stores/WildBossData';
import { Component } from '~/engine';
import type { mineFightBack } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import { playBattle } from '~/ui/kit/playBattle';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { buyTurns } from '../returningTurns';
import type TurnsLine from '../TurnsLine';
import type CrossMineUI from './CrossMineUI';
import { isHeld, mineOf, mineReturns, mineTurns } from './standing';

const BUYING = 13;

/** A mine of the map, free or held: what attacks on both have in common. */
export default abstract class MinePanel extends Component {
  turns!: TurnsLine;
  protected row!: MineRow;
  protected map?: CrossMineUI;
  /** It shows mines that somebody holds. */
  protected abstract readonly forHeld: boolean;
  protected abstract draw(): void;

  start(): void {
    this.map?.watch(this);
    this.refresh();
    // Others may have come since the map was told
    this.map?.refreshMsg();
  }

  /** The map was told anew. A mine that was taken, or became free, is shown by the other panel. */
  refresh(): void {
    if (isHeld(mineOf(this.row.id)) === this.forHeld) {
      this.drawTurns();
      this.draw();
    } else if (!gameContext.mainCity?.isFighting) {
      gameContext.closePanel(this.node);
      this.map?.openMine(this.row);
    }
  }

  private drawTurns(): void {
    const { count, most, left } = mineTurns();
    this.turns.show(format(Lang[100812], count, most), left, () => this.drawTurns());
  }

  buy(): void {
    uicreator.showBuyCountUI(BUYING, wildBossData.mineData.buyTimes ?? 0, num => {
      buyTurns(wildBossData.mineData, mineReturns, num);
      if (this.isValid) this.drawTurns();
    });
  }

  protected attack(ended: (mine: mineFightBack['mineInfo']) => void): void {
    playBattle(this, {
      check: () => (mineTurns().count > 0 ? undefined : Lang[100392]),
      send: ['mineFight', { mineId: this.row.id }],
      toasts: { [-2]: Lang[100814], [-100]: Lang[100923], other: Lang[104142] },
      failed: () => this.map?.refreshMsg(),
      ended: ({ mineInfo }) => {
        if (this.isValid) ended(mineInfo);
        this.map?.refreshMsg();
      },
    });
  }

  afterClose(): void {
    this.map?.refreshMsg();
  }
}
