import { readIds } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import type { GeneralRow } from '~/data/rows';
import { BEFORE_FIRST, levelAt, PER_CHAPTER, powerAt } from '../tables/road';
import type { Hero, Side } from './units';

const tiles = [1, 4, 0, 2, 3];
const CHIEF_TILE = 4;

/** Foes come one by one at first. */
const countAt = (stage: number): number => Math.min(5, 1 + Math.floor(stage / 3));
/** Strength of the foes beside a team that keeps pace: gentle at first, and harder at a chapter's end. */
const easeAt = (stage: number): number =>
  Math.min(0.75, 0.22 + 0.012 * stage) * (stage % PER_CHAPTER ? 1 : 1.12);

/** Combat power of a row's own numbers, as the game counts it. */
function worthOf({ phyAtk = 0, magAtk = 0, phyDef = 0, magDef = 0, hpMax = 0 }: Partial<GeneralRow>): number {
  return Math.max(phyAtk, magAtk) + 0.1 * hpMax + 0.5 * (phyDef + magDef);
}

/** The other side of a stage of the road. */
export function sideOfStage(stageId: number): Side {
  const stage = stageId - BEFORE_FIRST;
  // Those who stand on the idle road there
  const road = modelData.getOnhookMapXmlInfo(modelData.getInstancesInfoById(stageId)!.onhookMapId)!;
  const members = readIds(road.monsterIds, ',');
  const [chief] = readIds(road.seniorMonsterIds, ',');
  const hasChief = stage % PER_CHAPTER === 0;
  const ids = Array.from({ length: countAt(stage) }, (_, i) =>
    i === 0 && hasChief ? chief : members[(stage + i) % members.length],
  );
  return foes(ids, levelAt(stage), easeAt(stage), hasChief);
}

/** Foes who together have a share of the power of a team of that level. The first one may lead them. */
export function foes(ids: readonly number[], teamLevel: number, ease: number, hasChief = false): Side {
  const rows = ids.map(id => modelData.getHeroXmlInfo(id) as GeneralRow);
  const total = rows.reduce((sum, row) => sum + worthOf(row), 0);
  const scale = (powerAt(teamLevel) * ease) / total;
  const level = Math.max(1, Math.round(teamLevel));
  return {
    playerId: 0,
    name: rows[0].name,
    head: ids[0],
    level,
    heroes: rows.map((row, i): Hero => {
      const { phyAtk = 0, magAtk = 0, phyDef = 0, magDef = 0, hpMax = 0 } = row;
      const { hitRat = 0, evdRat = 0, crtRat = 0, atcRat = 0, addDmg = 0, subDmg = 0, crtDmg = 0 } = row;
      return {
        heroId: row.id,
        level,
        tile: i === 0 && hasChief ? CHIEF_TILE : tiles[i],
        skillLevel: 0,
        attr: {
          phyAtk: phyAtk * scale,
          magAtk: magAtk * scale,
          phyDef: phyDef * scale,
          magDef: magDef * scale,
          hpMax: Math.round(hpMax * scale),
          ...{ hitRat, evdRat, crtRat, atcRat, addDmg, subDmg, crtDmg },
          ...{ skillAddDmg: 0, skillSubDmg: 0, rage: 0 },
        },
      };
    }),
  };
}

/** How strong a giant is beside a team of the level for which it is made: the team lasts long enough to do damage. */
const GIANT_EASE = 0.2;

/** A lone boss with so much life left of so much, or several who share it. */
export function titan(
  heroes: number | readonly number[],
  teamLevel: number,
  { life, most }: { life: number; most: number },
): Side {
  const ids = [heroes].flat();
  const side = foes(ids, teamLevel, GIANT_EASE, true);
  const each = (all: number) => Math.max(1, Math.round(all / ids.length));
  for (const hero of side.heroes)
    Object.assign(hero, { hp: each(life), attr: { ...hero.attr, hpMax: each(most) } });
  return side;
}
