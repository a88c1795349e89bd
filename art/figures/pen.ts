/** A 2D context of the page or of a worker. */
export type Ctx = CanvasRenderingContext2D | OffscreenCanvasRenderingContext2D;

const channel = (colour: string, at: number) => Number.parseInt(colour.slice(at, at + 2), 16);

/** A colour between two others ("#rrggbb"), t from 0 to 1. */
export function mix(a: string, b: string, t: number): string {
  let text = '#';
  for (const at of [1, 3, 5])
    text += Math.round(channel(a, at) + (channel(b, at) - channel(a, at)) * t)
      .toString(16)
      .padStart(2, '0');
  return text;
}

export const lighter = (colour: string, t: number) => mix(colour, '#fff6dc', t);
export const darker = (colour: string, t: number) => mix(colour, '#1f1636', t);

/** The same colour, see-through. */
export const clear = (colour: string, alpha: number) =>
  `rgba(${channel(colour, 1)},${channel(colour, 3)},${channel(colour, 5)},${alpha})`;

export interface Stroke {
  /** Width of the outline; 0 leaves it out. */
  line?: number;
  /** Strength of the shadow along the lower right edge. */
  shade?: number;
  /** Strength of the light along the upper left edge. */
  light?: number;
}

/** An ellipse as path text. */
export const oval = (x: number, y: number, rx: number, ry = rx) =>
  `M${x - rx},${y}a${rx},${ry} 0 1,0 ${2 * rx},0a${rx},${ry} 0 1,0 ${-2 * rx},0Z`;

/** Draws the shapes of figures: every solid gets its outline, a lit edge and a shaded edge. */
export class Pen {
  constructor(readonly ctx: Ctx) {}

  /** A solid body with outline, light and shade. */
  solid(path: string, colour: string, { line = 2.6, shade = 0.3, light = 0.35 }: Stroke = {}): void {
    const { ctx } = this;
    const shape = new Path2D(path);
    ctx.fillStyle = colour;
    ctx.fill(shape);
    ctx.save();
    ctx.clip(shape);
    if (shade) this.edge(shape, -4, -5, clear(darker(colour, 0.75), shade));
    if (light) this.edge(shape, 2.2, 3, clear(lighter(colour, 0.8), light));
    ctx.restore();
    if (line) this.stroke(shape, darker(colour, 0.72), line);
  }

  /** Flat colour without an outline. */
  flat(path: string, colour: string): void {
    this.ctx.fillStyle = colour;
    this.ctx.fill(new Path2D(path));
  }

  line(path: string, colour: string, width = 2.6): void {
    this.stroke(new Path2D(path), colour, width);
  }

  /** Draws only inside a shape. */
  inside(path: string, draw: () => void): void {
    this.ctx.save();
    this.ctx.clip(new Path2D(path));
    draw();
    this.ctx.restore();
  }

  /** Draws moved, turned (degrees) and scaled. */
  at(x: number, y: number, turn: number, scale: number, draw: () => void): void {
    const { ctx } = this;
    ctx.save();
    ctx.translate(x, y);
    ctx.rotate((turn * Math.PI) / 180);
    ctx.scale(scale, Math.abs(scale));
    draw();
    ctx.restore();
  }

  /** A soft round light. */
  glow(x: number, y: number, radius: number, colour: string, alpha = 0.8): void {
    const { ctx } = this;
    const light = ctx.createRadialGradient(x, y, 0, x, y, radius);
    light.addColorStop(0, clear(colour, alpha));
    light.addColorStop(0.4, clear(colour, alpha * 0.45));
    light.addColorStop(1, clear(colour, 0));
    ctx.fillStyle = light;
    ctx.fillRect(x - radius, y - radius, radius * 2, radius * 2);
  }

  private stroke(shape: Path2D, colour: string, width: number): void {
    const { ctx } = this;
    ctx.strokeStyle = colour;
    ctx.lineWidth = width;
    ctx.lineJoin = 'round';
    ctx.lineCap = 'round';
    ctx.stroke(shape);
  }

  /** What a shape moved by (x, y) leaves of the shape itself. */
  private edge(shape: Path2D, x: number, y: number, colour: string): void {
    const rest = new Path2D();
    rest.rect(-600, -600, 1200, 1200);
    rest.addPath(shape, { e: x, f: y });
    this.ctx.fillStyle = colour;
    this.ctx.fill(rest, 'evenodd');
  }
}
