/*
 * Builds an animal figure as separate pieces, each a painting function paired with a box, so that
 * a caller can place and turn them one by one. beastParts picks the body and tail painters from
 * lookup tables keyed by values in the look, and head does the same for horns. The same look
 * reaches each painter together with the pen. Pieces are painted around their own joint at 0,0,
 * and later shapes cover earlier ones, so the order of calls is the layering. The head and the
 * lids share no variables, yet they must agree on where the eyes are.
 */
import type { BeastLook } from '../beasts';
import { clear, darker, lighter, oval, type Pen } from '../pen';
import type { Part, Parts } from '../sheet';

type Draw = (pen: Pen, look: BeastLook) => void;

const trunk = 'M-40,-4C-42,-26 -22,-31 0,-29C26,-31 41,-20 40,2C38,21 21,27 0,26C-22,27 -38,18 -40,-4Z';

/** The joint is in the middle of the back. */
const bodies: Record<BeastLook['build'], Draw> = {
  walker(pen, look) {
    pen.solid(trunk, look.coat);
    pen.inside(trunk, () => {
      // The patch runs to x 44 and y 40 while the trunk ends at about 40 and 27, so it relies on
      // pen.inside to keep it within the outline.
      pen.flat('M-30,30C-20,8 24,6 44,16V40H-30Z', look.belly);
      if (look.marks === 'stripes')
        pen.line('M-26,-32Q-30,-18 -24,-6M-8,-32Q-12,-16 -7,-2M10,-32Q6,-18 10,-8', look.accent, 5.5);
      if (look.marks === 'spots')
        for (const [x, y] of [
          [-26, -16],
          [-14, -8],
          [-8, -20],
          [4, -12],
          [-30, -2],
        ] as const)
          pen.flat(oval(x, y, 4.2), look.belly);
    });
    pen.solid(trunk, 'rgba(0,0,0,0)', { line: 0 });
  },
  flyer(pen, look) {
    pen.solid('M-22,-34C-36,-20 -38,14 -22,30Q2,42 24,28C38,10 34,-22 20,-34Q0,-42 -22,-34Z', look.coat);
    const front = 'M0,-30C-8,-10 -8,14 0,33Q20,32 28,20C34,0 28,-22 18,-30Z';
    pen.solid(front, look.belly, { shade: 0.2 });
    pen.inside(front, () =>
      pen.line('M-10,-16H40M-10,-4H40M-10,8H40M-10,20H40', darker(look.belly, 0.25), 2.4),
    );
  },
  bird(pen, look) {
    pen.solid('M-20,-26C-38,-8 -34,24 -8,32C20,38 36,16 30,-10C26,-30 -6,-38 -20,-26Z', look.coat);
    const front = 'M8,-24C-4,-8 -6,18 4,30C24,30 34,12 28,-10C24,-22 16,-26 8,-24Z';
    pen.solid(front, look.belly, { line: 0, shade: 0.15 });
    for (const [x, y] of [
      [10, -8],
      [20, -2],
      [8, 6],
      [18, 12],
    ] as const)
      pen.line(`M${x - 4},${y}Q${x},${y + 5} ${x + 4},${y}`, darker(look.belly, 0.3), 2.2);
  },
  turtle(pen, look) {
    pen.solid('M-42,10C-40,24 -20,28 0,28C24,28 42,24 42,8Z', look.belly);
    const shell = 'M-50,12C-56,-28 -28,-54 0,-54C30,-54 52,-30 46,10Q0,24 -50,12Z';
    pen.solid(shell, look.accent, { light: 0.45 });
    // Each hexagon is 28 wide and 26 high: the one at -4,-30 spans x -18 to 10 and y -43 to -17.
    // Those centred at x -58 and 50 cross the edge of the shell, so they have to be drawn inside
    // it.
    pen.inside(shell, () => {
      for (const [x, y] of [
        [-4, -30],
        [-34, -14],
        [26, -16],
        [-4, 4],
        [-58, 2],
        [50, 4],
      ] as const)
        pen.solid(
          `M${x - 14},${y}L${x - 8},${y - 13}H${x + 8}L${x + 14},${y}L${x + 8},${y + 13}H${x - 8}Z`,
          lighter(look.accent, 0.3),
          { line: 2.4 },
        );
    });
    // The same path is stroked twice, wide and dark, then narrow and light: 7 less 3.6 leaves an
    // edge of 1.7 on either side. Both copies have to stay identical, as in the other double
    // strokes below.
    pen.line('M-49,11Q0,23 45,9', darker(look.accent, 0.4), 7);
    pen.line('M-49,11Q0,23 45,9', lighter(look.accent, 0.45), 3.6);
  },
};

