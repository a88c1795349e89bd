/*
 * Taps on, beside and outside the unfolded events and checks what opens and whether they stay
 * unfolded, as `ground.active` tells. After each tap `opened` names the new panels and closes
 * them, so the next tap starts with none.
 */
import { expect, it } from 'vitest';
import { director, touch } from '~/engine';
import { enter, enterCity, tap } from '~/testing';

it('unfolded events stay until a tap beside them, which does what it was meant for', async () => {
  await enter('max');
  const { panels, controlAllActive, fubenNode } = enterCity();
  const { more, ground, items, cells } = controlAllActive!;
  // The offers of the start
  do {
    // Closing one offer may bring the next, so this repeats until none comes.
    panels.leaveAll();
    director.run(2.5);
  } while (panels.open.length);
  const challenge = fubenNode.getChildByName('fightBtn')!;
  const opened = () => {
    director.run(0.5);
    const names = panels.open.map(({ name }) => name);
    panels.leaveAll();
    director.run(1);
    return [names, ground.active];
  };

  tap(more);
  director.run(1);
  const last = items.findLast(({ node }) => node.active)!;
  tap(last.node);
  const [names, isStill] = opened();
  expect([names, isStill]).toEqual([[expect.any(String)], true]);

  // Between two buttons
  const { x, y } = cells.toWorld(last.node.x + last.node.left - 1.5, last.node.y);
  // The point lies 1.5 left of the last button: a tap in the gap opens nothing and folds nothing.
  touch.begin(1, x, y);
  touch.end(1);
  expect(opened()).toEqual([[], true]);

  tap(challenge);
  expect(opened()).toEqual([['fightPanel'], false]);
});
