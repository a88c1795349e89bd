import type MagicWeaponVo from '~/data/vo/MagicWeaponVo';
import { Component, type Label, type Node } from '~/engine';
import type ThingPane from '~/ui/kit/ThingPane';
import { ownedThing } from '~/ui/kit/things';
import type tableView from '~/ui/list/tableView';
import type MagicWeaponWashItem from './MagicWeaponWashItem';
import { nameOf, placesOf, tellSkill, weaponLines } from './weapons';

/** All about a magic weapon, also one that nobody has yet: only to look at. */
export default class MagicWeaponInfo extends Component {
  pane!: ThingPane;
  skill!: Label;
  serves!: Node;
  places!: tableView<MagicWeaponWashItem>;

  /** The second argument tells one of the player's from one that is only shown. */
  init(weapon: MagicWeaponVo, _isMagic?: boolean): void {
    this.pane.show(ownedThing(weapon), { name: nameOf(weapon), lines: weaponLines(weapon) });
    tellSkill(this, weapon);
    this.places.show({ array: placesOf(weapon) });
  }
}
