import { expect, test } from 'vitest';
import { cardOf } from './card';
import { desk, visit } from './testing';

const here = desk();

test('others see who a player is, and since when away', () => {
  const { world } = here;
  const friend = visit(world, 'max');
  const seen = () => cardOf('FriendVo', friend.me(), world);
  const { userId, capacity } = friend.me();
  expect(seen()).toMatchObject({ userId, userName: '走遍天下', lv: 180, vipLv: 12, capacity, give: false });
  expect(seen()).not.toHaveProperty('name');
  expect(seen().logoutTime).toBe(0);

  world.state.ahead += 60_000;
  friend.leave();
  world.state.ahead += 60_000;
  expect(Math.round((world.seconds() - seen().logoutTime) / 60)).toBe(1);
});
