/*
 * Checks the moves, the reach and the drawn ways of the idle road on small boards written as text.
 * read turns a drawing into a board with its people, decide picks the steps and the foe, and draw
 * puts them back into the same drawing, so that a case compares two pictures. The last tests give
 * cells as text and check reading and the pieces of a way directly.
 */
import { expect, test } from 'vitest';
import { Board, type Cell, type Walk } from './board';
import { piecesOf } from './pieces';

const melee: Walk = { steps: 2, reaches: [1], terrains: ['1'] };
const far: Walk = { ...melee, reaches: [1, 2] };
const slow: Walk = { ...melee, steps: 1 };
const long: Walk = { ...melee, steps: 4 };

/** Reads a drawn board: "@" moves, "o" are its own people, "x" foes, "#" water. */
function read(drawing: string) {
  // The top line of a drawing is the highest row, while y counts upwards from 0, so the lines are
  // reversed here and again in draw.
  const lines = drawing.trim().split(/\s+/).reverse();
  const columns = lines[0]!.length;
  const terrains = Array.from({ length: columns }, (_, x) =>
    lines.map(line => (line[x] === '#' ? '2' : '1')),
  );
  const board = new Board(columns, lines.length, terrains);
  // Goes through the cells from the bottom row up and from left to right. This order decides which
  // of two equally near foes comes first.
  const find = (signs: string) =>
    lines.flatMap((line, y) =>
      [...line].flatMap((sign, x) => (signs.includes(sign) ? board.cell(x, y)! : [])),
    );
  // The one who moves is among its own people too, so its own cell counts as taken when it looks
  // for a free one.
  return { board, from: find('@')[0]!, own: find('@o'), foes: find('x') };
}

/** Draws the steps of a path as 1, 2 … and the struck foe as "!". */
function draw(drawing: string, paths: readonly Cell[], target?: Cell): string[] {
  const lines = drawing.trim().split(/\s+/).reverse();
  const put = ({ x, y }: Cell, sign: string | number) => {
    lines[y] = lines[y]!.slice(0, x) + sign + lines[y]!.slice(x + 1);
  };
  // Index 0 is the cell it starts from, which keeps its "@".
  for (const [i, cell] of paths.entries()) if (i) put(cell, i);
  if (target) put(target, '!');
  return lines.reverse();
}

// Each case has a name, the walk, the board before and the board after. In the case with the
// detour, the foe can be struck from the cell right of the water, but path only goes straight
// there and is blocked; the steps stay empty while the target is still returned.
test.each<[string, Walk, string, string]>([
  ['goes for the nearest foe and strikes it', melee, '...x. ..... .@... x....', '...x. ..... 1@... !....'],
  ['of two as near the first', melee, '..x.. ..... ..@.. ..... ..x..', '..x.. ..... ..@.. ..1.. ..!..'],
  ['strikes at once beside it', melee, '.... .@x. ....', '.... .@!. ....'],
  ['nobody in reach: comes nearer', melee, '.....x ...... @.....', '.....x ...... @12...'],
  ['shoots over two cells', far, '@...x', '@12.!'],
  ['passes its own people', melee, '@o..x', '@12.x'],
  ['takes no place of its own people', melee, '@.o.x', '@1o.x'],
  ['strikes from where it stands when only a detour leads there', long, '@#.x ...#', '@#.! ...#'],
  ['nobody left', melee, '.@. ...', '.@. ...'],
  ['shut in', melee, '#@#x', '#@#x'],
  ['one step only: walks round a foe beside it', slow, '.... @x.. ....', '1... @x.. ....'],
])('%s', (_, walk, drawing, result) => {
  const { board, from, own, foes } = read(drawing);
  const { paths, target } = board.decide(from, walk, own, foes);
  expect(draw(drawing, paths, target)).toEqual(result.split(' '));
});

// A cell is found by stepping onto it, so its own cell takes one step out and one back: two steps
// find it, one does not.
test('reach holds own people but no foe, and its own cell only from two steps on', () => {
  const { board, from, own, foes } = read('..... .xo.. .@... .....');
  const two = board.reachable(from, melee, foes);
  expect(two).toContain(from);
  expect(two).toContain(own.find(cell => cell !== from));
  expect(two).not.toContain(foes[0]);
  expect(board.reachable(from, slow, foes)).not.toContain(from);
});

test('births outside the grid are left out', () => {
  const board = new Board(8, 11);
  // With 8 columns and 11 rows, x ends at 7 and y at 10, so "8,1" and "3,11" drop out. The empty
  // text after the last dash reads as x 0 and y -1, which is outside as well.
  expect(board.read('1,2-8,1-3,11-0,10-')).toEqual([board.cell(1, 2), board.cell(0, 10)]);
});

test('a way is drawn with turns that join its steps', () => {
  const board = new Board(5, 5);
  const draw = (text: string) => piecesOf(board.read(text)).map(({ piece, angle }) => `${piece} ${angle}`);
  expect(draw('1,1')).toEqual(['stay 0']);
  expect(draw('1,1-2,1-3,1')).toEqual(['start 0', 'line 0', 'end 0']);
  expect(draw('1,1-1,2-1,3')).toEqual(['start -90', 'line 90', 'end -90']);
  // Round in a circle, and back
  expect(draw('1,1-2,1-2,2-1,2-1,1').slice(1, -1)).toEqual(['turn 90', 'turn 0', 'turn -90']);
  // The slice drops the start and the end, leaving the three corners.
  expect(draw('1,1-1,2-2,2-2,1-1,1').slice(1, -1)).toEqual(['turn -90', 'turn 0', 'turn 90']);
  // Seen from the corner, the way comes from the right (0) and leaves upwards (-90); sorted, that
  // is the key "-90 0", which stands for 180.
  expect(draw('2,1-1,1-1,2')[1]).toBe('turn 180');
});
