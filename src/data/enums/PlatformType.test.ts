/*
 * Checks lookup by name and by number, including 2, which no channel has.
 */
import { expect, it } from 'vitest';
import PlatformType from './PlatformType';

it('names channels both ways', () => {
  expect([PlatformType.dorvGame, PlatformType[22], PlatformType[0], PlatformType[2]]).toEqual([
    22,
    'dorvGame',
    'local',
    undefined,
  ]);
});
