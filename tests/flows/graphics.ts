import { openBrowser } from '../browser';
import { type Flow, Play } from '../play';

/** Milliseconds until lost graphics are there again. */
const AWAY = 600;
const PATIENCE = 20_000;

type Moment = 'getContext' | 'linkProgram';

/** Runs before the page's own scripts: the first call of that name loses the graphics. */
function loseAt([name, away]: readonly [Moment, number]): void {
  const { prototype } = name === 'getContext' ? HTMLCanvasElement : WebGL2RenderingContext;
  const calls = prototype as unknown as Record<Moment, (...args: unknown[]) => unknown>;
  const call = calls[name];
  calls[name] = function (this: unknown, ...args) {
    const made = call.apply(this, args);
    const gl = [this, made].find(one => one instanceof WebGL2RenderingContext);
    const loss = gl?.getExtension('WEBGL_lose_context');
    if (loss) {
      calls[name] = call;
      loss.loseContext();
      setTimeout(() => loss.restoreContext(), away);
    }
    return made;
  };
}

/** Whatever happens to the graphics, the game is seen again: lost at two moments of the start, and by a crash later. */
const graphics: Flow = async ({ address }) => {
  // A crash takes the graphics of all pages
  const browser = await openBrowser();
  const open = async (moment?: Moment) => {
    const context = await browser.newContext({ viewport: { width: 320, height: 568 } });
    const play = new Play(await context.newPage(), address);
    if (moment) await play.page.addInitScript(loseAt, [moment, AWAY] as const);
    return play;
  };
  // How much there is to see: a picture without any weighs little
  const weigh = async (play: Play) => {
    await play.open('as=mid');
    await play.see('notice/同意');
    await play.until('the graphics', () => play.page.evaluate('!view.isLost'));
    await play.goOn(20);
    const { length } = await play.page.screenshot();
    await play.page.context().close();
    return length;
  };
  try {
    const whole = await weigh(await open());
    for (const moment of ['getContext', 'linkProgram'] as const) {
      const seen = await weigh(await open(moment));
      if (seen < 0.9 * whole) throw new Error(`little is seen after a loss in ${moment}`);
    }

    const play = await open();
    await play.signIn('mid');
    await play.see('挑战');
    const { page } = play;
    // Pictures that were just asked for take a moment
    await page.waitForTimeout(300);
    await page.evaluate('view.draw()');
    const before = await page.screenshot();
    const comesBack = async () => {
      const end = Date.now() + PATIENCE;
      while (!(await page.screenshot()).equals(before)) {
        if (Date.now() > end) throw new Error('the picture that came back is another');
        await page.waitForTimeout(500);
      }
    };
    await page.evaluate(
      "view.canvas.addEventListener('webglcontextlost', () => { globalThis.hasCrashed = true; })",
    );
    const driver = await browser.newBrowserCDPSession();
    // Its answer would have come from what has crashed
    driver.send('Browser.crashGpuProcess').catch(() => {});
    await page.waitForFunction('globalThis.hasCrashed', undefined, { polling: 100 });
    await comesBack();

    const graphics = (call: string) =>
      page.evaluate(`view.renderer.context.extensions.loseContext.${call}()`);
    await graphics('loseContext');
    const words = page.getByText('画面丢失，请刷新页面');
    await words.waitFor();
    await graphics('restoreContext');
    await comesBack();
    // Where they stay away, a tap on the words loads the page anew
    await graphics('loseContext');
    await Promise.all([page.waitForEvent('framenavigated'), words.click()]);
  } finally {
    await browser.close();
  }
};

export default graphics;
