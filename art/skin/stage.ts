// Larger pieces that carry players and prizes: podium, wheel, speech, places to fill.
import { materials } from '../icons/materials';
import { drawSymbol, drawThing } from '../icons/symbol';
import { type Recipe, recipe } from '../provider/recipes';
import { disc, down, frame, polygon, radial, round } from './brush';
import { slotEmpty } from './cells';
import { medals } from './marks';

/** Steps from left to right: place, middle, height of the top. */
const steps = [
  { place: 2, x: 102, y: 70 },
  { place: 1, x: 300, y: 26 },
  { place: 3, x: 498, y: 102 },
] as const;
const stepFaces = { 1: ['#c0453d', '#7a2029'], 2: ['#48609f', '#26365f'], 3: ['#48609f', '#26365f'] };

const podium: Recipe = {
  width: 600,
  height: 210,
  draw(ctx, _, { height: h }) {
    // A gradient is laid out in the coordinates that hold when it fills, so this one of radius 1
    // becomes a flat ellipse of 600 × 20 under the scaling below.
    ctx.fillStyle = radial(ctx, 0, 0, 1, ['rgba(4,7,18,.6)', 'rgba(4,7,18,0)']);
    ctx.save();
    ctx.translate(300, h - 10);
    ctx.scale(300, 10);
    ctx.fillRect(-1, -1, 2, 2);
    ctx.restore();
    // The winner's step comes last, as it overlaps its neighbours: it covers x 196 to 404, while
    // theirs end at 200 and begin at 400.
    for (const { place, x, y } of [steps[0], steps[2], steps[1]]) {
      const half = place === 1 ? 104 : 98;
      const low = h - 8;
      // the top, seen a little from above
      polygon(
        ctx,
        [x - half + 12, y - 16, x + half - 12, y - 16, x + half + 2, y + 2, x - half - 2, y + 2],
        '#4f2a08',
      );
      // The standing surface runs from `y - 14` to `y`. The points that `SKIN` notes for the
      // figures lie 6 units above its front edge (26 - 6 = 20, 70 - 6 = 64, 102 - 6 = 96), so they
      // must follow when a step changes its height.
      const top = [x - half + 13, y - 14, x + half - 13, y - 14, x + half - 1, y, x - half + 1, y];
      polygon(ctx, top, down(ctx, y - 14, y, '#e8b95a', '#fff0b8'));
      round(ctx, x - half - 2, y, 2 * half + 4, low - y, [3, 3, 6, 6], '#3a1f08');
      round(ctx, x - half, y, 2 * half, low - y - 2, [2, 2, 5, 5], down(ctx, y, low, ...stepFaces[place]));
      round(ctx, x - half, y, 2 * half, 9, 2, down(ctx, y, y + 9, '#ffe7a4', '#c98a2f'));
      ctx.fillStyle = 'rgba(20,6,10,.35)';
      ctx.fillRect(x - half, y + 9, 2 * half, 3);
      frame(ctx, x - half + 8, y + 20, 2 * half - 16, low - y - 32, 7, 'rgba(255,220,140,.4)', 1.5);
      ctx.save();
      // Centres the medal of 64 on the face below its upper edge, whose 9 units of gold and 3 of
      // shadow push the middle down by 6: half of 64 less 6 is 26.
      ctx.translate(x - 32, (y + low) / 2 - 26);
      medals[place - 1]!.draw(ctx, [], { width: 64, height: 64 });
      ctx.restore();
    }
  },
};

/** Two colours in turn; an odd number of fields ends with a third. */
const fields = [
  ['#54489c', '#33296e'],
  ['#b3453e', '#7a222b'],
  ['#3f7fc4', '#20477f'],
] as const;

