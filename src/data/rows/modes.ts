// Modes and arenas: a feature adds the columns that it reads to its rows.
import type { AttrMap, ItemList, Row } from './base';

export interface ArenaRankAwardRow extends Row {
  /** Places, as `~/data/kit/brackets` reads them. */
  ranking: string;
  award: ItemList;
}

/** A theme of the altar. */
export interface AltarRow extends Row {
  name: string;
  /** Its hero, for the theme of heroes; a thing for the others. */
  icon: number;
}

/** The altar's theme and level decide what it gives. */
export interface AltarLevelRow extends Row {
  type: number;
  level: number;
  /** Building value with which the level was reached. */
  exp: number;
  /** At so much the two boxes open. */
  box1Exp: number;
  box2Exp: number;
  /** A thing and its count. */
  box1Reward: ItemList;
  box2Reward: ItemList;
  castRewards: ItemList;
  /** Casts a day. */
  castValue: number;
}

export interface AltarTaskRow extends Row {
  /** Group of the day. */
  index: number;
  describe: string;
  /** Building value that it gives. */
  castValue: number;
  finishNum: number;
  /** Diamonds that buy it back a day later. */
  recover: number;
  logicType: number;
  logicParam: number;
}

export interface DailyDungeonTypeRow extends Row {
  level: number;
  count: number;
  icon: string;
}

export interface DailyDungeonRow extends Row {
  species: number;
  grade: number;
  gradeLevel: number;
  showRewards: ItemList;
  firstReward: ItemList;
}

export interface EliteDungeonRow extends Row {
  bossReward: ItemList;
  /** Of the last stage of a section. */
  boxReward: ItemList;
}

export interface GloryTeamRankAwardRow extends Row {
  /** 1 who was asked most often to fight along, 2 who won most. */
  type: number;
  /** Places, as `brackets.ts` reads them. */
  ranking: string;
  award: ItemList;
}

/** What a voyage gives its owner after so many plunders, and what the plunder with that number takes. */
export interface VoyagePay {
  reward: ItemList;
  plunder: ItemList;
}

export interface GoldenRoadRow extends Row {
  quality: number;
  /** Of a try for the next quality: "10002_20". */
  cost: string;
  /** Of coming home at once. */
  quicklyCost: string;
  /** Seconds of a voyage. */
  time: number;
  reward1: VoyagePay[];
  /** The same in the double hours. */
  reward2: VoyagePay[];
  boxId1: ItemList;
  boxId2: ItemList;
}

/** Settings of the help box. */
export interface HelpBoxRewardRow extends Row {
  /** Of the first box. */
  firstReward: ItemList;
  /** Boxes a day. */
  dailyLimit: number;
  /** Friends that are listed. */
  helpBoxNum: number;
  /** For a friend of level 5, and of level 80. */
  helpReward: ItemList;
  levelReward: ItemList;
}

/** For so many opened boxes. */
export interface HelpBoxTimesRewardRow extends Row {
  times: number;
  rewards: ItemList;
}

export interface HistoryDungeonRow extends Row {
  difficulty: number;
  /** Of the guards, as it is shown. */
  power: number;
  fixedReward: ItemList;
}

export interface KillGeneralTypeRow extends Row {
  degree: string;
}

export interface KillGeneralRow extends Row {
  type: number;
  layer: number;
  showHero: number;
  showPower: number;
  firstRewardShow: ItemList;
  rewardShow: ItemList;
}

export interface KindomBattleRankRewardRow extends Row {
  award: ItemList;
}

export interface MaterialsInstanceRow extends Row {
  roleLevel: number;
  type: number;
}

export interface MineRankAwardRow extends Row {
  /** 1 players, by the day; 2 servers, by the week. */
  type: number;
  /** Places, as `brackets.ts` reads them. */
  ranking: string;
  award: ItemList;
}

