import type { SkillRow } from '~/data/rows';
import type { Role } from '~art/figures/cast';
import { table } from './kit';

const blank = {
  attribute: 0,
  initAttrValue: 0,
  value: 0,
  atk_up: 0,
  atk_down: 0,
  effects: '',
  effectsDelay: '',
};

/** Plain blows of the four roles. Skills and effects share their numbers. */
const blows: Record<Role, SkillRow> = {
  melee: {
    ...blank,
    id: 1,
    name: '挥砍',
    icon: 'slash',
    type: 1,
    description: '对面前的敌人挥出一击。',
    occasion: 'in_battle',
    effects: '1',
    effectsDelay: '3',
  },
  ranged: {
    ...blank,
    id: 2,
    name: '射击',
    icon: 'arrow',
    type: 1,
    description: '射出一箭。',
    occasion: 'in_battle',
    effects: '2',
    effectsDelay: '3',
  },
  mage: {
    ...blank,
    id: 3,
    name: '法弹',
    icon: 'magic',
    type: 1,
    description: '掷出一团魔力。',
    occasion: 'in_battle',
    effects: '3',
    effectsDelay: '3',
  },
  healer: {
    ...blank,
    id: 4,
    name: '光点',
    icon: 'light',
    type: 1,
    description: '一点亮光，也会疼。',
    occasion: 'in_battle',
    effects: '4',
    effectsDelay: '3',
  },
};

/** What the effect of a special skill says of itself; "$$" stands around the effect's id. */
const says = {
  foe: '重击面前的敌人，造成$$攻击的伤害',
  row: '横扫一排敌人，造成$$攻击的伤害',
  column: '贯穿一列敌人，造成$$攻击的伤害',
  foes: '席卷全部敌人，造成$$攻击的伤害',
  weakFoe: '找出最虚弱的敌人，造成$$攻击的伤害',
  weakFriend: '为最虚弱的同伴恢复$$攻击的生命',
  friends: '为全体同伴恢复$$攻击的生命',
  self: '',
};
export type Aim = keyof typeof says;

/** Special skill of each hero: name, icon, aim, share of the attack in percent, animation. */
type Special = [name: string, icon: string, aim: Aim, percent: number, vfx: number];
export const specials: Record<number, Special> = {
  1: ['长风破浪', 'slash', 'foe', 220, 1],
  2: ['红莲舞', 'fire', 'row', 150, 3],
  3: ['穿林箭', 'pierce', 'column', 160, 2],
  4: ['铁壁', 'smash', 'foe', 200, 8],
  5: ['百草香', 'heal', 'weakFriend', 220, 6],
  6: ['夜袭', 'assassin', 'weakFoe', 240, 1],
  7: ['雷山崩', 'thunder', 'row', 170, 5],
  8: ['星河倒悬', 'meteor', 'foes', 150, 10],
  9: ['金乌巡天', 'sun', 'column', 230, 3],
  10: ['落英', 'dance', 'row', 165, 9],
  11: ['泼墨', 'wisdom', 'column', 150, 7],
  12: ['海之歌', 'song', 'friends', 110, 6],
  13: ['蛮牛冲', 'charge', 'foe', 190, 8],
  14: ['霜天', 'blizzard', 'foes', 120, 4],
  15: ['苍狼啸月', 'bite', 'weakFoe', 270, 1],
  16: ['凤羽连珠', 'volley', 'foes', 145, 3],
  17: ['竹影斩', 'cleave', 'row', 190, 1],
  18: ['云裳曲', 'revive', 'friends', 95, 6],
  19: ['磐石之誓', 'wall', 'row', 150, 8],
  20: ['回旋沙刃', 'spin', 'row', 130, 9],
  21: ['引魂灯', 'drain', 'foes', 130, 7],
  22: ['龙吟九霄', 'roar', 'foes', 175, 10],
  23: ['连环铳', 'shot', 'column', 200, 2],
  24: ['瑶光普照', 'holy', 'friends', 150, 6],
};

/** What some of them also leave behind: its effect, what is said of it, and how much it is in percent. */
export const buffs = {
  courage: { id: 501, text: '全队攻击提升', percent: 20 },
  guard: { id: 502, text: '全队双防提升', percent: 30 },
  weakness: { id: 503, text: '敌人双防降低', percent: 20 },
} as const;
const left: Readonly<Record<number, keyof typeof buffs | undefined>> = {
  4: 'guard',
  12: 'courage',
  18: 'guard',
  21: 'weakness',
  24: 'courage',
};

/** What heroes are born with: an attribute that never grows, in percent. */
type Talent = [name: string, icon: string, text: string, attribute: number, percent: number];
const talents: Record<Role, Talent> = {
  melee: ['先登', 'courage', '总是第一个踏上桥的人，受到的伤害降低', 10035, 3],
  ranged: ['鹰目', 'hit', '看得清每一片叶子，命中率提升', 10039, 3],
  mage: ['博闻', 'wisdom', '读过的书都记得，绝技威力提升', 10047, 10],
  healer: ['温柔', 'life', '说话轻轻的，绝技的治疗效果提升', 10047, 10],
};
const roleOrder: Role[] = ['melee', 'ranged', 'mage', 'healer'];

