/*
 * Runs a light round eight places, the edge of a 3 × 3 grid, in simulated time, and notes which
 * place is lit when each run calls back. One run plays out from 0 to 5; the other, from 6 to 6, is
 * ended early by a touch.
 */
import { beforeAll, expect, test } from 'vitest';
import { runBeats, stepsTo } from '~/data/kit/beats';
import { Component, director, loadLayout, touch } from '~/engine';
import type LightRing from './LightRing';
import { lightRing } from './LightRing';
import { stand } from './testing';

class Draw extends Component {
  ring!: LightRing;
}

beforeAll(loadLayout);

// `won` is filled inside the callback, so the last beat must be lit before it runs.
test('the light ends on the place that was won, also when a touch cuts it short', () => {
  const { ring } = stand(Draw, lightRing<Draw>('ring', { columns: 3, rows: 3 }));
  const lit = () => ring.lights.flatMap(({ active }, i) => (active ? i : []));
  const won: number[] = [];
  const draw = (from: number, to: number) => {
    const paces = [
      { every: 0.05, steps: 8 },
      { every: 0.1, steps: stepsTo(8, from, to) },
    ];
    ring.run(runBeats(8, paces, from), () => won.push(...lit()));
  };
  draw(0, 5);
  director.run(0.12);
  expect(lit()).toEqual([1]);
  director.run(2);
  draw(6, 6);
  director.run(0.1);
  touch.begin(1, 900, 900);
  touch.end(1);
  director.run(2);
  expect([won, lit()]).toEqual([[5, 6], [6]]);
});
