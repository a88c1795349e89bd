import {
  call,
  Digits,
  delay,
  ease,
  fadeOut,
  isValid,
  moveBy,
  moveTo,
  Node,
  type Point,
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

/** Sizes of ordinary numbers, and of those of critical blows. */
const PLAIN = 0.28;
const STRONG = 0.42;
export const sizeOf = ({ crit }: DamageResultVo): number => (crit ? STRONG : PLAIN);

/** Others may cover what is nearly gone. */
const FADED = 90;
const SPRING = 10;
/** Numbers never pile up higher than this. */
const HIGHEST = 130;

interface Place {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Raises a place until it covers none of the others; where all is full it stays. */
export function clearOf({ x, y, width, height }: Place, others: readonly Place[]): number {
  let free = y;
  for (const other of [...others].sort((a, b) => a.y - b.y)) {
    const step = (other.height + height) / 2;
    const isBeside = Math.abs(other.x - x) >= (other.width + width) / 2;
    if (!isBeside && Math.abs(other.y - free) < step) free = other.y + step;
  }
  return free - y > HIGHEST ? y : free;
}

/** Damage numbers over a battle: each springs up to where no other one stands. */
export class Numbers {
  private readonly shown = new Map<Node, Place>();

  /** Lets a number spring up beside its unit. */
  add(node: Node, from: Point, aside: Point, isStrong: boolean): void {
    const [width, height] = [node.width * node.scaleX, node.height * node.scaleY];
    const room = Math.max(0, (screen.width - width) / 2);
    const place = {
      x: Math.max(-room, Math.min(room, from.x + aside.x)),
      y: from.y + aside.y,
      width,
      height,
    };
    place.y = clearOf(place, this.places());
    this.shown.set(node, place);
    // Not through the others
    node.setPosition(place.x - aside.x, place.y - SPRING);
    hop(node, place, isStrong);
  }

  /** Where numbers stand now: they rise while they fade. */
  private places(): Place[] {
    for (const node of this.shown.keys()) {
      if (!isValid(node) || node.opacity < FADED) this.shown.delete(node);
    }
    return [...this.shown].map(([node, place]) => ({ ...place, y: Math.max(place.y, node.y) }));
  }
}

/** It springs up and is gone before the next one matters. */
function hop(node: Node, { x, y }: Point, isStrong: boolean): void {
  const scale = node.scaleX;
  const peak = scale * (isStrong ? 1.3 : 1.15);
  node.scale = scale * 0.5;
  node.runAction(
    sequence(
      together(ease(moveTo(0.15, x, y), quadOut), scaleTo(0.12, peak, peak)),
      scaleTo(0.09, scale, scale),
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
