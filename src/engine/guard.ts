/** Runs one callback of the game; what it throws is reported and stops nothing else. */
export function guard<A extends unknown[]>(
  fn: ((...args: A) => unknown) | undefined,
  self: unknown,
  ...args: A
): void {
  try {
    fn?.apply(self, args);
  } catch (error) {
    console.error(error);
  }
}
