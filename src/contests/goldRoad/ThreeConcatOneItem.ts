/*
 * Shows one attempt on the player's ship: the attacker's name and whether the ship was held.
 */
import type { Label } from '~/engine';
import type { GoldenRoadFightLogVo } from '~/net/messages.generated';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import { getLabelColor } from '~/ui/uiUtils/labels';
import Lang from '~/words/Lang';

/** A plunder of the own ship. */
export default class ThreeConcatOneItem extends viewCell {
  T_name!: Label;
  T_result!: Label;

  init(index: number, { array }: ListData<GoldenRoadFightLogVo>): void {
    const fight = array[index];
    this.node.active = !!fight;
    if (!fight) return;
    // Only 0 counts as held; every other result gets the second text and colour, including one
    // that has since been avenged.
    const isHeld = fight.fightResult === 0;
    this.T_name.string = fight.enemyName;
    this.T_result.string = Lang[isHeld ? 101492 : 101502];
    getLabelColor(this.T_result, isHeld ? 2 : 7);
  }
}
