/*
 * Makes real sounds and checks their samples: clips, shouts and greetings are asked for by path,
 * music is run straight from its generator. Samples are reduced to a peak and a mean loudness,
 * which are then held to limits. The cast to SoundData counts on there being no Worker here, since
 * a Promise would have no channels.
 */
import { describe, expect, it } from 'vitest';
import type { SoundData } from '~/engine/sources';
import { clips } from './clips';
import { sounds } from './index';
import { composing, pieces } from './music';

/**
 * The result comes with the step that is done; a for...of loop would drop it.
 */
function whole<T>(work: Generator<undefined, T>): T {
  for (;;) {
    const { done, value } = work.next();
    if (done) return value;
  }
}

/** Loudest moment, mean loudness in decibels, and whether all values are numbers. */
function measure(channel: Float32Array) {
  let peak = 0;
  let sum = 0;
  // One NaN turns both results into NaN, which fails every limit they are held to.
  for (const value of channel) {
    peak = Math.max(peak, Math.abs(value));
    sum += value * value;
  }
  return { peak, loudness: 10 * Math.log10(sum / channel.length) };
}

const asked = [
  ...Object.keys(clips).map(name => `audio/${name}`),
  'audio/male/male_3',
  'audio/female/female_10',
  'Sound/hero1',
  'Sound/hero205',
];

describe('sounds', () => {
  it('are short, heard and never too loud', () => {
    for (const path of asked) {
      const { rate, channels } = sounds.sound(path) as SoundData;
      const { peak, loudness } = measure(channels[0]!);
      expect(peak, path).toBeGreaterThan(0.15);
      expect(peak, path).toBeLessThan(0.7);
      expect(loudness, path).toBeGreaterThan(-36);
      expect(channels[0]!.length / rate, path).toBeLessThan(3);
      // No click at either end.
      expect(Math.abs(channels[0]!.at(-1)!), path).toBeLessThan(0.01);
    }
  });

  it.each(Object.keys(pieces))('%s loops without a seam', name => {
    const { rate, channels } = whole(composing(pieces[name]!));
    expect(channels[0]!.length / rate).toBeGreaterThan(45);
    expect(channels[0]!.length / rate).toBeLessThan(90);
    for (const channel of channels) {
      const { peak, loudness } = measure(channel);
      expect(peak).toBeLessThanOrEqual(0.501);
      expect(loudness).toBeGreaterThan(-32);
      // Largest jump between neighbours inside the track; the jump from the end back to the start
      // must stay below 0.6 of it.
      let step = 0;
      for (let i = 1; i < channel.length; i++) step = Math.max(step, Math.abs(channel[i]! - channel[i - 1]!));
      expect(Math.abs(channel[0]! - channel.at(-1)!)).toBeLessThan(step * 0.6);
    }
  });

  it('answer nothing for an unknown path', () => {
    expect(sounds.sound('audio/none')).toBeUndefined();
    expect(sounds.sound('icon/gold')).toBeUndefined();
  });
});