const tails: Record<BeastLook['tail'], Draw> = {
  bushy(pen, { coat, belly }) {
    const tail =
      'M6,4C-16,14 -46,8 -56,-16C-62,-34 -54,-52 -40,-62C-42,-46 -34,-38 -24,-32C-8,-24 4,-12 10,-6Z';
    pen.solid(tail, coat);
    pen.inside(tail, () => pen.flat('M-70,-70H-20L-32,-44L-42,-40L-48,-30L-56,-34L-70,-24Z', belly));
  },
  thin(pen, { coat, accent }) {
    const tail = 'M4,0C-24,8 -34,-10 -30,-24C-28,-36 -40,-42 -48,-36';
    pen.line(tail, darker(coat, 0.72), 14);
    pen.line(tail, coat, 9);
    pen.line('M-36,-38Q-44,-40 -48,-36', accent, 9);
  },
  stub(pen, { coat, belly }) {
    pen.solid('M6,-8C-10,-18 -22,-16 -24,-6C-22,4 -8,8 6,6Z', coat);
    pen.flat(oval(-17, -4, 4, 5), belly);
  },
  spike(pen, { coat, accent }) {
    pen.solid(
      'M14,-14C-10,-8 -28,2 -44,-8C-52,-14 -54,-22 -52,-30C-62,-20 -62,0 -48,12C-28,26 0,20 18,12Z',
      coat,
    );
    pen.solid('M-46,-26L-60,-50L-72,-28L-56,-18Z', accent);
  },
  plumes(pen, { coat, accent, belly }) {
    // The accent plume comes last so that it lies over the two it stands between: less 30, the
    // turns are -74, -38 and -56. The spot sits at 0.82 of the length, about 79 along the 96
    // plume.
    for (const [turn, length, colour] of [
      [-44, 74, coat],
      [-8, 80, coat],
      [-26, 96, accent],
    ] as const)
      pen.at(4, 4, turn - 30, 1, () => {
        pen.solid(
          `M2,-6C-${length * 0.4},-18 -${length * 0.8},-14 -${length},0C-${length * 0.8},14 -${length * 0.4},12 2,6Z`,
          colour,
        );
        pen.solid(oval(-length * 0.82, 0, 9, 7), belly, { line: 2 });
        pen.flat(oval(-length * 0.82, 0, 4), darker(coat, 0.3));
      });
  },
  fan(pen, { coat, accent }) {
    for (const turn of [-32, -4, -18])
      pen.at(2, 0, turn, 1, () => pen.solid('M4,-7C-20,-12 -40,-9 -44,0C-40,9 -20,10 4,7Z', coat));
    pen.flat(oval(-34, 11, 3.5), accent);
  },
};

/**
 * One painter serves all the legs and is not told which one it paints. A bird gets a stroked shin
 * with three toes; any other build gets a filled leg with a belly-coloured foot.
 */
const leg: Draw = (pen, { coat, belly, build, accent }) => {
  if (build === 'bird') {
    pen.line('M0,-4V20M0,20L10,26M0,20L-7,26M0,20L2,27', darker(accent, 0.6), 7);
    pen.line('M0,-4V20M0,20L10,26M0,20L-7,26M0,20L2,27', accent, 3.4);
    return;
  }
  pen.solid('M-10,-8Q0,-14 10,-8L10,16Q17,18 16,28H-10Z', coat);
  pen.solid('M-10,19Q2,14 14,20L16,28H-10Z', belly, { line: 2 });
};

/**
 * The flag far only darkens the colours; the shape stays the same for both wings. Any set value of
 * look.wings other than 'skin' takes the feathered branch.
 */
