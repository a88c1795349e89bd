import type { ScoreArenaDanRow } from '~/data/rows';
import { DIAMONDS, items, range, table } from './kit';

const POINTS = 10_020;

/** Dans from the top: name, picture, how many grades or stars it has, and how many players a grade holds. */
const tiers = [
  { name: '王者', icon: 'king', grades: 1, room: 3 },
  { name: '钻石', icon: 'diamond', grades: 2, room: 3 },
  { name: '铂金', icon: 'platinum', grades: 3, room: 3 },
  { name: '黄金', icon: 'gold', grades: 3, room: 4 },
  { name: '白银', icon: 'silver', grades: 3, room: 4 },
  { name: '青铜', icon: 'bronze', grades: 5, room: 4 },
];
/** The first grade of this one is the highest; elsewhere most stars are. */
const COUNTED = 'diamond';
const numerals = ['', '一', '二', '三', '四', '五'];

const grades = tiers.flatMap(({ grades, ...tier }) =>
  range(1, grades).map(grade => ({ ...tier, star: tier.icon === COUNTED ? grade : grades + 1 - grade })),
);

export default table<ScoreArenaDanRow>(
  grades.map(({ name, icon, room, star }, i) => {
    const height = grades.length - i;
    return {
      id: i + 1,
      name: icon === 'king' ? name : `${name}${numerals[star]}${icon === COUNTED ? '阶' : '星'}`,
      icon,
      star,
      memberNum: grades.slice(0, i + 1).reduce((sum, grade) => sum + grade.room, 0),
      riseNum: Math.min(2, room - 1),
      rewards: items([DIAMONDS, 20 * height], [POINTS, 100 * height], [20_016, height / 4]),
      danRewards: items([DIAMONDS, 30 * height], [POINTS, 200 * height], [20_112, 5 * height]),
    };
  }),
);
