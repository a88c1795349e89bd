import type { RevoltRow } from '~/data/rows';
import { heroes } from '~art/figures/cast';
import { range, table } from './kit';

export const REVOLTS = 100;

/** Heroes whom the dark has taken, the later ones a little stronger: whoever may fight can wound them all. */
export default table<RevoltRow>(
  range(1, REVOLTS).map(id => {
    const { id: showHero, name } = heroes[(7 * id) % heroes.length]!;
    return { id, showHero, name, level: 38 + Math.floor(id / 5) };
  }),
);