const wing = (pen: Pen, look: BeastLook, far: boolean) => {
  const colour = far ? darker(look.coat, 0.3) : look.coat;
  if (look.wings === 'skin') {
    const skin = far ? darker(look.accent, 0.25) : look.accent;
    pen.solid(
      'M0,0C-16,-34 -40,-60 -78,-66C-72,-50 -76,-38 -84,-28C-68,-30 -58,-22 -56,-10C-44,-18 -32,-12 -28,2C-18,-6 -8,-4 0,8Z',
      skin,
    );
    pen.line('M0,2C-14,-30 -40,-58 -78,-66M-6,-14L-82,-29M-4,-6L-56,-11', darker(look.coat, 0.55), 7);
    pen.line('M0,2C-14,-30 -40,-58 -78,-66M-6,-14L-82,-29M-4,-6L-56,-11', colour, 3.6);
    return;
  }
  const tip = far ? darker(look.accent, 0.2) : look.accent;
  for (const [turn, length] of [
    [26, 74],
    [8, 70],
    [-10, 62],
    [-28, 50],
  ] as const)
    pen.at(0, 0, turn, 1, () => {
      const feather = `M2,-9C-${length * 0.5},-16 -${length * 0.9},-10 -${length},2C-${length * 0.8},12 -${length * 0.4},12 2,8Z`;
      pen.solid(feather, tip);
    });
  // Goes on after the feathers to cover their roots at the joint.
  pen.solid('M8,-10C-14,-22 -38,-18 -44,-2C-42,14 -10,20 8,10Z', colour);
  pen.line('M-30,-2Q-26,6 -18,5M-18,-6Q-14,3 -5,2', lighter(colour, 0.3), 2.6);
};

/**
 * The ears stand at x -10 and 32, and side pushes the offsets outward: a round ear is centred at
 * -13 on one side and 35 on the other. A kind without a case draws nothing.
 */
function ears(pen: Pen, { ears: kind, coat, belly, build }: BeastLook): void {
  const inner = build === 'bird' ? coat : '#f2a08e';
  for (const side of [-1, 1]) {
    const x = side < 0 ? -10 : 32;
    switch (kind) {
      case 'point':
        pen.solid(`M${x - 13},-48L${x + 7 * side},-84L${x + 14},-50Z`, coat);
        pen.flat(`M${x - 5},-52L${x + 6 * side},-73L${x + 8},-54Z`, inner);
        break;
      case 'round':
        pen.solid(oval(x + 3 * side, -56, 13), coat);
        pen.flat(oval(x + 3 * side, -56, 6.5), inner);
        break;
      case 'leaf':
        pen.solid(
          `M${x - 4 * side},-48C${x + 8 * side},-66 ${x + 28 * side},-66 ${x + 38 * side},-58C${x + 30 * side},-44 ${x + 14 * side},-38 ${x},-40Z`,
          coat,
        );
        pen.flat(
          `M${x + 4 * side},-48Q${x + 18 * side},-60 ${x + 30 * side},-56Q${x + 18 * side},-44 ${x + 4 * side},-48Z`,
          belly,
        );
        break;
    }
  }
}

const horns: Record<NonNullable<BeastLook['horns']>, Draw> = {
  two(pen) {
    for (const [x, lean] of [
      [-6, -1],
      [28, 1],
    ] as const)
      pen.solid(
        `M${x - 8},-54C${x - 6 + 8 * lean},-70 ${x + 10 * lean},-78 ${x - 12},-92C${x + 12 + 6 * lean},-88 ${x + 16},-68 ${x + 9},-52Z`,
        '#fbeecb',
      );
  },
  one(pen) {
    pen.solid('M8,-56L24,-96L26,-54Z', '#fff2c8');
  },
  antlers(pen, { accent }) {
    const path =
      'M-2,-54C-8,-70 -22,-76 -26,-96M-12,-74L-2,-92M-20,-82L-36,-86M24,-54C30,-70 44,-76 48,-96M34,-74L24,-92M42,-82L58,-86';
    pen.glow(11, -84, 48, accent, 0.35);
    pen.line(path, '#5a3b28', 10);
    pen.line(path, '#f3e0b4', 5.5);
    for (const [x, y] of [
      [-26, -96],
      [-2, -92],
      [-36, -86],
      [48, -96],
      [24, -92],
      [58, -86],
    ] as const)
      pen.solid(oval(x, y, 5), accent, { light: 0.8, line: 2 });
  },
  crest(pen, { accent, coat }) {
    for (const [turn, length, colour] of [
      [-52, 30, coat],
      [-26, 38, accent],
      [0, 34, coat],
    ] as const)
      pen.at(4, -44, turn, 1, () => {
        pen.solid(`M-4,0Q-8,-${length * 0.6} 0,-${length}Q8,-${length * 0.6} 4,0Z`, colour);
        pen.solid(oval(0, -length, 5), '#fff0b8', { line: 2 });
      });
  },
};

