// The first picture of the game. Small enough to come with the first package.
import { lookOf } from '../figures/cast';
import { heroBody, heroParts } from '../figures/hero';
import { drawFigure } from '../figures/portrait';
import { recipe } from '../provider';
import { at, ball, type Ctx, clear, cloud, fall, glow, hill, lighter, random, shape, stroke } from './draw';
import { props } from './props';
import type { Region } from './regions';
import { paintRoad, ROAD } from './road';

/**
 * Places in here count from the top of the road picture. paintLogin shifts that picture by SKY, so
 * a height of 400 ends up at 612.
 */
const dawn: Region = {
  name: 'dawn',
  sky: ['#3d63b4', '#8f86c8', '#f7a98a', '#ffe9b0'],
  light: { x: 372, y: 400, colour: '#fff0b8' },
  clouds: '#ffd9c4',
  mountains: '#8f86bc',
  snow: '#ffeede',
  hills: '#7aa07c',
  ground: ['#b4c86a', '#5f9656'],
  road: '#f3d69c',
  landmark: 'castle',
  tall: [
    ['pine', '#2f7f62'],
    ['leafy', '#6aa04e'],
    ['pine', '#3a8a5c'],
  ],
  low: [
    ['flowers', '#ffffff'],
    ['flowers', '#ffc0a8'],
    ['bush', '#6aa04e'],
    ['rock', '#b0a4b4'],
  ],
  air: 'birds',
};

/** The travellers, the ones at the back first: id, place, size, direction. */
const party = [
  [8, 196, 914, 1.12, 1],
  [9, 530, 918, 1.12, -1],
  [2, 282, 970, 1.26, 1],
  [3, 452, 974, 1.26, -1],
  [1, 366, 1028, 1.46, 1],
] as const;

/**
 * Fourteen wedges about 0.45 radians apart, in turn 0.08 and 0.14 wide, so dark gaps remain
 * between them. They run out to 620 in every direction; the caller has to cut them off.
 */
function rays(ctx: Ctx, x: number, y: number): void {
  for (let i = 0; i < 14; i++) {
    const a = (i / 14) * Math.PI * 2 + 0.1;
    const spread = i % 2 ? 0.07 : 0.04;
    const reach = 620;
    const light = ctx.createRadialGradient(x, y, 40, x, y, reach);
    light.addColorStop(0, 'rgba(255,246,206,0.34)');
    light.addColorStop(1, 'rgba(255,246,206,0)');
    shape(
      ctx,
      `M${x},${y}L${x + Math.cos(a - spread) * reach},${y + Math.sin(a - spread) * reach}L${x + Math.cos(a + spread) * reach},${y + Math.sin(a + spread) * reach}Z`,
      light,
    );
  }
}

/** Height of the free sky above the landscape. */
const SKY = 212;

export function paintLogin(ctx: Ctx): void {
  const { width, height } = ROAD;
  const rnd = random(12);
  // The castle stands lower than on the road, so that the game's name has the sky to itself.
  ctx.fillStyle = fall(ctx, 0, SKY, '#2c4a9a', dawn.sky[0]!);
  // One row more than SKY, so that no seam shows where the road picture begins. The gradient ends
  // in dawn.sky[0] for the same reason.
  ctx.fillRect(0, 0, width, SKY + 1);
  ctx.save();
  ctx.translate(0, SKY);
  paintRoad(ctx, dawn, 4);
  ctx.restore();
  for (const [x, y, size] of [
    [150, 210, 1.1],
    [590, 170, 0.9],
    [400, 120, 0.7],
  ] as const)
    cloud(ctx, x, y, size, '#f2c4c8', 0.5);
  // The clip stops the rays at 618, and soft-light blends them with what is already there. Both
  // last until restore; without it all that follows would be blended and cut as well.
  ctx.save();
  ctx.beginPath();
  ctx.rect(0, 0, width, SKY + 406);
  ctx.clip();
  ctx.globalCompositeOperation = 'soft-light';
  rays(ctx, 372, SKY + 270);
  ctx.restore();
  glow(ctx, 372, SKY + 350, 420, '#ffe2a0', 0.34);
  // The hilltop from which the party looks out.
  hill(ctx, width, 954, 26, 3, height, '#7fae58', '#2f6a4c');
  // Tufts between 996 and 1366, every third one lighter. They come before props and party, which
  // then stand in front of the grass.
  for (let i = 0; i < 170; i++) {
    const x = rnd() * width;
    const y = 996 + rnd() * 370;
    const s = 8 + rnd() * 12;
    stroke(
      ctx,
      `M${x - s * 0.6},${y - s}L${x - s * 0.1},${y}L${x + s * 0.1},${y - s * 1.3}L${x + s * 0.2},${y}L${x + s * 0.8},${y - s * 0.8}`,
      clear(i % 3 ? '#2f6a45' : lighter('#8fbf5c', 0.2), 0.5),
      2.6,
    );
  }
  for (const [x, y, s, name, colour] of [
    [38, 1020, 2.1, 'pine', '#2a7458'],
    [690, 1030, 2.2, 'pine', '#2f7a56'],
    [120, 1098, 1.1, 'flowers', '#ffffff'],
    [606, 1108, 1.2, 'flowers', '#ffb8a8'],
    [60, 1210, 1.3, 'rock', '#9f9ab4'],
    [664, 1230, 1.2, 'bush', '#4f9152'],
  ] as const)
    at(ctx, x, y, s, () => props[name](ctx, colour));
  // The order of the list is the depth: each row stands lower than the one before and covers it.
  // An id that lookOf doesn't know would break here, since the result isn't checked.
  for (const [id, x, y, scale, side] of party) {
    const look = lookOf(String(id))!;
    ball(ctx, x, y, 54 * scale, 'rgba(20,30,50,0.3)', 11 * scale);
    // The figure's own shadow is taken out because the wide one just drawn replaces it; otherwise
    // there would be two.
    const { shadow: _, ...parts } = heroParts(look);
    at(ctx, x, y, scale * side, () => drawFigure(ctx, heroBody(look), parts, 'idle', id * 0.3));
  }
  ctx.fillStyle = fall(ctx, 0, 240, 'rgba(24,26,80,0.25)', 'rgba(24,26,80,0)');
  ctx.fillRect(0, 0, width, 240);
  ctx.fillStyle = fall(ctx, height - 260, height, 'rgba(16,26,50,0)', 'rgba(16,26,50,0.6)');
  // Darkens the lowest 260, over the figures too, so it has to remain the last step.
  ctx.fillRect(0, height - 260, width, 260);
}

recipe('loginGame_bg', { ...ROAD, draw: paintLogin });
