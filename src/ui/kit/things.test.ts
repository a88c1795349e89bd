import { expect, test } from 'vitest';
import { refined } from './things';

test('refining is written with a sign for each ten levels', () => {
  const levels = [0, 1, 9, 10, 15, 19, 20];
  expect(levels.map(refined)).toEqual(['', '+1', '+9', '-', '-+5', '-+9', '@']);
});
