/*
 * Checks that a prize is handed over exactly once, whichever way its animation ends, and that it
 * waits for a battle to be left. A page with a wheel is put up, `playThen` starts the turn, and
 * `given` collects the calls of the handover, so a second call would show as an extra entry.
 */
import { afterEach, beforeAll, expect, test } from 'vitest';
import { Component, director, loadLayout, touch } from '~/engine';
import gameContext from '../gameContext';
import { column } from './blocks';
import { isPlaying, playThen } from './playThen';
import { stand } from './testing';
import type Wheel from './Wheel';
import { wheel } from './Wheel';

class Draw extends Component {
  wheel!: Wheel;
}

beforeAll(loadLayout);
afterEach(() => {
  gameContext.mainCity = undefined;
});

const tap = () => {
  touch.begin(1, 900, 900);
  touch.end(1);
};

test.each<[end: string, act: (page: Draw) => void]>([
  ['its own end', () => director.run(9)],
  ['a touch', tap],
  ['another page in its place', page => page.node.destroy()],
  ['a hidden page', page => (page.node.active = false)],
])('what was won is given once, after %s', (_, act) => {
  const page = stand(Draw, column<Draw>({}, wheel('wheel')));
  const given: boolean[] = [];
  playThen(
    page,
    done => page.wheel.turn(3, done),
    () => given.push(true),
  );
  // Half a second is too short for the wheel to finish, so the page is still busy and nothing is
  // given before the case's own ending happens.
  director.run(0.5);
  expect([isPlaying(page), given]).toEqual([true, []]);
  act(page);
  expect(given).toEqual([true]);
  // Time enough for the turn to end by itself as well: an end that comes late finds its entry gone
  // and gives nothing.
  director.run(9);
  expect(given).toEqual([true]);
});

test('it is given at once when the page has gone before the answer came, and after a battle', () => {
  const page = stand(Draw, column<Draw>({}, wheel('wheel')));
  page.node.destroy();
  const given: string[] = [];
  const waiting: (() => void)[] = [];
  playThen(
    page,
    () => given.push('play'),
    () => given.push('at once'),
  );
  // With a city present the handover is passed to `whenLeft`; calling the stored function stands
  // for leaving the battle. 'play' never appears, as the page is already destroyed.
  gameContext.mainCity = { whenLeft: (call: () => void) => waiting.push(call) } as never;
  playThen(
    page,
    () => given.push('play'),
    () => given.push('later'),
  );
  expect(given).toEqual(['at once']);
  waiting[0]?.();
  expect(given).toEqual(['at once', 'later']);
});
