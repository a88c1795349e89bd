import { addPrefabs, director, listenTo, loadFonts, loadLayout, screen, usePictures, View } from '~/engine';
import { pictures, setPictureScale } from '~art/start';
import bootScene from '~prefabs/scene/game';
import ajustPhoneXUtil from './ajustPhoneXUtil';
import { getModule } from './packages';
import { loadScene } from './scenes';

/** Opens the page: the first picture needs this package alone. */
async function start(): Promise<void> {
  usePictures(pictures);
  const parent = document.getElementById('game')!;
  const [view] = await Promise.all([View.open({ parent }), loadLayout(), loadFonts('start')]);
  ajustPhoneXUtil.checkPhoneX();
  setPictureScale(screen.scale * screen.pixelRatio);
  listenTo(view.canvas);
  const query = new URLSearchParams(location.search);
  // Scripts that play the game look into it.
  if (query.has('test')) Object.assign(globalThis, { director, getModule });
  if (query.has('bench')) {
    (await import('./benchPage')).startBenchPage(view.renderer, query.get('bench')!);
    return;
  }
  if (query.has('open') || query.has('scene') || query.has('battle'))
    (await import('./devPage')).startDevPage(query);
  else {
    addPrefabs({ 'scene/game': bootScene });
    loadScene('game');
  }
  view.start();
}

start().catch(error => {
  console.error(error);
  document.getElementById('game')!.textContent = '游戏无法启动，请刷新页面';
});
