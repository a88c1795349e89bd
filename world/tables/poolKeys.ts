type Step = readonly [needCharge: number, num: number];

const nine: readonly Step[] = [
  [6, 1],
  [30, 1],
  [98, 1],
  [198, 2],
  [328, 2],
  [648, 2],
];

/** What an event's draws are paid with: the thing, and how many of it for each amount recharged. */
export const keys: { readonly [type: number]: { thing: number; steps: readonly Step[] } } = {
  /** An arrow for each 30. */
  19: { thing: 20_321, steps: Array.from({ length: 8 }, (_, i): Step => [30 * (i + 1), 1]) },
  20: { thing: 20_322, steps: [...nine.slice(0, -1), [648, 3]] },
  66: { thing: 20_306, steps: nine },
  70: { thing: 20_323, steps: nine },
  71: { thing: 20_324, steps: nine },
  72: { thing: 20_325, steps: nine },
};
