import { type AttrBag, getAllAttr } from '~/data/attr';
import type { Fighter } from '~/data/attr/battleRules';
import { hasMagicSkill } from '~/data/growth/hero';
import modelData from '~/data/modelData';
import type BattleHeroVo from '~/data/vo/BattleHeroVo';
import type HeroVo from '~/data/vo/HeroVo';
import type MagicWeaponVo from '~/data/vo/MagicWeaponVo';
import TeamVo from '~/data/vo/TeamVo';
import type { Player } from '../player';
import { teamOf } from '../team';

/** What counts in a battle. */
export type Strength = Fighter & Pick<AttrBag, 'hpMax' | 'rage' | 'skillAddDmg' | 'skillSubDmg'>;

/** A hero as it goes into a battle. */
export interface Hero {
  /** `Generals` row. */
  heroId: number;
  level: number;
  /** Tile of its side, 0 to 8. */
  tile: number;
  attr: Strength;
  /** Level of its special skill; 0 while it can't use it. */
  skillLevel: number;
  /** What earlier battles have left of it; all when not given. */
  hp?: number;
  /** Takes a share of each damage until it has taken so much. */
  shield?: { share: number; left: number };
  /** What its magic weapon adds to some plain blows, as a share of the attack. */
  weapon?: number;
  /** Chance of a special skill for half the rage. */
  magic?: number;
}

/** One side of a battle. */
export interface Side {
  playerId: number;
  name: string;
  /** `Generals` row of its portrait. */
  head: number;
  level: number;
  heroes: Hero[];
  /** `Pets` row. */
  petId?: number;
  petStar?: number;
  /** Rage that the other side lacks at the start. */
  reduceRage?: number;
}

const SPECIAL = 3;
const EQUIPMENT = 2;

/** The special skill of a hero, and the slot in which it is learnt; -1 for none. */
export function specialOf(heroId: number): { id: number; slot: number } {
  const skills = modelData.getHeroXmlInfo(heroId)?.inbornSkillId ?? [];
  const slot = skills.findIndex(id => id && modelData.getSkillXmlInfo(id)?.type === SPECIAL);
  return { id: skills[slot] ?? 0, slot };
}

function shieldOf({ shieldLv }: HeroVo): Hero['shield'] {
  const row = shieldLv > 0 ? modelData.getGeneralShieldsById(shieldLv) : undefined;
  return row && { share: row.shieldRate / 10_000, left: row.maxValue };
}

const weaponOf = (weapon: MagicWeaponVo): number =>
  (weapon.effectBaseCount * (weapon.getEnhanceInfo()?.skillLevel ?? 0)) / 100;

const magicOf = (hero: HeroVo): number =>
  hasMagicSkill(hero) ? (modelData.getMagicSkillLevel(hero.magicSkillLv || 1)?.skillValue ?? 0) / 10_000 : 0;

function heroOf(hero: BattleHeroVo, team: TeamVo): Hero {
  const { heroVo, magicWeapon } = hero;
  const { slot } = specialOf(heroVo.xmlId);
  return {
    heroId: heroVo.xmlId,
    level: heroVo.LV,
    tile: Math.max(0, hero.formation - 1),
    attr: getAllAttr(hero, team),
    skillLevel: heroVo.getSkillLevelArray(team.title)[slot] ?? 0,
    shield: shieldOf(heroVo),
    weapon: magicWeapon && weaponOf(magicWeapon),
    magic: magicOf(heroVo),
  };
}

/** A player's formation with all that its heroes wear. */
export function sideOf(player: Player): Side {
  const team = TeamVo.coverTeamObj2TeamVo(teamOf(player));
  const heroes = team.battleHeroList.map(hero => heroOf(hero, team));
  const pet = team.petVoList.find(({ id }) => id === player.petId);
  return {
    playerId: player.userId,
    name: player.userName,
    head: heroes[0]?.heroId ?? 1,
    level: player.level,
    heroes,
    petId: pet?.petId,
    petStar: pet?.intensifyLevel,
    reduceRage: modelData.getFeteByTypeAndLevel(EQUIPMENT, team.equipFeteLv)?.reduceRage,
  };
}
