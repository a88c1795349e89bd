/*
 * Turns a hero's look into the parts of the head: the head itself, closed lids and, for some hair,
 * a mane. Each part is a box with a draw callback that keeps the look, so nothing is painted until
 * the callback receives a pen. Later shapes cover earlier ones, so the order of calls inside the
 * drawing functions decides what ends up in front. The lids repeat the eye positions used when the
 * face is painted, x -11 and 21, so the two must move together.
 */
import type { HeroLook } from '../look';
import { clear, darker, lighter, oval, type Pen } from '../pen';
import type { Parts } from '../sheet';
import { hatBack, hatFront } from './hats';

/** The face looks a little to the right; the joint is at the neck, the middle of the head 43 above. */
const skull = 'M-45,-46C-46,-74 -26,-90 1,-90C28,-90 46,-74 45,-46C45,-18 24,-2 2,-2C-22,-2 -44,-18 -45,-46Z';

/**
 * The colour must be "#rrggbb", because lighter, darker and clear read its hex digits by position.
 */
type Draw = (pen: Pen, colour: string) => void;

/** Hair over the forehead and beside the face. */
const fringes: Record<HeroLook['hair'], Draw> = {
  none() {},
  short(pen, c) {
    pen.solid(
      'M-48,-38C-58,-78 -34,-101 2,-101C38,-101 56,-76 48,-38C46,-50 42,-58 36,-64C30,-58 22,-60 16,-68C8,-58 -12,-56 -20,-66C-24,-56 -36,-54 -40,-44Z',
      c,
    );
    shine(pen, c);
  },
  spiky(pen, c) {
    pen.solid(
      'M-48,-36L-62,-56L-50,-62L-60,-86L-40,-86L-38,-108L-16,-98L0,-120L14,-100L38,-108L38,-88L58,-84L48,-64L58,-52L48,-38L40,-60L30,-52L20,-66L8,-54L-8,-68L-18,-52L-32,-62Z',
      c,
    );
    shine(pen, c);
  },
  long(pen, c) {
    pen.solid(
      'M-50,-24C-60,-78 -36,-101 2,-101C40,-101 58,-78 49,-24C44,-36 44,-54 34,-66C14,-60 -8,-66 -16,-80C-20,-64 -40,-56 -40,-34Z',
      c,
    );
    shine(pen, c);
  },
  wavy(pen, c) {
    pen.solid(
      'M-52,-14C-62,-30 -54,-42 -57,-56C-60,-84 -34,-103 2,-102C40,-102 60,-82 55,-54C52,-42 60,-28 50,-14C42,-24 44,-52 36,-62C20,-52 8,-60 4,-74C-4,-58 -28,-54 -38,-58C-44,-44 -42,-26 -52,-14Z',
      c,
    );
    shine(pen, c);
  },
  pony(pen, c) {
    pen.solid(
      'M-48,-36C-57,-78 -34,-101 2,-101C40,-101 56,-76 48,-30C44,-42 42,-60 28,-72C14,-58 -18,-52 -36,-60C-38,-52 -42,-44 -48,-36Z',
      c,
    );
    shine(pen, c);
  },
  buns(pen, c) {
    // The buns go first so that the hair painted next covers their lower inner parts.
    for (const x of [-36, 38]) {
      pen.solid(oval(x, -98, 19), c);
      pen.line(`M${x - 9},-98Q${x},-108 ${x + 9},-98`, lighter(c, 0.35), 2.6);
    }
    pen.solid(
      'M-48,-34C-57,-76 -34,-99 2,-99C38,-99 56,-76 48,-34C44,-52 38,-62 30,-66C20,-58 10,-62 2,-72C-6,-62 -18,-58 -28,-64C-38,-58 -42,-48 -48,-34Z',
      c,
    );
    shine(pen, c);
  },
  braid(pen, c) {
    pen.solid(
      'M-48,-36C-57,-78 -34,-101 2,-101C38,-101 56,-76 48,-36C46,-54 34,-66 2,-78C-28,-66 -42,-54 -48,-36Z',
      c,
    );
    shine(pen, c);
  },
  bob(pen, c) {
    pen.solid(
      'M-51,-18C-62,-76 -36,-101 2,-101C40,-101 62,-76 52,-18Q44,-14 40,-22C42,-40 42,-52 38,-62Q0,-56 -36,-62C-40,-50 -40,-36 -38,-22Q-44,-14 -51,-18Z',
      c,
    );
    shine(pen, c);
  },
};

/**
 * This constant stands below the table that uses it, which works because the table's functions run
 * only after the module has loaded. Each fringe that paints hair calls it last, or its own fill
 * would hide the streak.
 */
