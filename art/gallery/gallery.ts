// Shows one contact sheet: /?skin. Without a name, links to all of them.
import { Application } from 'pixi.js';
import { loadFonts } from '~/engine';
import '~art/index';
import { Board, type Sheet } from './board';

/**
 * Each value is a function that imports its sheet, so only the sheet asked for gets loaded.
 */
const files = import.meta.glob<Sheet>('../**/*.sheet.ts', { import: 'default' });
/**
 * '../figures/portraits.sheet.ts' becomes 'portraits'. Names must differ across folders, or the
 * later file replaces the earlier.
 */
const sheets = new Map(
  Object.entries(files).map(([path, load]) => [path.replace(/^.*\/|\.sheet\.ts$/g, ''), load]),
);

/** Longer sheets are drawn piece by piece, since a canvas has a greatest size. */
const SLICE = 1500;

async function show(load: () => Promise<Sheet>): Promise<void> {
  // Fonts come first, because the board measures captions while the sheet fills it.
  await Promise.all([loadFonts('start'), loadFonts('all')]);
  const fill = await load();
  const board = new Board();
  await fill(board);
  const app = new Application();
  const height = Math.min(SLICE, Math.ceil(board.height));
  await app.init({
    width: board.width,
    height,
    background: '#1c2950',
    antialias: true,
    resolution: window.devicePixelRatio,
    autoStart: false,
  });
  app.stage.addChild(board.stage);
  // Moves the stage up a slice at a time and copies each rendering before the next one overwrites
  // it. A board 3200 high gives slices of 1500, 1500 and 200.
  for (let y = 0; y < board.height; y += height) {
    board.stage.y = -y;
    app.render();
    const slice = document.createElement('canvas');
    slice.width = app.canvas.width;
    slice.height = Math.min(height, Math.ceil(board.height) - y) * window.devicePixelRatio;
    slice.style.width = `${board.width}px`;
    slice.getContext('2d')!.drawImage(app.canvas, 0, 0);
    document.body.append(slice);
  }
}

const load = sheets.get(location.search.slice(1));
if (load) await show(load);
else
  document.body.innerHTML = [...sheets.keys()].map(name => `<p><a href="?${name}">${name}</a></p>`).join('');
// Set after the awaited drawing, so its presence tells that the page is finished.
document.body.dataset.ready = [...sheets.keys()].join(' ');
