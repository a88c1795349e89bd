/*
 * Makes a row for each star level of each pet form, with its price and the attributes it grants.
 */
import type { PetIntensifyRow } from '~/data/rows';
import { allBase, COINS, items, neat, range, share, table, worth } from './kit';
import Pets, { petFragment } from './Pets';

/** Cards and bonds have so many lights. */
export const TOP_STAR = 6;

/** Star levels of each form, from 0. */
export default table<PetIntensifyRow>(
  Object.values(Pets).flatMap(pet =>
    range(0, TOP_STAR).map(level => {
      // An evolved form counts 1.5 times.
      const value = neat(20 * level ** 1.7 * worth(pet.star, pet.rarity) * (1 + 0.5 * pet.evoLevel));
      // The price uses typeId, so an evolved form takes the fragments of its base kind: 8 for
      // level 1, 23 for level 6.
      return {
        id: 100 * pet.id + level,
        petId: pet.id,
        intensifyLevel: level,
        cost: level
          ? items([petFragment(pet.typeId), 5 + 3 * level], [COINS, neat(5000 * level ** 1.5)])
          : '',
        ...allBase(value),
        hpMax: 10 * value,
        allRate: share(0.001 * level),
      };
    }),
  ),
);
