/** The two digits of a guess. */
export interface Digits {
  tens: number;
  units: number;
}

const clamp = (value: number, from: number, to: number): number => Math.max(from, Math.min(to, value));

/**
 * Where both wheels come to rest when one of them has stopped on a digit: on the nearest number between the bounds,
 * which can't be guessed themselves. `steps` is how far the stopped one has to go for that.
 */
export function settle(
  { lower, upper }: { lower: number; upper: number },
  { tens, units }: Digits,
  wheel: keyof Digits,
  stopped: number,
): Digits & { steps: number } {
  const [min, max] = [lower + 1, upper - 1];
  const [low, high] = [Math.floor(min / 10), Math.floor(max / 10)];
  const chosen = wheel === 'tens' ? clamp(stopped, low, high) : tens;
  const wanted = wheel === 'tens' ? units : stopped;
  const last = clamp(wanted, chosen === low ? min % 10 : 0, chosen === high ? max % 10 : 9);
  const steps = Math.abs((wheel === 'tens' ? chosen : last) - stopped);
  return { tens: chosen, units: last, steps };
}
