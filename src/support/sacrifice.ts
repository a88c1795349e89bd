import { apartRune, type Tagged } from '~/data/bag/runeLists';
import { EQUIPMENT, HEROES, offeringsFor, type Sacrifice } from '~/data/growth/school';
import playerTitleData from '~/data/player/PlayerTitleData';
import type EquipVo from '~/data/vo/EquipVo';
import type HeroVo from '~/data/vo/HeroVo';
import gameContext from '~/ui/gameContext';

export type Offering = HeroVo | EquipVo;

/** So many of a rarity are to be offered: those there are, and those that the player gives. */
export interface Requirement {
  rarity: number;
  num: number;
  list: readonly Tagged<Offering>[];
  chosen: readonly Tagged<Offering>[];
}

/** What the next sacrifice asks for, with the first that fit; nothing is chosen where there are too few. */
export function requirementsOf(thing: Sacrifice): Requirement[] {
  const held: readonly Offering[] =
    thing.type === HEROES ? playerTitleData.getCanUseHeroList() : playerTitleData.getCanUseEquipList();
  const stacks = [...new Set(held)];
  return offeringsFor(thing).map(({ rarity, num }) => {
    const list = apartRune(
      stacks.filter(({ xmlInfo }) => xmlInfo.rarity === rarity),
      true,
    );
    return { rarity, num, list, chosen: list.length < num ? [] : list.slice(0, num) };
  });
}

const fields = { [HEROES]: 'heroFeteLv', [EQUIPMENT]: 'equipFeteLv' } as const;

/** How often heroes or equipment were offered. */
export const sacrificed = (type: number): number => playerTitleData[fields[type as 1 | 2]];

export function raiseSacrifice(type: number): void {
  playerTitleData[fields[type as 1 | 2]]++;
  gameContext.mainCity?.refreshFairyDead?.();
}

/** Ten levels are a stage. */
export const stageOf = (level: number): string => `${Math.floor(level / 10)}阶${level % 10}级`;
