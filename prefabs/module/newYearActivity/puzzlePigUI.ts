/*
 * Lays out a puzzle of nine cards in a three by three grid, with a gift box at the end of each
 * row, under each column and in the corner. Cards and boxes are named by position, so the order in
 * which they are added matters.
 */
import { puzzleBox } from '~/events/festival/PuzzlePigBox';
import { PIECE, puzzleCard } from '~/events/festival/PuzzlePigCard';
import PuzzlePigUI from '~/events/festival/PuzzlePigUI';
import { tabPage } from '~/events/hub/TabPage';
import { column, row } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * Side kept for a box beside or below the grid; the page's width is three cards, the gap and this.
 */
const BOX = 96;
/** Between the picture and the boxes beside and below it. */
const GAP = 16;
/**
 * As wide as a card, so that each lower box is centred under its column.
 */
const across = { w: PIECE.w, align: 'center' } as const;

/** Three cards, and the box for them at the end. */
const line = () =>
  row<PuzzlePigUI>(
    { h: PIECE.h, align: 'center' },
    puzzleCard('cards[]'),
    puzzleCard('cards[]'),
    puzzleCard('cards[]'),
    puzzleBox('gifts[]', { at: { left: 3 * PIECE.w + GAP, top: 16 } }),
  );

/**
 * The seven gifts[] come in the order rows, columns, corner: 0 to 2, 3 to 5 and 6. The corner box
 * is placed by coordinates and so repeats the gap that the row's padding gives the others.
 */
export default tabPage(
  PuzzlePigUI,
  {
    title: '节日拼图',
    text: Lang[101986],
    picture: 'banner/fortune',
    time: Lang[101985],
    help: true,
  },
  column(
    { w: 3 * PIECE.w + GAP + BOX, self: 'center' },
    line(),
    line(),
    line(),
    row(
      { h: BOX + 40, pad: [GAP, 0, 0, 0] },
      column(across, puzzleBox('gifts[]')),
      column(across, puzzleBox('gifts[]')),
      column(across, puzzleBox('gifts[]')),
      puzzleBox('gifts[]', { at: { left: 3 * PIECE.w + GAP, top: GAP } }),
    ),
  ),
);
