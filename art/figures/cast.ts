/*
 * Keeps the sample world's people as rows of data and finds them by id or key. Clothes, weapon and
 * face stand in one short text, which stays unread until `lookOf` hands it to `parseLook`. Changed
 * forms are built from the hero rows while the module loads, so the heroes have to be declared
 * before them, and the lookup table comes last because it gathers all three lists.
 */
import { type HeroLook, parseLook } from './look';

export type Role = 'melee' | 'ranged' | 'mage' | 'healer';

export interface Member {
  /**
   * Heroes have 1 to 24, foes 101 to 114 and changed forms 400 plus the hero's id. It must be
   * unique in the three lists, since it becomes a key of `people`.
   */
  id: number;
  /** Name under which figures and pictures of this one are asked for, besides the id. */
  key: string;
  role: Role;
  name: string;
  /**
   * Short form for `parseLook`: `key:value` pairs split by semicolons, colours as six hex digits
   * with or without `#`. What is left out takes the plain value, so hero 1, who names no hair,
   * gets 'short'. A misspelt word raises no error: the pair is passed over, and the value set
   * before it, or the plain one, remains.
   */
  look: string;
}

/** Heroes of the sample world. No two share headgear and weapon. */
// biome-ignore format: one row a hero
export const heroes: readonly Member[] = [
  { id: 1, key: 'luochuan', role: 'melee', name: '洛川', look: 'head:crest;hat:f2c14e;second:c8352f;main:2f6fd0;cape:b0322f;weapon:sword' },
  { id: 2, key: 'honglian', role: 'mage', name: '红莲', look: 'hair:pony;hairColor:8c2f1e;main:a8389b;second:f2c14e;dress:gown;weapon:swirl;face:soft' },
  { id: 3, key: 'qinglin', role: 'ranged', name: '青林', look: 'head:feather;hat:3f8f4a;second:f4b93c;hair:short;hairColor:f0bd55;main:2f8f62;dress:leather;weapon:bow;cape:2c6b45' },
  { id: 4, key: 'xuantie', role: 'melee', name: '玄铁', look: 'head:horns;hat:69718c;second:c98a3a;hairColor:a34b22;main:7a3034;weapon:axe;face:beard;size:1.06' },
  { id: 5, key: 'baizhi', role: 'healer', name: '白芷', look: 'head:hood;hat:f3efe2;second:58b27a;hair:long;hairColor:b98a5a;main:e9f3e4;dress:robe;weapon:leaf;face:soft' },
  { id: 6, key: 'yeying', role: 'melee', name: '夜鹰', look: 'head:ninja;hat:3a3560;second:e2475a;hair:none;main:3a3560;dress:leather;weapon:daggers;face:mask' },
  { id: 7, key: 'leishan', role: 'melee', name: '雷山', look: 'head:band;second:f2b632;hair:none;hairColor:3b2a2a;main:e06a24;dress:monk;weapon:hammer;face:stern;size:1.06' },
  { id: 8, key: 'xinghe', role: 'mage', name: '星河', look: 'head:wizard;hat:3347a8;second:f0c04c;hair:none;hairColor:eceff8;main:3347a8;dress:robe;weapon:orb;face:beard' },
  { id: 9, key: 'jinwu', role: 'melee', name: '金乌', look: 'head:wings;hat:fbf3dc;second:f0b429;hair:long;hairColor:e8a63c;main:f6ead0;cape:e39b26;weapon:spear' },
  { id: 10, key: 'feihua', role: 'ranged', name: '飞花', look: 'hair:buns;hairColor:f07fae;main:ef5d8f;second:ffd1dc;dress:gown;weapon:fan;face:soft' },
  { id: 11, key: 'moyan', role: 'mage', name: '墨砚', look: 'head:scholar;hat:2e3048;second:b8c4dc;hair:short;hairColor:26243a;main:4a5578;dress:robe;weapon:brush;face:mustache' },
  { id: 12, key: 'hailan', role: 'healer', name: '海澜', look: 'head:shell;hat:ffd0b8;second:f3d37a;hair:wavy;hairColor:1fa3ac;main:35b8c4;dress:gown;weapon:harp;face:soft' },
  { id: 13, key: 'tieniu', role: 'melee', name: '铁牛', look: 'head:fur;hat:a9744a;second:7b4b30;hair:none;hairColor:4a2c20;main:8b5a35;dress:leather;weapon:mace;face:beard;size:1.1' },
  { id: 14, key: 'shuanghua', role: 'mage', name: '霜华', look: 'head:ice;hat:a9e6ff;second:7aa8ee;hair:long;hairColor:dbe8ff;main:7fb4f0;dress:gown;weapon:crystal;cape:4f7fd0;face:soft' },
  { id: 15, key: 'canglang', role: 'melee', name: '苍狼', look: 'head:wolf;hat:8691a8;second:ffd45e;hair:none;hairColor:5a6078;main:566079;dress:leather;weapon:claws;cape:6d7890;face:stern' },
  { id: 16, key: 'zhuque', role: 'ranged', name: '朱雀', look: 'head:phoenix;hat:e8432e;second:ffb02e;hair:bob;hairColor:5a1f2b;main:d8392c;cape:f08a24;weapon:crossbow;face:soft' },
  { id: 17, key: 'zhuying', role: 'melee', name: '竹影', look: 'head:straw;hat:e3bd6c;second:c8352f;hair:pony;hairColor:2b2438;main:31706f;dress:monk;weapon:katana;face:stern' },
  { id: 18, key: 'yunji', role: 'healer', name: '云姬', look: 'head:flower;hat:ff9fb8;second:ffe28a;hair:braid;hairColor:3a2540;main:c98fe0;dress:gown;weapon:lute;face:soft' },
  { id: 19, key: 'panshi', role: 'melee', name: '磐石', look: 'head:greathelm;hat:b9c4d8;second:e0a83a;hair:none;main:3c7d4d;weapon:saber;shield:tower;size:1.08' },
  { id: 20, key: 'shazhou', role: 'ranged', name: '沙洲', look: 'head:turban;hat:fff0cf;second:2fa7a0;hair:none;hairColor:33222a;skin:c98a5a;main:d98b2f;dress:leather;weapon:chakram;face:mustache' },
  { id: 21, key: 'mingdeng', role: 'mage', name: '冥灯', look: 'head:hood;hat:4a3570;second:59d69a;hair:none;skin:b8a8d8;main:4a3570;dress:robe;weapon:lantern;face:ghost' },
  { id: 22, key: 'longyin', role: 'melee', name: '龙吟', look: 'head:dragon;hat:a32430;second:f2c14e;hair:none;main:a32430;cape:3a2448;weapon:glaive;face:stern;size:1.04' },
  { id: 23, key: 'jixia', role: 'ranged', name: '机匣', look: 'head:goggles;hat:c9833a;second:e0a83a;hair:spiky;hairColor:7c4a2a;main:6f7f3c;dress:leather;weapon:gun' },
  { id: 24, key: 'yaoguang', role: 'healer', name: '瑶光', look: 'head:halo;second:f4c542;hair:long;hairColor:ffdf8a;main:fdf6e6;dress:robe;cape:f0b94a;weapon:star;shield:book;face:soft' },
];

