// The hall in which heroes are called and treasure is found, with who or what may come.
import { lookOf } from '../figures/cast';
import { heroBody, heroParts } from '../figures/hero';
import { drawFigure } from '../figures/portrait';
import { materials } from '../icons/materials';
import { drawThing } from '../icons/symbol';
import { recipe } from '../provider';
import { at, ball, type Ctx, clear, fall, glow, shape, stroke } from './draw';
import { paintHall } from './rooms';

const HALL = { width: 640, height: 690 };
/**
 * Where feet stand, not where wall and floor meet: paintHall puts that edge at 0.72 * 690, about
 * 497, and its platform around 539, so 548 lies on the platform.
 */
const FLOOR = 548;

/** The gate through which they come: a ring of light in a golden frame. */
function gate(ctx: Ctx, light: string): void {
  const y = 300;
  glow(ctx, 320, y, 300, light, 0.75);
  ctx.save();
  ctx.translate(320, y);
  // Wide dark ring first, then the narrower ones over it. The widest covers radius 171 to 201,
  // which is why the inner disc below stops at 171.
  for (const [r, width, colour] of [
    [186, 30, '#5b3510'],
    [186, 24, '#e2ad49'],
    [190, 8, '#fff0b8'],
    [172, 4, '#8a5518'],
  ] as const) {
    ctx.lineWidth = width;
    ctx.strokeStyle = colour;
    ctx.beginPath();
    ctx.arc(0, 0, r, 0, Math.PI * 2);
    ctx.stroke();
  }
  const inside = ctx.createRadialGradient(0, 0, 10, 0, 0, 172);
  inside.addColorStop(0, '#ffffff');
  inside.addColorStop(0.3, clear(light, 0.95));
  inside.addColorStop(1, clear('#1b1440', 0.9));
  ctx.fillStyle = inside;
  ctx.beginPath();
  ctx.arc(0, 0, 171, 0, Math.PI * 2);
  ctx.fill();
  ctx.lineWidth = 5;
  for (let arm = 0; arm < 6; arm++) {
    ctx.strokeStyle = clear('#ffffff', arm % 2 ? 0.4 : 0.22);
    ctx.beginPath();
    // Each arm winds outwards through 21 points, from radius 20 to 164, and so stays inside the
    // ring. On an empty path the first lineTo only sets the starting point.
    for (let i = 0; i <= 20; i++) {
      const angle = (arm * Math.PI) / 3 + i * 0.12;
      ctx.lineTo(Math.cos(angle) * (20 + i * 7.2), Math.sin(angle) * (20 + i * 7.2));
    }
    ctx.stroke();
  }
  for (let i = 0; i < 8; i++) {
    const angle = (i * Math.PI) / 4 + Math.PI / 8;
    const [x, top] = [Math.cos(angle) * 187, Math.sin(angle) * 187];
    ball(ctx, x, top, 15, '#5b3510');
    ball(ctx, x, top, 11, i % 2 ? '#d4554a' : '#4fb3f6');
    ball(ctx, x - 3, top - 4, 3.5, '#ffffff');
  }
  // Gives the callers back the hall's own coordinates, in which they place heroes and treasure.
  ctx.restore();
}

type Place = readonly [x: number, y: number, scale: number];
/**
 * The middle hero stands higher up but larger than the two at the sides.
 */
const behind: Place = [320, FLOOR - 30, 1.5];
const sides: readonly Place[] = [
  [140, FLOOR + 24, 1.25],
  [500, FLOOR + 24, 1.25],
];

function hero(ctx: Ctx, id: number, [x, y, scale]: Place): void {
  const look = lookOf(String(id))!;
  // The figure's own shadow part is taken out, because the flat one below replaces it.
  const { shadow: _, ...parts } = heroParts(look);
  ball(ctx, x, y, 58 * scale, 'rgba(14,10,40,.4)', 12 * scale);
  at(ctx, x, y, scale, () => drawFigure(ctx, heroBody(look), parts, 'idle', id * 0.3));
}

/**
 * Only returns the painter; nothing is drawn until the recipe runs. The first id takes the middle
 * and is painted last, over the others: 22, 16, 24 puts 16 on the left and 24 on the right.
 */
function heroes(tint: string, light: string, ...[middle, ...others]: [number, number, number]) {
  return (ctx: Ctx) => {
    paintHall(ctx, HALL.width, HALL.height, tint);
    gate(ctx, light);
    others.forEach((id, i) => void hero(ctx, id, sides[i]!));
    hero(ctx, middle, behind);
  };
}

/** An open chest in front of the gate, and what floats above it. */
function treasure(tint: string, light: string) {
  return (ctx: Ctx) => {
    paintHall(ctx, HALL.width, HALL.height, tint);
    gate(ctx, light);
    shape(
      ctx,
      'M262,500L150,120H490L378,500Z',
      fall(ctx, 120, 500, clear('#fff3c4', 0), clear('#fff3c4', 0.5)),
    );
    // Each row gives the centre, the size, a key of materials and a turn in degrees.
    for (const [name, x, y, size, of, turn] of [
      ['broadsword', 320, 214, 150, 'steel', 0],
      ['visored-helm', 196, 296, 112, 'gold', -10],
      ['breastplate', 444, 296, 118, 'steel', 10],
      ['ring', 250, 400, 70, 'gold', -8],
      ['leather-boot', 392, 400, 78, 'leather', 8],
    ] as const) {
      glow(ctx, x, y, size * 0.8, '#fff0b0', 0.5);
      ctx.save();
      // Moving the origin to the centre first makes the thing turn about itself. Without the
      // restore, shifts and turns would add up from one thing to the next.
      ctx.translate(x, y);
      ctx.rotate((turn * Math.PI) / 180);
      drawThing(ctx, name, -size / 2, -size / 2, size, materials[of]!);
      ctx.restore();
    }
    ball(ctx, 320, FLOOR + 36, 130, 'rgba(14,10,40,.45)', 22);
    // The chest comes after the beam and the floating things, so that it hides the beam's lower
    // end.
    drawThing(ctx, 'open-treasure-chest', 220, FLOOR - 150, 200, materials.wood!);
    stroke(ctx, 'M236,584H404', clear('#ffe08a', 0.4), 3);
  };
}

const halls = {
  hero_bg: heroes('#4a3f9c', '#b79aff', 22, 16, 24),
  hero_bg_2: heroes('#8f3f5a', '#ffb080', 9, 21, 8),
  equip_bg: treasure('#2f5f8f', '#8fd4ff'),
  equip_bg_2: treasure('#8a5a2c', '#ffd070'),
};
for (const [name, draw] of Object.entries(halls)) recipe(`bg/summon/summon_${name}`, { ...HALL, draw });
