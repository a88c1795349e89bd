// The festival's night: the beast, the place where it is hunted, and the picture that the puzzle is cut from.
import { lookOf } from '../figures/cast';
import { heroBody, heroParts } from '../figures/hero';
import { oval, Pen } from '../figures/pen';
import { drawFigure } from '../figures/portrait';
import { recipe } from '../provider';
import { BANNER, paintBanner } from './banners';
import { at, ball, type Ctx, clear, glow, mix, random, stroke } from './draw';
import { props } from './props';
import { regions } from './regions';
import { paintRoad } from './road';

/**
 * Index into regions, counted from 0. The road painter is handed one more, so night passes it 8.
 */
const NIGHT_CITY = 7;

const coat = { red: '#e2472f', gold: '#ffc23d', cream: '#fff1d0', dark: '#7a1f2a', belly: '#ffd98a' };

/** A ring of curls around a middle. */
function curls(
  pen: Pen,
  [x, y]: [number, number],
  reach: number,
  size: number,
  count: number,
  colour: string,
): void {
  for (let i = 0; i < count; i++) {
    // The half step keeps the ring off angle 0: of 13 curls the first sits at about 13.8 degrees
    // and the seventh exactly at 180. Later curls overlap earlier ones.
    const turn = (2 * Math.PI * (i + 0.5)) / count;
    pen.solid(oval(x + Math.cos(turn) * reach, y + Math.sin(turn) * reach * 0.92, size), colour);
  }
}

/**
 * Runs the left side before the right. Callers multiply x offsets and turns by side, so one set of
 * numbers serves both halves.
 */
const both = (draw: (side: 1 | -1) => void): void => {
  draw(-1);
  draw(1);
};

