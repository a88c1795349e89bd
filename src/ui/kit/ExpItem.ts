/*
 * Shows one entry of a list and lets a tap pick or unpick it. `init` binds the entry and the
 * list's `picks` into a closure, which `clicked` runs.
 */
import type { Tagged } from '~/data/bag/runeLists';
import type { Picks } from '~/data/kit/picks';
import type { Node } from '~/engine';
import viewCell, { type ListData } from '../list/viewCell';
import type { Owned } from './Chooser';
import { choiceFace } from './Chooser';
import type ItemFace from './ItemFace';

/** One piece that can be used up. What is picked is the list's business. */
export default class ExpItem extends viewCell {
  face!: ItemFace;
  selected!: Node;
  dot!: Node;
  private tapped = () => {};

  init(index: number, { array, picks }: ListData<Tagged<Owned>> & { picks: Picks<Owned> }): void {
    const piece = array[index];
    // Without a piece at this index there is no mark, and a tap picks nothing.
    this.face.show(piece && choiceFace(piece.vo));
    const mark = () => {
      this.selected.active = !!piece && picks.has(piece);
    };
    mark();
    this.tapped = () => {
      if (piece) picks.toggle(piece);
      // Read back from `picks`, so the mark shows what `toggle` left there.
      mark();
    };
  }

  clicked(): void {
    this.tapped();
  }
}
