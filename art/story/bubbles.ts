// What is said in the opening story: "plot/folk_200x90_135" is a bubble with a body of 200 × 90 whose tail points to
// 135 degrees (0 to the right, clockwise), the voice of ordinary people.
import { type Ctx, fall, shape, stroke } from '../places/draw';
import { recipe } from '../provider';

/** Room round the body, in which the tail ends. */
const ROOM = 22;

interface Voice {
  edge: string;
  fill: readonly string[];
  /** Edges like splinters. */
  sharp?: boolean;
}
const voices: Readonly<Record<string, Voice>> = {
  folk: { edge: '#2a1230', fill: ['#ffffff', '#fff3d6'] },
  shade: { edge: '#b04ad0', fill: ['#2e2054', '#1a1236'] },
  shout: { edge: '#6a1a1e', fill: ['#fff1a0', '#ffb02e', '#f0662e'], sharp: true },
};

const round = (w: number, h: number): string => {
  const r = Math.min(h / 2, 44);
  return `M${r},0H${w - r}Q${w},0 ${w},${r}V${h - r}Q${w},${h} ${w - r},${h}H${r}Q0,${h} 0,${h - r}V${r}Q0,0 ${r},0Z`;
};

/** Points that jut out of an ellipse, every other one less. */
function splinters(w: number, h: number): string {
  const points = Array.from({ length: 32 }, (_, i) => {
    const angle = (i / 16) * Math.PI;
    const far = i % 2 ? 0.98 : 1.14 + 0.1 * Math.sin(i * 2.7);
    return `${w / 2 + (Math.cos(angle) * far * w) / 2},${h / 2 + (Math.sin(angle) * far * h) / 2}`;
  });
  return `M${points.join('L')}Z`;
}

/** From the body's middle to the edge of the box. */
function tail(w: number, h: number, degrees: number): string {
  const angle = (degrees / 180) * Math.PI;
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  const far = Math.min((w / 2 + ROOM) / Math.abs(cos || 1e-9), (h / 2 + ROOM) / Math.abs(sin || 1e-9));
  const [x, y] = [w / 2, h / 2];
  const wide = 15;
  return `M${x + cos * far},${y + sin * far}L${x - sin * wide},${y + cos * wide}L${x + sin * wide},${y - cos * wide}Z`;
}

function draw(ctx: Ctx, voice: Voice, w: number, h: number, degrees: string): void {
  const { edge, fill, sharp } = voice;
  const parts = sharp ? [splinters(w, h)] : [tail(w, h, Number(degrees)), round(w, h)];
  ctx.translate(ROOM, ROOM);
  for (const part of parts) stroke(ctx, part, edge, 7);
  for (const part of parts) shape(ctx, part, fall(ctx, 0, h, ...fill));
}

const side = (at: number) => (args: readonly string[]) => Number(args[at]) + 2 * ROOM;
recipe(/^plot\/(folk|shade|shout)_(\d+)x(\d+)_(\d+)$/, {
  width: side(2),
  height: side(3),
  draw: (ctx, [, voice = '', w, h, degrees = '']) => draw(ctx, voices[voice]!, Number(w), Number(h), degrees),
});

/** The page on which the pictures lie. */
recipe('plot/page', {
  width: 720,
  height: 1400,
  draw(ctx) {
    ctx.fillStyle = fall(ctx, 0, 1400, '#1a1238', '#2c1a4c', '#1c1638');
    ctx.fillRect(0, 0, 720, 1400);
    ctx.fillStyle = 'rgba(255,220,190,0.05)';
    ctx.beginPath();
    for (let row = 0; row < 70; row++) {
      for (let column = 0; column < 37; column++) {
        const x = column * 20 + (row % 2) * 10;
        const y = row * 20;
        ctx.moveTo(x, y);
        ctx.arc(x, y, 2 + 4 * Math.abs(y / 700 - 1), 0, Math.PI * 2);
      }
    }
    ctx.fill();
  },
});
