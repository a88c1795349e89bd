import type { Flow } from '../play';

/**
 * The large fonts are lost on the way until the bag is open. Its heading is a picture: it gets the game's letters as soon
 * as these are there. What the first fonts have isn't missed in the large ones: nobody asks for the whole script.
 */
const letters: Flow = async play => {
  const { page } = play;
  const fonts = new Set<string>();
  let isLost = true;
  let losses = 0;
  await page.route(/\/(text|title)(?!-start)[^/]*\.woff2/, async route => {
    fonts.add(route.request().url());
    if (isLost) losses++;
    await (isLost ? route.abort() : route.continue());
  });
  await play.signIn('mid');
  await play.see('挑战');
  await play.refuseOffers();
  await play.call('uicreator', 'createBag');
  const { x, y, width, height } = await play.see('common_name');
  const clip = { x: x - width / 2, y: y - height / 2, width, height };
  const heading = async () => (await page.screenshot({ clip })).toString('base64');
  // Pictures take a moment to appear
  await play.goOn(30);
  const before = await heading();
  await play.goOn(30);
  if ((await heading()) !== before) throw new Error('the heading moves by itself');
  if (!losses) throw new Error('no font was lost');
  isLost = false;
  await play.until('the letters of the heading', async () => (await heading()) !== before);
  if (fonts.size > 2) throw new Error(`fonts that nobody needs: ${[...fonts].join(' ')}`);
};

export default letters;
