import type { GeneralAidePropRow } from '~/data/rows';
import Generals from './Generals';
import { range, share, table } from './kit';

/** What an aide gives to the whole team, by awakening. */
export default table<GeneralAidePropRow>(
  Object.values(Generals)
    .filter(({ id, star, rarity }) => id < 1000 && star === 7 && rarity >= 2)
    .flatMap(({ id, rarity }) =>
      range(0, 10).map(awakenLv => ({
        id: 100 * id + awakenLv,
        heroId: id,
        awakenLv,
        aideAllEffect: share(0.01 * (rarity - 1 + awakenLv)),
      })),
    ),
);
