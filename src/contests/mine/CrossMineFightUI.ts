/*
 * Draws a held mine and lets the player fight for it or join it. `MinePanel.refresh` calls `draw`
 * while somebody holds the mine, and `draw` takes the state from the store, not from what `init`
 * was given. After a battle, `fight` puts the returned mine into the store first and then
 * refreshes, which may hand over to the panel for free mines.
 */
import type { MineRow } from '~/data/rows';
import wildBossData from '~/data/stores/WildBossData';
import type { Label, Node, Sprite } from '~/engine';
import type { MineInfoVO } from '~/net/messages.generated';
import uiUtils from '~/ui/uiUtils';
import { format } from '~/words/format';
import type CrossMineUI from './CrossMineUI';
import MinePanel from './MinePanel';
import type MinerPlace from './MinerPlace';
import { oreNames, perMinute, roomIn } from './rules';
import { attempt, Holder, holderOf, mineOf } from './standing';

/** A mine that is held: who digs there, and the way to join or to rob them. */
export default class CrossMineFightUI extends MinePanel {
  title!: Label;
  ore!: Sprite;
  server!: Label;
  yields!: Label;
  miners: MinerPlace[] = [];
  follows!: Label;
  fightButton!: Node;
  caption!: Label;
  joined!: Node;
  protected readonly forHeld = true;

  init(row: MineRow, _mine?: MineInfoVO, map?: CrossMineUI): void {
    Object.assign(this, { row, map });
  }

  protected draw(): void {
    const { row } = this;
    const mine = mineOf(row.id)!;
    this.title.string = oreNames[row.type] ?? '';
    this.ore.setPicture(`crossMine/ore_${row.type}`);
    this.server.string = uiUtils.getServerInfoById(mine.occupyServerId).name;
    // `lineAdd` counts hundredths of a percent: 1000 is shown as +10%, and 0 leaves the text out.
    const bonus = mine.lineAdd ? `  连接加成+${mine.lineAdd / 100}%` : '';
    this.yields.string = format('每分钟%s积分%s', perMinute[row.type], bonus);
    const room = roomIn(row.type);
    this.miners.forEach((place, i) => {
      // A crystal has one place, in the middle
      const at = room > 1 ? i : i - 1;
      // With room for one, the second place gets index 0 and the others -1 and 1, so both of those
      // are hidden.
      place.node.active = at >= 0 && at < room;
      if (place.node.active) place.show(mine.occupyInfo[at]);
    });
    const { button, follows } = attempt(row, mine);
    this.follows.string = follows;
    this.fightButton.active = !!button;
    this.caption.string = button ?? '';
    this.joined.active = holderOf(mine) === Holder.Own;
  }

  fight(): void {
    this.attack(mine => {
      const { mineList = [] } = wildBossData.mineData;
      // The list is replaced with a copy in which this one mine is exchanged. Without a returned
      // mine the store stays as it is.
      if (mine)
        wildBossData.mineData.mineList = mineList.map(one => (one.mineId === mine.mineId ? mine : one));
      this.refresh();
    });
  }
}
