import type { TeamRecommendRow } from '~/data/rows';
import { heroes, type Role } from '~art/figures/cast';
import { DIAMONDS, HERO_EXP, items, table } from './kit';

const roleOf = new Map(heroes.map(({ id, role }) => [id, role]));

/** What a hero does for the team. */
const helps: Record<Role, string> = {
  melee: '站在最前面，替大家挡下攻击',
  ranged: '在后面放箭，先解决最弱的敌人',
  mage: '一出手，就伤到所有敌人',
  healer: '照看大家的伤，让队伍撑得更久',
};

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
    desc: generalId.map(id => helps[roleOf.get(id) ?? 'melee']),
    accessWay: generalId.map(() => '招募'),
    singleReward: items([HERO_EXP, 5000 * (i + 1)], [20_016, 1]),
    collectionReward: items([DIAMONDS, 100 * (i + 1)]),
  })),
);
