import type { BreakableKind } from '~/data/breakUp';
import { Component, type Name, type Options, prefab, type Sprite, type Tree } from '~/engine';
import { column, sprite, use } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';
import type ItemFace from '~/ui/kit/ItemFace';
import type CompoundItem from './CompoundItem';
import { PLACE, type Spare, sparePlace } from './CompoundItem';
import { lookUp, without } from './oneKey';
import { LOWERED, RING, ringOf } from './ring';

export interface Filling {
  kind: BreakableKind;
  places: 3 | 5;
  /** All that may lie beside what is there, piece by piece, with what is there. */
  fits(there?: Spare): readonly Spare[];
  /** Draws what follows from the things in the places. */
  drawn(things: readonly Spare[]): void;
}

/** Places for spare things round what becomes of them. */
export default class Places extends Component {
  ground!: Sprite;
  cells: CompoundItem[] = [];
  /** What becomes of them: the owner fills it. */
  outcome!: ItemFace;
  /** What lies in each place, 0 for nothing. */
  ids: readonly number[] = [];
  private filling?: Filling;

  /** Empties all places, for things of a kind. */
  show(filling: Filling): void {
    const { ground, cells, node } = this;
    this.filling = filling;
    const ring = ringOf(filling.places);
    ground.setPicture(`bg/component/component_middle_bg${filling.places === 3 ? 3 : 2}`);
    for (const [place, cell] of cells.entries()) {
      const [right, up] = ring[place] ?? [0, 0];
      cell.node.active = place < ring.length;
      cell.node.setPosition(node.left + RING.width / 2 + right, node.bottom + RING.height / 2 - LOWERED + up);
      cell.kind = filling.kind;
      cell.offers = () => without(filling.fits(this.things[0]), this.ids);
      cell.changed = id => this.fill(this.ids.map((old, at) => (at === place ? id : old)));
    }
    this.fill(ring.map(() => 0));
  }

  fill(ids: readonly number[]): void {
    this.ids = ids;
    this.draw();
  }

  get things(): Spare[] {
    return this.look().filter(thing => !!thing);
  }
  private look(): (Spare | undefined)[] {
    return this.filling ? lookUp(this.ids, this.filling.fits()) : [];
  }

  /** Looks everything up anew. */
  draw(): void {
    const things = this.look();
    this.ids = things.map(thing => thing?.id ?? 0);
    things.forEach((thing, place) => void this.cells[place]!.show(thing));
    this.filling?.drawn(this.things);
  }
}

const middle = (size: number, lowered = LOWERED) => ({
  left: (RING.width - size) / 2,
  top: (RING.height - size) / 2 + lowered,
});

const placesPrefab = prefab(
  Places,
  column(
    { w: RING.width, h: RING.height },
    sprite('ground', '', { w: RING.width, h: RING.height, at: { left: 0, top: 0 } }),
    itemFace('outcome', { size: 96, at: middle(96) }),
    ...Array.from({ length: 5 }, () =>
      use<Places, CompoundItem>('cells[]', () => sparePlace, { at: middle(PLACE) }),
    ),
  ),
);

export const places = <C>(name: Name<C, Places>, box: Options = {}): Tree<C> =>
  use<C, Places>(name, () => placesPrefab, box);
