/*
 * Checks when the waiting sign is seen, using whole games with answers that can be made late. Each
 * test sends a request from the shop panel, runs the director for some seconds and looks whether
 * the sign's content is live. The second also cuts the connection first, and later starts a battle
 * while an answer is due.
 */
import { expect, test, vi } from 'vitest';
import FightType from '~/data/enums/FightType';
import { fixtures } from '~/dev/fixtures';
import { director, touch } from '~/engine';
import { enter, enterCity } from '~/testing';
import WaitIndicator from '../notices/WaitIndicator';
import { act } from './act';

const isSeen = () => !!director.canvas.getComponentInChildren(WaitIndicator)?.content.live;

test('who waits for answers sees it after a second, and until the last is there; he can touch what lies below', async () => {
  const game = await enter('mid');
  const panel = game.open('showShopping');
  // `director.steps` goes in as the button, so an ask at a later step has another key and is sent
  // while the first still waits.
  const ask = () => act(panel, { send: ['buyArenaCount', { count: 1 }] }, director.steps);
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
  // The second request left 1.2 seconds after the first, so at 2.2 seconds it still keeps the sign
  // up; at 3.2 it is gone.
  const last = [after(0.2), after(0.8)];
  const touched = touch.at(0, 0);
  expect([...seen, ...last, after(1)]).toEqual([false, true, true, true, false]);
  expect(touch.at(0, 0)).toBe(touched);
});

test('he sees it also where the line has to come back first, and while a battle begins by itself', async () => {
  const { open, late, world, me } = await enter('max');
  const city = enterCity();
  const panel = open('showShopping');
  const ask = () => act(panel, { send: ['buyArenaCount', { count: 1 }] }, director.steps);
  const line = () => world.lines.get(me().userId)!;
  const old = line();
  old.cut();
  late(2);
  ask();
  // The new line comes in real time, not by the director's steps, so it has to be there before
  // those run.
  await vi.waitFor(() => expect(line()).not.toBe(old));
  director.run(1.5);
  const seen = [isSeen()];
  director.run(5);
  seen.push(isSeen());

  ask();
  city.isAutoFight = true;
  city.fight({ ...fixtures.critical!.record, fightType: FightType.ZHUXIAN, fightResult: { winResult: 0 } });
  director.run(1.5);
  expect([...seen, isSeen(), city.battles.isBehind]).toEqual([true, false, true, true]);
});
