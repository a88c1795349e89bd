/*
 * Drives figures by hand in fixed steps, without a canvas, and checks what listeners hear and
 * when. A small helper plays one clip to its end for the checks of timing; other tests hold the
 * figure themselves, because they act on it from inside a callback or between steps. The second
 * group checks the looks: heroes must differ from one another, and unknown words must fall back to
 * plain values.
 */
import { describe, expect, it } from 'vitest';
import { beasts, pets } from './beasts';
import { foes, heroes, member } from './cast';
import { figures } from './index';
import { inventLook, parseLook } from './look';

const STEP = 1 / 60;

/** Plays one clip to its end and tells what was heard, with the times. */
function play(path: string, clip: string, step = STEP) {
  const figure = figures.figure(path)!;
  const heard: [string, number][] = [];
  let time = 0;
  let over = false;
  figure.onEvent = name => heard.push([name, time]);
  figure.onComplete = () => {
    over = true;
  };
  figure.play(clip, false);
  // The limit of 5 s ends the loop for a clip that never completes; in the strike test the time
  // returned then fails the check for less than 1 s.
  while (!over && time < 5) {
    time += step;
    figure.update(step);
  }
  figure.destroy();
  return { heard, time };
}

describe('figures without a canvas', () => {
  it('strike in time, whoever they are', () => {
    for (const { id, key } of [...heroes, ...foes, ...pets, ...beasts]) {
      for (const clip of ['attack', 'skill']) {
        const { heard, time } = play(`fight/spine/${id}`, clip);
        expect(
          heard.map(([name]) => name),
          key,
        ).toEqual(['effect', 'hp', 'action_over']);
        // The second event is 'hp', as the check above has made sure.
        expect(heard[1]![1], key).toBeGreaterThan(0.2);
        expect(time, key).toBeLessThan(1);
      }
      expect(
        play(`fight/spine/${id}`, 'hit').heard.map(([name]) => name),
        key,
      ).toEqual(['action_over']);
    }
  });

  it('tells all events of a long step, in order', () => {
    expect(play('fight/spine/1', 'attack', 3).heard.map(([name]) => name)).toEqual([
      'effect',
      'hp',
      'action_over',
    ]);
  });

  it('follows a clip that a listener starts, and forgets the old one', () => {
    const figure = figures.figure('fight/spine/1')!;
    const heard: string[] = [];
    figure.onEvent = (name, clip) => {
      heard.push(`${clip} ${name}`);
      if (name === 'hp') figure.play('hit', false);
    };
    figure.onComplete = clip => heard.push(`${clip} over`);
    figure.play('attack', false);
    // Two seconds leave room for both clips. 'attack over' must not be heard, since `play` inside
    // the listener stops the update from following the old clip.
    for (let i = 0; i < 120; i++) figure.update(STEP);
    expect(heard).toEqual(['attack effect', 'attack hp', 'hit action_over', 'hit over']);
  });

  it('may be destroyed by its own event', () => {
    const figure = figures.figure('fight/spine/1')!;
    figure.onEvent = () => figure.destroy();
    figure.play('attack', false);
    for (let i = 0; i < 60; i++) figure.update(STEP);
    expect(figure.view.destroyed).toBe(true);
  });

  it('loops, pauses, speeds up, and idles when a clip is missing', () => {
    const figure = figures.figure('fight/spine/1')!;
    let turns = 0;
    figure.onComplete = () => turns++;
    figure.play('run', true);
    figure.speed = 2;
    for (let i = 0; i < 60; i++) figure.update(STEP);
    // 60 steps at double speed make 2 s of clip time, so three turns mean that one run lasts more
    // than 0.5 s and at most about 0.67 s.
    expect(turns).toBe(3);
    figure.paused = true;
    figure.update(10);
    expect(turns).toBe(3);
    figure.paused = false;
    figure.play('no such clip', true);
    expect(() => figure.update(STEP)).not.toThrow();
  });

  it('answers only paths of figures', () => {
    expect(figures.figure('icon/gold')).toBeUndefined();
    expect(figures.figure('fight/spine/07')).toBeDefined();
  });
});

describe('looks', () => {
  it('tell the heroes apart by headgear, weapon and colour', () => {
    const looks = heroes.map(({ look }) => parseLook(look));
    // Two heroes wear no headgear, so their hair stands in for it: 'pony swirl' and 'buns fan'.
    const marks = looks.map(({ head, hair, weapon }) => `${head === 'none' ? hair : head} ${weapon}`);
    expect(new Set(marks).size).toBe(24);
    expect(new Set(looks.map(({ weapon }) => weapon)).size).toBe(24);
  });

  it('read the short form and pass over what they do not know', () => {
    // 'nuke' and 99 are refused and leave the plain sword and size 1; the bare 'x' is no known
    // key.
    expect(parseLook('head:crest; main:2158A8;weapon:nuke;size:99;cape:#b0322f;x')).toMatchObject({
      head: 'crest',
      main: '#2158a8',
      weapon: 'sword',
      size: 1,
      cape: '#b0322f',
    });
    expect(inventLook('stranger')).toEqual(inventLook('stranger'));
    expect(member('07')).toBe(member('leishan'));
  });
});
