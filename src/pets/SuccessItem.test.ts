/*
 * Instantiates the bond prefab for two pets with 2 and 5 stars and reads its four labels on each
 * side.
 */
import { expect, it } from 'vitest';
import FightBeastVo from '~/data/vo/FightBeastVo';
import { findPrefab } from '~/engine';
import { enter } from '~/testing';
import SuccessItem from './SuccessItem';

it('a bond shows nothing before, then the values of its lower star and the stronger attack', async () => {
  await enter('max');
  const pets = [2, 5].map((intensifyLevel, i) => {
    const pet = new FightBeastVo();
    pet.init({ petId: i + 1, level: 1, intensifyLevel });
    return pet;
  });
  const texts = ([21, 22] as const).map(side => {
    // Side 22 reads the table at index 2, the stars of the pet that is passed first; the 5 stars
    // of the other don't count.
    const item = findPrefab('module/fightingBeast/successItem')!.instantiate().getComponent(SuccessItem)!;
    item.initPrefab(pets, 1, side);
    return item.values.map(({ string }) => string);
  });
  expect(texts).toEqual([
    ['全军攻击: 0', '全军物防: 0', '全军法防: 0', '全军生命: 0'],
    ['全军攻击: 60', '全军物防: 24', '全军法防: 24', '全军生命: 600'],
  ]);
});
