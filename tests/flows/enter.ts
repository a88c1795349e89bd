import type { Flow } from '../play';

/**
 * A sample player signs in, though first the page's own script and then the game fail to come, and is in the city again
 * after a reload.
 */
const enter: Flow = async play => {
  await play.page.route(/assets\/index-|boot\/main/, route => route.abort(), { times: 1 });
  await play.page.route(/gamePackage/i, route => route.abort(), { times: 2 });
  await play.signIn('mid');
  await play.see('挑战');
  await play.page.reload();
  await play.tap('enterBtn');
  await play.see('挑战');
};

export default enter;
