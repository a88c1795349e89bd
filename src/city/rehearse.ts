import ShownHero from '~/data/attr/ShownHero';
import { findPrefab, inSpareTime, Node, type Prefab, type Tree } from '~/engine';
import { dotsOf } from '~/heroes/hubDots';
import { buildAhead } from '~/ui/loading/panelLoader';
import { magicExplicit } from '~/ui/tools/commonUtil/heroEffects';

/** What players open first, and what stands behind their first taps there. */
const PANELS = [
  'module/general/newGeneralUI',
  'module/bag/newBagUI',
  'module/CustomsPass/fightPanel',
  'module/general/generalLvUp',
  'module/general/generalAdvance',
  'module/general/choiceGeneral',
  'module/summon/summonUI',
  'module/task/taskUI',
  'module/newOfficer/newOfficer',
  'module/equipment/newEquipMasterUI',
  'module/equipment/strengtheningNewUI',
  'module/general/generalSkill',
  'module/general/generalSoldier',
];

/** The prefabs within a prefab, the innermost first. */
function* within({ inner, kids }: Tree): Iterable<Prefab> {
  const prefab = inner?.();
  if (prefab) yield* within(prefab.tree as Tree);
  if (prefab) yield prefab;
  for (const kid of kids) yield* within(kid);
}

/**
 * Does what takes long when a panel opens for the first time, a piece at each turn: layouts, building, pictures, a
 * hero's numbers and figure.
 */
export function* rehearse(): Generator<unknown> {
  const hero = ShownHero.standing(0);
  yield hero?.numbers;
  yield hero?.power;
  yield dotsOf(0);
  if (hero) yield magicExplicit(hero.hero, new Node());
  for (const path of PANELS) {
    const panel = findPrefab(path);
    if (!panel) continue;
    for (const part of within(panel.tree as Tree)) yield part.places;
    yield panel.places;
    yield* buildAhead(path);
  }
}

let isRehearsed = false;

/** Rehearses in spare time; a city that is made anew finds it done. */
export function rehearseOnce(): void {
  if (isRehearsed) return;
  isRehearsed = true;
  inSpareTime(rehearse());
}
