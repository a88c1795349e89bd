// The shield of a hero: a ball of energy behind glass, in a ring of ten beads.

import { type Ctx, recipe } from '../provider/recipes';
import { disc, down, radial } from '../skin/brush';
import { materials } from './materials';
import { drawThing } from './symbol';

/** A gold ring with a shade below. */
function hoop(ctx: Ctx, middle: number, radius: number, wide: number): void {
  // The same circle is stroked three times, and each pass covers the middle of the one before, so
  // the order matters. With width 7 the brown pass is 11 wide and the gold one 7, which leaves a 2
  // pixel brown line on both sides; the dark pass peeks out 3 pixels lower as a shadow.
  for (const [dy, width, stroke] of [
    [3, wide + 4, 'rgba(4,7,18,.55)'],
    [0, wide + 4, '#5a2f08'],
    [0, wide, down(ctx, middle - radius, middle + radius, '#fff3c0', '#e5a83c', '#a4641b')],
  ] as const) {
    ctx.beginPath();
    // `middle` serves as x and as y, so the hoop fits square pictures with the ring in their
    // centre.
    ctx.arc(middle, middle + dy, radius, 0, 2 * Math.PI);
    ctx.lineWidth = width;
    ctx.strokeStyle = stroke;
    ctx.stroke();
  }
}

recipe('shield/ring', {
  width: 380,
  height: 380,
  draw(ctx) {
    disc(ctx, 190, 190, 186, radial(ctx, 190, 190, 186, ['rgba(90,140,240,.5)', 'rgba(12,20,48,.72)']));
    hoop(ctx, 190, 150, 7);
    hoop(ctx, 190, 92, 5);
  },
});

// One recipe paints both states of a bead. The captured digit arrives as text, and '0' is truthy,
// so it has to be compared with '1'.
recipe(/^shield\/bead_([01])$/, {
  width: 56,
  height: 56,
  draw(ctx, [, lit]) {
    const isLit = lit === '1';
    // The halo comes first, so that the bead covers its middle, and it fades to nothing at 28, the
    // edge of the tile.
    if (isLit) disc(ctx, 28, 28, 28, radial(ctx, 28, 28, 28, ['rgba(150,220,255,.9)', 'rgba(90,170,255,0)']));
    disc(ctx, 28, 29, 19, '#5a2f08');
    disc(ctx, 28, 28, 17.5, down(ctx, 10, 46, '#ffe9a8', '#b97a2a'));
    const tones = isLit ? ['#ffffff', '#7fd4ff', '#2f6fe0'] : ['#3a4a78', '#1c2748', '#101833'];
    // The gradient starts at 25,23, up and left of the bead's middle. The bead's farthest point is
    // about 5.8 + 14 = 19.8 from there, so a radius of 20 just spans it.
    disc(ctx, 28, 28, 14, radial(ctx, 25, 23, 20, tones));
    disc(ctx, 23, 22, 3.5, isLit ? 'rgba(255,255,255,.95)' : 'rgba(255,255,255,.22)');
  },
});

recipe('shield/glass', {
  width: 150,
  height: 150,
  draw(ctx) {
    disc(ctx, 75, 75, 73, '#5a2f08');
    disc(ctx, 75, 75, 71, down(ctx, 4, 146, '#ffe9a8', '#b97a2a'));
    disc(ctx, 75, 75, 67, radial(ctx, 66, 56, 90, ['#26366a', '#0d1530']));
  },
});

// The side of 134 is twice 67, the radius of the dark inner disc in the glass, so the two match
// when centred on each other.
recipe('shield/energy', {
  width: 134,
  height: 134,
  draw(ctx) {
    disc(ctx, 67, 67, 67, down(ctx, 0, 134, '#b8f0ff', '#4fb3f6', '#2450c0'));
    for (const [x, y, r] of [
      [44, 100, 6],
      [84, 112, 4],
      [96, 78, 7],
      [60, 62, 4],
      [34, 68, 4],
      [76, 30, 5],
    ] as const)
      disc(ctx, x, y, r, 'rgba(255,255,255,.42)');
  },
});

recipe('shield/gleam', {
  width: 134,
  height: 134,
  draw(ctx) {
    ctx.lineCap = 'round';
    ctx.lineWidth = 9;
    ctx.strokeStyle = 'rgba(255,255,255,.5)';
    ctx.beginPath();
    // Angles grow clockwise from the right, so 194 to 256 degrees is a short arc at the upper
    // left.
    ctx.arc(67, 67, 54, 1.08 * Math.PI, 1.42 * Math.PI);
    ctx.stroke();
  },
});

recipe('shield/emblem', {
  width: 260,
  height: 260,
  // The outline reaches 240 / 30 = 8 pixels beyond the symbol's square and the shadow 3 more, so
  // the square sits high: 8 are left above and 12 below.
  draw: ctx => drawThing(ctx, 'magic-shield', 10, 8, 240, materials.ice),
});
