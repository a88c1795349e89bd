/*
 * Defines the kinds of dragon balls and makes a row of each for stars 4 to 7. The attributes are
 * functions of a strength, so that the enhancement table can call them again with a larger one.
 */
import type { AttrMap, DragonBallRow } from '~/data/rows';
import { attack, neat, share, table, things, worth } from './kit';

/**
 * The type of a ball is its place here plus one, so the order must stay. Ids leave room for ten
 * kinds: an eleventh at star 4 would be 90051, the first ball of star 5.
 */
export const balls: [name: string, attr: (strength: number) => AttrMap][] = [
  ['赤龙珠', strength => attack(neat(80 * strength, 3))],
  ['翠龙珠', strength => ({ hpMax: neat(800 * strength, 3) })],
  ['黄龙珠', strength => ({ phyDef: neat(30 * strength, 3) })],
  ['青龙珠', strength => ({ magDef: neat(30 * strength, 3) })],
  ['焰龙珠', strength => ({ phyAtk_R: share(0.004 * strength), magAtk_R: share(0.004 * strength) })],
  ['潮龙珠', strength => ({ hpMax_R: share(0.004 * strength) })],
];

/** Gear of pets by kind and star: id 90000 + 10 × star + kind. */
export default table<DragonBallRow>(
  [4, 5, 6, 7].flatMap(star =>
    balls.map(([name, attr], i) => ({
      id: 90_001 + 10 * star + i,
      name,
      star,
      rarity: 0,
      icon: `icon/dragonball/${i + 1}`,
      accesssType: '99',
      type: i + 1,
      attr: attr(worth(star)),
      decompose: things([2, 20184, 2 ** (star - 3)]),
    })),
  ),
);
