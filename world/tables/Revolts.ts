import type { RevoltRow } from '~/data/rows';
import { heroes } from '~art/figures/cast';
import { range, table } from './kit';

export const REVOLTS = 100;

/** Heroes whom the dark has taken, each stronger than the one before. */
export default table<RevoltRow>(
  range(1, REVOLTS).map(id => {
    const { id: showHero, name } = heroes[(7 * id) % heroes.length]!;
    return { id, showHero, name, level: 30 + Math.floor(1.5 * id) };
  }),
);
