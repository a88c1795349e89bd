import { canImprove, type Place, type Sockets } from '~/data/kit/socket';
import modelData from '~/data/modelData';
import {
  Component,
  type Label,
  type Method,
  type Name,
  type Node,
  type Options,
  prefab,
  type Tree,
} from '~/engine';
import Lang from '~/words/Lang';
import { column, dot, label, skin, sprite, use } from './blocks';
import { caller } from './blocks/binding';
import { CAPTION, itemFace } from './faces';
import type ItemFace from './ItemFace';
import type { Thing } from './ItemFace';
import { perLook } from './perLook';
import { CELL } from './places';
import { ownedThing } from './things';

/** A place that something can be put into. Without a lock and a thing it is empty and shows a plus. */
export interface SlotShown {
  /** What opens it, in a few words: "30级". A second line stands below a named slot. */
  locked?: string;
  thing?: Thing;
  chosen?: boolean;
  /** Something better is at hand. */
  dot?: boolean;
  /** Nothing can be put in: no plus. */
  closed?: boolean;
  /** A place for equipment, 1 to 6: an empty one shows what belongs there. */
  gear?: number;
}

/** A place for a hero, a piece of gear, a gem: locked, empty or filled. */
export default class SlotCell extends Component {
  face!: ItemFace;
  plus!: Node;
  lock!: Node;
  opens!: Label;
  chosen!: Node;
  dot!: Node;
  taps: (() => void)[] = [];
  state: SlotShown = {};

  onLoad(): void {
    this.face.tapped = () => {
      for (const call of this.taps) call();
    };
  }

  show(state: SlotShown): void {
    const { locked, thing, chosen, dot, closed, gear } = state;
    this.state = state;
    const isLocked = locked !== undefined;
    this.face.show(isLocked ? undefined : thing);
    if (gear && !thing) this.face.ground.setFrame('newGeneralAtlas', `icon_equip_${gear}`);
    this.lock.active = isLocked;
    const [opens = '', more = ''] = (locked ?? '').split('\n');
    this.opens.string = opens;
    if (more && this.face.caption) this.face.caption.string = more;
    this.plus.active = !isLocked && !thing && !closed && !gear;
    this.dot.active = !isLocked && !!dot;
    this.choose(!!chosen);
  }

  choose(on = true): void {
    this.chosen.active = on;
  }
}

interface Look {
  /** Side of the square. */
  size?: number;
  /** The thing's name stands below. */
  named?: boolean;
}

const slotPrefab = perLook(({ size = CELL, named }: Look) => {
  const middle = (side: number) => ({ left: (size - side) / 2, top: (size - side) / 2 });
  const round = Math.round(size * 1.115);
  return prefab(
    SlotCell,
    column(
      { w: size, h: size + (named ? CAPTION : 0) },
      itemFace('face', { size, named }),
      sprite('@plus', 'ui:btnPlus', { hidden: true, at: middle(36) }),
      sprite('@lock', 'ui:lock', { hidden: true, at: { left: (size - 44) / 2, top: size * 0.17 } }),
      label('opens', '', {
        size: 18,
        w: size - 8,
        h: 26,
        fit: true,
        align: 'center',
        at: { left: 4, top: size - 32 },
      }),
      skin('selected', { name: 'chosen', hidden: true, w: round, h: round, at: middle(round) }),
      dot('dot'),
    ),
  );
});

/**
 * A place to fill: `this.slot.show({ thing })`, `{ locked: '30级' }`, `{}` for an empty one. A tap calls the
 * component's method with the slot and `arg`.
 */
export function slotCell<C>(
  name: Name<C, SlotCell>,
  on: Method<C> | '',
  { size, named, arg, ...box }: Options & Look & { arg?: number } = {},
): Tree<C> {
  return use<C, SlotCell>(
    name,
    () => slotPrefab({ size, named }),
    box,
    (slot, owner) => {
      slot.taps = caller(owner, on).map(call => () => call(slot, arg));
    },
  );
}

/** What a slot shows of a system of sockets; a locked one names the title that opens it. */
export function socketSlot<Piece extends Parameters<typeof ownedThing>[0]>(
  sockets: Sockets<Piece>,
  place: Place,
): SlotShown {
  if (!sockets.isOpen(place)) {
    const opens = modelData.getTitlesById(sockets.title?.(place) ?? 0);
    return { locked: opens?.name ?? Lang[105265] };
  }
  const worn = sockets.worn(place);
  return { thing: worn && ownedThing(worn), dot: canImprove(sockets, place) };
}
