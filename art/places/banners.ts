/*
 * Paints wide banners in code, each with a slanted three-colour ground, a scene, a hero and a
 * golden frame. `banners` holds the colours, hero numbers and scene of each theme, and
 * `paintBanner` puts them together in a fixed order: ground, scene, a dark veil over the left,
 * hero, frame. Scenes draw in the banner's own pixels and may run over its edges, because they are
 * clipped. Scattered things take their places from seeded random numbers, so a banner looks the
 * same each time it is painted.
 */
import { lookOf } from '../figures/cast';
import { heroBody, heroParts } from '../figures/hero';
import { drawFigure } from '../figures/portrait';
import {
  at,
  ball,
  type Ctx,
  clear,
  cloud,
  darker,
  fall,
  glow,
  hill,
  lighter,
  random,
  shape,
  stroke,
} from './draw';
import { landmarks } from './landmarks';
import { props } from './props';

export const BANNER = { width: 608, height: 180 };

/** A calm dark left for the title, a lively right for the hero. */
interface Banner {
  /** From left to right. */
  colours: readonly [string, string, string];
  /**
   * Numbers that `lookOf` has to know, since its result is used without a check.
   */
  heroes: readonly number[];
  scene(ctx: Ctx): void;
}

/**
 * Scatters four-pointed stars between x 230 and 600. Each side bends towards the star's middle,
 * which gives the thin points. The random numbers are taken in the order x, y, size, alpha, so one
 * more call in the loop would move the stars that follow.
 */
const sparks = (ctx: Ctx, count: number, colour: string, seed: number) => {
  const rnd = random(seed);
  for (let i = 0; i < count; i++) {
    const x = 230 + rnd() * 370;
    const y = rnd() * 170;
    const r = 1.5 + rnd() * 4;
    shape(
      ctx,
      `M${x},${y - r * 2}Q${x},${y} ${x + r * 2},${y}Q${x},${y} ${x},${y + r * 2}Q${x},${y} ${x - r * 2},${y}Q${x},${y} ${x},${y - r * 2}Z`,
      clear(colour, 0.35 + rnd() * 0.6),
    );
  }
};

/**
 * Eighteen wedges start 0.35 radians apart and are 0.17 wide, so light and gap are about equal.
 * The light has faded out at 330, before the wedges end near 400, so their cut ends stay unseen.
 */
const beams = (ctx: Ctx, x: number, y: number, colour: string) => {
  for (let i = 0; i < 18; i++) {
    const a = (i / 18) * Math.PI * 2;
    const light = ctx.createRadialGradient(x, y, 20, x, y, 330);
    light.addColorStop(0, clear(colour, 0.4));
    light.addColorStop(1, clear(colour, 0));
    shape(
      ctx,
      `M${x},${y}L${x + Math.cos(a) * 400},${y + Math.sin(a) * 400}L${x + Math.cos(a + 0.17) * 400},${y + Math.sin(a + 0.17) * 400}Z`,
      light,
    );
  }
};

/**
 * The lowest ellipse, shifted down by 0.22 of the radius, is the coin's thickness; face, inner
 * disc and shine follow on top.
 */
const coin = (ctx: Ctx, x: number, y: number, r: number) => {
  ball(ctx, x, y + r * 0.22, r, '#9a5a14', r * 0.62);
  ball(ctx, x, y, r, '#ffd45e', r * 0.62);
  ball(ctx, x, y, r * 0.66, '#f0a93a', r * 0.4);
  ball(ctx, x - r * 0.2, y - r * 0.14, r * 0.3, '#fff3c0', r * 0.14);
};

