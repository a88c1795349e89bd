import { DOMAdapter, ImageSource, Rectangle, Texture } from 'pixi.js';
import { type Ctx, Pen } from './pen';

/** A part as its recipe gives it: where it lies around its joint, and how it is drawn there. */
export interface Part {
  /** Left, top, width and height around the joint. */
  box: readonly [number, number, number, number];
  draw(pen: Pen): void;
}

export type Parts = Readonly<Record<string, Part>>;

export interface SheetPart {
  texture: Texture;
  anchorX: number;
  anchorY: number;
}

/** All parts of one look on one texture, shared by every figure of that look. */
export interface Sheet {
  parts: Readonly<Record<string, SheetPart>>;
  /** Gives one use back; the texture goes a while after its last. */
  release(): void;
}

/** Pixels a unit: figures are shown at up to their full size on dense screens. */
const density = Math.min(2, Math.max(1.25, (globalThis.devicePixelRatio ?? 1) * 1.25));
const GAP = 4;
const ROW = 400;

interface Entry {
  sheet: Sheet;
  uses: number;
  source?: ImageSource;
}

const entries = new Map<string, Entry>();
/** Unused sheets that are kept for a quick return, the oldest first. */
const resting: string[] = [];
const REST = 12;

/** False in plain Node, where figures play without pixels. */
export const canDraw = () => typeof document !== 'undefined' || typeof OffscreenCanvas !== 'undefined';

/** The sheet of a look, drawn when it is first asked for. */
export function takeSheet(key: string, parts: () => Parts): Sheet {
  let entry = entries.get(key);
  if (!entry) {
    entry = drawSheet(parts(), () => giveBack(key));
    entries.set(key, entry);
  }
  entry.uses++;
  const at = resting.indexOf(key);
  if (at >= 0) resting.splice(at, 1);
  return entry.sheet;
}

function giveBack(key: string): void {
  const entry = entries.get(key);
  if (!entry || --entry.uses > 0) return;
  resting.push(key);
  if (resting.length <= REST) return;
  const oldest = resting.shift()!;
  const gone = entries.get(oldest);
  entries.delete(oldest);
  for (const part of Object.values(gone?.sheet.parts ?? {})) part.texture.destroy();
  gone?.source?.destroy();
}

function drawSheet(parts: Parts, release: () => void): Entry {
  const names = Object.keys(parts).sort((a, b) => parts[b]!.box[3] - parts[a]!.box[3]);
  const places = new Map<string, { x: number; y: number }>();
  let x = 0;
  let y = 0;
  let row = 0;
  for (const name of names) {
    const [, , width, height] = parts[name]!.box;
    if (x + width > ROW && x > 0) {
      x = 0;
      y += row + GAP;
      row = 0;
    }
    places.set(name, { x, y });
    x += width + GAP;
    row = Math.max(row, height);
  }
  const sheet: Record<string, SheetPart> = {};
  const source = canDraw() ? paint(parts, places, y + row) : undefined;
  for (const name of names) {
    const [left, top, width, height] = parts[name]!.box;
    const place = places.get(name)!;
    sheet[name] = {
      texture: source
        ? new Texture({ source, frame: new Rectangle(place.x, place.y, width, height) })
        : new Texture(),
      anchorX: -left / width,
      anchorY: -top / height,
    };
  }
  return { sheet: { parts: sheet, release }, uses: 0, source };
}

function paint(parts: Parts, places: Map<string, { x: number; y: number }>, height: number): ImageSource {
  const canvas = DOMAdapter.get().createCanvas(Math.ceil(ROW * density), Math.ceil(height * density));
  // Drawn by the processor: many small paths are slow on graphics cards, and far slower without one.
  const ctx = canvas.getContext('2d', { willReadFrequently: true }) as unknown as Ctx;
  ctx.scale(density, density);
  const pen = new Pen(ctx);
  for (const [name, place] of places) {
    const { box, draw } = parts[name]!;
    ctx.save();
    ctx.beginPath();
    ctx.rect(place.x, place.y, box[2], box[3]);
    ctx.clip();
    ctx.translate(place.x - box[0], place.y - box[1]);
    draw(pen);
    ctx.restore();
  }
  return new ImageSource({
    resource: canvas,
    resolution: density,
    autoGenerateMipmaps: true, // small figures stay calm while they move
  });
}
