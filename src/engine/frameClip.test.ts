/*
 * Steps a clip through three pictures and reads which one its sprite shows, once to the end and
 * once looping.
 */
import { Texture } from 'pixi.js';
import { expect, test } from 'vitest';
import { director } from './director';
import { FrameClip } from './frameClip';
import { Node } from './node';
import { Sprite } from './sprite';

test('pictures follow one another to the end, or for ever', () => {
  const frames = [1, 2, 3].map(width => ({ texture: Texture.EMPTY, width, height: 1 }));
  const node = director.canvas.addChild(new Node());
  const sprite = node.addComponent(Sprite);
  const clip = node.addComponent(FrameClip);
  Object.assign(clip, { name: 'wave', frames, rate: 10 });
  const ended: string[] = [];
  node.on('finished', (name: string) => ended.push(name));
  const seen = (seconds: number) => {
    director.run(seconds);
    return frames.indexOf(sprite.shown as (typeof frames)[0]);
  };
  clip.play();
  // A picture lasts 0.1 s at rate 10: 0 s gives picture 0 from `play` itself, 0.15 s picture 1,
  // 0.25 s picture 2, which then stays.
  expect([seen(0), seen(0.15), seen(0.1), seen(1)]).toEqual([0, 1, 2, 2]);
  expect(ended).toEqual(['wave']);
  clip.loop = true;
  clip.play();
  expect([seen(0.25), seen(0.1)]).toEqual([2, 0]);
});
