import type { TalentRow } from '~/data/rows';
import { attack, defence, table } from './kit';

const leaves: {
  name: string;
  icon: string;
  addAttr: TalentRow['addAttr'];
  desc: string;
  star: number;
  after: number[];
}[] = [
  { name: '启程', icon: 'road', addAttr: attack(30), desc: '{0}：攻击提升{1}', star: 1, after: [] },
  { name: '行囊', icon: 'bag', addAttr: { hpMax: 300 }, desc: '{0}：生命提升{1}', star: 1, after: [0] },
  { name: '结伴', icon: 'friend', addAttr: defence(12), desc: '{0}：双防提升{1}', star: 1, after: [0] },
  {
    name: '远望',
    icon: 'telescope',
    addAttr: { hitRat: 0.002 },
    desc: '{0}：命中提升{1}',
    star: 2,
    after: [1],
  },
  { name: '轻装', icon: 'wings', addAttr: { evdRat: 0.002 }, desc: '{0}：闪避提升{1}', star: 2, after: [2] },
  { name: '破晓', icon: 'sun', addAttr: { crtRat: 0.003 }, desc: '{0}：暴击提升{1}', star: 3, after: [3, 4] },
  { name: '归途', icon: 'home', addAttr: { subDmg: 0.003 }, desc: '{0}：减伤提升{1}', star: 4, after: [5] },
];

/** Three trees of seven, one a row of the formation: id 100 × row + place. */
export default table<TalentRow>(
  [1, 2, 3].flatMap(target =>
    leaves.map(({ name, icon, addAttr, desc, star, after }, i) => ({
      id: 100 * target + i + 1,
      name,
      desc,
      icon,
      rarity: 0,
      star,
      target,
      parent: after.map(place => 100 * target + place + 1),
      unLockLevel: after.length ? 1 : 0,
      addAttr,
    })),
  ),
);
