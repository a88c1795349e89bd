import { heroes } from '../bag/stores';
import modelData from '../modelData';
import type { GeneralRow } from '../rows';
import { stores } from '../stores';
import { baseAttrs } from './AttrBag';
import { skillAttrs } from './heroSources';

type Numbers<Name extends string> = { [K in Name]: number };
/** The five base attributes of a hero. */
type Estimate = Numbers<(typeof baseAttrs)[number]>;
type BondPart = Numbers<'hpMaxAdd' | 'AtkAdd' | 'magAtkAdd' | 'phyDefAdd' | 'magDefAdd'>;

/** Which share each bond raises: the first of these that it has. */
const bondShares = [
  ['hpMax', 'hpMaxAdd'],
  ['magAtk', 'AtkAdd'],
  ['phyDef', 'phyDefAdd'],
  ['magDef', 'magDefAdd'],
] as const;

// biome-ignore format: names in rows
const basicColumns = [
  'hpMax', 'phyAtk', 'magAtk', 'phyDef', 'magDef', 'crtRat', 'atcRat', 'hitRat', 'evdRat', 'addDmg', 'subDmg',
  'phyAtkGrow', 'magAtkGrow', 'phyDefGrow', 'magDefGrow',
] as const;

/** One number for each name. */
const each = <Name extends string>(names: readonly Name[], value: (name: Name) => number | undefined) =>
  Object.fromEntries(names.map(name => [name, value(name) ?? 0])) as Numbers<Name>;

const rowOf = (id: number): Partial<GeneralRow> => heroes.find(id)?.xmlInfo ?? {};

/** The row of a hero's own advancement, whatever its rebirths. */
function intensifyRow(id: number) {
  const hero = heroes.find(id);
  if (!hero?.xmlInfo) return undefined;
  const { star, rarity } = hero.xmlInfo;
  return modelData.getGeneralIntensifysByStarAndLevel(star, hero.intensifyLevel, rarity);
}

/** A quick estimate of a hero's base attributes from the hero alone, for the units of the idle map. */
class CombatPowersVo {
  /** The whole estimate; all 0 for a hero that the bag lacks. */
  getHeroZongShuxing(id: number): Estimate {
    const level = this.getLvShuxing(id);
    const star = this.getStarShuxing(id);
    const skills = this.getJineng(id);
    const bonds = this.getJibanShuxing(id);
    const row = intensifyRow(id);
    const factor = row ? row.ratio ** row.intensifyLevel : 1;
    const shares = {
      phyAtk: bonds.AtkAdd,
      magAtk: bonds.AtkAdd,
      phyDef: bonds.phyDefAdd,
      magDef: bonds.magDefAdd,
      hpMax: bonds.hpMaxAdd,
    };
    return each(baseAttrs, name => (level[name] + star[name] + skills[name]) * factor * (1 + shares[name]));
  }

  /** The part of the level. */
  getLvShuxing(id: number): Estimate {
    const levels = (heroes.find(id)?.LV ?? 1) - 1;
    const row = rowOf(id);
    return each(baseAttrs, name => (row[`${name}Grow`] ?? 0) * levels);
  }

  /** The part of the advancement. */
  getStarShuxing(id: number) {
    const row = rowOf(id);
    const growth = intensifyRow(id)?.intensifyGrow ?? 0;
    const rates = { crtRat: 0, atcRat: 0, hitRat: 0, evdRat: 0, addDmg: 0, subDmg: 0 };
    return { ...each(baseAttrs, name => (row[name] ?? 0) * growth), ...rates };
  }

  /** The hero's row. */
  getJichushuxing(id: number) {
    const row = rowOf(id);
    return each(basicColumns, name => row[name]);
  }

  /** The part of the skills, whether a title lets them work or not. */
  getJineng(id: number): Estimate {
    const hero = heroes.find(id);
    const skills = hero?.xmlInfo && skillAttrs(hero, hero.skillLevel);
    return each(baseAttrs, name => skills?.[name]);
  }

  /** The shares of the bonds that hold. */
  getJibanShuxing(id: number): BondPart {
    const total = { hpMaxAdd: 0, AtkAdd: 0, magAtkAdd: 0, phyDefAdd: 0, magDefAdd: 0 };
    const kind = heroes.find(id)?.xmlId;
    if (!kind) return total;
    const bonds = stores.AssistantData?.getOneHeroAssistant(kind);
    for (const { fetterVo, isActive } of bonds ?? []) {
      const share = isActive && bondShares.find(([name]) => fetterVo.effect[name]);
      if (share) total[share[1]] += fetterVo.effect[share[0]]!;
    }
    return total;
  }

  /** Adds to every number of the target the one of the same name. */
  convenientJson(target: Record<string, number>, source: Readonly<Record<string, number>>): void {
    for (const name of Object.keys(target)) target[name]! += source[name] ?? 0;
  }
}

export type { CombatPowersVo };
export default new CombatPowersVo();
