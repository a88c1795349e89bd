import FightType from '~/data/enums/FightType';
import { modeNames } from '~/data/modeNames';

/** What a type of battle looks like, and how it ends. */
export interface BattleType {
  /** Written on the badge; the main road shows its stage instead. */
  name: string;
  /** Number of the ground: 2 meadow, 3 arena, 7 dark land, 11 fort. */
  ground: 2 | 3 | 7 | 11;
  /** What the result panel holds after a victory; without one the battle ends at once. */
  panel?: 'clear' | 'legend' | 'cards' | 'damage' | 'banner';
  /** Height of the result panel's frame. */
  height: number;
  /** A loss may lead to the offer for the first recharge. */
  offersRecharge: boolean;
  /** The attributes of the other side can be looked at. */
  showsEnemy: boolean;
  /** Neither side's can. */
  hidesBoth: boolean;
  /** The defenders are drawn large and stand there from the beginning. */
  hasBoss: boolean;
  /** Life of the defenders is a share that runs down with time; blows don't move it. */
  lifeIsShare: boolean;
  canSkip: boolean;
}

const usual: BattleType = {
  name: '战斗',
  ground: 2,
  height: 500,
  offersRecharge: false,
  showsEnemy: false,
  hidesBoth: false,
  hasBoss: false,
  lifeIsShare: false,
  canSkip: true,
};
const clear = { panel: 'clear', offersRecharge: true } as const;
const damage = { panel: 'damage', height: 400 } as const;
const rival = { ...clear, showsEnemy: true } as const;

const types: Readonly<Record<number, Partial<BattleType>>> = {
  [FightType.ZHUXIAN]: { ...clear, height: 550 },
  [FightType.ARENA]: { ...rival, name: modeNames.arena, ground: 3 },
  [FightType.FIGHT_TYPE_DAILY_DUNGEON]: { ...clear, name: modeNames.copy },
  [FightType.FIGHT_TYPE_HISTORY_DUNGEON]: {
    name: '传说',
    ground: 3,
    panel: 'legend',
    height: 385,
    offersRecharge: true,
  },
  [FightType.FIGHT_TYPE_REVOLT]: { ...damage, name: modeNames.revolt, ground: 7, hasBoss: true },
  [FightType.FIGHT_TYPE_WORLD_BOSS]: {
    ...damage,
    name: modeNames.worldboss,
    hasBoss: true,
    lifeIsShare: true,
  },
  [FightType.FIGHT_TYPE_KILL_GENERAL]: { ...clear, name: modeNames.killboss },
  [FightType.FIGHT_TYPE_BATTLE_FOR_TREASURE]: { ...rival, name: modeNames.treasure, ground: 7 },
  [FightType.FIGHT_TYPE_BATTLE_ROB_RUNE]: {
    ...rival,
    name: modeNames.runes,
    ground: 3,
    panel: 'cards',
    height: 410,
  },
  [FightType.FIGHT_TYPE_CORPS_DUNGEON]: { ...damage, name: '公会副本', ground: 11 },
  [FightType.FIGHT_TYPE_CORPS_BATTLE]: { ...damage, name: '领地战', ground: 11 },
  [FightType.FIGHT_TYPE_CORPS_BOSS]: { ...clear, name: '公会BOSS', ground: 11 },
  [FightType.FIGHT_TYPE_KINDOM_BATTLE]: { ...damage, name: '王城', ground: 11, showsEnemy: true },
  [FightType.FIGHT_TYPE_HEROES_COME]: { ...clear, name: '英雄来袭', ground: 7 },
  [FightType.FIGHT_TYPE_WILD_BOSS]: { ...damage, name: modeNames.wildboss, ground: 3, canSkip: false },
  [FightType.FIGHT_TYPE_ELITE_DUNGEON]: { ...clear, name: modeNames.elite },
  [FightType.FIGHT_TYPE_CROSS_CORPS_BATTLE]: { ...damage, name: '跨服领地战' },
  [FightType.SECRET_AREA]: { name: modeNames.secret, ground: 7, panel: 'legend', offersRecharge: true },
  [FightType.INTEGRAL_POSITION]: { ...rival, name: modeNames.ranking, ground: 7 },
  [FightType.TOP_BATTLEFIELD]: { ...rival, name: modeNames.trophy, ground: 11 },
  [FightType.MINE_WARFARE]: { ...rival, name: modeNames.mine, ground: 7 },
  [FightType.GOLDEN_ROAD]: { ...clear, name: modeNames.goldroad, showsEnemy: true },
  [FightType.IEAGUEINVADE]: { ...rival, name: modeNames.invade },
  [FightType.FIRST_BATTLE]: { ...clear, ground: 3, hidesBoth: true },
  [FightType.FIGHT_TYPE_WILD_BOSS_CROSS]: {
    ...damage,
    name: modeNames.crosswildboss,
    ground: 7,
    hasBoss: true,
    lifeIsShare: true,
    canSkip: false,
  },
  [FightType.ACTIVE_BOSS]: { ...damage, name: '至尊BOSS', ground: 11 },
  [FightType.MINE_WARFARE_NPC]: { name: modeNames.mine, ground: 7, panel: 'banner' },
  [FightType.GUOQING_BOSS]: { ...clear, name: '节日首领', ground: 7 },
  [FightType.SLAVE_RACE]: { ...rival, name: '追捕', ground: 7 },
  [FightType.FIGHT_TYPE_WILD_BOSS_SYS]: {
    ...rival,
    name: modeNames.wildboss,
    ground: 3,
    height: 400,
    canSkip: false,
  },
  [FightType.PEAK_PLAYBACK]: { name: '回放', ground: 3, showsEnemy: true },
  [FightType.GLORY_PLAYBACK]: { name: '回放', ground: 3, showsEnemy: true },
  [FightType.HERO_PLAYBACK]: { name: '回放', ground: 3, showsEnemy: true },
};

const filled = new Map(Object.entries(types).map(([id, type]) => [Number(id), { ...usual, ...type }]));

/** All types that a battle can end well with. */
export const knownTypes = (): number[] => [...filled.keys()];

/** An unknown type is an ordinary battle that ends at once. */
export const battleType = (id: number): BattleType => filled.get(id) ?? usual;
