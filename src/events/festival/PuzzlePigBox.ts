/*
 * Draws one reward box: the first thing of its award, a line of text and a dot. The status of the
 * task decides how all of them look, while what a tap does is left to the page that calls show.
 * puzzleBox places such a box in a page under a given name.
 */
import { Claim } from '~/data/kit/ladder';
import type { PuzzleActivityTaskRow } from '~/data/rows';
import { Component, type Label, type Name, type Node, type Options, prefab, type Tree } from '~/engine';
import type { TaskVo } from '~/net/messages.generated';
import { column, dot, label, use } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';
import type ItemFace from '~/ui/kit/ItemFace';
import { perLook } from '~/ui/kit/perLook';
import { thingsOf } from '~/ui/kit/things';
import { shake } from '~/ui/motion/feel';
import ColorType from '~/ui/uiUtils/ColorType';
import Lang from '~/words/Lang';

/**
 * The column adds room for the text below: 96 wide and 114 high in all.
 */
const SIDE = 84;

/** What a row or a column of the puzzle brings: it waits where the line ends. */
export default class PuzzlePigBox extends Component {
  gift!: ItemFace;
  state!: Label;
  red!: Node;

  show({ award, finishNum }: PuzzleActivityTaskRow, { status, curValue }: TaskVo, tapped: () => void): void {
    const [thing] = thingsOf(award);
    const isTaken = status === Claim.Taken;
    const isReady = status === Claim.Ready;
    // An award without things passes undefined on. Otherwise a copy is greyed, so the thing itself
    // stays as it was.
    this.gift.show(thing && { ...thing, grey: isTaken });
    this.gift.tapped = tapped;
    // Only an unfinished line shows its count, such as 1/3.
    this.state.string = isReady ? Lang[101627] : isTaken ? Lang[100243] : `${curValue}/${finishNum}`;
    this.state.node.color = isReady || isTaken ? ColorType.TAVRIN_GREEN : ColorType.TAVRIN_WHITE;
    this.red.active = isReady;
    // Also called with false, because the same box goes from ready to taken.
    shake(this.gift.node, isReady);
  }
}

const boxPrefab = perLook(() =>
  prefab(
    PuzzlePigBox,
    column(
      { w: SIDE + 12, h: SIDE + 30, align: 'center', gap: 4 },
      itemFace('gift', { size: SIDE }),
      label('state', '', { size: 18, w: SIDE + 12, h: 24, align: 'center', fit: true }),
      dot('red', { at: { top: -4, right: 0 } }),
    ),
  ),
);

export const puzzleBox = <C>(name: Name<C, PuzzlePigBox>, box: Options = {}): Tree<C> =>
  use<C, PuzzlePigBox>(name, () => boxPrefab({}), box);
