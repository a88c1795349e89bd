import type { RevoltDamageAwardRow } from '~/data/rows';
import { items, range, table } from './kit';

const gifts = [20_112, 20_102, 20_110, 20_134, 20_016];

/** What a player's own damage in a cycle earns, from somebody's first battle to the strongest of all. */
export default table<RevoltDamageAwardRow>(
  range(1, 20).map(id => ({
    id,
    damage: [1, 2, 5][(id - 1) % 3]! * 10 ** (5 + Math.floor((id - 1) / 3)),
    award: items([gifts[id % gifts.length]!, id % gifts.length === 4 ? 1 + id / 10 : 5 + 2 * id]),
  })),
);
