/*
 * Flattens nested advice into one list of rows, where type 1 holds ways to grow and type 2 sources
 * of materials. The order of the lists decides the ids, and the group name is adjusted on the way
 * so that both types can speak of the same thing.
 */
import type { StrongerRow } from '~/data/rows';
import { table } from './kit';

/**
 * The last number goes into the column `accesssType`; the column `jump` is 1 in all rows.
 */
type Advice = [name: string, desc: string, icon: string, priority: number, jump: number];

/** Ways to grow stronger, and where materials come from, by category. */
const advice: [type: number, group: string, Advice[]][] = [
  [
    1,
    '英雄',
    [
      ['提升等级', '最直接的办法', 'heroexp', 5, 52],
      ['英雄进阶', '同行的人越多越强', 'hero', 5, 54],
      ['提升技能', '熟能生巧', 'book', 4, 53],
      ['召唤英雄', '认识新的伙伴', 'recruit', 4, 7],
    ],
  ],
  [
    1,
    '装备',
    [
      ['强化大师', '让铁匠再敲一锤', 'forge', 5, 60],
      ['合成宝石', '亮闪闪的', 'gem', 4, 61],
      ['符文', '贴近耳边听一听', 'rune', 3, 62],
    ],
  ],
  [
    1,
    '伙伴',
    [
      ['战宠', '喂饱它们', 'pet', 4, 64],
      ['助战', '不上阵也能帮忙', 'assistant', 4, 56],
      ['英雄契约', '拉勾', 'contract', 3, 48],
    ],
  ],
  [
    2,
    '金币',
    [
      ['许愿', '对着池子许个愿', 'levy', 5, 8],
      ['挂机扫荡', '一次领取六小时的收获', 'road', 4, 4],
    ],
  ],
  [
    2,
    '英雄',
    [
      ['召唤', '请一位英雄同行', 'recruit', 5, 7],
      ['英雄合成', '五位同行，成就一位', 'heroes', 4, 51],
    ],
  ],
  [
    2,
    '装备',
    [
      ['寻宝', '寻得一件装备', 'compass', 5, 1],
      ['装备合成', '五件合一', 'forge', 4, 59],
    ],
  ],
];

/**
 * Runs on across the groups, so ids stay unique: the ten rows of type 1 take 1 to 10 and the first
 * source of coins gets 11. Advice put in the middle shifts the ids of all that follows.
 */
let id = 0;
export default table<StrongerRow>(
  advice.flatMap(([type, group, rows]) =>
    rows.map(([name, desc, icon, priority, accesssType]) => ({
      id: ++id,
      type,
      // the right list goes by the name alone, so each tab needs names of its own
      group: type === 1 ? group : `${group}来源`,
      name,
      desc,
      icon: `icon/item/${icon}`,
      priority,
      jump: 1,
      accesssType,
    })),
  ),
);
