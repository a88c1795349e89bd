import type { GeneralAwakenRow } from '~/data/rows';
import Generals from './Generals';
import { HP, items, MAG_DEF, neat, PHY_DEF, range, share, table, things } from './kit';

const FEATHER = 20105;
const HEART = 20106;
const HERO = 4;
/** Heroes strike with arms or with magic. */
const ATTACKS = ['', '10022', '10028'];
/** The best heroes go further than the others. */
const GRADES = 10;
const MORE = 15;
const BEST_RARITY = 3;
const LAST_STAGE = 70;

/** Awakening grades of the heroes of star 7; values are those of the whole way so far. */
export default table<GeneralAwakenRow>(
  Object.values(Generals)
    .filter(({ id, generalRank }) => id < 1000 && generalRank === 7)
    .flatMap(({ id, srcId, rarity, name, type1 }) =>
      range(1, rarity === BEST_RARITY ? MORE : GRADES).map(grade => {
        const attack = neat(150 * grade ** 1.6 * (1 + 0.2 * rarity));
        const feathers = 10 * grade;
        // The first grade is there for who has no second one of the hero yet
        const hearts = 2 * (grade - 1);
        const consume = Math.min(grade - 1, 1) + Number(grade > 5);
        return {
          id: 100 * id + grade,
          heroId: id,
          grade,
          cost: items([FEATHER, feathers], [HEART, hearts]),
          consume,
          needIntensifyLv: grade < 6 ? 0 : rarity ? Math.min(LAST_STAGE, 10 * (grade - 3)) : 30,
          type: [ATTACKS[type1], PHY_DEF, MAG_DEF, HP].join(','),
          value: [attack, neat(attack / 3), neat(attack / 3), 10 * attack].join(','),
          allEffect: share(0.02 * grade),
          describe: `${name}·觉醒${grade}阶`,
          downGain: things(
            [2, FEATHER, feathers],
            ...(consume
              ? ([
                  [2, HEART, hearts],
                  [HERO, srcId, consume],
                ] as const)
              : []),
          ),
        };
      }),
    ),
);
