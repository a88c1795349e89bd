import {
  addPrefabs,
  listenTo,
  loadFonts,
  loadLayout,
  screen,
  sounds,
  useFigures,
  usePictures,
  View,
} from '~/engine';
import { figures } from '~art/figures';
import { pictures, setPictureScale } from '~art/index';
import { sounds as recipes } from '~art/sounds';
import bootScene from '~prefabs/scene/game';
import ajustPhoneXUtil from './ajustPhoneXUtil';
import { loadScene } from './scenes';

/** Opens the page: the first picture needs this package alone. */
async function start(): Promise<void> {
  usePictures(pictures);
  useFigures(figures);
  sounds.source = recipes;
  const parent = document.getElementById('game')!;
  const [view] = await Promise.all([View.open({ parent }), loadLayout(), loadFonts('start')]);
  ajustPhoneXUtil.checkPhoneX();
  setPictureScale(screen.scale * screen.pixelRatio);
  listenTo(view.canvas);
  const query = new URLSearchParams(location.search);
  if (query.has('open')) (await import('./devPage')).startDevPage(query);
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
