/*
 * Turns a short list of relics into full rows. Star and rarity set one worth, and the base, growth
 * and partner stats are fixed multiples of it, so a relic is balanced by those two numbers alone.
 * Grade, experience parameters and decomposition follow from the star only. Ids come from the
 * position in the list, and the relic shop prices these same rows by star and rarity.
 */
import type { RelicRow } from '~/data/rows';
import { attack, defence, neat, table, things, worth } from './kit';

/**
 * Hero 0 means that no hero is favoured, which leaves both partner columns empty; an omitted
 * rarity counts as 0.
 */
type Short = [name: string, icon: string, star: number, hero: number, desc: string, rarity?: number];

/**
 * Append new relics at the end: the index makes the id, from 52001 for the first to 52015 for the
 * fifteenth, so an insertion would renumber all that follow.
 */
const relics: Short[] = [
  ['旧罗盘', 'compass', 3, 0, '指针总往家的方向偏一点。'],
  ['吟游者的木笛', 'wooden-flute', 3, 0, '会自己哼歌。'],
  ['琥珀灯', 'golden-old-lantern', 4, 0, '灯芯是一段晚霞。'],
  ['远行者铜铃', 'copper-bell', 4, 1, '洛川小时候挂在门口的那一只。'],
  ['红莲花灯', 'red-lotus+golden-candle-light', 5, 2, '放进河里，会逆流漂回来。'],
  ['鹿角弓架', 'leather-stag-head+bow-arrow', 5, 3, '青林说它会开花。'],
  ['海螺之心', 'nautilus-shell', 5, 12, '里面装着一片海。'],
  ['磐石印', 'granite-stamper', 6, 19, '按下去，脚下就稳了。'],
  ['不语之面', 'bone-ceremonial-mask', 6, 21, '戴上它，影子会先开口。'],
  ['机关匣', 'wooden-jigsaw-box+gear', 6, 23, '第十七层抽屉里还是抽屉。'],
  ['星河卷轴', 'scroll+star', 7, 8, '展开有三里长。'],
  ['狼王项圈', 'wolf-head+flower-emblem', 7, 15, '其实是一串花。', 1],
  ['金乌之羽', 'golden-feather', 7, 9, '落在手心，天就晴了。', 2],
  ['瑶光杖', 'golden-fairy-wand', 7, 24, '杖头的光是借来的，要还。', 2],
  ['龙骨号角', 'bone-hunting-horn', 7, 22, '吹响它，群山答应。', 3],
];

/** Relics favour one hero: id 52001 on. */
export default table<RelicRow>(
  relics.map(([name, icon, star, fetterHero, desc, rarity = 0], i) => {
    // Base defence is a third of this and health ten times it; growth takes an eighth for attack,
    // a 24th for defence and 1.2 times for health.
    const value = neat(150 * worth(star, rarity));
    // Attack and health only, without defence. The same object serves as base and as growth, so
    // the favoured hero's bonus grows by its full starting amount.
    const partner = { ...attack(value), hpMax: 10 * value };
    // A relic of star 5 gets grade 30, parameters 100 and 50, and 10 × 2³ = 80 of item 20110
    // before rounding by neat.
    return {
      id: 52_001 + i,
      name,
      star,
      rarity,
      grade: 10 * (star - 2),
      icon: `icon/relic/${icon}`,
      accesssType: '41',
      desc,
      srcId: 52_001 + i,
      allAdd: 0.01,
      baseProp: { ...attack(value), ...defence(neat(value / 3)), hpMax: 10 * value },
      growProp: { ...attack(neat(value / 8)), ...defence(neat(value / 24)), hpMax: neat(1.2 * value) },
      fetterHero,
      partnerProp: fetterHero ? partner : {},
      partnerGrowProp: fetterHero ? partner : {},
      expParam: 20 * star,
      expParam2: 10 * star,
      decompose: things([2, 20110, neat(10 * 2 ** (star - 2))]),
    };
  }),
);
