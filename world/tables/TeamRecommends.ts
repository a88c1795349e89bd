/*
 * Makes a row for each recommended team, deriving the text for its heroes from whom their special
 * skills reach, as `Skills` tells. The rewards grow with the team's place in the list: the fourth
 * one pays 20,000 hero experience and 400 diamonds.
 */
import type { TeamRecommendRow } from '~/data/rows';
import { DIAMONDS, HERO_EXP, items, table } from './kit';
import { type Aim, specials } from './Skills';

/** What a hero does for the team, by whom the special skill reaches. */
const helps: Record<Aim, string> = {
  foe: '站在最前面，替大家挡下攻击',
  row: '一出手，就扫倒一排敌人',
  column: '一出手，就贯穿一列敌人',
  foes: '一出手，就伤到所有敌人',
  weakFoe: '专找最弱的敌人下手',
  weakFriend: '谁伤得最重，就先照看谁',
  friends: '照看大家的伤，让队伍撑得更久',
  self: '',
};

/**
 * Each id must have an entry in `specials`, or loading this table throws. `desc` and `accessWay`
 * follow the order of the ids.
 */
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
    desc: generalId.map(id => helps[specials[id]![2]]),
    accessWay: generalId.map(() => '召唤'),
    singleReward: items([HERO_EXP, 5000 * (i + 1)], [20_016, 1]),
    collectionReward: items([DIAMONDS, 100 * (i + 1)]),
  })),
);
