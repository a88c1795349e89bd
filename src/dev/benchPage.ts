/*
 * Runs the benchmarks that a glob finds, one after another on the view's renderer, and gathers
 * their rows. They start once the module package and the fonts are loaded and the view is stopped;
 * benchRows appears on the global object when the last has ended, so its presence means that the
 * run is over.
 */
import type { Renderer } from 'pixi.js';
import { loadPackage } from '~/boot/packages';
import { loadFonts, type View } from '~/engine';

interface Row {
  name: string;
  value: number;
  unit: string;
}
type Bench = (renderer: Renderer) => Promise<Row[]>;

const files = import.meta.glob<Record<string, Bench>>(['../**/bench.ts', '../../art/bench.ts']);

/** Runs every benchmark in the page (?bench, or ?bench=battle for those whose path holds the word). */
export function startBenchPage(view: View, only: string): void {
  const rows: Row[] = [];
  loadPackage('module', async () => {
    await loadFonts('all');
    view.stop();
    for (const [path, load] of Object.entries(files)) {
      if (!path.includes(only)) continue;
      for (const run of Object.values(await load())) {
        // Whatever else a bench module exports is passed over.
        if (typeof run !== 'function') continue;
        try {
          rows.push(...(await run(view.renderer)));
        } catch (error) {
          console.error(path, error);
          // A failure leaves a NaN row, and the next benchmark still runs.
          rows.push({ name: `${path} failed`, value: Number.NaN, unit: '' });
        }
      }
    }
    Object.assign(globalThis, { benchRows: rows });
  });
}
