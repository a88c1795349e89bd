import { type AttrBag, getAllAttr } from '~/data/attr';
import type { Fighter } from '~/data/attr/battleRules';
import modelData from '~/data/modelData';
import type BattleHeroVo from '~/data/vo/BattleHeroVo';
import TeamVo from '~/data/vo/TeamVo';
import type { Player } from '../player';
import { teamOf } from '../team';

/** What counts in a battle. */
export type Strength = Fighter & Pick<AttrBag, 'hpMax' | 'rage'>;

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
}

const SPECIAL = 3;

/** The special skill of a hero, and the slot in which it is learnt; -1 for none. */
export function specialOf(heroId: number): { id: number; slot: number } {
  const skills = modelData.getHeroXmlInfo(heroId)?.inbornSkillId ?? [];
  const slot = skills.findIndex(id => id && modelData.getSkillXmlInfo(id)?.type === SPECIAL);
  return { id: skills[slot] ?? 0, slot };
}

function heroOf(hero: BattleHeroVo, team: TeamVo): Hero {
  const { heroVo } = hero;
  const { slot } = specialOf(heroVo.xmlId);
  return {
    heroId: heroVo.xmlId,
    level: heroVo.LV,
    tile: Math.max(0, hero.formation - 1),
    attr: getAllAttr(hero, team),
    skillLevel: heroVo.getSkillLevelArray(team.title)[slot] ?? 0,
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
  };
}
