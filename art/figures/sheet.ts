import { Rectangle, Texture, type TextureSource } from 'pixi.js';
import { PaintedSource } from '~/engine/paintedSource';
import { pictureScale } from '../provider';
import { drain } from '../provider/grey';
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
  /** The same parts without their colours, drawn when they are first asked for. */
  grey(): Readonly<Record<string, SheetPart>>;
  /** Gives one use back; the texture goes a while after its last. */
  release(): void;
}

/** Pixels a unit: at most figures are shown a little above their full size, most of them at half. */
const density = () => Math.min(2, Math.max(1.25, pictureScale()));
const GAP = 4;
const ROW = 400;

interface Entry {
  sheet: Sheet;
  uses: number;
  sources: TextureSource[];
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
  for (const source of gone?.sources ?? []) source.destroy();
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
  const sources: TextureSource[] = [];
  const cut = (source?: TextureSource): Record<string, SheetPart> => {
    if (source) sources.push(source);
    const cutOut = (name: string): SheetPart => {
      const [left, top, width, height] = parts[name]!.box;
      const { x, y } = places.get(name)!;
      const texture = new Texture(source && { source, frame: new Rectangle(x, y, width, height) });
      return { texture, anchorX: -left / width, anchorY: -top / height };
    };
    return Object.fromEntries(names.map(name => [name, cutOut(name)]));
  };
  const source = (isGrey: boolean) => {
    if (!canDraw()) return undefined;
    const made = new PaintedSource(ROW, y + row, density(), ctx => {
      paint(ctx, parts, places);
      if (isGrey) drain(ctx, made.pixelWidth, made.pixelHeight);
    });
    made.autoGenerateMipmaps = true; // small figures stay calm while they move
    return made;
  };
  let grey: Record<string, SheetPart> | undefined;
  const sheet: Sheet = {
    parts: cut(source(false)),
    grey() {
      grey ??= cut(source(true));
      return grey;
    },
    release,
  };
  return { sheet, uses: 0, sources };
}

function paint(ctx: Ctx, parts: Parts, places: Map<string, { x: number; y: number }>): void {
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
}