export const banners = {
  /** Days of a feast, greetings. */
  welcome: {
    colours: ['#7a1f3c', '#c0453c', '#f2a048'],
    heroes: [2, 18, 10],
    scene(ctx) {
      glow(ctx, 470, 70, 190, '#ffe09a', 0.6);
      // The cords start at y 0 or above, so the lanterns seem to hang from beyond the upper edge.
      for (const [x, y, s] of [
        [300, 0, 0.9],
        [372, -14, 0.7],
        [560, -8, 1],
      ] as const)
        at(ctx, x, y, s, () => {
          stroke(ctx, 'M0,0V30', '#5f2030', 3);
          glow(ctx, 0, 54, 46, '#ffd070', 0.6);
          ball(ctx, 0, 54, 26, fall(ctx, 30, 78, '#ff7a4a', '#d0322f'), 22);
          stroke(ctx, 'M-10,36Q-16,54 -10,72M10,36Q16,54 10,72M0,33V75', 'rgba(255,220,140,0.5)', 2);
          stroke(ctx, 'M-12,32H12M-12,76H12', '#ffcf5a', 5);
          stroke(ctx, 'M0,78V98M-5,78V92M5,78V92', '#ffcf5a', 2.4);
        });
      sparks(ctx, 22, '#fff0b8', 2);
    },
  },
  /** Money and gifts. */
  treasure: {
    colours: ['#5a2c14', '#b0661e', '#ffcf5a'],
    heroes: [9, 16, 24],
    scene(ctx) {
      beams(ctx, 480, 90, '#fff3c0');
      const rnd = random(6);
      for (let i = 0; i < 70; i++) {
        const x = 300 + rnd() * 320;
        // The sine heaps the coins up in the middle: they spread over 18 pixels in height at x
        // 300, and over 18 + 34 = 52 at x 460.
        coin(ctx, x, 176 - rnd() * (18 + 34 * Math.sin(((x - 300) / 320) * Math.PI)), 11 + rnd() * 5);
      }
      sparks(ctx, 18, '#ffffff', 3);
    },
  },
  /** Shops and offers. */
  market: {
    colours: ['#3a2266', '#7a3f9c', '#f08fae'],
    heroes: [20, 23, 13],
    scene(ctx) {
      glow(ctx, 480, 60, 200, '#ffd0dc', 0.5);
      for (const [x, c, s] of [
        [340, '#e8604a', 0.9],
        [574, '#4f86d0', 1],
      ] as const)
        at(ctx, x, 180, s, () => {
          shape(ctx, 'M-56,0V-70H56V0Z', fall(ctx, -70, 0, '#8a5a48', '#5f3a3a'));
          shape(ctx, 'M-48,0V-26H48V0Z', '#a8704a');
          // Six strips make the awning: 22 wide below, from -66 to 66, and 16 wide above, from -48
          // to 48, so it narrows upwards.
          for (let i = 0; i < 6; i++)
            shape(
              ctx,
              `M${-66 + i * 22},-66L${-48 + i * 16},-104h16L${-44 + i * 22},-66q-11,14 -22,0Z`,
              i % 2 ? '#fff3dc' : c,
            );
          for (const [dx, colour] of [
            [-30, '#ff7a5a'],
            [-10, '#ffd45e'],
            [10, '#7fcf6a'],
            [30, '#8fb8ff'],
          ] as const)
            ball(ctx, dx, -32, 9, colour);
        });
      sparks(ctx, 14, '#ffe9f0', 5);
    },
  },
  /** Tasks and journeys. */
  quest: {
    colours: ['#17405a', '#2f8a7a', '#c4dc7a'],
    heroes: [3, 17, 1],
    scene(ctx) {
      glow(ctx, 520, 30, 190, '#fff6c0', 0.8);
      cloud(ctx, 390, 44, 0.5, '#ffffff', 0.6);
      at(ctx, 372, 132, 0.42, () => landmarks.castle(ctx));
      // The hill is wider than the banner on purpose of its steps: in steps of 12 its ridge
      // reaches 612. With a width of 608 it would end at 600 and drop to the bottom inside the
      // picture.
      hill(ctx, 620, 140, 10, 4, 190, '#5fae6a', '#2f7a5c');
      // The ridge swings by at most 10 around 140, so trees at 156 stand on the hill.
      for (const [x, s] of [
        [290, 0.5],
        [320, 0.4],
        [590, 0.7],
      ] as const)
        at(ctx, x, 156, s, () => props.pine(ctx, '#2a7a5c'));
    },
  },
  /** Ranks and contests. */
  glory: {
    colours: ['#1c2c66', '#3a62b8', '#9fd0ff'],
    heroes: [22, 4, 19],
    scene(ctx) {
      beams(ctx, 480, 100, '#f0f8ff');
      // The scale of -1 mirrors the right half of the wreath into the left one.
      for (const side of [-1, 1])
        at(ctx, 480, 104, side, () => {
          for (let i = 0; i < 8; i++) {
            // The angle runs from 0.5 to 2.6, counted from straight down, so the wreath stays open
            // below and above.
            const a = 0.5 + i * 0.3;
            const x = Math.sin(a) * 104;
            const y = Math.cos(a) * 88;
            ctx.save();
            ctx.translate(x, y);
            ctx.rotate(-a + 0.9);
            shape(ctx, 'M0,0Q6,-18 0,-34Q-14,-18 0,0Z', i % 2 ? '#ffd870' : '#f0b040');
            ctx.restore();
          }
        });
      sparks(ctx, 16, '#fff3c0', 8);
    },
  },
  /** Draws, wishes, calls for heroes. */
  fortune: {
    colours: ['#1b1648', '#54349c', '#e884d8'],
    heroes: [14, 8, 21],
    scene(ctx) {
      glow(ctx, 480, 90, 180, '#ffb8f4', 0.7);
      for (const r of [132, 106, 70]) {
        ctx.strokeStyle = clear('#ffe3ff', 0.5);
        ctx.lineWidth = r === 106 ? 2 : 3.4;
        ctx.beginPath();
        ctx.arc(480, 96, r, 0, Math.PI * 2);
        ctx.stroke();
      }
      for (let i = 0; i < 12; i++) {
        const a = (i / 12) * Math.PI * 2;
        // 119 lies midway between the rings of 106 and 132. Every third ball is larger, which puts
        // the four large ones right, below, left and above.
        ball(ctx, 480 + Math.cos(a) * 119, 96 + Math.sin(a) * 119, i % 3 ? 3.4 : 6.5, '#ffe9a8');
      }
      sparks(ctx, 34, '#ffffff', 11);
    },
  },
} satisfies Record<string, Banner>;

