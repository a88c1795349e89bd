/*
 * Draws one stage of the map: its number in words, and a frame that tells whether the player has
 * come so far, which the caller decides.
 */
import type { EliteDungeonRow } from '~/data/rows';
import { Component, type Label, type Sprite } from '~/engine';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

/** A stage on the map of the elite dungeon. */
export default class EliteCityItem extends Component {
  mark!: Sprite;
  stage!: Label;

  show({ id }: EliteDungeonRow, isReached: boolean): void {
    this.mark.setFrame('tavrin_newWorld', isReached ? 'priority1' : 'lock1');
    this.stage.string = format(Lang[100874], id);
  }
}
