/*
 * Plays every effect through in steps of 1/60 s and compares the reported events, then checks that
 * each alternative name finds an entry.
 */
import { expect, it } from 'vitest';
import { figures } from '../figures';
import { effects, names } from './effects';

it('every effect plays to its end, and blows land before it', () => {
  for (const [name, { seconds, hp }] of Object.entries(effects)) {
    const figure = figures.figure(`vfx/${name}/${name}`)!;
    const heard: string[] = [];
    figure.onEvent = event => heard.push(event);
    figure.onComplete = () => heard.push('over');
    figure.play('play', false);
    // The extra 0.05 s carries the clock past the end, so rounding cannot hide the completion.
    for (let time = 0; time < seconds + 0.05; time += 1 / 60) figure.update(1 / 60);
    expect(heard, name).toEqual(hp ? ['hp', 'over'] : ['over']);
    figure.destroy();
  }
});

it('other names lead to an effect', () => {
  for (const [name, own] of Object.entries(names)) expect(effects[own], name).toBeDefined();
});