/**
 * Builds a form by adding colours to the end of the hero's own look. `parseLook` reads from left
 * to right and lets a later pair replace an earlier one, so for hero 8 the new `hat:6d2f9c` beats
 * `hat:3347a8`, while the wizard headgear, the robe and the orb stay. A pair that the hero lacks
 * is gained, as the cape is here.
 */
const changed = (of: number, key: string, name: string, colours: string) => {
  // `of` has to be the id of a row in `heroes`. With any other, reading `hero.look` below throws
  // while the module loads, as the `!` only quiets the compiler.
  const hero = heroes.find(({ id }) => id === of)!;
  // The spread comes first so that id, key, name and look replace the hero's and the role is kept.
  // Hero 8 becomes 408, and `of` keeps the 8.
  return { ...hero, id: 400 + of, of, key, name, look: `${hero.look};${colours}` };
};

/** What heroes turn into: themselves in finer clothes. */
export const forms: readonly (Member & { of: number })[] = [
  changed(8, 'xinghe2', '璀璨星河', 'hat:6d2f9c;main:6d2f9c;second:ffe28a;cape:3a1f66;hairColor:fff3c8'),
  changed(9, 'jinwu2', '曜日金乌', 'hat:ffd24a;main:c8322c;second:ffe9a0;cape:8e1f2a;hairColor:fff0c0'),
  changed(16, 'zhuque2', '凤鸣朱雀', 'hat:2f9fd8;main:2b6fc2;second:ffd45e;cape:5ad0e8;hairColor:1f2f5a'),
  changed(21, 'mingdeng2', '无昼冥灯', 'hat:1f2438;main:1f2438;second:ff6a8a;skin:d8c8e8'),
  changed(22, 'longyin2', '苍穹龙吟', 'hat:1f5fa8;main:1f5fa8;second:e8f4ff;cape:123a6a'),
  changed(24, 'yaoguang2', '永昼瑶光', 'second:7ad0ff;main:3a4fa8;cape:7a5cd8;hairColor:e8f0ff'),
];