/** The beast from the front, its feet on the origin; about 320 wide and 330 high. Asleep its eyes are closed. */
function nian(ctx: Ctx, isAwake: boolean): void {
  const pen = new Pen(ctx);
  // From here on the order is depth: shadow, tail, body, mane, horns and ears, then the face over
  // the inner edge of the mane. Moving a step changes what covers what.
  ball(ctx, 0, -4, 150, 'rgba(18,12,40,0.38)', 22);
  // Tail of flames
  for (const [x, y, turn, size] of [
    [112, -150, 24, 1.15],
    [132, -112, 52, 0.9],
    [88, -178, 2, 0.95],
  ] as const)
    pen.at(x, y, turn, size, () => pen.solid('M-20,30C-34,-6 -10,-22 0,-58C10,-24 36,-8 20,30Z', coat.gold));
  // Body and paws
  pen.solid('M-118,-20C-136,-110 -86,-160 0,-160C86,-160 136,-110 118,-20C96,0 -96,0 -118,-20Z', coat.red);
  pen.solid('M-56,-14C-66,-74 -34,-96 0,-96C34,-96 66,-74 56,-14Z', coat.belly, { light: 0.2 });
  both(side =>
    pen.at(side * 92, -22, 0, 1, () => {
      pen.solid('M-38,18C-46,-22 -26,-40 0,-40C26,-40 46,-22 38,18C20,28 -20,28 -38,18Z', coat.red);
      for (const x of [-18, 0, 18]) pen.solid(`M${x - 8},16Q${x},34 ${x + 8},16Z`, coat.cream, { line: 2 });
    }),
  );
  // Mane, horns and ears
  curls(pen, [0, -178], 118, 34, 13, coat.gold);
  curls(pen, [0, -178], 92, 30, 11, mix(coat.gold, coat.red, 0.35));
  both(side => {
    pen.at(side * 62, -262, side * 18, 1, () => {
      // The horn's path is drawn for the right side and leans outward, so the left one has to be
      // flipped. The sign on the turn alone would tilt it without mirroring its shape.
      ctx.scale(side, 1);
      pen.solid('M-20,24C-14,-18 10,-44 46,-62C40,-34 36,-6 22,26Z', coat.cream);
      pen.line('M-6,8Q10,2 24,6M4,-14Q18,-18 30,-14', clear(coat.dark, 0.5), 4);
    });
    // The ear's path is symmetric about its own middle, so turning it by side is enough and it
    // needs no flip.
    pen.at(side * 118, -212, side * 34, 1, () => {
      pen.solid('M-20,22C-28,-18 -8,-40 0,-48C8,-40 28,-18 20,22Z', coat.red);
      pen.flat('M-9,16C-13,-10 -4,-24 0,-30C4,-24 13,-10 9,16Z', coat.belly);
    });
  });
  // Face
  pen.solid(
    'M-100,-178C-104,-246 -56,-276 0,-276C56,-276 104,-246 100,-178C98,-120 56,-92 0,-92C-56,-92 -98,-120 -100,-178Z',
    coat.red,
  );
  pen.solid(
    'M-66,-144C-70,-176 -34,-184 0,-172C34,-184 70,-176 66,-144C62,-112 34,-100 0,-100C-34,-100 -62,-112 -66,-144Z',
    coat.cream,
  );
  pen.solid('M0,-262L14,-240L0,-218L-14,-240Z', coat.gold);
  both(side => {
    // Brows like flames
    pen.at(side * 48, -226, 0, 1, () => {
      ctx.scale(side, 1);
      const path = isAwake
        ? 'M-26,12C-14,-2 6,-12 40,-26C34,-8 24,6 4,14Z'
        : 'M-24,8C-8,-8 16,-10 36,-2C22,6 4,12 -24,8Z';
      pen.solid(path, coat.gold);
    });
    if (isAwake) {
      pen.solid(oval(side * 44, -196, 23, 24), '#ffffff');
      // The pupils sit 6 nearer the middle than the whites (38 against 44) and 4 lower, which
      // makes the beast look down at the viewer's centre.
      pen.flat(oval(side * 38, -192, 11, 13), '#2a1830');
      pen.flat(oval(side * 42, -198, 4), '#ffffff');
    } else pen.line(`M${side * 24},-194Q${side * 44},-180 ${side * 64},-194`, coat.dark, 6);
    pen.flat(oval(side * 78, -160, 12, 9), clear('#ff9a7a', 0.8));
  });
  pen.solid('M-24,-168C-22,-184 22,-184 24,-168C18,-154 -18,-154 -24,-168Z', coat.dark);
  if (isAwake) {
    const mouth = 'M-50,-142C-26,-132 26,-132 50,-142C48,-108 28,-98 0,-98C-28,-98 -48,-108 -50,-142Z';
    pen.solid(mouth, '#5a1626');
    // The tongue's oval reaches down to -82 while the mouth ends at -98, so it has to be kept
    // inside the mouth's path or it would hang over the chin.
    pen.inside(mouth, () => pen.flat(oval(0, -98, 26, 16), '#ff7d7d'));
    both(side =>
      pen.solid(`M${side * 44},-141L${side * 34},-114L${side * 24},-136Z`, '#ffffff', { line: 2 }),
    );
    for (const x of [-12, 0, 12]) pen.flat(`M${x - 6},-136L${x},-125L${x + 6},-136Z`, '#ffffff');
  } else pen.line('M-30,-132Q0,-118 30,-132', coat.dark, 5);
}

const PORTRAIT = { width: 420, height: 380 };
/**
 * Moves the origin to 210, 358, the middle of the picture and 22 above its lower edge. That is
 * where nian expects its feet, and the gap leaves room for the shadow.
 */
const stand = (draw: (ctx: Ctx) => void) => (ctx: Ctx) =>
  at(ctx, PORTRAIT.width / 2, PORTRAIT.height - 22, 1, () => draw(ctx));

recipe('bg/newYearActivity/nian_alive', { ...PORTRAIT, draw: stand(ctx => nian(ctx, true)) });
recipe('bg/newYearActivity/nian_die', {
  ...PORTRAIT,
  draw: stand(ctx => {
    nian(ctx, false);
    // Set after nian has drawn, because its own painting may change the fill. The three letters
    // share this font and shrink through their scale to 44, 33 and 22 pixels.
    ctx.font = 'bold 44px sans-serif';
    ctx.fillStyle = '#e6ecff';
    for (const [x, y, size] of [
      [120, -250, 1],
      [146, -290, 0.75],
      [166, -318, 0.5],
    ] as const)
      at(ctx, x, y, size, () => ctx.fillText('Z', 0, 0));
  }),
});

