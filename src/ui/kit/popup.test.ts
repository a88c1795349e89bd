/*
 * Checks where a popup lands beside its target, first with plain boxes and then with real nodes,
 * whose scale, anchor and parent must be taken into account.
 */
import { expect, it } from 'vitest';
import { director, Node, screen } from '~/engine';
import { besideArea, placeBeside } from './popup';

const room = { left: -300, right: 300, bottom: -500, top: 500 };
const size = { width: 200, height: 100 };
const target = (x: number, y: number) => ({ left: x - 50, right: x + 50, bottom: y - 50, top: y + 50 });

// In the middle, the target's top 50 plus gap 10 plus half the height 50 gives 110. At y 450 that
// would be 560, past the top, so it goes below: 400 - 10 - 50 = 340. Far beneath the screen it is
// clamped to -500 + 50 = -450.
it.each([
  ['in the middle', [0, 0], false, [0, 110]],
  ['under it when asked', [0, 0], true, [0, -110]],
  ['at the top edge', [0, 450], false, [0, 340]],
  ['at the bottom edge', [0, -450], true, [0, -340]],
  ['at the left edge', [-280, 0], false, [-200, 110]],
  ['at the right edge', [280, 0], false, [200, 110]],
  ['beyond the screen', [0, -900], false, [0, -450]],
] as const)('stands beside what it tells of: %s', (_, [x, y], under, place) => {
  const { x: px, y: py } = besideArea(size, target(x, y), room, 10, under);
  expect([px, py]).toEqual(place);
});

it('keeps a scaled popup with another anchor on the screen', () => {
  const layer = director.canvas.addChild(new Node('layer'));
  layer.setPosition(30, -20).scale = 0.5;
  const popup = layer.addChild(new Node('popup', 300, 200));
  popup.setAnchor(0, 1);
  const cell = director.canvas.addChild(new Node('cell', 100, 100));
  cell.setPosition(screen.width / 2, screen.height / 2);
  placeBeside(popup, cell);
  // With anchor (0, 1) this local point is the top right corner.
  const corner = popup.toWorld(popup.width, 0);
  expect(corner.x).toBeCloseTo(screen.width / 2 - 16);
  expect(corner.y).toBeCloseTo(screen.height / 2 - 50 - 8);
  layer.destroy();
  cell.destroy();
});
