import type { TeamRecommendRow } from '~/data/rows';
import { heroes } from '~art/figures/cast';
import { DIAMONDS, HERO_EXP, items, table } from './kit';

const nameOf = new Map(heroes.map(({ id, name }) => [id, name]));

const teams: [name: string, ...ids: number[]][] = [
  ['初出茅庐', 1, 3, 2, 5, 4],
  ['林间小队', 7, 10, 3, 12, 17],
  ['星夜', 19, 16, 8, 24, 21],
  ['天穹之下', 9, 22, 16, 8, 24],
];

/** Teams that get along well. */
export default table<TeamRecommendRow>(
  teams.map(([name, ...generalId], i) => ({
    id: i + 1,
    name,
    generalId,
    desc: generalId.map(id => `${nameOf.get(id)}在队伍里很安心`),
    accessWay: generalId.map(() => '招募'),
    singleReward: items([HERO_EXP, 5000 * (i + 1)], [20_016, 1]),
    collectionReward: items([DIAMONDS, 100 * (i + 1)]),
  })),
);
