import type { GeneralIntensifyRow } from '~/data/rows';
import { COINS, items, neat, range, share, stars, table } from './kit';

const SPARE_HERO = 20104;
const STONE = 20102;
const WATER = 20103;
/** Above it lie the items that stand for a used-up hero, by his star. */
const HERO = 20_040;

/** Below star 7 heroes stop at +9; a rarity opens the stages after the third. The last row is only shown. */
const top = (star: number, rarity: number) => (star < 7 ? 10 : rarity ? 71 : 31);

/** What reaching a level takes: tens are rebirths, the steps before them take spare heroes. */
function price(star: number, level: number): string {
  const coins = neat(2000 * (star - 1) * level ** 1.6);
  const stage = Math.floor(level / 10);
  if (level % 10 === 0)
    return items([COINS, 5 * coins], [STONE, 10 * stage ** 2], [WATER, stage > 2 ? 2 * stage : 0]);
  return items([COINS, coins], [SPARE_HERO, takesHero(level) ? 0 : stage + 1]);
}

/** The first steps use up a hero; later an item stands in for him. */
const takesHero = (level: number) => level <= 3;

/** Level 0 stands for every star and rarity: heroes have their strength from it. */
function row(star: number, rarity: number, level: number): GeneralIntensifyRow {
  const stage = Math.floor(level / 10);
  return {
    id: 10_000 * star + 1000 * rarity + level,
    star,
    ...(rarity && { rarity }),
    intensifyLevel: level,
    intensifyGrow: share(1 + 0.15 * level),
    ratio: 1.12,
    intensifyLevel_2: stage,
    needItems: level ? price(star, level) : '',
    returnRewardItems: level ? price(star, level) + (takesHero(level) ? `,${HERO + star}_1` : '') : '',
    helpAllAdd: share(0.002 * (star - 1) * (1 + level / 4)),
    helpAllAdd2: share(0.003 * (star - 1) * (1 + level / 4)),
  };
}

export default table(
  stars.flatMap(star =>
    (star === 7 ? [0, 1, 2, 3] : [0]).flatMap(rarity =>
      range(0, top(star, rarity)).map(level => row(star, rarity, level)),
    ),
  ),
);
