/*
 * Follows one burst particle through half its life, then a steady stream until it runs dry, with
 * chance fixed so that the numbers can be worked out.
 */
import { Texture } from 'pixi.js';
import { afterEach, expect, test } from 'vitest';
import { director } from './director';
import { Node } from './node';
import { Particles } from './particles';
import { useRandom } from './random';

afterEach(() => useRandom());

test('particles come at their rate, fall, fade, and tell when the last one is gone', () => {
  useRandom(() => 0.5);
  const node = director.canvas.addChild(new Node());
  const sparks = node.addComponent(Particles);
  let ended = 0;
  node.on('finished', () => ended++);
  sparks.play();
  director.run(0.1);
  expect(sparks.count).toBe(0);
  // Chance at 0.5 makes each life 0.4 + 0.2 × 0.5 = 0.5 seconds.
  sparks.spray = {
    picture: { texture: Texture.EMPTY, width: 4, height: 4 },
    rate: 20,
    life: [0.4, 0.6],
    angle: 90,
    speed: 100,
    gravity: 400,
  };
  sparks.burst(1);
  const { children } = node.view.children[0]!;
  const [first] = children;
  director.run(0.25);
  expect(first!.alpha).toBeCloseTo(0.5);
  // Negative is up here: the layer's drawings use Pixi's downward y.
  const rising = first!.y;
  expect(rising).toBeLessThan(0);
  director.run(0.2);
  expect(first!.y).toBeGreaterThan(rising);
  director.run(1);
  // 20 a second, each living 0.5 seconds, keeps about ten flying.
  expect(sparks.count).toBeGreaterThanOrEqual(9);
  expect(sparks.count).toBeLessThanOrEqual(11);
  expect(ended).toBe(0);
  sparks.stop();
  director.run(0.6);
  expect([sparks.count, children.length, ended]).toEqual([0, 0, 1]);
  node.destroy();
});
