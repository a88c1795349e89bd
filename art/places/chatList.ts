// How a game is kept in a chat app's list: a phone with the app's menu, and the game's star in it.
import { recipe } from '../provider';
import { ball, type Ctx, clear, fall, glow, shape } from './draw';

const PICTURE = { width: 500, height: 300 };

/** A star around the origin. */
function star(ctx: Ctx, x: number, y: number, size: number): void {
  const points = Array.from({ length: 10 }, (_, i) => {
    const [turn, reach] = [(Math.PI * i) / 5, i % 2 ? size * 0.45 : size];
    return `${x + reach * Math.sin(turn)},${y - reach * Math.cos(turn)}`;
  });
  shape(ctx, `M${points.join('L')}Z`, fall(ctx, y - size, y + size, '#fff0b0', '#f0a93a'));
}

function paint(ctx: Ctx, accent: string): void {
  const { width, height } = PICTURE;
  ctx.beginPath();
  ctx.roundRect(0, 0, width, height, 14);
  ctx.clip();
  ctx.fillStyle = fall(ctx, 0, height, '#22336a', '#3d5ba4');
  ctx.fillRect(0, 0, width, height);
  glow(ctx, width / 2, 150, 230, accent, 0.45);
  // The phone, cut off below
  ctx.beginPath();
  ctx.roundRect(130, 28, 240, 330, 26);
  ctx.fillStyle = '#0f1733';
  ctx.fill();
  ctx.beginPath();
  ctx.roundRect(140, 40, 220, 330, 18);
  ctx.fillStyle = fall(ctx, 40, height, '#f4f7ff', '#ccd7f2');
  ctx.fill();
  // Its menu: three dots and a ring
  ctx.beginPath();
  ctx.roundRect(276, 52, 74, 30, 15);
  ctx.fillStyle = clear('#0f1733', 0.16);
  ctx.fill();
  for (const x of [292, 302, 312]) ball(ctx, x, 67, 3.5, '#2c3658');
  ball(ctx, 333, 67, 8, '#2c3658');
  ball(ctx, 333, 67, 4, '#f4f7ff');
  // What it lists: the game comes first
  for (const [i, colour] of [accent, '#b6c2e4', '#b6c2e4'].entries()) {
    const y = 100 + 66 * i;
    ctx.beginPath();
    ctx.roundRect(154, y, 54, 54, 12);
    ctx.fillStyle = colour;
    ctx.fill();
    ctx.beginPath();
    ctx.roundRect(220, y + 10, i ? 90 : 122, 12, 6);
    ctx.roundRect(220, y + 32, i ? 60 : 80, 9, 4);
    ctx.fillStyle = clear('#2c3658', i ? 0.22 : 0.5);
    ctx.fill();
  }
  star(ctx, 181, 128, 20);
  star(ctx, 416, 96, 30);
  star(ctx, 82, 190, 22);
}

for (const [app, accent] of [
  ['wx', '#3fbf7f'],
  ['qq', '#3f9fe8'],
] as const)
  recipe(`bg/addMiniGame/${app}_game`, { ...PICTURE, draw: ctx => paint(ctx, accent) });
recipe('bg/addMiniGame/wx_zu', { ...PICTURE, draw: ctx => paint(ctx, '#3fbf7f') });
