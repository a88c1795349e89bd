// Mines: entrances by the kind of ore, the rails between them, and the three caves in which they lie.
import { materials } from '../icons/materials';
import { recipe } from '../provider';
import { at, ball, type Ctx, clear, darker, fall, glow, lighter, random, shape, stroke } from './draw';

/** Copper, silver, gold and crystal. */
const ores = [materials.copper, materials.steel, materials.gold, materials.ice] as const;

/**
 * Used for the outline and for the fill. Hill and hole both end at 112, so they stand on the same
 * ground.
 */
const HILL = 'M6,112Q4,66 32,44Q44,14 84,10Q128,8 142,42Q168,62 164,112Z';
const HOLE = 'M52,112L52,68Q54,44 84,44Q114,44 116,68L116,112Z';
const OUTLINE = '#1d130c';

/** A lump with a lit and a shaded side. */
function lump(
  ctx: Ctx,
  x: number,
  y: number,
  size: number,
  { light, mid, dark, outline }: (typeof ores)[number],
): void {
  // The outline is stroked first, 4 wide, and the fill then covers its inner half, so 2 remain
  // around the lump. Size scales the outline along with it.
  at(ctx, x, y, size, () => {
    const whole = 'M-12,4L-8,-9L3,-12L12,-4L10,7L-3,10Z';
    stroke(ctx, whole, outline, 4);
    shape(ctx, whole, fall(ctx, -12, 10, light, mid, dark));
    shape(ctx, 'M-8,-9L3,-12L1,-2Z', clear('#ffffff', 0.55));
    shape(ctx, 'M12,-4L10,7L-3,10L1,-2Z', clear(dark, 0.5));
  });
}

// The place in ores makes the name, counted from 1: copper is ore_1 and ice ore_4. Changing the
// order there would swap pictures between names.
for (const [i, ore] of ores.entries())
  recipe(`crossMine/ore_${i + 1}`, {
    width: 170,
    height: 122,
    draw(ctx) {
      const rnd = random(5 + i);
      ball(ctx, 85, 112, 82, clear('#000000', 0.35), 9);
      stroke(ctx, HILL, OUTLINE, 7);
      shape(ctx, HILL, fall(ctx, 8, 112, '#a79a90', '#6b5f5c', '#40383c'));
      shape(ctx, 'M32,44Q44,14 84,10Q70,30 62,60Q40,62 22,90Q16,60 32,44Z', clear('#ffffff', 0.18));
      // Veins in the rock
      for (const [x, y, size] of [
        [36, 62, 0.7],
        [58, 28, 0.6],
        [112, 26, 0.75],
        [138, 66, 0.8],
        [26, 90, 0.6],
      ] as const)
        lump(ctx, x, y, size, ore);
      shape(ctx, HOLE, fall(ctx, 44, 112, '#0b0910', '#2a1c18'));
      glow(ctx, 84, 84, 34, ore.light, 0.55);
      // Timber, and a lantern on it
      for (const beam of ['M50,114L50,62', 'M118,114L118,62', 'M40,58L128,58']) {
        // Three strokes of falling width on one path: 14 and 9 leave a dark edge of 2.5 on each
        // side, and the thin one is the light along the middle. The crossbeam is last and lies
        // over both posts.
        stroke(ctx, beam, '#2d1607', 14);
        stroke(ctx, beam, '#b9773c', 9);
        stroke(ctx, beam, clear('#f0c28a', 0.7), 2.5);
      }
      glow(ctx, 84, 64, 26, '#ffd98a', 0.9);
      ball(ctx, 84, 66, 5, '#fff3c0');
      // Lumps at 54 to 120, across the mouth of the mine. They are drawn after the timber and so
      // lie in front of it.
      for (let n = 0; n < 7; n++) lump(ctx, 54 + 11 * n, 108 - 9 * rnd(), 0.75 + 0.35 * rnd(), ore);
    },
  });

/** Sleepers and two rails, as long as two mines are apart; lit where one server has both. */
for (const [name, metal, wood] of [
  ['rail', '#8d93a8', '#4b3a36'],
  ['railLit', '#ffe08a', '#a8641f'],
] as const)
  recipe(`crossMine/${name}`, {
    width: 200,
    height: 30,
    draw(ctx, _, { width }) {
      // Ten sleepers, from 8 to 188. The next picture would have its first at 208, again 20
      // further, so pieces laid end to end keep an even beat.
      for (let x = 8; x < width; x += 20) stroke(ctx, `M${x},3L${x},27`, wood, 7);
      for (const y of [9, 21]) {
        stroke(ctx, `M2,${y}L${width - 2},${y}`, '#15131f', 6);
        stroke(ctx, `M2,${y}L${width - 2},${y}`, metal, 3);
      }
    },
  });

const CAVE = { width: 720, height: 1400 };
/** Rock above and below, and what shines out of it. */
const caves = [
  ['#6d5a66', '#2b2740', '#ffb765'],
  ['#4f6479', '#1d2b45', '#8fe0ff'],
  ['#6a5380', '#2a1f45', '#f0a8ff'],
] as const;

for (const [i, [high, low, shine]] of caves.entries())
  recipe(`crossMine/cave_${i + 1}`, {
    ...CAVE,
    draw(ctx) {
      // A seed for each cave, so the three differ in shape as well as in colour.
      const rnd = random(71 + i);
      const { width, height } = CAVE;
      ctx.fillStyle = fall(ctx, 0, height, high, low);
      ctx.fillRect(0, 0, width, height);
      // Slabs of rock, one behind the other
      for (let n = 0; n < 46; n++) {
        // The three numbers are drawn from left to right: x, y, size. Reordering them would change
        // the whole cave.
        const [x, y, size] = [rnd() * width, rnd() * height, 60 + 90 * rnd()];
        const tone = n % 2 ? lighter(low, 0.1) : darker(high, 0.28);
        shape(
          ctx,
          `M${x - size},${y}L${x - size / 2},${y - size * 0.6}L${x + size * 0.4},${y - size * 0.7}L${x + size},${y - 6}L${x + size * 0.5},${y + size * 0.5}L${x - size * 0.6},${y + size * 0.4}Z`,
          clear(tone, 0.32),
        );
      }
      // First the left wall from top to bottom, then the right. The crystals stand 34 to 64 from
      // the edge, and the step of 190 to 250 is drawn anew each time, so the two sides don't
      // match.
      for (const side of [0, 1])
        for (let y = 60; y < height; y += 190 + 60 * rnd()) {
          const x = side ? width - 34 - 30 * rnd() : 34 + 30 * rnd();
          glow(ctx, x, y, 120, shine, 0.5);
          at(ctx, x, y, side ? -1 : 1, () => {
            // A tuft of three, with the tallest in the middle; lean moves just the tip, while the
            // foot stays level at 14.
            for (const [dx, tall, lean] of [
              [-12, 30, -8],
              [2, 46, 2],
              [14, 26, 10],
            ] as const)
              shape(
                ctx,
                `M${dx - 7},14L${dx + lean - 4},${-tall + 8}L${dx + lean},${-tall}L${dx + lean + 5},${-tall + 10}L${dx + 8},14Z`,
                fall(ctx, -tall, 14, lighter(shine, 0.6), shine, darker(shine, 0.45)),
              );
          });
        }
      // A veil over everything, crystals included: darker at the top and bottom, clear in the
      // middle.
      ctx.fillStyle = fall(
        ctx,
        0,
        height,
        clear('#0a0c1c', 0.35),
        clear('#0a0c1c', 0),
        clear('#0a0c1c', 0.4),
      );
      ctx.fillRect(0, 0, width, height);
    },
  });
