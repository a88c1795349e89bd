/*
 * Draws one row of the list of titles and keeps its remaining time running. The list calls init
 * with an index, which looks up when the player's title ends and from that decides between the
 * buttons for wearing and for getting. A held title also starts a countdown, which rewrites the
 * time and finally turns the row back into one that is not held. Presses are passed on to the
 * panel that owns the list.
 */
import { exact } from '~/data/attr/numbers';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import playerTitleData from '~/data/player/PlayerTitleData';
import type { PlayerTitleRow } from '~/data/rows';
import timeUtil from '~/data/timeUtil';
import type { Label, Node, Sprite } from '~/engine';
import { countDown } from '~/ui/kit/countDown';
import { timeLeft } from '~/ui/kit/TimeLine';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import uiUtils from '~/ui/uiUtils';
import Lang from '~/words/Lang';
import type designationUI from './designationUI';

/** A title: worn, held, or still to be won. */
export default class designationItem extends viewCell {
  picture!: Sprite;
  attrT!: Label;
  timeT!: Label;
  worn!: Node;
  wearBtn!: Node;
  getBtn!: Node;
  private row?: PlayerTitleRow;
  private fatherUI?: designationUI;
  private stop?: () => void;

  init(index: number, { array, fatherUI }: ListData<PlayerTitleRow> & { fatherUI: designationUI }): void {
    // A cell can be filled again with another title. Without this stop the earlier countdown would
    // go on writing its time here and later redraw the wrong row.
    this.stop?.();
    this.stop = undefined;
    const row = array[index];
    this.node.active = !!row;
    Object.assign(this, { row, fatherUI });
    if (!row) return;
    uiUtils.loadItemIcon(row.resUrl, this.picture);
    // The attribute is a fraction: 0.05 is shown as 5%.
    this.attrT.string = `${Lang[100673]}${exact(100 * row.attr)}%`;
    // A title that the player does not have gets the end time 0 and therefore counts as not held.
    const end = playerTitleData.PlayerTitleList.find(({ id }) => id === row.id)?.endTime ?? 0;
    this.draw(row, end > timeUtil.getCurTime());
    if (end > timeUtil.getCurTime()) this.count(row, end);
  }

  private draw({ id }: PlayerTitleRow, isHeld: boolean): void {
    const isWorn = isHeld && gameRoleDataManager.roleVo.playerTitle === id;
    this.worn.active = isWorn;
    this.wearBtn.active = isHeld && !isWorn;
    this.getBtn.active = !isHeld;
    if (!isHeld) this.timeT.string = Lang[105102];
  }

  private count(row: PlayerTitleRow, end: number): void {
    const over = () => {
      const role = gameRoleDataManager.roleVo;
      // Taken off only if it is still the one worn; a title put on since then stays.
      if (role.playerTitle === row.id) role.playerTitle = 0;
      this.draw(row, false);
    };
    const show = (left: number) => {
      // The text before the colon serves as the label, and the time left replaces what follows it.
      this.timeT.string = `${Lang[105102].split(':')[0]}:${timeLeft(left)}`;
    };
    this.stop = countDown(this, end, show, over);
  }

  wear(): void {
    if (this.row) this.fatherUI?.wear(this.row);
  }
  get(): void {
    this.fatherUI?.get();
  }
}
