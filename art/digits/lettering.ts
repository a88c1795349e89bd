// Letters painted from their outlines: sharp at any size, whether the game's fonts are loaded or not.
import type { Ctx } from '../provider/recipes';
import { down } from '../skin/brush';
import { type Ink, inks } from './fonts';
import { bold, brush, type Letter } from './letters.generated';

const faces = { bold, brush };
export type FaceName = keyof typeof faces;

const paths = new Map<Letter, Path2D>();

function pathOf(letter: Letter): Path2D {
  let path = paths.get(letter);
  if (!path) {
    path = new Path2D(letter[1]);
    paths.set(letter, path);
  }
  return path;
}

const lettersOf = (text: string, face: FaceName) => [...text].map(sign => faces[face][sign] ?? bold[sign]);

export function textWidth(text: string, size: number, face: FaceName = 'bold', spacing = 0): number {
  let width = 0;
  for (const letter of lettersOf(text, face)) width += ((letter?.[0] ?? 300) * size) / 1000 + spacing;
  return width - spacing;
}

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
  face: FaceName = 'bold',
  spacing = 0,
): void {
  const { fill, edge } = inks[ink];
  const letters = lettersOf(text, face);
  const unit = 1000 / size;
  /** Runs one stroke of paint over all letters, so that edges never cover a neighbour. */
  const pass = (dy: number, paint: (path: Path2D) => void) => {
    ctx.save();
    ctx.translate(x, y + size * MIDDLE + dy);
    ctx.scale(1 / unit, -1 / unit);
    for (const letter of letters) {
      if (letter) paint(pathOf(letter));
      ctx.translate((letter?.[0] ?? 300) + spacing * unit, 0);
    }
    ctx.restore();
  };
  const line = Math.max(3.4, size * (face === 'brush' ? 0.11 : 0.15)) * unit;
  ctx.lineJoin = 'round';
  const edged = (path: Path2D) => {
    ctx.lineWidth = line;
    ctx.strokeStyle = edge;
    ctx.stroke(path);
  };
  pass(Math.max(1, size * 0.045), edged);
  pass(0, edged);
  pass(0, path => {
    ctx.fillStyle = down(ctx, 800, -60, ...fill);
    ctx.fill(path);
  });
}
