/*
 * Checks the cards that cardOf draws of a player for different messages: each has just the fields
 * of its message, and tells an absence from the moment of leaving.
 */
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
  // One minute passes before leaving and one after: 1, not 2, shows where the absence begins.
  // Rounding swallows the moments the test itself takes.
  expect(Math.round((world.seconds() - seen().logoutTime) / 60)).toBe(1);
});

test('a ranking shows the hero and the pet in front', () => {
  const rival = visit(here.world, 'max').me();
  const { generalId } = rival.stanceList[0]!;
  const hero = rival.generalList.find(({ id }) => id === generalId)!;
  expect(cardOf('RankVo', rival, here.world)).toMatchObject({
    name: rival.userName,
    userName: rival.userName,
    power: rival.capacity,
    capacity: rival.capacity,
    generalXmlId: hero.generalXmlId,
    generalIntensifyLevel: 10 * hero.reincarnateLevel + hero.intensifyLevel,
    petId: rival.petId,
  });
});
