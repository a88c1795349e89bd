/*
 * Runs `ladder` over four rewards and compares order and states, as one string of `id:state`
 * pairs, together with the dot that `canClaim` draws from the same rungs.
 */
import { expect, test } from 'vitest';
import { canClaim, ladder } from './ladder';

/**
 * Ids run from 1 to 4, so `3:1` means that the row of 240 points is ready.
 */
const rows = [90, 160, 240, 320].map((points, i) => ({ id: i + 1, points }));

test('what can be claimed stands first, what is taken last', () => {
  const cases: [
    reached: number | undefined,
    taken: string | number[] | undefined,
    shown: string,
    dot: boolean,
  ][] = [
    [undefined, undefined, '1:0 2:0 3:0 4:0', false],
    [240, '', '1:1 2:1 3:1 4:0', true],
    [240, '2|1', '3:1 4:0 1:2 2:2', true],
    // The id 12 doesn't hold 1 and 2
    [160, '|12', '1:1 2:1 3:0 4:0', true],
    [400, [1, 2, 3, 4], '1:2 2:2 3:2 4:2', false],
  ];
  for (const [reached, taken, shown, dot] of cases) {
    const rungs = ladder(rows, { reached, taken, needs: row => row.points });
    expect([rungs.map(({ id, state }) => `${id}:${state}`).join(' '), canClaim(rungs)]).toEqual([shown, dot]);
  }
});
