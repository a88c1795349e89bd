import { expect, test } from 'vitest';
import { join } from './pageSource';

const patch = (x: number, y: number, width = 30, height = 30) => ({ x, y, width, height });

test('neighbours go together, what lies apart goes alone', () => {
  expect(join([patch(0, 0), patch(30, 0, 30, 32), patch(60, 0)])).toEqual([patch(0, 0, 90, 32)]);
  const apart = [patch(0, 0), patch(900, 0), patch(0, 900)];
  expect(join(apart)).toEqual(apart);
});