const wheel: Recipe = {
  width: 480,
  height: 480,
  draw(ctx, [, count = '8'], { width }) {
    // `count` is the number caught from the frame's name, as in "wheel/8"; 0 and 1 become 2.
    const n = Math.max(2, Number(count));
    const m = width / 2;
    const part = (Math.PI * 2) / n;
    disc(ctx, m, m + 4, m - 4, 'rgba(4,7,18,.6)');
    disc(ctx, m, m, m - 4, '#4f2a08');
    disc(ctx, m, m, m - 6, down(ctx, 0, width, '#fff0b8', '#e5a83c', '#a4641b'));
    disc(ctx, m, m, m - 28, '#4f2a08');
    const reach = m - 31;
    for (let i = 0; i < n; i++) {
      // With an odd number the last field would meet the first in the same colour, so it takes the
      // third pair: 5 fields use 0, 1, 0, 1, 2.
      const [light, dark] = fields[n % 2 && i === n - 1 ? 2 : i % 2]!;
      // The half step back puts the middle of field 0 straight up, where the unturned pointer
      // shows. With 8 fields it runs from -112.5 to -67.5 degrees, and the others follow
      // clockwise.
      const from = (i - 0.5) * part - Math.PI / 2;
      ctx.beginPath();
      ctx.moveTo(m, m);
      ctx.arc(m, m, reach, from, from + part);
      ctx.closePath();
      ctx.fillStyle = radial(ctx, m, m, reach, [dark, dark, light]);
      ctx.fill();
      ctx.strokeStyle = '#e9b95c';
      ctx.lineWidth = 3;
      ctx.stroke();
    }
    // lamps round the rim
    const lamps = n * Math.max(1, Math.round(24 / n));
    // The number of lamps is the multiple of `n` nearest to 24, but at least `n`, so each field
    // gets equally many: 8 fields have 24, 5 have 25, 7 have 21.
    for (let i = 0; i < lamps; i++) {
      const angle = (i * Math.PI * 2) / lamps - Math.PI / 2;
      const x = m + (m - 17) * Math.cos(angle);
      const y = m + (m - 17) * Math.sin(angle);
      disc(ctx, x, y + 1, 6.5, 'rgba(90,40,6,.7)');
      disc(ctx, x, y, 5.5, i % 2 ? '#ff7d5e' : '#fffbe0');
    }
    disc(ctx, m, m, 30, '#4f2a08');
    disc(ctx, m, m, 27, down(ctx, m - 27, m + 27, '#fff0b8', '#c07d26'));
  },
};

/** Points upwards and turns round the middle of its disc, which is the picture's own. */
const pointer: Recipe = {
  width: 120,
  height: 240,
  draw(ctx) {
    ctx.lineJoin = 'round';
    ctx.lineWidth = 6;
    ctx.strokeStyle = '#4f2a08';
    const tip = [60, 12, 84, 90, 36, 90];
    polygon(ctx, tip, '#4f2a08');
    // Strokes the path that the polygon call before it leaves behind, so no other shape may come
    // in between. The round joins set above keep the sharp tip from growing a spike.
    ctx.stroke();
    polygon(ctx, tip, down(ctx, 12, 90, '#fffbe4', '#f6b941'));
    polygon(ctx, [60, 12, 60, 90, 84, 90], 'rgba(140,70,10,.25)');
    disc(ctx, 60, 124, 50, 'rgba(4,7,18,.5)');
    disc(ctx, 60, 120, 50, '#4f2a08');
    disc(ctx, 60, 120, 47, down(ctx, 73, 167, '#fff3c0', '#e8a838', '#a8661a'));
    disc(ctx, 60, 120, 38, '#5a1218');
    disc(ctx, 60, 120, 36.5, down(ctx, 84, 157, '#e0584a', '#8c222b'));
    disc(ctx, 60, 110, 22, 'rgba(255,255,255,.1)');
  },
};

