import type { MineRow } from '~/data/rows';
import { table } from './kit';

const [COPPER, SILVER, GOLD, CRYSTAL] = [1, 2, 3, 4];

/** Each page in the order of its places: what is worth most lies deep inside, and never beside its like. */
const pages = [
  [COPPER, COPPER, SILVER, COPPER, GOLD, SILVER, CRYSTAL, GOLD, SILVER, COPPER],
  [SILVER, COPPER, COPPER, SILVER, GOLD, CRYSTAL, COPPER, SILVER, GOLD, COPPER],
  [COPPER, SILVER, GOLD, COPPER, SILVER, CRYSTAL, SILVER, GOLD, COPPER, COPPER],
];

/** The mines for which the servers contend. */
export default table<MineRow>(
  pages.flatMap((types, i) =>
    types.map((type, at) => ({ id: 100 * (i + 1) + at + 1, page: i + 1, pos: at + 1, type })),
  ),
);
