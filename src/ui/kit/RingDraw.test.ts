/*
 * Checks the light's way round the ring as plain beats, then a whole draw on the engine's clock.
 * The first part needs no component; the second moves time by hand, so that joins can be counted
 * midway.
 */
import { beforeAll, expect, it, test } from 'vitest';
import { resultBeats } from '~/data/kit/beats';
import { Component, director, loadLayout, touch } from '~/engine';
import type RingDraw from './RingDraw';
import { ringDraw } from './RingDraw';
import { stand } from './testing';

class Draw extends Component {
  ring!: RingDraw;
}

beforeAll(loadLayout);

it.each([
  ['the first place is met at once', [0], [0]],
  ['on to the next one', [2, 4], [0, 1, 2, 3, 4]],
  ['the same again is a whole round', [1, 1], [0, 1, 2, 3, 4, 5, 6, 7, 0, 1]],
])('%s', (_, results, way) => {
  const beats = resultBeats(8, results);
  // Four rounds come first, and each result blinks
  const places = beats.flatMap(({ lit }) => (typeof lit === 'number' ? lit : [])).slice(32);
  // Blinks repeat a place, so equal neighbours count once. For [1, 1] the 1 still comes twice, as
  // a whole round lies between.
  expect(places.filter((place, i) => place !== places[i - 1])).toEqual(way);
  expect(beats.flatMap(({ shown = [] }) => shown)).toEqual(results.map((_, i) => i));
});

test('what was won joins in the middle, and a touch leads to the end', () => {
  const { ring } = stand(Draw, ringDraw<Draw>('ring'));
  ring.show([]);
  const ends: string[] = [];
  const joined = () => ring.won.filter(({ node }) => node.live).length;
  const results = [3, 3, 0, 11, 5, 6, 7, 8, 9, 10];
  ring.play(results, () => ends.push('whole'));
  director.run(6.5);
  expect([joined(), ends]).toEqual([2, []]);
  touch.begin(1, 900, 900);
  touch.end(1);
  // Ending turns off only `middle`; the faces keep their own `active`, so `live` has to heed the
  // parent.
  expect([joined(), ends]).toEqual([0, ['whole']]);
  // A place that isn't there can't be reached
  ring.play([12], () => ends.push('none'));
  director.run(0.1);
  expect(ends).toEqual(['whole', 'none']);
});