/** Light paper under the dark styles of the chat; the tail points to the speaker's picture. */
function bubble(own: boolean): Recipe {
  const [light, dark, line] = own ? ['#fff0b4', '#f7d982', '#a8741f'] : ['#fffdf4', '#f3e6c6', '#8a6a3c'];
  return {
    width: 80,
    height: 60,
    border: { left: 30, top: 34, right: 30, bottom: 18 },
    draw(ctx, _, { width: w, height: h }) {
      // All that follows is written for a tail at the left; for the own bubble x is mirrored, so
      // the tail's point at 0 lands at the right edge.
      if (own) {
        ctx.translate(w, 0);
        ctx.scale(-1, 1);
      }
      // Body and tail grow together, so a larger copy underneath gives one outline round both: 1.2
      // outwards and 0.8 inwards make a line of 2 units round the body. The order of the calls is
      // shadow, line, paper.
      const shape = (grow: number, dy: number, fill: string | CanvasGradient) => {
        round(ctx, 11 - grow, 1 - grow + dy, w - 13 + 2 * grow, h - 6 + 2 * grow, 13 + grow, fill);
        polygon(ctx, [0 - grow, 17 + dy, 14, 12 - grow * 1.4 + dy, 14, 27 + grow * 1.4 + dy], fill);
      };
      shape(1.2, 3, 'rgba(5,9,22,.5)');
      shape(1.2, 0.6, line);
      shape(-0.8, 0.6, down(ctx, 20, 42, light, dark));
    },
  };
}

const slotAdd: Recipe = {
  ...slotEmpty,
  draw(ctx, args, box) {
    // The empty cell is the ground and has to be drawn first; size and border come from it too.
    slotEmpty.draw(ctx, args, box);
    const x = box.width / 2;
    const y = box.height / 2;
    for (const [grow, dy, fill] of [
      [2.5, 2, '#070c1c'],
      [0, 0, down(ctx, y - 20, y + 20, '#b9ccff', '#6f8bd6')],
    ] as const) {
      round(ctx, x - 20 - grow, y - 5 - grow + dy, 40 + 2 * grow, 10 + 2 * grow, 4, fill);
      round(ctx, x - 5 - grow, y - 20 - grow + dy, 10 + 2 * grow, 40 + 2 * grow, 4, fill);
      if (!grow) round(ctx, x - 5, y - 5, 10, 10, 0, fill);
    }
  },
};

const slotLocked: Recipe = {
  ...slotEmpty,
  draw(ctx, args, box) {
    slotEmpty.draw(ctx, args, box);
    const night = { light: '#c6d2f4', mid: '#8496c8', dark: '#4c5d92', outline: '#0a1024' };
    // Half of 50 centres the lock across; the 2 units more upwards set it slightly above the
    // middle.
    drawThing(ctx, 'padlock', box.width / 2 - 25, box.height / 2 - 27, 50, night);
  },
};

/** A camp at night: nothing here yet, but the journey goes on. */
const empty: Recipe = {
  width: 240,
  height: 170,
  draw(ctx) {
    ctx.fillStyle = radial(ctx, 120, 86, 84, [
      'rgba(120,148,220,.34)',
      'rgba(120,148,220,.12)',
      'rgba(120,148,220,0)',
    ]);
    ctx.fillRect(0, 0, 240, 170);
    ctx.save();
    ctx.translate(120, 146);
    ctx.scale(96, 13);
    disc(ctx, 0, 0, 1, 'rgba(8,13,32,.6)');
    ctx.restore();
    const metal = ['#a9bbec', '#5f75b4'] as const;
    ctx.fillStyle = down(ctx, 8, 44, '#fff3c0', '#e9bb5a');
    ctx.beginPath();
    // The moon is one path: clockwise along the outer circle, then back along a smaller one that
    // lies further right and up. The angles make the arcs meet at both horns, near (185, 9) and
    // (203, 33), and have to be worked out anew if a centre or radius changes.
    ctx.arc(186, 27, 18, 0.342, 4.654);
    ctx.arc(194, 21, 15, 4.065, 0.93, true);
    ctx.fill();
    for (const [x, y, r] of [
      [46, 34, 2.4],
      [78, 16, 1.8],
      [134, 22, 2.2],
      [208, 66, 2],
      [28, 70, 1.6],
    ] as const)
      disc(ctx, x, y, r, '#ffe9a8');
    drawSymbol(ctx, 'camping-tent', 62, 38, 112, { metal, outline: '#0c1430' });
    drawThing(ctx, 'small-fire', 172, 110, 34, materials.fire);
  },
};

recipe(/^wheel\/(\d+)$/, wheel);

export const stage = {
  podium,
  wheelPointer: pointer,
  bubbleOther: bubble(false),
  bubbleOwn: bubble(true),
  slotAdd,
  slotLocked,
  empty,
};
