// The country's town: six great places along its roads, where the city's view has their signs.
import { recipe } from '../provider';
import { at, ball, type Ctx, clear, darker, fall, lighter, random, shape, stroke } from './draw';
import { type LandmarkName, landmarks } from './landmarks';
import { type PropName, props } from './props';
import { regions } from './regions';
import { ROAD, sky } from './road';

/** What stands where: the middle of its foot, and its size. Arena, dungeons, other servers, legion, trials, events. */
const buildings: readonly [LandmarkName, number, number, number][] = [
  ['temple', 196, 520, 0.82],
  ['pyramids', 536, 530, 0.74],
  ['skyTemple', 186, 770, 0.86],
  ['castle', 536, 780, 0.86],
  ['arch', 194, 1010, 0.74],
  ['lighthouse', 520, 1020, 0.86],
];

/**
 * One road runs down the middle. Each of the others joins a pair of buildings, starting and ending
 * 32 below their feet, so a moved building needs its road moved too.
 */
const crossing = [
  'M360,420C330,560 400,700 362,860S330,1160 352,1420',
  'M196,552Q300,590 360,566Q440,546 536,562',
  'M186,802Q290,842 372,812Q450,796 536,812',
  'M194,1042Q290,1082 356,1056Q440,1036 520,1052',
];

const greens: readonly [PropName, string, number, number, number][] = [
  ['pine', '#2f8a5c', 40, 470, 0.8],
  ['leafy', '#5faa4e', 690, 478, 0.8],
  ['fruit', '#6db552', 56, 640, 0.9],
  ['leafy', '#5faa4e', 676, 650, 0.95],
  ['pine', '#2f8a5c', 40, 900, 1.1],
  ['fruit', '#6db552', 690, 900, 1.1],
  ['house', '#b8554a', 366, 476, 0.62],
  ['lantern', '#ff9a4a', 318, 640, 0.8],
  ['lantern', '#ff9a4a', 410, 890, 0.9],
  ['bush', '#5faa4e', 420, 690, 0.8],
  ['flowers', '#ffffff', 300, 910, 1],
  ['flowers', '#ffb1c4', 424, 1130, 1.1],
  ['leafy', '#5faa4e', 60, 1180, 1.3],
  ['pine', '#2f8a5c', 672, 1190, 1.35],
  ['flowers', '#ffffff', 250, 1190, 1.2],
];

function paintTown(ctx: Ctx): void {
  const { width, height } = ROAD;
  const plain = regions[0]!;
  sky(ctx, plain, width, 380, 5);
  ctx.fillStyle = fall(ctx, 330, height, lighter(plain.ground[0], 0.1), plain.ground[1]);
  ctx.beginPath();
  // The ground is the top of a huge ellipse whose centre lies 260 below the picture. The radius is
  // chosen so that its highest point comes to exactly 372, the horizon.
  ctx.ellipse(width / 2, height + 260, width * 1.6, height + 260 - 372, 0, 0, Math.PI * 2);
  ctx.fill();
  // All edges are stroked before all surfaces; otherwise the edge of one road would run across
  // another where they meet.
  for (const [edge, wide] of [
    [darker(plain.road, 0.24), 62],
    [plain.road, 48],
  ] as const)
    for (const way of crossing) stroke(ctx, way, edge, wide);
  const rnd = random(31);
  for (let i = 0; i < 130; i++)
    ball(ctx, rnd() * width, 420 + rnd() * 980, 8 + rnd() * 16, clear(plain.ground[1], 0.16), 3 + rnd() * 4);
  // The courts are laid before anything standing, so none can cover a neighbour's building or
  // tree.
  for (const [, x, y, size] of buildings) {
    ball(ctx, x, y + 4, 150 * size, darker(plain.road, 0.2), 40 * size);
    ball(ctx, x, y, 146 * size, lighter(plain.road, 0.15), 37 * size);
  }
  // Buildings and greenery take one common form so that they can be sorted together; draw is only
  // called in the loop below.
  const things = [
    ...buildings.map(([name, x, y, size]) => ({ x, y, size, draw: () => landmarks[name](ctx) })),
    ...greens.map(([name, colour, x, y, size]) => ({ x, y, size, draw: () => props[name](ctx, colour) })),
  ];
  // What stands lower in the picture is nearer and must be painted later: the house at 476 goes
  // before the temple at 520. Equal heights keep their list order.
  things.sort((a, b) => a.y - b.y);
  for (const { x, y, size, draw } of things) at(ctx, x, y, size, draw);
  // Evening shade over the last 300, painted at the end so that it falls on things and ground
  // alike.
  shape(
    ctx,
    `M0,${height - 300}H${width}V${height}H0Z`,
    fall(ctx, height - 300, height, 'rgba(20,22,60,0)', 'rgba(20,22,60,0.35)'),
  );
}

recipe('bg/mainCityBg', { ...ROAD, draw: paintTown });
