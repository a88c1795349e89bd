import type { TalentRow } from '~/data/rows';
import { attack, defence, table } from './kit';

/** Levels of all talents of the tier before that one level of a tier takes. */
const steps = [0, 0, 5, 2, 10];
/** The places of each tier. */
const tiers = [[], [0, 1, 2], [3, 4], [5], [6]];

const leaves: [name: string, icon: string, star: number, addAttr: TalentRow['addAttr'], gain: string][] = [
  ['启程', 'road', 1, attack(30), '攻击'],
  ['行囊', 'bag', 1, { hpMax: 300 }, '生命'],
  ['结伴', 'friend', 1, defence(12), '双防'],
  ['远望', 'telescope', 2, { hitRat: 0.002 }, '命中'],
  ['轻装', 'wings', 2, { evdRat: 0.002 }, '闪避'],
  ['破晓', 'sun', 3, { crtRat: 0.004 }, '暴击'],
  ['归途', 'home', 4, { subDmg: 0.05 }, '减伤'],
];

/** Three trees of seven, one a row of the formation: id 100 × row + place. */
export default table<TalentRow>(
  [1, 2, 3].flatMap(target =>
    leaves.map(([name, icon, star, addAttr, gain], i) => ({
      id: 100 * target + i + 1,
      name,
      desc: `{0}：${gain}提升{1}`,
      icon,
      rarity: 0,
      star,
      target,
      parent: tiers[star - 1].map(place => 100 * target + place + 1),
      unLockLevel: steps[star],
      addAttr,
    })),
  ),
);