/** The head looks to the right; the joint is at the neck. */
function head(pen: Pen, look: BeastLook): void {
  // Mane, ears, horns and the jagged strip that comes with tusks are painted before the skull,
  // which hides their lower ends. A look with both mane and tusks gets only the strip, and a crest
  // takes the place of the ears.
  const { coat, belly, accent, build, marks } = look;
  const bird = build === 'bird';
  if (look.mane && !look.tusks)
    pen.solid('M-34,-44L-46,-34L-38,-24L-50,-12L-36,-4L-40,12L-22,8L-14,20L0,8L14,16L20,0L-6,-50Z', accent);
  if (look.horns !== 'crest') ears(pen, look);
  if (look.horns) horns[look.horns](pen, look);
  if (look.tusks) pen.solid('M-30,-34L-34,-58L-18,-54L-12,-74L2,-60L14,-74L18,-54Z', accent);
  const skull = bird
    ? oval(8, -24, 31, 28)
    : 'M-28,-28C-28,-52 -8,-61 12,-61C34,-61 50,-48 50,-28C50,-6 32,4 12,4C-10,4 -28,-6 -28,-28Z';
  pen.solid(skull, coat, { shade: 0.22 });
  pen.inside(skull, () => {
    if (marks === 'cheeks')
      pen.flat('M-32,-14C-14,-22 0,-18 6,-8L20,-30L36,-8C44,-18 48,-20 56,-16V10H-32Z', belly);
    if (marks === 'stripes')
      pen.line('M4,-62V-48M14,-62V-46M24,-62V-48M-30,-30H-17M-30,-20H-18', accent, 4.6);
    // On the head, spots matter only for a bird: they become two belly-coloured patches under the
    // eyes. lids tests the same two conditions to match that colour.
    if (marks === 'spots' && bird) {
      pen.flat(oval(-2, -22, 15, 17), belly);
      pen.flat(oval(26, -22, 14, 17), belly);
    }
  });
  if (bird) {
    pen.solid('M20,-22Q44,-24 50,-8Q34,-10 24,-8Z', accent, { light: 0.6 });
    pen.line('M26,-15Q36,-17 46,-11', darker(accent, 0.5), 2);
  } else {
    // Plated and turtle faces keep the coat colour here and get two nostrils below. Tusks are
    // tested first there, so a tusked look has its own nose whatever its marks.
    const snout = marks === 'plates' || build === 'turtle' ? coat : belly;
    pen.solid('M10,-14C12,-26 40,-30 54,-20C62,-12 54,0 36,2C20,4 10,-2 10,-14Z', lighter(snout, 0.12), {
      line: marks === 'plates' ? 2.2 : 0,
      shade: 0.15,
    });
    if (look.tusks) {
      pen.solid(oval(50, -14, 8, 9), '#e8a090');
      pen.flat(`${oval(48, -14, 1.8, 3)}${oval(53, -14, 1.8, 3)}`, '#5a2f35');
      pen.solid('M24,-2C20,-14 26,-22 32,-26C32,-16 36,-10 36,-2Z', '#fff6e0', { line: 2 });
    } else if (marks === 'plates' || build === 'turtle')
      pen.flat(`${oval(46, -20, 1.8, 2.6)}${oval(53, -18, 1.6, 2.4)}`, darker(coat, 0.7));
    else pen.solid('M42,-24Q52,-29 58,-22Q54,-14 48,-15Q42,-18 42,-24Z', '#3a2430', { line: 0, light: 0.6 });
    pen.line('M28,-5Q38,0 47,-8', darker(coat, 0.7), 2.6);
  }
  const eyeY = bird ? -26 : -32;
  // This alone turns on the slanted brows. The yellow eye with an upright pupil also needs a size
  // over 1.3 and a build other than bird: a maned walker of size 1 has brows over dark eyes, at
  // 1.4 its eyes turn yellow, and a bird of 1.4 gets brows only.
  const wild = look.tusks || look.mane || look.size > 1.3;
  for (const x of [-1, bird ? 22 : 28]) {
    pen.flat(oval(x, eyeY, 6, 7.6), wild && !bird && look.size > 1.3 ? '#ffdf5e' : '#2c1b2b');
    pen.flat(
      wild && !bird && look.size > 1.3 ? oval(x + 1, eyeY, 2, 6) : oval(x - 1.8, eyeY - 3.2, 2.3),
      wild && look.size > 1.3 && !bird ? '#2c1b2b' : '#ffffff',
    );
  }
  if (wild) pen.line(`M-10,${eyeY - 13}L5,${eyeY - 8}M22,${eyeY - 8}L36,${eyeY - 13}`, darker(coat, 0.65), 4);
  pen.flat(oval(-10, eyeY + 13, 6, 3.6), clear('#ef7d68', bird ? 0 : 0.4));
}

