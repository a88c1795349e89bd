/*
 * Drags heroes over the grid of the Doubtful panel with made-up touches and checks where they
 * stand. The order of heroes is that of their slots, and a place is a cell number from 1 to 9, so
 * `[8, 2, 1, 3, 9]` puts the first hero on cell 8. Places are compared in the world, in the
 * player's own slots and on the screen, since a move shows before it is answered.
 */
import { beforeEach, expect, it } from 'vitest';
import attrData from '~/data/attr/AttrData';
import { slots } from '~/data/bag/formation';
import { touch } from '~/engine';
import netEngine from '~/net/netEngine';
import { connectionLost } from '~/net/waiting';
import { enter } from '~/testing';
import { closePanel } from '~/ui/kit';
import type Doubtful from './Doubtful';

type Game = Awaited<ReturnType<typeof enter>>;
let game: Game;
let panel: Doubtful;

// The first stands at the back with the last, the others in front; the middle row is empty
beforeEach(async () => {
  game = await enter('mid');
  panel = game.open('showdoubtful');
});

const there = () => game.me().stanceList.map(({ formation }) => formation);
/**
 * Cell numbers start at 1, the array at 0.
 */
const placeOf = (cell: number) => {
  const { x, y } = panel.cells[cell - 1]!;
  return panel.nodeLayer.toWorld(x, y);
};
/** A touch goes from cell to cell; 0 is beside them all. */
function drag(finger: number, cells: readonly number[]): void {
  // The first cell begins the touch and the others move it; the caller ends or cancels it.
  cells.forEach((cell, i) => {
    const { x, y } = cell ? placeOf(cell) : { x: 0, y: 400 };
    if (i) touch.move(finger, x, y);
    else touch.begin(finger, x, y);
  });
}
/** The cells on which the heroes are seen, by their slots. */
const seen = () =>
  panel.team.map(
    ({ node: hero }) => 1 + panel.cells.findIndex(cell => Math.hypot(cell.x - hero.x, cell.y - hero.y) < 1),
  );

// Cells 7, 8 and 9 are one row. Dragging from 8 to 9 swaps the first hero with the last, which
// gives `[9, 2, 1, 3, 8]`; dragging to the free cell 7 moves the first alone.
it.each([
  ['changes over with who stands there', [8, 9], [9, 2, 1, 3, 8]],
  ['goes to a free cell', [8, 7], [7, 2, 1, 3, 9]],
  ['goes where it was last over its row', [8, 9, 7, 0], [7, 2, 1, 3, 9]],
  ['also when it is let go over its own cell', [8, 7, 8], [7, 2, 1, 3, 9]],
  ['stays when another row called it off', [8, 7, 4], [8, 2, 1, 3, 9]],
  ['stays after a mere tap', [8], [8, 2, 1, 3, 9]],
  ['an empty cell holds nobody', [7, 9], [8, 2, 1, 3, 9]],
])('a dragged hero %s', (_, cells, expected) => {
  drag(1, cells);
  touch.end(1);
  expect(there()).toEqual(expected);
  expect(slots.list.map(({ formation }) => formation)).toEqual(expected);
  expect(seen()).toEqual(expected);
});

it('follows one touch alone; one that is taken away puts the hero back', () => {
  drag(1, [8, 9]);
  // While the first touch is held a second one takes no hero. Only the three that stand still are
  // compared, as the first hero hangs at the touch.
  drag(2, [1, 2]);
  expect(seen().slice(1, 4)).toEqual([2, 1, 3]);
  touch.cancel(1);
  expect(seen()).toEqual([8, 2, 1, 3, 9]);
  touch.end(2);
  // Nothing of it is left
  drag(3, [8]);
  touch.end(3);
  expect(there()).toEqual([8, 2, 1, 3, 9]);
});

it("tells the complete bonds of each hero, also of another player's", async () => {
  // Lines that are not active belong to no hero and are left out.
  const told = ({ bondLines, heroNames, bonds }: Doubtful) =>
    bondLines.flatMap(({ active }, i) => (active ? `${heroNames[i]!.string}: ${bonds[i]!.string}` : []));
  panel.clickJiacheng();
  expect(told(panel)).toEqual([
    '星河: 未激活',
    '竹影: 同行·夜鹰',
    '磐石: 知音·雷山',
    '雷山: 知音·磐石',
    '海澜: 约定·洛川',
  ]);
  closePanel(panel);
  const team = attrData.buildTeamVo();
  // Keeps the first two heroes, so only two lines may show for the other team.
  team.battleHeroList.splice(2);
  const other = game.open('showdoubtful', team, true);
  other.clickJiacheng();
  expect(told(other)).toEqual(['星河: 未激活', '竹影: 同行·夜鹰']);
});

it('puts heroes back when the world refuses, and when the line is cut', () => {
  // Changes the hero in the world alone, so the panel still offers the move and the world refuses
  // it.
  game.world.edit(game.me().userId, me => {
    // Another row than the panel knows
    me.generalList.find(({ id }) => id === me.stanceList[0]!.generalId)!.generalXmlId = 1;
  });
  drag(1, [8, 7]);
  touch.end(1);
  expect(seen()).toEqual([8, 2, 1, 3, 9]);

  // With the line cut the move waits: the last hero is seen on 7 at once, and goes back to 9 when
  // the connection is given up, because the slots never changed.
  netEngine.close();
  drag(1, [9, 7]);
  touch.end(1);
  expect(seen()).toEqual([8, 2, 1, 3, 7]);
  connectionLost();
  expect(seen()).toEqual([8, 2, 1, 3, 9]);
});
