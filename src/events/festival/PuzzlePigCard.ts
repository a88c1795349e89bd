/*
 * Draws one card that hides a piece of the picture behind its task. show compares the new status
 * with the last one and either sets the face at once or turns the card over and sets it on the
 * way. The page hands in tapped and turned, and so decides what a tap does and what waits for the
 * turn.
 */
import { Claim } from '~/data/kit/ladder';
import type { PuzzleActivityTaskRow } from '~/data/rows';
import { Component, type Label, type Name, type Node, prefab, type Sprite, type Tree } from '~/engine';
import type { TaskVo } from '~/net/messages.generated';
import { column, dot, label, skin, sprite, tapArea, use } from '~/ui/kit';
import { perLook } from '~/ui/kit/perLook';
import { turnOver } from '~/ui/motion/feel';
import { convertMoneyNum2Str } from '~/words/shortNumbers';

/** A piece of the picture; they lie side by side. */
export const PIECE = { w: 156, h: 148 };

/** A card of the puzzle: a task, and once that is claimed a piece of the picture. */
export default class PuzzlePigCard extends Component {
  picture!: Sprite;
  task!: Node;
  text!: Label;
  progress!: Label;
  ready!: Node;
  way!: Node;
  red!: Node;
  /** What a tap does. */
  tapped?: () => void;
  /** Runs when it has turned over. */
  turned?: () => void;
  /**
   * The status last drawn. It is undefined before the first show, so a card that was claimed
   * earlier appears open without turning.
   */
  private shown?: Claim;

  /** One that is claimed while the player looks turns over. */
  show(row: PuzzleActivityTaskRow, { status, curValue }: TaskVo): void {
    const state = status as Claim;
    // Ready to Taken turns the card; Taken to Taken, as in a later redraw, does not.
    const isTurned = this.shown !== undefined && this.shown !== Claim.Taken && state === Claim.Taken;
    // Noted before the turn starts, so another show in the meantime doesn't start a second turn.
    this.shown = state;
    this.text.string = row.describe;
    this.progress.string = `(${convertMoneyNum2Str(curValue)}/${convertMoneyNum2Str(row.finishNum)})`;
    // turned is looked up only when the turn ends, so the page may set it at any time before that.
    if (isTurned)
      turnOver(
        this.node,
        () => this.face(row, state),
        () => this.turned?.(),
        false,
      );
    else this.face(row, state);
  }

  private face({ num }: PuzzleActivityTaskRow, state: Claim): void {
    const isOpen = state === Claim.Taken;
    // The number of the row picks the piece: num 3 shows card3_3.
    this.picture.setFrame('newYear', isOpen ? `card3_${num}` : 'newYear_cardBG');
    this.task.active = !isOpen;
    // Count and way belong to an unfinished task, the ready text and the dot to a finished one.
    // The dot lies outside the task node, so hiding that node wouldn't hide it.
    this.progress.node.active = this.way.active = state === Claim.Below;
    this.ready.active = this.red.active = state === Claim.Ready;
  }

  tap(): void {
    this.tapped?.();
  }
}

/**
 * Stretches a child over the whole card. Picture and task both use it, so the task covers the
 * picture until it is hidden.
 */
const FULL = { at: { left: 0, right: 0, top: 0, bottom: 0 } };

const cardPrefab = perLook(() =>
  prefab(
    PuzzlePigCard,
    tapArea(
      '',
      'tap',
      { ...PIECE, pressed: 0.96 },
      sprite('picture', 'newYear:newYear_cardBG', FULL),
      column(
        { name: 'task', ...FULL, pad: [8, 12, 12, 12], gap: 2, align: 'center' },
        label('text', '', { size: 20, w: 132, h: 56, wrap: true, align: 'center' }),
        label('progress', '', { size: 20, align: 'center', quality: 5 }),
        label('@ready', '(点击激活)', {
          size: 22,
          quality: 2,
          align: 'center',
          at: { left: 0, right: 0, top: 92 },
        }),
        skin(
          'btnBlue',
          { name: 'way', w: 84, h: 38, at: { left: 36, bottom: 12 }, justify: 'center', align: 'center' },
          label('', '前往', { size: 20, style: 7 }),
        ),
      ),
      dot('red', { at: { top: 4, right: 4 } }),
    ),
  ),
);

export const puzzleCard = <C>(name: Name<C, PuzzlePigCard>): Tree<C> =>
  use<C, PuzzlePigCard>(name, () => cardPrefab({}));
