/*
 * Plays clips on a node in the real scene and checks what it shows and emits. Time passes only
 * through `director.run`, so the seconds of successive calls add up within a clip until `play`
 * sets them back to 0.
 */
import { Texture } from 'pixi.js';
import { expect, test } from 'vitest';
import { ClipPlayer } from './clips';
import { director } from './director';
import { Node } from './node';
import { Sprite } from './sprite';

function player(clips: ClipPlayer['clips']) {
  const node = director.canvas.addChild(new Node());
  const heard: string[] = [];
  // Both listeners write to one list, so the order between events and endings is checked too.
  node.on('event', (event: string, clip: string) => heard.push(`${clip}:${event}`));
  node.on('finished', (clip: string) => heard.push(`${clip} finished`));
  const clip = node.addComponent(ClipPlayer);
  clip.clips = clips;
  return { node, clip, heard };
}

test('pictures follow one another to the end, or for ever', () => {
  const frames = [1, 2, 3].map(width => ({ texture: Texture.EMPTY, width, height: 1 }));
  const { node, clip, heard } = player({
    wave: { frames, rate: 10 },
    turn: { frames, rate: 10, loop: true },
  });
  const sprite = node.addComponent(Sprite);
  const seen = (seconds: number) => {
    director.run(seconds);
    // Found by identity: the frames share a texture but are separate objects.
    return frames.indexOf(sprite.shown as (typeof frames)[0]);
  };
  clip.play('wave');
  // At 10 frames a second the times 0, 0.15, 0.25 and 1.25 give 0, 1, 2 and, held at the last
  // frame, 2.
  expect([seen(0), seen(0.15), seen(0.1), seen(1)]).toEqual([0, 1, 2, 2]);
  expect(heard).toEqual(['wave finished']);
  clip.play('turn');
  // 0.35 seconds is 0.05 into the second round of 0.3, so the first picture is back.
  expect([seen(0.25), seen(0.1)]).toEqual([2, 0]);
});

test('keys move nodes evenly, events fall once a round, and a listener may change the clip', () => {
  const { node, clip, heard } = player({
    hop: {
      tracks: [
        {
          moves: 'y',
          keys: [
            [0, 0],
            [0.5, 100],
            [1, 0],
          ],
        },
        {
          at: 'hat',
          moves: 'opacity',
          keys: [
            [0.5, 255],
            [1, 0],
          ],
        },
      ],
      events: [
        [0, 'up'],
        [0.5, 'top'],
        [1, 'down'],
      ],
    },
    round: {
      events: [
        [0, 'tick'],
        [0.5, 'tock'],
      ],
      tracks: [{ moves: 'x', keys: [[1, 8]] }],
      loop: true,
    },
    cut: {
      events: [
        [0.1, 'now'],
        [0.2, 'never'],
      ],
    },
  });
  const hat = node.addChild(new Node('hat'));
  clip.play('hop');
  director.run(0.25);
  expect(node.y).toBeCloseTo(50);
  director.run(0.5);
  expect(node.y).toBeCloseTo(50);
  // Halfway between its keys at 0.5 and 1, 255 has fallen to 127.5.
  expect(hat.opacity).toBeCloseTo(127.5);
  director.run(0.5);
  expect([node.y, hat.opacity]).toEqual([0, 0]);
  // An event right at the end is still told, before the ending. `splice` empties the list for the
  // next part.
  expect(heard.splice(0)).toEqual(['hop:up', 'hop:top', 'hop:down', 'hop finished']);

  clip.play('round');
  director.run(2.25);
  // The key at 1 makes a round last one second, so 2.25 seconds hold three ticks and two tocks.
  expect(heard.splice(0).join(' ')).toBe('round:tick round:tock round:tick round:tock round:tick');

  node.on('event', (event: string) => event === 'now' && clip.play('hop'));
  // At this speed a sixtieth of a second covers about 1.67, past both events and the end. The
  // listener's new clip must drop the second event and the ending.
  clip.speed = 100;
  clip.play('cut');
  director.run(1 / 60);
  expect(heard).toEqual(['cut:now']);
});
