// Portraits, drawn from the same looks as the figures.
import { recipe } from '../provider';
import { disc, down } from '../skin/brush';
import { type Actor, actor } from './actors';
import type { Ctx } from './pen';
import { drawFigure } from './portrait';

/** Stand-ins for heroes without a large picture. */
const standIns: Readonly<Record<string, string>> = { attack: 'luochuan', heroine_body_610004: 'honglian' };

interface Pose {
  /** Where the feet stand, in parts of the box. */
  x: number;
  y: number;
  scale: number;
  clip?: string;
  time?: number;
}

function pose(
  ctx: Ctx,
  who: Actor,
  box: { width: number; height: number },
  { x, y, scale, clip, time }: Pose,
): void {
  ctx.save();
  ctx.translate(box.width * x, box.height * y);
  ctx.scale(scale / who.body.scale, scale / who.body.scale);
  const { shadow: _, ...parts } = who.parts();
  drawFigure(ctx, who.body, parts, clip, time);
  ctx.restore();
}

/** Heads of beasts sit lower and further forward than those of people. */
const beastly = ({ body }: Actor) => body.height < 200;

// Square head, on whatever quality frame lies behind it.
recipe(/^head\/(.+)$/, {
  width: 104,
  height: 104,
  draw(ctx, [, name = ''], box) {
    const who = actor(name);
    ctx.beginPath();
    ctx.roundRect(5, 4, 94, 94, 10);
    ctx.clip();
    pose(ctx, who, box, beastly(who) ? { x: 0.34, y: 1.16, scale: 0.74 } : { x: 0.49, y: 1.5, scale: 0.69 });
  },
});

/** What a pet is won with: a medal with its head. */
recipe(/^token\/(.+)$/, {
  width: 104,
  height: 104,
  draw(ctx, [, name = ''], box) {
    disc(ctx, 52, 55, 49, 'rgba(6,6,20,.4)');
    disc(ctx, 52, 51, 49, '#5a2e06');
    disc(ctx, 52, 51, 45.5, down(ctx, 5, 97, '#fff3b0', '#ffc93c', '#c87a12'));
    disc(ctx, 52, 51, 40, '#5a2e06');
    disc(ctx, 52, 51, 38, down(ctx, 13, 89, '#fffbe9', '#e9cf9a'));
    ctx.beginPath();
    ctx.arc(52, 51, 38, 0, 2 * Math.PI);
    ctx.clip();
    pose(ctx, actor(name), box, { x: 0.34, y: 1.08, scale: 0.68 });
  },
});

/** A hero's head and shoulders on a contract. */
export const contractFace = (ctx: Ctx, name: string, box: { width: number; height: number }): void => {
  const who = actor(name);
  pose(ctx, who, box, beastly(who) ? { x: 0.36, y: 0.86, scale: 0.8 } : { x: 0.49, y: 1.04, scale: 0.78 });
};

// Bust.
recipe(/^general\/(.+)$/, {
  width: 290,
  height: 280,
  draw(ctx, [, name = ''], box) {
    const who = actor(name);
    pose(ctx, who, box, beastly(who) ? { x: 0.46, y: 0.965, scale: 1.2 } : { x: 0.46, y: 1.17, scale: 1.28 });
  },
});

// Large figure in the middle of its blow, for the versus scene and special skills.
recipe(/^Face\/(.+)$/, {
  width: 640,
  height: 620,
  draw(ctx, [, name = ''], box) {
    const who = actor(standIns[name] ?? name);
    pose(ctx, who, box, { x: 0.36, y: 0.964, scale: beastly(who) ? 2.4 : 2.3, clip: 'ready', time: 0.5 });
  },
});
