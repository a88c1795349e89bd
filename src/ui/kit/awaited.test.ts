import { expect, test } from 'vitest';
import { director, touch } from '~/engine';
import { enter } from '~/testing';
import WaitIndicator from '../notices/WaitIndicator';
import { act } from './act';

test('who waits for answers sees it after a second, and until the last is there; he can touch what lies below', async () => {
  const game = await enter('mid');
  const panel = game.open('showShopping');
  const ask = () => act(panel, { send: ['buyArenaCount', { count: 1 }] }, director.steps);
  const isSeen = () => !!director.canvas.getComponentInChildren(WaitIndicator)?.content.live;
  const after = (seconds: number) => {
    director.run(seconds);
    return isSeen();
  };
  ask();
  expect(after(2), 'answered at once').toBe(false);

  game.late(2);
  ask();
  const seen = [after(0.9), after(0.3)];
  ask();
  // What comes up meanwhile has its own end
  game.open('showBuyCountUI', 2, 0);
  const last = [after(0.2), after(0.8)];
  const touched = touch.at(0, 0);
  expect([...seen, ...last, after(1)]).toEqual([false, true, true, true, false]);
  expect(touch.at(0, 0)).toBe(touched);
});
