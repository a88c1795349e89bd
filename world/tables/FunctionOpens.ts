/*
 * Turns one short tuple for each function into a full row and fills in what the tuple leaves out.
 * Names come from modeNames or are written in place, and the name goes on into the unlock text,
 * which speaks of the day if one is set and otherwise of the level. Ids are written out, with
 * gaps, and must stay as they are, since other tables point to them, as functionOpenId in
 * Experiences does.
 */
import { modeNames as is } from '~/data/modeNames';
import type { FunctionOpenRow } from '~/data/rows';
import { DIAMONDS, items, table } from './kit';

/**
 * An entry without this object falls back to an empty one: function 16 has no text, show 0 and
 * only diamonds as its award. The line about the gift is added to the text only if says and first
 * are both there, so function 47 hands out its item while its text stays empty.
 */
interface More {
  /**
   * Day counted from the server's opening. When it isn't 0, the unlock text names the day in place
   * of the level, but the level still counts for finishNum and the award: function 41 speaks of
   * day 7 and gives 20 + 50 = 70 diamonds.
   */
  days?: number;
  /**
   * Copied to the row, 0 when left out; unlike days it doesn't change the unlock text.
   */
  titles?: number;
  /** Told on level-up, with this text. */
  says?: string;
  /** What a first step takes, or the first thing of its kind: without it there would be nothing to do. */
  first?: [id: number, num: number];
}

/**
 * The level also sets the size of the award, 20 + level diamonds, so moving a function to a later
 * level makes its gift bigger. Function 5 opens at 28 and gives 48 diamonds and four of item
 * 60001.
 */
type Short = [id: number, name: string, icon: string, level: number, more?: More];

/** Functions of the game by number, and from when they are open. */
// biome-ignore format: one row a function
const functions: Short[] = [
  [1, is.killboss, 'killboss', 45, { says: '一层一将，看看能走多高。' }],
  [2, is.levy, 'levy', 15, { says: '对着许愿池丢一枚金币。' }],
  [3, is.copy, 'copy', 24, { says: '精炼和突破的材料，都在这里。' }],
  [4, is.arena, 'arena', 20, { says: '以武会友，点到为止。' }],
  [5, '宝石', 'gem', 28, { says: '给装备镶上会发光的石头。', first: [60_001, 4] }],
  [6, '公会', 'legion', 22, { says: '一个人走得快，一群人走得远。' }],
  [7, '探险', 'map', 36, { says: '派伙伴去陌生的地方走走。' }],
  [8, is.revolt, 'revolt', 38, { says: '敲钟，有人来捣乱了。' }],
  [9, '助战', 'assistant', 40, { says: '不上阵的伙伴，也能帮忙。' }],
  [10, is.treasure, 'treasure', 42, { says: '赢得越多，宝箱越好。' }],
  [11, is.peak, 'peak', 50, { says: '走一走前人走过的险路。' }],
  [12, is.worldboss, 'worldboss', 55, { says: '大家一起上！' }],
  [13, '符文', 'rune', 32, { says: '石头上的字，会在战斗中醒来。' }],
  [14, is.runes, 'runes', 36, { says: '符文也可以靠本事拿。' }],
  [15, is.war, 'war', 65, { says: '隔天晚上八点半，王城见。' }],
  [16, '纹章', 'emblem', 70],
  [18, '觉醒', 'sun', 80, { says: '心火亮起来的时候。', first: [20_105, 10] }],
  [19, '装备突破', 'forge', 70, { says: '铁匠说，还能再敲一锤。', first: [20_028, 5] }],
  [21, '天赋树', 'talent', 60, { says: '三棵树，长什么叶子由你决定。' }],
  [22, is.wildboss, 'wildboss', 48, { says: '林子里的动静不太对。' }],
  [24, is.elite, 'elite', 35, { says: '翻过这座山，还有一座。' }],
  [25, '图鉴', 'book', 8],
  [26, '英雄契约', 'contract', 58, { says: '拉过勾的，不许反悔。', first: [51_001, 1] }],
  [27, '护盾', 'shield', 100, { says: '点亮十颗光珠，围成一环。' }],
  [28, is.secret, 'secret', 62, { says: '门后面是什么，进去才知道。' }],
  [29, '战宠', 'pet', 34, { says: '有只小家伙跟了我们一路。', first: [20_501, 20] }],
  [30, is.ranking, 'ranking', 75, { says: '别的城里，也有高手。' }],
  [31, '神器', 'relic', 52, { says: '有故事的老东西，往往最厉害。', first: [52_003, 1] }],
  [32, '阵法', 'stance', 85, { says: '站对地方，事半功倍。', first: [65_801, 1] }],
  [33, is.trophy, 'trophy', 95],
  [34, '战斗伙伴', 'friend', 88, { says: '并肩的人，会越来越像。' }],
  [35, is.crosswildboss, 'crosswildboss', 92],
  [36, is.mine, 'mine', 98],
  [37, '星力', 'star', 75, { says: '抬头，十一颗星在等你。' }],
  [38, is.team, 'team', 100],
  [39, is.goldroad, 'goldroad', 68, { says: '护送一车金子，路上小心。' }],
  [40, '副官', 'officer', 110, { says: '请一位老将坐镇后方。', first: [24, 1] }],
  [41, '圣石商店', 'superstone', 50, { days: 7 }],
  [43, '装备附魔', 'magic', 105, { says: '给剑讲一个故事，它会记住。' }],
  [46, '魔纹', 'magic', 72, { says: '四本小册子，各学一招。', first: [85_001, 1] }],
  [47, '符文注灵', 'manual', 115, { first: [20_177, 30] }],
  [51, '精魄属性', 'gemsoul', 95, { says: '宝石里面，有东西在动。', first: [61_009, 1] }],
  [52, '神兵', 'magicweapon', 120, { says: '它选人，不是人选它。', first: [53_001, 1] }],
  [53, is.invade, 'invade', 102],
  [54, is.crown, 'crown', 80, { days: 14 }],
  [55, '魔法学院', 'school', 78, { days: 3, says: '铃响了，快进教室。' }],
  [56, '限时玩法', 'time', 30],
  [58, '钻石投资', 'fund', 40, { days: 2 }],
  [59, '跃关', 'speed', 20],
  [61, '英雄来袭', 'hero', 18],
  [62, '祭祀', 'sacrifice', 112, { says: '把多余的行装，献给路边的神龛。' }],
  [63, is.catch, 'catch', 80, { first: [90_041, 1] }],
  [64, '超级基金', 'fund', 30],
  [65, '免费召唤', 'recruit', 10],
  [66, '十一级宝石', 'diamond', 140],
  [101, '任务', 'task', 24, { says: '一天一点点。' }],
  [102, '排行榜', 'rank', 35],
  [103, '纹章分解', 'emblem', 70],
];

/** The same rows stand among the tasks, as gifts for opening; no id may meet one of `Tasks`. */
export default table<FunctionOpenRow>(
  functions.map(([id, describe, icon, finishNum, { days = 0, titles = 0, says = '', first } = {}]) => ({
    id,
    finishNum,
    days,
    titles,
    describe,
    unlock: days ? `${describe}在开服第${days}天开启` : `${describe}${finishNum}级开启`,
    show: says ? 1 : 0,
    icon,
    openDescribe: says && first ? `${says}\n见面礼在城里右上角领取。` : says,
    award: items([DIAMONDS, 20 + finishNum], ...(first ? [first] : [])),
  })),
);
