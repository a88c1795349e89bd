/*
 * Builds the animated banners for results and rewards: a ribbon with words, over a glow and, for
 * glad news, turning rays and flying stars. `bannerFigure` lays all of it out as sparks, lets
 * `effectBody` turn them into a rig with one clip, and then gives the word's bone the ribbon as
 * its picture. The ribbon itself is painted by code, in the colours of its entry in `banners`. The
 * parts are returned as a function, so the ribbon's part is made on each call.
 */
import { drawText, textWidth } from '../digits/lettering';
import type { Body } from '../figures/figure';
import type { Part, Parts } from '../figures/sheet';
import { burst, type Effect, effectBody, type Spark } from './build';
import { shapes } from './shapes';

/** Words on a ribbon that spring up, with rays and sparks behind them. */
interface Banner {
  text: string;
  ribbon: readonly [string, string];
  light: string;
  ink: 'title' | 'silver';
  /**
   * Adds rays and stars and lets the word spring up on the spot; without it the word drops in from
   * above.
   */
  glad: boolean;
}

export const banners: Readonly<Record<string, Banner>> = {
  tx_zhandoushengli: {
    text: '战斗胜利',
    ribbon: ['#c8493e', '#7c2630'],
    light: '#ffd45e',
    ink: 'title',
    glad: true,
  },
  tx_zhandoushibai: {
    text: '战斗失败',
    ribbon: ['#5a6584', '#303a58'],
    light: '#8fa4d8',
    ink: 'silver',
    glad: false,
  },
  zhaohuanchenggong: {
    text: '成功召唤',
    ribbon: ['#6a4fc0', '#38276e'],
    light: '#c8a8ff',
    ink: 'title',
    glad: true,
  },
  gongxihuode: {
    text: '恭喜获得',
    ribbon: ['#c8493e', '#7c2630'],
    light: '#ffd45e',
    ink: 'title',
    glad: true,
  },
};

const ribbon = ({ text, ribbon: [top, bottom], ink }: Banner): Part => ({
  box: [-190, -52, 380, 104],
  draw(pen) {
    const { ctx } = pen;
    // Both tails come from one path, mirrored by the sign of `side`. They are painted first, so
    // that the body covers their inner ends.
    for (const side of [-1, 1])
      pen.solid(
        `M${120 * side},-14L${184 * side},-14L${166 * side},10L${184 * side},36L${112 * side},36Z`,
        bottom,
      );
    const fill = ctx.createLinearGradient(0, -38, 0, 34);
    fill.addColorStop(0, top);
    fill.addColorStop(1, bottom);
    const body = new Path2D('M-146,-32Q0,-46 146,-32L138,30Q0,18 -138,30Z');
    ctx.fillStyle = fill;
    ctx.fill(body);
    ctx.lineJoin = 'round';
    ctx.lineWidth = 7;
    // A dark line of 7 under a bright one of 4 leaves 1.5 of dark on either side of the rim.
    ctx.strokeStyle = '#6b3d0d';
    ctx.stroke(body);
    ctx.lineWidth = 4;
    ctx.strokeStyle = ink === 'title' ? '#f0c25a' : '#aab6d0';
    ctx.stroke(body);
    const size = 52;
    // `drawText` starts at its left end, so half the measured width to the left centres the words.
    // Both calls need the same face and spacing.
    drawText(
      ctx as CanvasRenderingContext2D,
      text,
      -textWidth(text, size, 'title', 8) / 2,
      -5,
      size,
      ink,
      'title',
      8,
    );
  },
});

export function bannerFigure(banner: Banner): { body: Body; parts: () => Parts } {
  const { light, glad } = banner;
  // Fourteen steps of 25.7 degrees make 359.8, a full circle.
  const rays: Spark[] = Array.from({ length: glad ? 14 : 0 }, (_, i) => ({
    shape: 'ray',
    tint: light,
    add: true,
    turn: i * 25.7,
    spin: [0, 0, 3, 40],
    size: [0.1, 0, 0.35, i % 2 ? 0.9 : 1.15],
    alpha: [0.1, 0, 0.4, 0.55],
  }));
  // The glow only holds the place until the ribbon replaces it. The size overshoots to 1.16, dips
  // to 0.95 and settles at 1 after 0.34 seconds.
  const word: Spark = {
    shape: 'glow',
    size: [0, 0.2, 0.16, 1.16, 0.26, 0.95, 0.34, 1],
    moveY: glad ? [0, 0] : [0, -90, 0.2, 0, 0.26, 6, 0.34, 0],
    alpha: [0, 0, 0.08, 1],
  };
  const effect: Effect = {
    seconds: 1.2,
    sparks: [
      {
        shape: 'glow',
        tint: light,
        add: true,
        sx: [0, 0, 0.3, 3.4],
        sy: [0, 0, 0.3, 1.6],
        alpha: [0, 0, 0.3, 0.7],
      },
      ...rays,
      ...(glad
        ? burst({
            shape: 'star',
            tints: [light, '#ffffff'],
            count: 12,
            reach: [120, 210],
            size: [0.4, 0.9],
            time: [0.14, 1.1],
            drop: 30,
            spin: 240,
            seed: 5,
          })
        : []),
      word,
    ],
    width: 380,
    height: 110,
  };
  // Bone i is made from spark i, so the word's index in the sparks finds its bone: 27 for a glad
  // banner, after one glow, 14 rays and 12 stars, and 1 otherwise.
  const body = effectBody(effect);
  // The word's place in the drawing order is kept; only its picture changes.
  body.rig.bones[effect.sparks.indexOf(word)]!.part = 'ribbon';
  const { glow, ray, star } = shapes;
  return { body, parts: () => ({ glow, ray, star, ribbon: ribbon(banner) }) };
}