/**
 * `satisfies` checks the entries but keeps their keys, so this is the union of the theme names and
 * not just `string`.
 */
export type BannerName = keyof typeof banners;

/** `variant` chooses among the heroes that fit; -1 leaves their place free. */
export function paintBanner(ctx: Ctx, name: BannerName, variant = 0): void {
  const { width, height } = BANNER;
  const { colours, heroes, scene } = banners[name] as Banner;
  ctx.save();
  ctx.beginPath();
  // The clip ends at y 177 and holds for the ground, scene, veil and hero, until the restore
  // below.
  ctx.roundRect(1, 1, width - 2, height - 4, 15);
  ctx.clip();
  const ground = ctx.createLinearGradient(0, 0, width, height * 0.5);
  ground.addColorStop(0, colours[0]);
  ground.addColorStop(0.5, colours[1]);
  ground.addColorStop(1, colours[2]);
  ctx.fillStyle = ground;
  ctx.fillRect(0, 0, width, height);
  scene(ctx);
  // The title's side stays calm.
  const calm = ctx.createLinearGradient(0, 0, width, 0);
  // The veil is solid at the left, still 0.84 at x 274 and gone at x 438. It lies over the scene
  // but under the hero, who keeps full colour.
  calm.addColorStop(0, colours[0]);
  calm.addColorStop(0.45, clear(colours[0], 0.84));
  calm.addColorStop(0.72, clear(colours[0], 0));
  ctx.fillStyle = calm;
  ctx.fillRect(0, 0, width, height);
  if (variant >= 0) {
    // The remainder lets a variant run past the list: with three heroes, 4 gives the second one.
    const look = lookOf(String(heroes[variant % heroes.length]))!;
    // Takes the shadow out of the parts, so the figure is drawn without it.
    const { shadow: _, ...parts } = heroParts(look);
    // The figure's origin is at y 232, below the banner, so the clip cuts off what hangs over the
    // edge.
    at(ctx, 470, 232, 0.98 / look.size, () => drawFigure(ctx, heroBody(look), parts));
  }
  // The clip has to end before the frame is drawn, since the outer line reaches from -0.25 to 3.25
  // and would be trimmed at 1.
  ctx.restore();
  for (const [inset, line, colour] of [
    [1.5, 3.5, darker('#d9ad4e', 0.45)],
    [2, 2.6, '#e9bd58'],
    [5.5, 1, clear(lighter('#ffdf86', 0.4), 0.4)],
  ] as const) {
    ctx.strokeStyle = colour;
    ctx.lineWidth = line;
    ctx.beginPath();
    ctx.roundRect(inset, inset, width - inset * 2, height - 3 - inset * 2, 15);
    ctx.stroke();
  }
}
