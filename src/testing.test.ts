import { expect, test } from 'vitest';
import AttrData from './data/attr/AttrData';
import { enter } from './testing';

test('the team of a signed-in player has all that makes it as strong as the world says', async () => {
  const game = await enter('max');
  expect(AttrData.getCountPower(AttrData.buildTeamVo())).toBe(game.me().capacity);
});
