/*
 * Draws one mine of the map and passes a touch on to `CrossMineUI.openMine`. The map calls `show`
 * for each spot whenever it draws, with the row of the model data and the mine as the server told
 * it, either of which may be missing.
 */
import type { MineRow } from '~/data/rows';
import { Component, type Label, type Node, type Sprite } from '~/engine';
import type { MineInfoVO } from '~/net/messages.generated';
import uiUtils from '~/ui/uiUtils';
import ColorType from '~/ui/uiUtils/ColorType';
import type CrossMineUI from './CrossMineUI';
import { oreNames, roomIn } from './rules';
import { Holder, holderOf } from './standing';

const colors = {
  [Holder.Nobody]: ColorType.TAVRIN_WHITE,
  [Holder.Own]: ColorType.TAVRIN_GREEN,
  [Holder.Mates]: ColorType.TAVRIN_WHITE,
  [Holder.Others]: ColorType.TAVRIN_RED,
};

/** A mine on the map. */
export default class MineSpot extends Component {
  ore!: Sprite;
  ore_name!: Label;
  /** Who holds it, with a shield before the own server's mines and swords before all others. */
  plate!: Node;
  holder!: Label;
  room!: Label;
  mark!: Sprite;
  private row?: MineRow;
  private map?: CrossMineUI;

  show(map: CrossMineUI, row: MineRow | undefined, mine: MineInfoVO | undefined): void {
    Object.assign(this, { map, row });
    this.node.active = !!row;
    // The missing row was stored as well, so `enter` does nothing on a hidden spot.
    if (!row) return;
    const holder = holderOf(mine);
    this.ore.setPicture(`crossMine/ore_${row.type}`);
    this.ore_name.string = oreNames[row.type] ?? '';
    this.plate.active = this.mark.node.active = holder !== Holder.Nobody;
    if (!mine || !holder) return;
    // One miner lends his name to the plate; the others appear just in the count, such as 2/3.
    const [first] = mine.occupyInfo;
    const server = uiUtils.getServerInfoById(mine.occupyServerId).name;
    this.holder.string = `${server}\n${first?.playerVo?.name ?? ''}`;
    this.holder.node.color = colors[holder];
    this.room.string = `${mine.occupyInfo.length}/${roomIn(row.type)}`;
    // The player's own mine and those of his mates share the shield, and the green of the name
    // sets his own apart.
    this.mark.setPicture(holder === Holder.Others ? 'sign/fight' : 'sign/shield');
  }

  enter(): void {
    if (this.row) this.map?.openMine(this.row);
  }
}
