/** Runs one callback of the game and answers as it does; what it throws is reported and stops nothing else. */
export function guard<A extends unknown[], R>(
  fn: ((...args: A) => R) | undefined,
  self: unknown,
  ...args: A
): R | undefined {
  try {
    return fn?.apply(self, args);
  } catch (error) {
    console.error(error);
    return undefined;
  }
}