const shine = (pen: Pen, c: string) => pen.line('M-32,-80C-24,-90 -12,-94 0,-94', lighter(c, 0.42), 4);

/** Hair behind the body; its joint is in the middle of the head. */
const manes: Partial<Record<HeroLook['hair'], Draw>> = {
  long(pen, c) {
    pen.solid(
      'M-48,-20C-58,20 -56,54 -44,76Q-30,70 -22,78Q-8,70 2,78Q18,70 26,78Q40,70 44,74C54,44 56,14 48,-20Z',
      darker(c, 0.14),
    );
    // The strands are darkened first and made see-through second: clear returns rgba text, which
    // darker could not parse.
    pen.line('M-38,20Q-40,48 -34,70M-14,40V72M14,40V72M36,20Q40,48 34,68', clear(darker(c, 0.6), 0.4), 2.4);
  },
  wavy(pen, c) {
    pen.solid(
      'M-48,-20C-66,0 -50,18 -60,36C-66,54 -52,74 -36,68C-28,82 -6,80 0,70C8,82 32,80 38,68C54,72 64,52 58,36C48,18 66,0 48,-20Z',
      darker(c, 0.14),
    );
  },
  pony(pen, c) {
    pen.solid(
      'M-30,-34C-62,-44 -84,-16 -74,20C-70,42 -82,54 -88,66C-58,66 -42,44 -44,18C-46,0 -40,-10 -24,-14Z',
      c,
    );
    pen.line('M-46,-26C-66,-18 -64,6 -62,24', lighter(c, 0.3), 3.4);
  },
  braid(pen, c) {
    pen.solid(
      'M-34,-6L-62,8L-50,16L-66,28L-52,36L-64,48L-54,56L-56,76L-38,60L-42,50L-32,40L-38,30L-26,20Z',
      c,
    );
  },
};

/**
 * Ghost and stone return early, as the plain dark eye at the end would otherwise be painted over
 * theirs. The height is fixed near y -38 and only x varies.
 */
function eye(pen: Pen, x: number, { face }: HeroLook): void {
  if (face === 'ghost') {
    pen.glow(x, -38, 15, '#ff8f5a', 0.9);
    pen.flat(
      `M${x - 8},-42Q${x},-38 ${x + 8},-42Q${x + 5},-31 ${x},-32Q${x - 6},-32 ${x - 8},-42Z`,
      '#ffe9a8',
    );
    return;
  }
  if (face === 'stone') {
    pen.flat(oval(x, -38, 8, 7), '#26304c');
    pen.flat(oval(x, -38, 5, 4.5), '#ffd45e');
    return;
  }
  pen.flat(oval(x, -37, 6.2, 8), '#2c1b2b');
  pen.flat(oval(x - 1.8, -40.5, 2.3), '#ffffff');
  pen.flat(oval(x + 2, -33.5, 1.2), 'rgba(255,255,255,0.6)');
}