/**
 * These three beginnings stand in front of a foe's own pairs, so a pair written later in the row
 * would win. This one sets only the skin; the rows that use it name face and hair themselves.
 */
const green = 'skin:8ccf6a';
/**
 * `hair:none` is needed because a look without that pair gets short hair.
 */
const stone = 'skin:9aa6b8;face:stone;hair:none';
const shadow = 'skin:4a3a78;face:ghost;hair:none';

/** Those who stand in the way. The last of each folk is its chief. */
// biome-ignore format: one row a foe
export const foes: readonly Member[] = [
  { id: 101, key: 'bandit', role: 'melee', name: '山贼', look: 'head:bandana;hat:b23a34;second:f5e6c8;main:8a5a3a;dress:leather;weapon:saber;face:stern' },
  { id: 102, key: 'banditArcher', role: 'ranged', name: '贼弓手', look: 'head:hood;hat:6d5a3a;second:a8793a;hair:none;main:6d5a3a;dress:leather;weapon:bow;face:mask' },
  { id: 103, key: 'banditChief', role: 'melee', name: '贼首', look: 'head:bandana;hat:2e2c48;second:f0b429;hairColor:3a2a26;main:7a2730;cape:33304f;weapon:greatsword;face:patch;size:1.2' },
  { id: 104, key: 'marauder', role: 'melee', name: '绿皮掠夺者', look: `${green};head:none;hair:short;hairColor:2f5a34;second:b07a3c;main:7a5436;dress:leather;weapon:club;face:tusks` },
  { id: 105, key: 'marauderGuard', role: 'melee', name: '绿皮卫兵', look: `${green};head:horns;hat:858aa0;second:8e3b34;hair:none;main:6b4440;weapon:axe;face:tusks` },
  { id: 106, key: 'marauderShaman', role: 'mage', name: '绿皮巫医', look: `${green};head:bone;hat:d85a3a;second:e9d9b0;hair:none;main:6a4f8a;dress:robe;weapon:swirl;face:tusks` },
  { id: 107, key: 'marauderChief', role: 'melee', name: '绿皮酋长', look: `skin:6fb552;head:crown;hat:e0a83a;hair:none;second:e0a83a;main:8e2f34;cape:4a2a3a;weapon:hammer;face:tusks;size:1.28` },
  { id: 108, key: 'stoneman', role: 'melee', name: '石人', look: `${stone};second:7f8aa0;main:7b879c;weapon:club` },
  { id: 109, key: 'stoneGuard', role: 'melee', name: '石像守卫', look: `${stone};head:greathelm;hat:8f9ab0;second:6fc0b0;main:6d7a92;weapon:spear;shield:tower;size:1.1` },
  { id: 110, key: 'stoneKing', role: 'melee', name: '岩王', look: `skin:b59a7c;face:stone;hair:none;head:crown;hat:ffb84a;second:e0823a;main:8a6f5a;cape:5a3f3a;weapon:hammer;size:1.32` },
  { id: 111, key: 'shade', role: 'melee', name: '影卒', look: `${shadow};head:hood;hat:352a5c;second:8a5cd8;main:352a5c;dress:robe;weapon:scythe` },
  { id: 112, key: 'shadeArcher', role: 'ranged', name: '影弓', look: `${shadow};head:ninja;hat:352a5c;second:b04ad0;main:43356c;dress:leather;weapon:bow` },
  { id: 113, key: 'shadeWitch', role: 'mage', name: '影巫', look: `${shadow};head:wizard;hat:43306c;second:e0559a;main:43306c;dress:gown;weapon:lantern` },
  { id: 114, key: 'shadeLord', role: 'melee', name: '影君', look: `${shadow};head:dragon;hat:2c2350;second:d8506a;main:2c2350;cape:7a2340;weapon:greatsword;size:1.32` },
];

/**
 * Ids and keys share one table, so the 44 rows give 88 entries. On a clash the later list wins,
 * foes over forms over heroes. `member` drops leading zeros before it looks here, so a key that
 * began with 0 could not be found.
 */
const people = new Map(
  [...heroes, ...forms, ...foes].flatMap(
    one =>
      [
        [String(one.id), one],
        [one.key, one],
      ] as const,
  ),
);

/** Somebody by id ("7", "07") or key. */
export const member = (name: string) => people.get(name.replace(/^0+(?=.)/, ''));

/**
 * Parses anew on each call, so a caller may change the look it gets without touching the row or
 * another caller's look. Gives undefined for a name that is not in `people`, and pets and beasts
 * are not.
 */
export function lookOf(name: string): HeroLook | undefined {
  // "007" is looked up as "7"; a lone "0" stays, since the pattern drops zeros only when a
  // character follows.
  const one = member(name);
  return one && parseLook(one.look);
}
