/*
 * Makes five breakthrough grades for each piece from star 6, with the price, the gain and what is
 * handed back when a grade is undone.
 */
import type { EquipBreachRow } from '~/data/rows';
import Equipments from './Equipments';
import { ATK, COINS, HP, items, MAG_DEF, neat, PHY_DEF, range, share, table, things, worth } from './kit';

const RECIPE = 20114;
const STAR_IRON = 20115;
/**
 * Looked up by the type of a piece, 1 to 6; the empty first place only shifts the index.
 */
const main = ['', ATK, HP, HP, PHY_DEF, MAG_DEF, ATK];

/** Breakthrough grades of all pieces from star 6. */
export default table<EquipBreachRow>(
  Object.values(Equipments)
    .filter(({ star }) => star >= 6)
    .flatMap(({ id, srcId, star, rarity, type }) =>
      range(1, 5).map(grade => {
        // Before worth is applied, a life piece at grade 2 has 6000, an attack piece 600 and a
        // defence piece 240.
        const value = neat(
          (main[type] === HP ? 3000 : main[type] === ATK ? 300 : 120) * grade * worth(star, rarity),
        );
        // Shared by cost and downGain, so that both have the same count; the coins are not in
        // downGain.
        const recipes = 4 * grade;
        // The first grade is there for who has no such iron yet
        const iron = grade - 1;
        // An entry of main may name several attributes joined by commas, so value is repeated once
        // for each name to keep the two lists equally long.
        return {
          id: 10 * id + grade,
          equipId: id,
          grade,
          name: '★'.repeat(grade),
          cost: items([COINS, 200_000 * grade], [RECIPE, recipes], [STAR_IRON, iron]),
          consume: 1,
          type: main[type],
          value: main[type].split(',').fill(String(value)).join(','),
          allEffect: share(0.003 * grade),
          downGain: things([2, RECIPE, recipes], [2, STAR_IRON, iron], [3, srcId, 1]),
        };
      }),
    ),
);
