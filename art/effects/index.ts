// Effects by path: "vfx/<name>", "vfx/<name>/<name>" or "vfx/<folder>/<name>".
import type { Body } from '../figures/figure';
import type { Parts } from '../figures/sheet';
import { bannerFigure, banners } from './banner';
import { effectBody } from './build';
import { effects, names } from './effects';
import { shapes } from './shapes';

export interface Shown {
  body: Body;
  parts: () => Parts;
  /** Sheets with the same key are shared. */
  sheet: string;
}

const made = new Map<string, Shown>();

/** An effect without its own recipe is a hit. */
export function effect(path: string): Shown {
  const name = path.slice(path.lastIndexOf('/') + 1);
  let shown = made.get(name);
  if (!shown) {
    const banner = banners[name];
    shown = banner
      ? { ...bannerFigure(banner), sheet: path }
      : { body: effectBody(effects[names[name] ?? name] ?? effects.hit!), parts: () => shapes, sheet: 'vfx' };
    made.set(name, shown);
  }
  return shown;
}