function features(pen: Pen, look: HeroLook): void {
  const { face, skin, hairColor } = look;
  // Also true for stone, despite the name: neither face gets blush.
  const ghost = face === 'ghost' || face === 'stone';
  if (!ghost) {
    const blush = face === 'tusks' ? darker(skin, 0.25) : '#ef8d78';
    // The cheeks at -22 and 32 centre on x 5, as do the eyes at -11 and 21, which turns the face
    // to the right; the farther cheek is also narrower, 6.5 against 7.5.
    pen.flat(oval(-22, -24, 7.5, 4.5), clear(blush, 0.45));
    pen.flat(oval(32, -24, 6.5, 4.5), clear(blush, 0.45));
  }
  eye(pen, -11, look);
  eye(pen, 21, look);
  const brow = face === 'tusks' || face === 'stone' ? darker(skin, 0.6) : darker(hairColor, 0.35);
  const angry =
    face === 'stern' || face === 'tusks' || face === 'mask' || face === 'patch' || face === 'stone';
  if (face !== 'ghost')
    pen.line(
      angry ? 'M-20,-53L-4,-48M14,-48L29,-53' : 'M-19,-50Q-12,-55 -4,-52M14,-52Q21,-55 28,-50',
      brow,
      3.6,
    );
  const ink = darker(skin, 0.68);
  switch (face) {
    case 'soft':
      pen.line('M-18,-43L-22,-46M28,-43L32,-46', '#2c1b2b', 2.4);
      pen.flat('M0,-22Q6,-19 12,-22Q6,-13 0,-22Z', '#c4473f');
      break;
    case 'stern':
      pen.line('M0,-19H11', ink, 2.6);
      break;
    case 'beard':
      pen.solid(
        'M-38,-34C-38,-8 -22,16 6,20C32,14 44,-10 42,-34C34,-24 22,-27 6,-27C-10,-27 -26,-22 -38,-34Z',
        hairColor,
      );
      pen.solid(
        'M6,-28C-2,-32 -14,-26 -18,-18C-8,-16 2,-18 6,-22C10,-18 20,-16 30,-18C26,-26 14,-32 6,-28Z',
        lighter(hairColor, 0.15),
      );
      pen.line('M-12,-4Q-8,6 -2,10M22,-4Q20,6 14,10', clear(darker(hairColor, 0.6), 0.5), 2.2);
      break;
    case 'mustache':
      pen.solid(
        'M6,-25C-4,-30 -14,-24 -22,-14C-10,-14 2,-15 6,-20C10,-15 22,-14 34,-14C26,-24 16,-30 6,-25Z',
        hairColor,
        { line: 2 },
      );
      break;
    case 'tusks':
      pen.line('M-8,-17Q6,-11 19,-17', ink, 2.8);
      pen.solid('M-7,-16L-4,-27L1,-14Z', '#fff6e0', { line: 1.8 });
      pen.solid('M12,-14L16,-27L19,-16Z', '#fff6e0', { line: 1.8 });
      break;
    case 'stone':
      pen.line('M-6,-18H18', ink, 3.6);
      pen.line('M-36,-62L-26,-54L-30,-42M36,-22L28,-16L30,-8M14,-84L20,-72', clear(ink, 0.7), 2.6);
      break;
    case 'ghost':
      pen.flat('M-6,-22L0,-18L6,-22L12,-18L18,-22Q6,-8 -6,-22Z', '#ffb56b');
      break;
    case 'mask':
      pen.solid('M-44,-32Q4,-22 45,-32C44,-14 24,-2 2,-2C-22,-2 -42,-14 -44,-32Z', look.main);
      pen.line('M-20,-15Q2,-10 24,-15', clear(darker(look.main, 0.6), 0.5), 2);
      break;
    case 'patch':
      // The strap comes before the patch and passes x 21 at about y -39, so the patch centred at
      // (21, -38) hides that stretch of it along with the open eye.
      pen.line('M-40,-62L44,-30', '#2c1b2b', 3);
      pen.solid(oval(21, -38, 11, 10), '#33233a');
      pen.line('M-2,-18Q6,-12 14,-20', ink, 2.8);
      break;
    default:
      pen.line('M0,-21Q6,-15 12,-21', ink, 2.8);
  }
}

function head(pen: Pen, look: HeroLook): void {
  const { face, skin, hairColor, head: hat } = look;
  hatBack(pen, look);
  // Tusked faces get two pointed ears, ghost and stone none, the rest one round ear on the left,
  // since the head is turned. The skull follows and covers their inner ends.
  if (face === 'tusks') {
    pen.solid('M-40,-48L-72,-60Q-66,-34 -40,-28Z', skin);
    pen.solid('M42,-48L66,-58Q62,-36 42,-28Z', skin);
  } else if (face !== 'ghost' && face !== 'stone') pen.solid(oval(-45, -37, 7, 9), skin);
  pen.solid(skull, skin, { shade: 0.2 });
  // Features run exactly once, before or after the fringe. A beard goes under the hair so that
  // long hair can overlap its upper ends; other faces go on top so that brows and strap stay
  // visible.
  if (face === 'beard') features(pen, look);
  fringes[look.hair](pen, hairColor);
  if (face !== 'beard') features(pen, look);
  if (hat !== 'none') hatFront(pen, look);
}

/** Closed eyes over the open ones. */
function lids(pen: Pen, look: HeroLook): void {
  const { skin, face } = look;
  for (const x of [-11, 21]) {
    // The patch already hides the eye at x 21; a lid there would be painted over it.
    if (face === 'patch' && x > 0) continue;
    pen.flat(oval(x, -37, 8.5, 9.5), skin);
    pen.line(`M${x - 7},-36Q${x},-31 ${x + 7},-36`, '#2c1b2b', 3);
  }
}

/**
 * The boxes are x, y, width and height around the part's own joint. Hair without an entry in manes
 * yields no mane key at all rather than an undefined one.
 */
export function headParts(look: HeroLook): Parts {
  const parts: Parts = {
    head: { box: [-84, -172, 168, 196], draw: pen => head(pen, look) },
    lids: { box: [-22, -50, 54, 26], draw: pen => lids(pen, look) },
  };
  const mane = manes[look.hair];
  if (!mane) return parts;
  return { ...parts, mane: { box: [-92, -48, 160, 132], draw: pen => mane(pen, look.hairColor) } };
}