/** A firework that has just burst. */
function firework(ctx: Ctx, x: number, y: number, radius: number, colour: string, seed: number): void {
  // The rays depend on the seed, not on shared state. The puzzle needs this: its picture is
  // painted anew for each piece, and rays that cross a cut must meet.
  const rnd = random(seed);
  glow(ctx, x, y, radius * 1.5, colour, 0.5);
  const rays = 16;
  for (let i = 0; i < rays; i++) {
    const turn = (2 * Math.PI * i) / rays;
    // A ray is 0.8 to 1.05 of the radius long, so for 54 it reaches between 43.2 and 56.7.
    const reach = radius * (0.8 + 0.25 * rnd());
    const [dx, dy] = [Math.cos(turn), Math.sin(turn)];
    const from = radius * 0.25;
    // The end lies 8 lower than its angle asks for and the control point is pulled in, so the ray
    // bends as if falling. The spark below uses the same end.
    stroke(
      ctx,
      `M${x + dx * from},${y + dy * from}Q${x + dx * reach * 0.8},${y + dy * reach * 0.75} ${x + dx * reach},${y + dy * reach + 8}`,
      clear(colour, 0.85),
      3,
    );
    ball(ctx, x + dx * reach, y + dy * reach + 8, 3.6, '#fffbe6');
  }
  ball(ctx, x, y, 6, '#ffffff');
}

/** Lanterns on a rope. */
function garland(ctx: Ctx, width: number, y: number, count: number): void {
  // Height of the rope at a share of the width: y at both ends and 46 lower in the middle. Rope
  // and lanterns both use it, so the lanterns stay attached.
  const sag = (share: number) => y + 46 * Math.sin(Math.PI * share);
  let rope = `M0,${y}`;
  for (let i = 1; i <= 20; i++) rope += `L${(width * i) / 20},${sag(i / 20)}`;
  stroke(ctx, rope, '#4a2a3a', 3);
  for (let i = 0; i < count; i++) {
    // Half a step in from the ends: six lanterns hang at 1/12, 3/12 and so on up to 11/12 of the
    // width.
    const share = (i + 0.5) / count;
    const [x, top] = [width * share, sag(share)];
    glow(ctx, x, top + 24, 52, '#ff9a3d', 0.55);
    ball(ctx, x, top + 24, 17, '#e8432e', 20);
    ball(ctx, x, top + 24, 8, clear('#ffd27a', 0.7), 19);
    for (const end of [5, 43]) ball(ctx, x, top + end, 8, '#ffc23d', 3);
    stroke(ctx, `M${x},${top + 46}V${top + 60}`, '#ffc23d', 3);
  }
}

/** The town at night, with fireworks above it. */
function night(ctx: Ctx, width: number, height: number): void {
  // The larger ratio makes the view cover the picture with nothing left bare. The town at 608 by
  // 420 gets 0.98 from its width, the puzzle at 468 by 444 gets 0.79 from its height.
  const scale = Math.max(width / 620, height / 560);
  ctx.save();
  ctx.scale(scale, scale);
  // Puts the road's x 372 in the middle and its y 190 at the top edge. The width is divided by
  // scale because the translation is counted in scaled units.
  ctx.translate(-372 + width / scale / 2, -190);
  paintRoad(ctx, regions[NIGHT_CITY]!, NIGHT_CITY + 1);
  // The gradient, fireworks and garland are measured in the picture's own pixels, so the road's
  // scale must be gone by now.
  ctx.restore();
  // Deeper above, where clouds would be cut off
  const dark = ctx.createLinearGradient(0, 0, 0, height * 0.3);
  dark.addColorStop(0, '#2b2170');
  // The same colour as the first stop (43, 33, 112 is #2b2170) with no opacity, so the band fades
  // out without changing hue.
  dark.addColorStop(1, 'rgba(43,33,112,0)');
  ctx.fillStyle = dark;
  ctx.fillRect(0, 0, width, height * 0.3);
  firework(ctx, width * 0.2, height * 0.2, 54, '#ffd15a', 3);
  firework(ctx, width * 0.52, height * 0.12, 42, '#ff7d9a', 5);
  firework(ctx, width * 0.82, height * 0.22, 60, '#7fd4ff', 8);
}