/** Passive skills that raise attributes outside battles: value at level 1 and growth; rates in hundredths of a percent. */
type Passive = [name: string, icon: string, attribute: number, first: number, growth: number, what: string];
export const passives: Passive[] = [
  ['锐气', 'attack', 10022, 40, 40, '攻击'],
  ['强健', 'life', 10041, 400, 400, '生命'],
  ['厚甲', 'defense', 10025, 20, 20, '物防'],
  ['心静', 'barrier', 10031, 20, 20, '法防'],
  ['会心', 'crit', 10037, 50, 2, '暴击'],
  ['轻身', 'dodge', 10040, 50, 2, '闪避'],
  ['专注', 'hit', 10039, 50, 2, '命中'],
  ['坚忍', 'guard', 10036, 50, 2, '抗暴'],
];
/** Told as a percentage; the others are points. */
export const isRate = (attribute: number): boolean => attribute >= 10_032 && attribute !== 10_041;
const passivesOf: Record<Role, number[]> = {
  melee: [201, 202, 203, 208],
  ranged: [201, 202, 207, 205],
  mage: [201, 204, 202, 205],
  healer: [202, 201, 204, 206],
};

/** Skill columns of a hero: a talent from star 5, the special skill, four passives. */
export function skillsOf(id: number, role: Role, star: number) {
  const talent = star >= 5 ? 301 + roleOrder.indexOf(role) : 0;
  const special = specials[id] ? 100 + id : 0;
  return { atkSkill: blows[role].id, inbornSkillId: [talent, special, ...passivesOf[role]] };
}

/** Skills of pets: a blow for the battle, as animals of a kind strike. */
export const petSkills = { bite: 401, breathe: 402, ram: 403, peck: 404, tide: 405, stars: 406 } as const;
/** Those of the second forms. */
export const evolvedSkills = [407, 408, 409];
const petBlows: [name: string, icon: string][] = [
  ['扑咬', 'bite'],
  ['吐息', 'fireball'],
  ['冲撞', 'charge'],
  ['啄击', 'pierce'],
  ['潮涌', 'wave'],
  ['星落', 'star'],
  ['涅槃', 'burning-meteor'],
  ['惊雷', 'lightning'],
  ['蚀日', 'dark'],
];
const blowIds = [...Object.values(petSkills), ...evolvedSkills];

export default table<SkillRow>([
  ...Object.values(blows),
  ...Object.entries(specials).map(([hero, [name, icon, aim]]) => {
    const id = 100 + Number(hero);
    const kind = left[Number(hero)];
    const buff = kind && buffs[kind];
    return {
      ...blank,
      id,
      name,
      icon,
      type: 3,
      description: `${says[aim].replace('$$', () => `$$${id}$$`)}${buff ? `，${buff.text}${buff.percent}%` : ''}。`,
      occasion: 'in_battle',
      effects: buff ? `${id},${buff.id}` : String(id),
      effectsDelay: buff ? '5,5' : '5',
    };
  }),
  ...passives.map(([name, icon, attribute, initAttrValue, value, what], i) => ({
    ...blank,
    id: 201 + i,
    name,
    icon,
    type: 4,
    description: isRate(attribute) ? `${what}率提升$$${201 + i}$$。` : `${what}提升#n#点。`,
    occasion: 'out_battle',
    attribute,
    initAttrValue,
    value,
  })),
  ...roleOrder.map((role, i) => {
    const [name, icon, text, attribute, percent] = talents[role];
    return {
      ...blank,
      id: 301 + i,
      name,
      icon,
      type: 4,
      description: `${text}${percent}%。`,
      occasion: 'out_battle',
      attribute,
      initAttrValue: 100 * percent,
    };
  }),
  ...petBlows.map(([name, icon], i) => ({
    ...blank,
    id: blowIds[i],
    name,
    icon,
    type: 6,
    description: `战宠上前，对敌人造成$$${blowIds[i]}$$攻击的伤害。`,
    occasion: 'in_battle',
    effects: String(blowIds[i]),
    effectsDelay: '4',
  })),
  // Inborn skill of pets and the skills of magic weapons from star 7
  {
    ...blank,
    id: 411,
    name: '同心',
    icon: 'unity',
    type: 4,
    description: '战宠在侧，全队更有精神。',
    occasion: 'talent',
  },
  ...[
    ['斩风', 'wind'],
    ['映月', 'moon'],
    ['逐日', 'sun'],
    ['问天', 'thunder'],
  ].map(([name, icon], i) => ({
    ...blank,
    id: 421 + i,
    name,
    icon,
    type: 4,
    description: '攻击时有机会追加##%攻击的伤害',
    occasion: 'weapon',
    effects: String(421 + i),
  })),
]);
