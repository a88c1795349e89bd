/*
 * Crosses four kinds with eleven levels; stars climb from 2 to 7, and rage starts at level 6 with
 * 10.
 */
import type { MagicRow } from '~/data/rows';
import { range, share, table } from './kit';

/**
 * The order fixes id, type and picture: each kind takes four icons, so the second, at level 4,
 * shows 4 + 2 = 6.
 */
const kinds = [
  ['明目术', 'hitRat', '看得清，才打得中。'],
  ['轻身术', 'evdRat', '风来了，就顺着风让一让。'],
  ['会心术', 'crtRat', '心里有数，手上就有准。'],
  ['定心术', 'atcRat', '山塌下来，也先把茶喝完。'],
];

/** Magic by kind, from 0, and level: id 85000 + 100 × kind + level. A hero has one of each kind. */
export default table<MagicRow>(
  kinds.flatMap(([name, attr, desc], kind) =>
    range(1, 11).map(level => ({
      id: 85_000 + 100 * kind + level,
      name: `${name}·${level}`,
      star: Math.min(7, 2 + Math.floor(level / 2)),
      rarity: 0,
      icon: `icon/magic/${4 * kind + Math.ceil(level / 3)}`,
      desc,
      accesssType: '19',
      type: kind + 1,
      level,
      attr: {
        [attr]: share(0.005 * level),
        rage: 10 * Math.max(0, level - 5),
        allAttr: share(0.003 * level),
      },
    })),
  ),
);
