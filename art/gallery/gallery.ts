// Shows one contact sheet: /?skin. Without a name, links to all of them.
import { Application } from 'pixi.js';
import '~art/index';
import { Board, type Sheet } from './board';

const files = import.meta.glob<Sheet>('../**/*.sheet.ts', { import: 'default' });
const sheets = new Map(
  Object.entries(files).map(([path, load]) => [path.replace(/^.*\/|\.sheet\.ts$/g, ''), load]),
);

async function show(load: () => Promise<Sheet>): Promise<void> {
  const fill = await load();
  const board = new Board();
  await fill(board);
  const app = new Application();
  await app.init({
    width: board.width,
    height: Math.ceil(board.height),
    background: '#1c2950',
    antialias: true,
    resolution: window.devicePixelRatio,
    autoDensity: true,
    autoStart: false,
  });
  app.stage.addChild(board.stage);
  document.body.append(app.canvas);
  app.render();
}

const load = sheets.get(location.search.slice(1));
if (load) await show(load);
else
  document.body.innerHTML = [...sheets.keys()].map(name => `<p><a href="?${name}">${name}</a></p>`).join('');
document.body.dataset.ready = [...sheets.keys()].join(' ');
