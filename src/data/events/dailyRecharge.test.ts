import { expect, test } from 'vitest';
import { dailySteps } from './dailyRecharge';

const steps = [30, 98].flatMap(needCharge =>
  [1, 2, 3].map(times => ({ id: 100 * needCharge + times, needCharge, times })),
);

test.each<[amount: number, days: string, taken: string, today: number, shown: string]>([
  // Days that count are numbered by themselves: the third is the second one here
  [30, '3_120|1_50', '', 3, '3001:1:50 3002:1:120 3003:0:0'],
  [98, '1_50|3_120', '', 3, '9801:1:120 9802:0:0 9803:0:0'],
  [30, '', '', 1, '3001:0:0 3002:0:0 3003:0:0'],
  // What is paid today counts towards the next one, however many were claimed
  [98, '1_120|2_50', '', 2, '9801:1:120 9802:0:50 9803:0:0'],
  [98, '1_120|2_50', '9801', 2, '9802:0:50 9803:0:0 9801:2:120'],
  [98, '1_120|2_50', '', 3, '9801:1:120 9802:0:0 9803:0:0'],
  [30, '1_30|2_30|3_6', '3001|3002', 3, '3003:0:6 3001:2:30 3002:2:30'],
])('%s a day with %s paid, %s taken, on day %s: %s', (amount, days, taken, today, shown) => {
  const seen = dailySteps(steps, amount, { days, taken, today });
  expect(seen.map(({ id, state, progress }) => `${id}:${state}:${progress}`).join(' ')).toBe(shown);
});
