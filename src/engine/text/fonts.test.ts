/*
 * Plays a font that fails three times and then loads, on a clock moved by hand, to see that
 * loading is retried without further calls.
 */
import { expect, test, vi } from 'vitest';
import { HandClock, useClock } from '../clock';
import { loadFonts } from './fonts';

test('letters that were lost on the way are asked for again, until they are there', async () => {
  let losses = 3;
  const added = vi.fn();
  const load = vi.fn(() => (losses-- > 0 ? Promise.reject(new Error('lost')) : Promise.resolve()));
  vi.stubGlobal(
    'FontFace',
    class {
      load = load;
    },
  );
  vi.stubGlobal('document', { fonts: { add: added } });
  const clock = new HandClock();
  useClock(clock);
  const fails = () =>
    loadFonts('whole').then(
      () => false,
      () => true,
    );
  // Somebody asks while the line is bad, the rest happens by itself
  expect([await fails(), await fails()]).toEqual([true, true]);
  // The first turn brings the third loss, the second the font; the other two show that nothing
  // more is asked for.
  for (let i = 0; i < 4; i++) {
    clock.advance(5000);
    // Lets the rejection set up its next pause before the clock moves on.
    await new Promise(setImmediate);
  }
  expect([load.mock.calls.length, added.mock.calls.length]).toEqual([4, 1]);
});
