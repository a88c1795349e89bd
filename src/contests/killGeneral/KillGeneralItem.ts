/*
 * Draws one floor of the tower and leads from the next layer to its challenge. What a floor shows
 * follows from its number against the layer reached, which is read from the panel at each init.
 */
import { type Digits, forever, type Node, type Sprite, scaleTo, sequence } from '~/engine';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import uicreator from '~/ui/uicreator';
import type KillGeneral from './KillGeneral';
import type { Floor } from './KillGeneral';

/** A floor of a tower of generals. */
export default class KillGeneralItem extends viewCell {
  picture!: Sprite;
  /** All that stands on a layer, which the roof lacks. */
  inside!: Node;
  layer!: Digits;
  power!: Digits;
  beaten!: Node;
  locked!: Node;
  challengeButton!: Node;
  private floor?: Floor;
  private panel?: KillGeneral;

  onLoad(): void {
    this.challengeButton.runAction(forever(sequence(scaleTo(0.8, 1), scaleTo(0.8, 0.9))));
  }

  init(index: number, { array, fatherUI }: ListData<Floor> & { fatherUI: KillGeneral }): void {
    const floor = array[index];
    this.node.active = !!floor;
    // Set even without a floor, so that a cell used again doesn't hold on to its former one.
    Object.assign(this, { floor, panel: fatherUI });
    if (!floor) return;
    const { row, number } = floor;
    // The roof takes picture 0, the ground floor 2, and the layers between them 1.
    this.picture.setPicture(`bg/killGeneralbg/killgeneral_${row ? (number === 1 ? 2 : 1) : 0}`);
    this.inside.active = !!row;
    if (!row) return;
    // With layer 2 reached, floors 1 and 2 are beaten, 3 has the button, and those from 4 up are
    // locked.
    const next = (fatherUI.info.layer ?? 0) + 1;
    this.layer.text = `d${row.layer}c`;
    this.power.text = `-${row.showPower}`;
    this.beaten.active = number < next;
    this.locked.active = number > next;
    this.challengeButton.active = number === next;
  }

  challenge(): void {
    const { floor, panel } = this;
    if (floor?.row && panel) uicreator.showKillGeneralChallenge(panel, floor.row);
  }
}
