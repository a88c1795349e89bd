import './standIns';
import './first';
import {
  addPrefabs,
  director,
  listenTo,
  loadFonts,
  loadLayout,
  touch,
  usePictures,
  View,
  wallClock,
} from '~/engine';
import { pictures, setPictureScale } from '~art/start';
import bootScene from '~prefabs/scene/game';
import ajustPhoneXUtil from './ajustPhoneXUtil';
import { getModule } from './packages';
import { loadScene } from './scenes';

/** The pages for developers: benchmarks, and panels opened from the address. */
async function openTool(query: URLSearchParams, view: View): Promise<boolean> {
  if (query.has('bench')) (await import('~/dev/benchPage')).startBenchPage(view, query.get('bench')!);
  else if (['open', 'scene', 'battle', 'blocks'].some(key => query.has(key)))
    (await import('~/dev/devPage')).startDevPage(query);
  else return false;
  return true;
}

/** Without them the texts stand in the device's own letters. */
const firstFonts = () => loadFonts('start').catch(() => console.warn('the small font is missing'));

/** Inside other apps a page may have no other way to be loaded anew than a tap on what asks for it. */
function askToReload(place: HTMLElement, text: string): void {
  const words = document.createElement('p');
  words.textContent = text;
  words.onclick = () => location.reload();
  place.replaceChildren(words);
}

/** Graphics that were lost mostly come back within a second or two. */
const PATIENCE = 5000;

/** Nobody is left before an empty page on which taps press buttons unseen. */
function watchGraphics({ canvas, isLost }: View, place: HTMLElement): void {
  let calm = () => {};
  const wait = () => {
    calm();
    calm = wallClock.after(PATIENCE, () => askToReload(place, '画面丢失，请刷新页面'));
  };
  // During the start, perhaps
  if (isLost) wait();
  canvas.addEventListener('webglcontextlost', wait);
  canvas.addEventListener('webglcontextrestored', () => {
    calm();
    if (!canvas.isConnected) place.replaceChildren(canvas);
  });
}

/** Opens the page: the first picture needs this package alone. */
async function start(): Promise<void> {
  usePictures(pictures);
  const parent = document.getElementById('game')!;
  const [view] = await Promise.all([View.open({ parent }), loadLayout(), firstFonts()]);
  // The line is free, and names of servers need them
  loadFonts('all').catch(() => {});
  ajustPhoneXUtil.checkPhoneX();
  setPictureScale(ajustPhoneXUtil.finestPixels());
  listenTo(view.canvas);
  const query = new URLSearchParams(location.search);
  // Scripts that play the game look into it.
  if (query.has('test')) Object.assign(globalThis, { director, getModule, touch, view });
  if (!import.meta.env.DEV || !(await openTool(query, view))) {
    addPrefabs({ 'scene/game': bootScene });
    loadScene('game');
  }
  // In place of what says "wait": there is a picture now
  director.step();
  parent.replaceChildren(view.canvas);
  watchGraphics(view, parent);
  view.start();
}

start().catch(error => {
  console.error(error);
  const canDraw = document.createElement('canvas').getContext('webgl');
  const place = document.getElementById('game')!;
  if (canDraw) askToReload(place, '游戏无法启动，请刷新页面');
  else place.textContent = place.dataset.unfit!;
});
