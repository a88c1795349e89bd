import modelData from '~/data/modelData';
import { Figure, Node } from '~/engine';
import type FightUnit from '../FightUnit';

/** Drawing orders of effects on a unit: its figure lies between them. */
export const BELOW = 0;
export const ABOVE = 10;

/** Effects that have ended in a battle, ready to be played again: blows come by the dozen. */
export class EffectPool {
  private readonly resting = new Map<string, Node[]>();

  take(path: string): Node {
    const kept = this.resting.get(path)?.pop();
    if (kept) return kept;
    const node = new Node(path);
    node.addComponent(Figure).load(path);
    return node;
  }

  give(node: Node): void {
    node.events.clear();
    node.removeFromParent();
    const others = this.resting.get(node.name);
    if (others) others.push(node);
    else this.resting.set(node.name, [node]);
  }

  clear(): void {
    for (const nodes of this.resting.values()) for (const node of nodes) node.destroy();
    this.resting.clear();
  }
}

/** Plays an animation of the `Vfxs` table on a unit, when the battle has loaded it. One that doesn't loop goes by itself. */
export function playEffect(
  unit: FightUnit,
  vfxId: number,
  zOrder: number,
  done?: () => void,
): Node | undefined {
  const { fightContext: context } = unit;
  const row = vfxId ? modelData.getVfxXmlInfoById(vfxId) : undefined;
  const path = row && context.skillEffectResMap[row.path];
  if (!row || !path) {
    done?.();
    return undefined;
  }
  const node = context.effects.take(path);
  node.getComponent(Figure)!.play(row.aniName, !!row.isLoop);
  if (row.position) node.setPosition(row.position[0], row.position[1]);
  else node.setPosition(0, unit.height / 2);
  node.scale = (!context.isOnhook && row.scale) || 1;
  if (!row.isLoop) {
    node.once('complete', () => {
      done?.();
      context.effects.give(node);
    });
  }
  unit.node.addChild(node, zOrder);
  if (row.shake) context.fightScene.shake?.();
  return node;
}

/** A light that never leaves the unit, a part above its figure and one below. */
export const makeLight = (unit: FightUnit, name: string): Node[] =>
  [[`vfx/${name}_up`, ABOVE] as const, [`vfx/${name}_down`, BELOW] as const].map(([path, zOrder]) => {
    const node = new Node(path);
    node.scale = unit.heroScale / 0.8;
    const figure = node.addComponent(Figure);
    figure.load(path);
    figure.play('idle', true);
    unit.node.addChild(node, zOrder);
    return node;
  });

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
