import type { AttrMap, ItemList, Row } from './base';

export interface SkillRow extends Row {
  name: string;
  /** Picture below "skill/", also the name plate of a special skill. */
  icon: string;
  /** 1 plain blow, 3 special skill, 4 passive, 6 a pet's skill. */
  type: number;
  description: string;
  /** "out_battle": adds to the attributes. */
  occasion: string;
  /** Attribute id it raises outside battles, by `initAttrValue` + (level − 1) × `value`. */
  attribute: number;
  initAttrValue: number;
  value: number;
  /** `Vfxs` ids above and below the units, 0 for none. */
  atk_up: number;
  atk_down: number;
  /** `Effects` ids and their delays in rounds, joined by ",". */
  effects: string;
  effectsDelay: string;
}

export interface EffectRow extends Row {
  /** "damage", "heal" … */
  func: string;
  isBuff: number;
  /** `Bullets` id, 0 for none. */
  bullet: number;
  ani_up: number;
  ani_down: number;
  /** Share of the attack in hundredths of a percent: base and growth a skill level. */
  atkRBase: number;
  atkRAdd: number;
  /** Who is hit: the nearest foe, its row, its column, all foes, the weakest friend or foe, oneself, all friends. */
  target: 'foe' | 'row' | 'column' | 'foes' | 'weakFoe' | 'self' | 'weakFriend' | 'friends';
  /** What a buff adds to its bearer, and for how many rounds. */
  prop?: AttrMap;
  rounds?: number;
}

export interface BulletRow extends Row {
  /** `Vfxs` id. */
  resId: number;
  /** Start offset "x,y". */
  initPos: string;
}

export interface VfxRow extends Row {
  path: string;
  aniName: string;
  isLoop: number;
  scale: number;
  position: [number, number] | '';
  shake: number;
}

export interface ModelRow extends Row {
  name: string;
  atlas: string;
  atlas2: string;
  /** Scales in battles, as a boss, on the idle road and in panels. */
  fs: number;
  bs: number;
  gs: number;
  is: number;
  height: number;
  /** Voice below "Sound/". */
  Sound: string;
}

export interface OccupationRow extends Row {
  name: string;
  icon: string;
  /** Terrain codes, joined by ",". */
  accessibleBlock: string;
  /** Steps of one move on the idle road. */
  movingForce: number;
  attackDistances: string;
}

export interface OnhookMapRow extends Row {
  mapName: string;
  /** Cells `x,y` joined by "-". */
  selfBorns: string;
  littleMonterBorns: string;
  seniorMonterBorns: string;
  monsterIds: string;
  seniorMonsterIds: string;
}

export interface InstanceCityRow extends Row {
  chapter: number;
  /** Short label "chapter--stage". */
  chapter2: string;
  name: string;
  bossReward: ItemList;
  boxReward: ItemList;
  /** Number of the chapter picture, empty for none. */
  icon: number | '';
  /** `InstanceProps` id and share that the chapter grants. */
  propType: number | '';
  propValue: number | '';
  pieceId: number;
  /** Region of the world map. */
  cityQuality: number;
  /** Income an hour. */
  fixedReward: ItemList;
  stageDiamond: number;
  onhookMapId: number;
}

export interface InstancePropRow extends Row {
  propDesc: string;
}

export interface InstanceConditionRow extends Row {
  chapterId: number;
}

/** Who stands against the player. */
export interface TeamNPCRow extends Row {
  name: string;
  /** Ids of the heroes, with "|" between them. */
  npc: string;
}
