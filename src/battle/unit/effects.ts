import modelData from '~/data/modelData';
import { Figure, Node } from '~/engine';
import type FightUnit from '../FightUnit';

/** Drawing orders of effects on a unit: its figure lies between them. */
export const BELOW = 0;
export const ABOVE = 10;

/** Plays an animation of the `Vfxs` table on a unit, when the battle has loaded it. One that doesn't loop goes by itself. */
export function playEffect(
  unit: FightUnit,
  vfxId: number,
  zOrder: number,
  done?: () => void,
): Node | undefined {
  const row = vfxId ? modelData.getVfxXmlInfoById(vfxId) : undefined;
  const path = row && unit.fightContext.skillEffectResMap[row.path];
  if (!row || !path) {
    done?.();
    return undefined;
  }
  const node = new Node(row.path);
  const figure = node.addComponent(Figure);
  figure.load(path);
  figure.play(row.aniName, !!row.isLoop);
  if (row.position) node.setPosition(row.position[0], row.position[1]);
  else node.setPosition(0, unit.height / 2);
  if (!unit.fightContext.isOnhook) node.scale = row.scale || 1;
  if (!row.isLoop) {
    node.once('complete', () => {
      done?.();
      node.destroy();
    });
  }
  unit.node.addChild(node, zOrder);
  if (row.shake) unit.fightContext.fightScene.shake?.();
  return node;
}

/** The glow of a buff, a part above the unit and one below; a second one of the same effect changes nothing. */
export class Buffs {
  private readonly shown: Record<string, Node | undefined> = {};

  constructor(private readonly unit: FightUnit) {}

  add(effectId: number): void {
    const row = modelData.getEffectsById(effectId);
    if (!row) return;
    this.show(`${effectId}_up`, row.ani_up, ABOVE);
    this.show(`${effectId}_down`, row.ani_down, BELOW);
  }

  remove(effectId: number): void {
    for (const key of [`${effectId}_up`, `${effectId}_down`]) {
      this.shown[key]?.destroy();
      delete this.shown[key];
    }
  }

  clear(): void {
    for (const key of Object.keys(this.shown)) {
      this.shown[key]?.destroy();
      delete this.shown[key];
    }
  }

  get names(): string[] {
    return Object.keys(this.shown);
  }

  private show(key: string, vfxId: number, zOrder: number): void {
    if (!this.shown[key]) {
      const node = playEffect(this.unit, vfxId, zOrder);
      if (node) this.shown[key] = node;
    }
  }
}
