import type { ModelRow } from '~/data/rows';
import { beasts, evolved, pets } from '~art/figures/beasts';
import { foes, forms, heroes } from '~art/figures/cast';
import { table } from './kit';

const model = (id: number, name: string, height = 138): ModelRow => ({
  id,
  name,
  atlas: String(id),
  atlas2: String(id),
  fs: 1.15,
  bs: 1.6,
  gs: 0.75,
  is: 1,
  height,
  Sound: `hero${id}`,
});

/** All figures; ids are those of their looks. */
export default table([
  ...[...heroes, ...forms, ...foes].map(({ id, name }) => model(id, name)),
  // Panels show all animals at one size
  ...[...pets, ...evolved, ...beasts].map(({ id, name, look }) => ({
    ...model(id, name, 100),
    is: 1.1 / look.size,
  })),
]);