const SCENE = { width: 608, height: 420 };
recipe('bg/newYearActivity/nian_town', {
  ...SCENE,
  draw(ctx, _, { width, height }) {
    // The clip has to come first, since road and garland run to the edges and would fill the
    // rounded corners.
    ctx.beginPath();
    ctx.roundRect(0, 0, width, height, 18);
    ctx.clip();
    night(ctx, width, height);
    garland(ctx, width, 6, 6);
  },
});

/** The pieces of the puzzle, three in each row. */
const PIECE = { width: 156, height: 148 };

/**
 * Paints the whole picture, 468 by 444. Each piece calls it and shows only its own part, so
 * nothing here may differ between two calls.
 */
function picture(ctx: Ctx): void {
  const [width, height] = [3 * PIECE.width, 3 * PIECE.height];
  night(ctx, width, height);
  garland(ctx, width, 4, 5);
  at(ctx, width * 0.72, height * 0.9, 0.62, () => nian(ctx, true));
  for (const [who, x, y, size] of [
    ['9', 0.14, 0.9, 0.95],
    ['19', 0.36, 0.97, 1.05],
  ] as const) {
    // The ids in this list must be ones that lookOf knows, as the result is used without a test.
    const look = lookOf(who)!;
    const { shadow: _, ...parts } = heroParts(look);
    // Dividing by the look's own size cancels it, so the number in the list alone decides how tall
    // the hero stands.
    at(ctx, width * x, height * y, size / look.size, () => drawFigure(ctx, heroBody(look), parts));
  }
  at(ctx, width * 0.96, height * 0.99, 0.7, () => props.lantern(ctx, '#e8432e'));
  for (const [x, y] of [
    [0.5, 0.62],
    [0.56, 0.72],
  ] as const)
    firework(ctx, width * x, height * y, 20, '#ffb03a', 11);
}

recipe(/^newYear\/card3_([1-9])$/, {
  ...PIECE,
  draw(ctx, [, number = '1']) {
    // Pieces count from 1, row by row. Piece 6 gives place 5, which is column 2 and row 1, so the
    // picture moves by -312 and -148.
    const place = Number(number) - 1;
    ctx.beginPath();
    ctx.rect(0, 0, PIECE.width, PIECE.height);
    // The clip is set before the shift, while 0, 0 is still the corner of the piece. After it the
    // frame would move along with the picture.
    ctx.clip();
    ctx.translate(-PIECE.width * (place % 3), -PIECE.height * Math.floor(place / 3));
    picture(ctx);
  },
});

/** The back of its cards. */
recipe('newYear/newYear_cardBG', {
  ...PIECE,
  draw(ctx, _, { width, height }) {
    const ground = ctx.createLinearGradient(0, 0, 0, height);
    ground.addColorStop(0, '#9c2f3a');
    ground.addColorStop(1, '#6a1a2c');
    ctx.fillStyle = ground;
    ctx.beginPath();
    // The border is 3 wide and lies half outside this path. The inset of 2 keeps it whole, ending
    // 0.5 from the edge.
    ctx.roundRect(2, 2, width - 4, height - 4, 12);
    ctx.fill();
    ctx.strokeStyle = '#d9ad4e';
    ctx.lineWidth = 3;
    ctx.stroke();
    ctx.strokeStyle = clear('#ffdf86', 0.35);
    ctx.lineWidth = 1.5;
    ctx.beginPath();
    ctx.roundRect(9, 9, width - 18, height - 18, 8);
    ctx.stroke();
    // Studs on the corners of the inner frame, painted last to cover its rounded bends.
    for (const [x, y] of [
      [9, 9],
      [width - 9, 9],
      [9, height - 9],
      [width - 9, height - 9],
    ] as const)
      ball(ctx, x, y, 5, '#ffc93c');
  },
});

/** A road of honours, for the titles that are to be reached in time. */
recipe(/^timeLimit\/\d+$/, { ...BANNER, draw: ctx => paintBanner(ctx, 'glory') });
