// Marks on the ground of the idle road: where somebody can go, whom it can strike, and its way there. A mark's
// middle lies under the feet. The ground is seen from the side, so everything on it is flatter than it is wide.
import { recipe } from '../provider';
import { ball, type Ctx, clear, shape } from './draw';

const SIDE = 80;
const MIDDLE = SIDE / 2;
const FLAT = 0.52;

function mark(name: string, draw: (ctx: Ctx) => void): void {
  recipe(`board/${name}`, {
    width: SIDE,
    height: SIDE,
    draw(ctx) {
      ctx.translate(MIDDLE, MIDDLE);
      draw(ctx);
    },
  });
}

function ring(ctx: Ctx, radius: number, colour: string, width: number): void {
  ctx.strokeStyle = colour;
  ctx.lineWidth = width;
  ctx.beginPath();
  ctx.ellipse(0, 0, radius, radius * FLAT, 0, 0, Math.PI * 2);
  ctx.stroke();
}

function spot(ctx: Ctx, colour: string, radius: number): void {
  ball(ctx, 0, 0, radius, clear(colour, 0.16), radius * FLAT);
  ring(ctx, radius - 1, clear(colour, 0.3), 2);
}

mark('move', ctx => spot(ctx, '#f2f8ff', 14));
mark('attack', ctx => spot(ctx, '#ff7a5c', 12));

/** Steps of a way: dots, all of the same distance whichever way it leads. */
function steps(ctx: Ctx, dots: readonly (readonly [x: number, y: number])[]): void {
  for (const [x, y] of dots) {
    ball(ctx, x, y + 1.5, 5.5, 'rgba(30,34,70,0.3)', 4);
    ball(ctx, x, y, 5, '#fffdf2', 3.6);
  }
}

// As they stand: to the right, from the left to the right, from below to the left.
mark('start', ctx =>
  steps(ctx, [
    [13, 0],
    [33, 0],
  ]),
);
mark('line', ctx =>
  steps(ctx, [
    [-27, 0],
    [-7, 0],
    [13, 0],
    [33, 0],
  ]),
);
mark('turn', ctx =>
  steps(ctx, [
    [0, 33],
    [-3, 13],
    [-13, 3],
    [-33, 0],
  ]),
);
mark('end', ctx => {
  steps(ctx, [[-27, 0]]);
  shape(ctx, 'M-14,-9L10,1.5L-14,12L-8,1.5Z', 'rgba(30,34,70,0.3)');
  shape(ctx, 'M-14,-10.5L10,0L-14,10.5L-8,0Z', '#fffdf2');
});
mark('stay', ctx => ring(ctx, 24, 'rgba(255,253,242,0.8)', 3));

/** Under the feet of the player's own heroes when they arrive. */
mark('own', ctx => {
  ball(ctx, 0, 0, 36, 'rgba(255,224,130,0.35)', 36 * FLAT);
  ring(ctx, 35, '#ffe9a0', 3);
});

/** Round the one who is about to be struck. */
mark('target', ctx => {
  ring(ctx, 34, 'rgba(70,14,14,0.35)', 6);
  ctx.setLineDash([18, 9]);
  ring(ctx, 34, '#ff6a50', 4);
});
mark('lock', ctx => {
  ring(ctx, 38, '#fff2c0', 3);
  for (const [x, y] of [
    [0, -1],
    [1, 0],
    [0, 1],
    [-1, 0],
  ] as const)
    ball(ctx, x * 38, y * 38 * FLAT, 5, '#ffd96a', 4);
});
