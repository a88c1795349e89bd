import type { Flow } from '../play';

const FIRST_SCRIPT = /assets\/index-|boot\/main/;

/** A browser that can't read the game is told so; a script that was lost on the way comes after a while. */
const unfit: Flow = async ({ page, address, errors }) => {
  const says = (words: string) =>
    page.waitForFunction(`document.getElementById('game').innerText === '${words}'`);
  await page.route(FIRST_SCRIPT, route =>
    route.fulfill({ contentType: 'text/javascript', body: 'words of a later year' }),
  );
  await page.goto(address);
  await says('此浏览器无法显示本游戏，请换一个浏览器');
  // The browser's own complaint
  errors.length = 0;

  await page.unroute(FIRST_SCRIPT);
  await page.route(FIRST_SCRIPT, route => route.abort(), { times: 1 });
  await page.reload();
  await says('网络不稳定，正在重试…');
  await page.waitForSelector('#game canvas');
};
export default unfit;
