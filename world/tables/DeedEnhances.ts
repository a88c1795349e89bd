import type { DeedEnhanceRow } from '~/data/rows';
import Deeds from './Deeds';
import { neat, nothing, range, share, table, worth } from './kit';

/** Contracts from star 5 can be strengthened with spare cards, from level 0. */
export default table<DeedEnhanceRow>(
  Object.values(Deeds)
    .filter(({ star }) => star > 4)
    .flatMap(({ id, star, rarity }) =>
      range(0, 10).map(level => ({
        id: 100 * id + level,
        xmlId: id,
        enhanceLevel: level,
        costNum: level && 1 + Math.floor(level / 4),
        attr: level
          ? {
              hpMax: neat(600 * level ** 1.3 * worth(star, rarity)),
              crtDmg: share(0.002 * level),
              // The only one that is shown where there is a share of everything
              ...(star === 7 && { allAttr: share(0.001 * level) }),
            }
          : nothing,
      })),
    ),
);
