/*
 * Supplies the effect shown with a blow, chosen by the weapon's style: a crescent for swings, a
 * streak for thrusts and stabs, an arrow for drawing and shooting, a ball of light for casting.
 * The look sets the colour, and the returned part paints only when its draw is called with a pen.
 * A throw has no effect here and yields undefined.
 */
import type { HeroLook } from '../look';
import { clear, lighter, oval, type Pen } from '../pen';
import type { Part } from '../sheet';
import type { Style } from './weapons';

/** A crescent that follows the blade. */
function slash({ ctx }: Pen, colour: string): void {
  // Stops run from radius 58 to 126, so the white at 0.94 lies at about 58 + 68 * 0.94 = 122,
  // close to the outer edge.
  const light = ctx.createRadialGradient(0, 0, 58, 0, 0, 126);
  light.addColorStop(0, clear(colour, 0));
  light.addColorStop(0.72, clear(lighter(colour, 0.8), 0.7));
  light.addColorStop(0.94, '#ffffff');
  light.addColorStop(1, clear(lighter(colour, 0.6), 0));
  ctx.fillStyle = light;
  ctx.fill(new Path2D('M-30,-122C70,-136 132,-60 122,10C118,34 108,56 92,74C104,30 92,-74 -30,-122Z'));
}

function streak({ ctx }: Pen, colour: string): void {
  const light = ctx.createLinearGradient(10, 0, 150, 0);
  light.addColorStop(0, clear(colour, 0));
  light.addColorStop(0.7, clear(lighter(colour, 0.6), 0.85));
  light.addColorStop(1, '#ffffff');
  ctx.fillStyle = light;
  ctx.fill(new Path2D('M10,0Q110,-16 156,0Q110,16 10,0Z'));
}

function arrow(pen: Pen, colour: string): void {
  pen.solid('M-24,-1.8H40V1.8H-24Z', '#b9853f', { line: 1.8 });
  pen.solid('M38,-8L58,0L38,8Z', '#e3ecf7', { line: 2 });
  pen.solid('M-28,0L-36,-8H-22L-14,0L-22,8H-36Z', colour, { line: 1.8 });
}

function ball(pen: Pen, colour: string): void {
  pen.glow(0, 0, 34, colour, 0.95);
  // Four rays a quarter turn apart; the discs painted after them hide their roots.
  for (let a = 0; a < 360; a += 90)
    pen.at(0, 0, a, 1, () => pen.flat('M-3.5,0Q0,-8 0,-30Q0,-8 3.5,0Z', clear(lighter(colour, 0.7), 0.9)));
  pen.flat(oval(0, 0, 13), lighter(colour, 0.55));
  pen.flat(oval(-1, -1, 8), '#ffffff');
}

/**
 * Weapons missing here fall back to the look's second colour when cast.
 */
const glows: Partial<Record<HeroLook['weapon'], string>> = {
  orb: '#53bdff',
  crystal: '#8fe6ff',
  lantern: '#6fffa6',
  leaf: '#9be86a',
  star: '#ffd860',
  swirl: '#e877ff',
  brush: '#5d6bff',
  harp: '#5ff0e0',
  lute: '#ffa0c4',
};

/** What shows the blow itself: the blade's trail, an arrow, a ball of light. */
export function strokePart(look: HeroLook, style: Style): Part | undefined {
  switch (style) {
    case 'swing':
      return { box: [-34, -130, 164, 210], draw: pen => slash(pen, look.second) };
    case 'thrust':
    case 'stab':
      return { box: [6, -18, 154, 36], draw: pen => streak(pen, look.second) };
    case 'draw':
    case 'shoot':
      return { box: [-40, -12, 102, 24], draw: pen => arrow(pen, look.main) };
    case 'cast':
      return { box: [-36, -36, 72, 72], draw: pen => ball(pen, glows[look.weapon] ?? look.second) };
    default:
      return undefined;
  }
}