/**
 * Closed eyes to lay over the head. The positions repeat those in head and have to change with
 * them: a lid of 8 by 9 hides the eye of 6 by 7.6 beneath it.
 */
function lids(pen: Pen, look: BeastLook): void {
  const y = look.build === 'bird' ? -26 : -32;
  for (const x of [-1, look.build === 'bird' ? 22 : 28]) {
    pen.flat(oval(x, y, 8, 9), look.marks === 'spots' && look.build === 'bird' ? look.belly : look.coat);
    pen.line(`M${x - 6},${y + 1}Q${x},${y + 6} ${x + 6},${y + 1}`, '#2c1b2b', 3);
  }
}

export function beastParts(look: BeastLook): Parts {
  // A box is x, y, width and height around the joint, in the units of the paths. The usual tail
  // box covers x -80 to 24 and y -72 to 38. With antlers the head box starts at y -136 instead of
  // -106, which leaves room for their glow.
  const part = (box: Part['box'], draw: Draw): Part => ({ box, draw: pen => draw(pen, look) });
  // The same object is stored under each leg key, so changing one leg's entry in place would
  // change them all.
  const limb = part([-16, -18, 36, 50], leg);
  const parts: Record<string, Part> = {
    shadow: part([-56, -13, 112, 26], ({ ctx }) => {
      // Flattens a round gradient into an ellipse: y -58 to 58 shrinks by 0.22 to about -12.8 to
      // 12.8, within the box's -13 to 13. The scale has to be set before the fill, and it is still
      // set on ctx when this returns.
      ctx.scale(1, 0.22);
      const shade = ctx.createRadialGradient(0, 0, 14, 0, 0, 54);
      shade.addColorStop(0, 'rgba(20,18,45,0.46)');
      shade.addColorStop(0.7, 'rgba(20,18,45,0.3)');
      shade.addColorStop(1, 'rgba(20,18,45,0)');
      ctx.fillStyle = shade;
      ctx.fillRect(-56, -58, 112, 116);
    }),
    tail: part(look.tail === 'plumes' ? [-104, -60, 128, 170] : [-80, -72, 104, 110], tails[look.tail]),
    body: part([-56, -60, 112, 106], bodies[look.build]),
    head: part(look.horns === 'antlers' ? [-54, -136, 120, 162] : [-54, -106, 120, 132], head),
    lids: part([-14, -46, 54, 30], lids),
    legFF: limb,
    fx: part([-52, -52, 104, 104], (pen, { accent }) => {
      for (const x of [-24, 0, 24])
        pen.flat(`M${x - 14},-44Q${x + 16},-6 ${x + 2},46Q${x + 4},0 ${x - 14},-44Z`, lighter(accent, 0.75));
    }),
  };
  parts.legFB = limb;
  // Birds and flyers stand on two legs, so their result lacks these two keys, just as a look
  // without wings lacks the wing keys.
  if (look.build !== 'bird' && look.build !== 'flyer') {
    parts.legBF = limb;
    parts.legBB = limb;
  }
  if (look.wings) {
    parts.wingF = part([-92, -74, 108, 116], (pen, l) => wing(pen, l, false));
    parts.wingB = part([-92, -74, 108, 116], (pen, l) => wing(pen, l, true));
  }
  return parts;
}
