import config from '~/boot/config';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import type { ModelRow } from '~/data/rows';
import { drawFigureAhead, Figure, inSpareTime, Node } from '~/engine';
import type FightUnit from '../FightUnit';
import { type default as FightUnitVo, PET } from '../vo/FightUnitVo';

/** Frame animations are made of prefabs, skeletons of joints. */
export const FRAMES = 1;
export const SKELETON = 2;

const SCALES = { onMap: 0.8, battle: 0.6, boss: 0.64 };

/** How a unit's figure is made, by its kind and the place where it fights. */
export function animTypeOf({ fightUnitVo, fightContext, isBoss }: FightUnit): number {
  if (!config.isPiracy || isBoss || fightUnitVo.unitType === PET) return SKELETON;
  return gameRoleDataManager.roleVo.firstBattle && !fightContext.isOnhook ? SKELETON : FRAMES;
}

function scaleOf({ isBoss, animType, fightContext }: FightUnit, model: ModelRow | undefined): number {
  const isSkeleton = animType === SKELETON;
  if (fightContext.isOnhook) return (model?.gs || 1) * (isSkeleton ? SCALES.onMap : 1);
  if (isBoss) return (model?.bs || 1) * SCALES.boss;
  return (model?.fs || 1) * (isSkeleton ? SCALES.battle : 1);
}

type Kind = Pick<FightUnitVo, 'unitType' | 'heroId'> & Partial<Pick<FightUnitVo, 'petId'>>;

const rowOf = ({ unitType, petId = 0, heroId }: Kind) =>
  unitType === PET ? modelData.getPetById(petId) : modelData.getHeroXmlInfo(heroId);

function pathOf(model: ModelRow | undefined, isSkeleton = true): string {
  const atlas = String((isSkeleton ? model?.atlas : model?.atlas2) ?? '').padStart(2, '0');
  return `fight/${isSkeleton ? 'spine' : 'heros'}/${atlas}`;
}

/** Draws the figures of a fight that is about to begin. */
export function* drawUnitsAhead(units: readonly Kind[]): Generator<unknown> {
  for (const unit of units) {
    const model = modelData.getModelXmlInfo(rowOf(unit)?.model ?? 0);
    if (model) yield* drawFigureAhead(pathOf(model));
  }
}

/** Puts the figure on the unit's node. A unit without one fights on unseen. */
export function loadFigure(unit: FightUnit): void {
  const row = rowOf(unit.fightUnitVo);
  const model = modelData.getModelXmlInfo(row?.model ?? 0);
  unit.heroXmlInfo = row;
  unit.unitModelXmlInfo = model;
  unit.animType = animTypeOf(unit);
  unit.heroScale = scaleOf(unit, model);

  const path = pathOf(model, unit.animType === SKELETON);
  const node = new Node('heroUnit');
  const figure = node.addComponent(Figure);
  if (!model || !figure.load(path)) {
    console.warn(`fightunit load err: ${path}`);
    node.destroy();
    return;
  }
  node.scale = unit.heroScale;
  unit.heroUnit = node;
  unit.spine = figure;
  unit.node.addChild(node, 5);
  // Those of the idle map turn grey after each turn
  if (unit.fightContext.isOnhook) inSpareTime(drawFigureAhead(path, true));
}