export interface MineShopRow extends Row {
  /** Score for one. */
  costScore: number;
  /** How often a day. */
  times: number;
  /** Its first thing names the row. */
  itemInfo: ItemList;
}

export interface MineRow extends Row {
  /** 1 copper, 2 silver, 3 gold, 4 crystal. */
  type: number;
  page: number;
  /** Its place on the page, from 1; neighbours lie side by side. */
  pos: number;
}

/** An encounter on the road. */
export interface MysteriousRow extends Row {
  /** 1 a robbery, 2 a sale. */
  type: number;
  fixReward: ItemList;
  /** Full price and sale price in diamonds: "100,30". */
  showCost: string;
}

export interface RevoltRow extends Row {
  showHero: number;
  name: string;
  level: number;
}

export interface RevoltBossAwardRow extends Row {
  num: number;
  award: ItemList;
}

export interface RevoltDamageAwardRow extends Row {
  damage: number;
  award: ItemList;
}

export interface RevoltRankAwardRow extends Row {
  award: ItemList;
  fixReward: ItemList;
}

export interface RevoltTaskRow extends Row {
  /** What it counts; tasks of one kind follow one another. */
  kind: number;
  reward: ItemList;
  desc: string;
  numNeed: number;
}

export interface RuneTreasureRow extends Row {
  robNum: number;
  reward: ItemList;
}

/** A dan of the contest; the first row is the highest. */
export interface ScoreArenaDanRow extends Row {
  name: string;
  icon: string;
  /** The last place that belongs to it, or to one above. */
  memberNum: number;
  star: number;
  /** So many at its top may fight for the next dan. */
  riseNum: number;
  /** Once, for who reaches it. */
  rewards: ItemList;
  /** At the season's end, for who stands in it. */
  danRewards: ItemList;
}

export interface ScoreArenaScoreRow extends Row {
  needScore: number;
  rewards: ItemList;
}

export interface SecretAreaRow extends Row {
  /** Its stage, from 1. */
  instanceId: number;
  /** 1 to 3: as many stars as it earns. */
  difficulty: number;
  group: number;
  name: string;
  /** The hero who stands for its boss. */
  icon: number;
  passCondition: number;
  bossReward: ItemList;
}

export interface SecretAreaBuffRow extends Row {
  /** One attribute and its share. */
  prop: AttrMap;
  needStar: number;
}

export interface SecretAreaRewardRow extends Row {
  group: number;
  needStar: number;
  reward: ItemList;
  /** The group's stages: "1|2|3". */
  countInstance: string;
}

export interface SlaveFightRow extends Row {
  /** By how many percent an order to a captive raises an income. */
  param: number;
}

export interface SlaveFightRankRow extends Row {
  award: ItemList;
}

export interface SpriteRow extends Row {
  name: string;
}

export type SpriteRefiningRow = Row;

export type SpriteUpLvRow = Row;

export interface TopBattlefieldRankAwardRow extends Row {
  /** 1 places of the score stage, 2 of the knock-out, 3 tasks of a day. */
  type: number;
  /** Places, as one number or "4:10"; '' for a task. */
  ranking: string;
  award: string;
  /** Battles that a task asks for. */
  needTimes?: number;
}

/** A boss that is held, or killed, for what it drops. */
export interface FieldBossRow extends Row {
  name: string;
  openLevel: number;
  /** Behind its picture's name. */
  backGround: string;
  showHero: number;
  /** What it drops surely, and what it may. */
  reward: ItemList;
  reward2: ItemList;
}

export interface WildBossRow extends FieldBossRow {
  vip: number;
  cost: number;
}

export interface CrossWildBossRow extends FieldBossRow {
  lifeTime: number;
}

export interface WorldBossRow extends Row {
  name: string;
  showHero: number;
  /** For everybody, and for who kills it. */
  reward2: ItemList;
  reward3: ItemList;
}

export interface WorldBossRankAwardRow extends Row {
  award: ItemList;
  fixReward: ItemList;
}
