import {
  call,
  Digits,
  delay,
  ease,
  fadeOut,
  moveBy,
  Node,
  quadOut,
  removeSelf,
  scaleTo,
  screen,
  sequence,
  together,
} from '~/engine';
import type DamageResultVo from '../vo/DamageResultVo';

const HURT = 'red_big_';
const HEAL = 'Font_Heal_';

export interface Written {
  text: string;
  glyphs: string;
}

/** How a damage is written. `heals` tells that its effect is meant to heal. */
export function writeDamage(damage: DamageResultVo, heals: boolean): Written {
  const { hp } = damage;
  if (damage.miss) return { text: 'm', glyphs: HURT };
  if (damage.crit) return { text: `c${hp}`, glyphs: HURT };
  if (damage.isReflect) return { text: `r${hp}`, glyphs: HURT };
  if (hp < 0) return { text: `+${-hp}`, glyphs: HEAL };
  return { text: `-${hp}`, glyphs: hp === 0 && heals ? HEAL : HURT };
}

/** A row of damage digits, centred on its node. */
export function makeNumber(atlas: string, { text, glyphs }: Written, spacing: number, scale: number): Node {
  const node = new Node('number');
  const digits = node.addComponent(Digits);
  Object.assign(digits, { spacing, prefix: glyphs, atlas, text });
  node.scale = scale;
  return node;
}

/** Growth of a strong blow's number, and how far numbers hop aside. */
const STRONG = 1.25;
const ASIDE = 30;

/** Where a number stands that belongs at `x`: long ones keep wholly on the screen. */
export function onScreen(x: number, { width }: Node, scale: number): number {
  const room = Math.max(0, (screen.width - width * scale * STRONG) / 2 - ASIDE);
  return Math.max(-room, Math.min(room, x));
}

/** It springs up beside the unit and is gone before the next one matters. */
export function hop(node: Node, x: number, y: number, scale: number, isStrong: boolean): void {
  node.scale = scale * 0.5;
  const peak = isStrong ? 1.55 : 1.15;
  node.runAction(
    sequence(
      together(ease(moveBy(0.15, x, y), quadOut), scaleTo(0.12, scale * peak, scale * peak)),
      scaleTo(0.09, scale * (isStrong ? STRONG : 1), scale * (isStrong ? STRONG : 1)),
      together(moveBy(0.8, 0, 30), sequence(delay(0.35), fadeOut(0.45))),
      removeSelf(),
    ),
  );
}

/** It stays for a moment, rises and fades. */
export function rise(node: Node): void {
  node.runAction(sequence(delay(0.3), together(moveBy(0.8, 0, 30), fadeOut(0.8)), removeSelf()));
}

/** A bounce on the idle map. */
export function bounce(node: Node, done?: () => void): void {
  node.runAction(
    sequence(
      moveBy(0.15, 0, 35),
      moveBy(0.15, 0, -35),
      fadeOut(0.8),
      call(() => done?.()),
      removeSelf(),
    ),
  );
}
