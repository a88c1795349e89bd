import type { PoachHeroRow } from '~/data/rows';
import Generals from './Generals';
import { table } from './kit';
import Titles from './Titles';

/** What it takes to win a hero of each star over. */
const byStar: { [star: number]: [titleLv: number, cost: number, percent: number] | undefined } = {
  3: [1, 20, 45],
  4: [4, 40, 30],
  5: [8, 80, 18],
  6: [15, 150, 8],
  7: [25, 300, 3],
};

/** Heroes who can be recruited with prestige. */
export default table<PoachHeroRow>(
  Object.values(Generals).flatMap(({ id, name, star }) => {
    const terms = id < 100 && byStar[star];
    if (!terms) return [];
    const [titleLv, cost, percent] = terms;
    const openDes = `${Titles[titleLv].name}可征召`;
    return { id, titleLv, newName: name, cost, costChance: 100 * percent, openDes };
  }),
);
