/*
 * Sends two frames while Date.now falls from 7,200,000 to 0 and expects both written at once,
 * since Line times by performance.now.
 */
import { expect, it, vi } from 'vitest';
import { Line } from './line';

it('answers wait for no clock that is set back', () => {
  const clock = vi.spyOn(Date, 'now');
  const write = vi.fn();
  const line = new Line(write, () => {});
  for (const now of [7_200_000, 0]) {
    clock.mockReturnValue(now);
    line.send({ cmd: 1, result: 1, body: new Uint8Array() });
  }
  clock.mockRestore();
  expect(write).toHaveBeenCalledTimes(2);
});
