/*
 * Shows one place for a spare thing and lets the player fill or empty it. A tap on the slot asks
 * `offers` for the current list and hands it to the chooser for the cell's `kind`; the chosen id,
 * or 0 from the cross, goes out through `changed`. The cell keeps no id itself: its owner sets
 * `kind`, `offers` and `changed`, and calls `show` to draw what lies there.
 */
import type { Breakable, BreakableKind } from '~/data/breakUp';
import type DragonBallVo from '~/data/vo/DragonBallVo';
import type EquipVo from '~/data/vo/EquipVo';
import type HeroVo from '~/data/vo/HeroVo';
import type MagicWeaponVo from '~/data/vo/MagicWeaponVo';
import type RelicVo from '~/data/vo/RelicVo';
import type RuneVo from '~/data/vo/RuneVo';
import { Component, type Node, prefab } from '~/engine';
import { column, iconButton } from '~/ui/kit';
import type SlotCell from '~/ui/kit/SlotCell';
import { slotCell } from '~/ui/kit/SlotCell';
import { ownedThing } from '~/ui/kit/things';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';

export type Spare = Breakable[BreakableKind];
type Picked = (id: number) => void;

/** What is said when nothing of a kind is left to choose, and how the player is asked. */
const asks: {
  /**
   * `never` lets choosers for different kinds of things share one table. The cast in `choiceBtn`
   * hides a mismatch, so `offers` must return things of the cell's `kind`.
   */
  readonly [Kind in BreakableKind]: readonly [none: string, ask: (list: never, picked: Picked) => void];
} = {
  3: [
    Lang[100783],
    (list: readonly EquipVo[], picked) =>
      uicreator.createChoiceGeneral(5, undefined, picked, undefined, undefined, list),
  ],
  4: [
    Lang[100782],
    (list: readonly HeroVo[], picked) =>
      uicreator.createChoiceGeneral(7, undefined, picked, undefined, undefined, list),
  ],
  5: [Lang[101291], (list: readonly RuneVo[], picked) => uicreator.createChoiceGeneral(17, list, picked)],
  9: [Lang[103138], (list: readonly RelicVo[], picked) => uicreator.createChoiceGeneral(29, list, picked)],
  12: [
    Lang[104218],
    (list: readonly DragonBallVo[], picked) =>
      uicreator.shoChoiceDragonBall(-2, -2, { newDragonBallChooseList: list }, (id, _, close) => {
        // Unlike the other choosers, this one hands over a function to close it, called once the
        // id has been passed on.
        picked(id);
        close();
      }),
  ],
  13: [
    Lang[104219],
    (list: readonly MagicWeaponVo[], picked) =>
      uicreator.choiceMagicWeapon(undefined, undefined, undefined, list, picked, true),
  ],
};

/** A place for something spare. The cross takes it out again. */
export default class CompoundItem extends Component {
  slot!: SlotCell;
  cross!: Node;
  kind: BreakableKind = 4;
  /** What can be put in now, piece by piece. */
  offers: () => readonly Spare[] = () => [];
  /** Told the id that is put in, or 0. */
  changed: Picked = () => {};

  show(thing?: Spare): void {
    // Its corner is the cross's
    this.slot.show({ thing: thing && { ...ownedThing(thing), mark: undefined } });
    this.cross.active = !!thing;
  }

  choiceBtn(): void {
    const [none, ask] = asks[this.kind];
    const list = this.offers();
    // The answer may come after the cell has been destroyed, so `isValid` is read at that moment
    // and not when the chooser opens.
    if (list.length) ask(list as never, id => this.isValid && this.changed(id));
    else uicreator.showToast(none);
  }

  closeBtn(): void {
    this.changed(0);
  }
}

/**
 * Side of the square cell. `Places` centres its cells by the same number.
 */
export const PLACE = 92;

export const sparePlace = prefab(
  CompoundItem,
  column(
    { w: PLACE, h: PLACE },
    slotCell('slot', 'choiceBtn', { size: PLACE }),
    iconButton('@cross', 'ui:btnClose', 'closeBtn', {
      w: 34,
      h: 34,
      hidden: true,
      at: { right: -12, top: -12 },
    }),
  ),
);
