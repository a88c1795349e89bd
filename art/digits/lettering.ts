// Words in pictures: the game's own letters with a dark edge and a shadow.
import { families } from '~/engine/text/families';
import { type Face, measure } from '~/engine/text/measure';
import type { Ctx } from '../provider/recipes';
import { down } from '../skin/brush';
import { type Ink, inks } from './fonts';

export const textWidth = (text: string, size: number, face?: Face, spacing = 0): number =>
  measure(text, size, face, spacing) - spacing;

/** The middle of digits and Chinese signs above the base line, in parts of the size. */
const MIDDLE = 0.37;

/** Draws a line of text from x on, its middle at height y, with a dark edge and a shadow below. */
export function drawText(
  ctx: Ctx,
  text: string,
  x: number,
  y: number,
  size: number,
  ink: Ink,
  face: Face = 'text',
  spacing = 0,
): void {
  const { fill, edge } = inks[ink];
  const base = y + size * MIDDLE;
  ctx.font = `${size}px ${families(face)}`;
  ctx.lineJoin = 'round';
  ctx.lineWidth = Math.max(3.4, size * (face === 'title' ? 0.11 : 0.15));
  ctx.strokeStyle = edge;
  ctx.fillStyle = down(ctx, base - size * 0.8, base + size * 0.06, ...fill);
  /** All letters get one stroke of paint before the next, so that edges never cover a neighbour. */
  const pass = (paint: 'strokeText' | 'fillText', lower = 0) => {
    let at = x;
    for (const letter of text) {
      ctx[paint](letter, at, base + lower);
      at += measure(letter, size, face, spacing);
    }
  };
  pass('strokeText', Math.max(1, size * 0.045));
  pass('strokeText');
  pass('fillText');
}
