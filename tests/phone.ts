import type { Browser } from 'playwright-core';
import { look, type Seen, stands } from './play';

/** A slow line: 1.6 Mbit/s, and 150 ms to the server. */
const SLOW = { offline: false, latency: 150, downloadThroughput: 200_000, uploadThroughput: 200_000 };
/** What a browser knows of somebody who has played before: agreed, and read the day's notice. */
const KNOWN = `Object.assign(localStorage, {
  agreementLeft: '1', isNew: '1', localNoticeTime: '1', noticeNoShow: new Date().toLocaleDateString(),
})`;
/** What the page needs in order to wait for things by itself. */
const EYES = `
  globalThis.__name = made => made;
  globalThis.look = ${look};
  globalThis.seen = place => new Promise(done => {
    const stands = ${stands};
    const turn = () => {
      const found = stands(place);
      if (found) done({ ...found, at: performance.now() });
      else requestAnimationFrame(turn);
    };
    turn();
  });`;

/** Runs before the page's own scripts. */
const COUNT_CANVASES = `{
  const made = [];
  const create = document.createElement;
  document.createElement = (...what) => {
    const element = create.apply(document, what);
    if (what[0] === 'canvas') made.push(new WeakRef(element));
    return element;
  };
  const sizeOf = one => (!one || one.isConnected ? 0 : one.width * one.height * 4);
  globalThis.canvasBytes = () => made.reduce((sum, one) => sum + sizeOf(one.deref()), 0);
}`;

/**
 * A page that runs as on a middling phone, a quarter as fast as this machine. Nothing debugs it, as it does a page of
 * the browser's driver: that alone costs scripts a good part of their time.
 */
export class Phone {
  private calls = 0;
  private readonly answers = new Map<number, (result: never) => void>();

  private constructor(
    private readonly driver: Awaited<ReturnType<Browser['newBrowserCDPSession']>>,
    private readonly sessionId: string,
    private readonly browserContextId: string,
  ) {
    driver.on('Target.receivedMessageFromTarget', ({ sessionId, message }) => {
      const { id, result } = JSON.parse(message);
      if (sessionId === this.sessionId) this.answers.get(id)?.(result as never);
    });
  }

  static async take(browser: Browser, isSlow = false): Promise<Phone> {
    const driver = await browser.newBrowserCDPSession();
    const { browserContextId } = await driver.send('Target.createBrowserContext');
    const { targetId } = await driver.send('Target.createTarget', { url: 'about:blank', browserContextId });
    const { sessionId } = await driver.send('Target.attachToTarget', { targetId });
    const phone = new Phone(driver, sessionId, browserContextId);
    const screen = { width: 390, height: 844, deviceScaleFactor: 2, mobile: true };
    await phone.send('Emulation.setDeviceMetricsOverride', screen);
    await phone.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    await phone.send('Performance.enable', { timeDomain: 'threadTicks' });
    await phone.send('Page.enable');
    await phone.send('Page.addScriptToEvaluateOnNewDocument', { source: COUNT_CANVASES });
    if (isSlow) {
      // Without this the line stays as quick as it is
      await phone.send('Network.enable');
      await phone.send('Network.emulateNetworkConditions', SLOW);
    }
    return phone;
  }

  private send<T>(method: string, params: object = {}): Promise<T> {
    const id = ++this.calls;
    const message = JSON.stringify({ id, method, params });
    return new Promise((done, fail) => {
      this.answers.set(id, done as never);
      this.driver.send('Target.sendMessageToTarget', { sessionId: this.sessionId, message }).catch(fail);
    });
  }

  /** Runs a script in the page, and waits for what it promises. */
  async evaluate<T>(expression: string): Promise<T> {
    const asked = { expression, awaitPromise: true, returnByValue: true };
    const { result } = await this.send<{ result: { value: T } }>('Runtime.evaluate', asked);
    return result.value;
  }

  async open(url: string): Promise<void> {
    await this.send('Page.navigate', { url });
    await this.evaluate(EYES);
  }

  /** Opens the game for a sample player who knows it, up to the sign-in. Answers when that stood. */
  async openGame(address: string): Promise<number> {
    await this.open(`${address}config.pack`);
    await this.evaluate(KNOWN);
    await this.open(`${address}?test&as=max`);
    return (await this.see('enterBtn')).at;
  }

  /** Waits until something is there and stands still. Answers where, and when: in seconds since the page was opened. */
  async see(place: string): Promise<Seen & { at: number }> {
    const seen = await this.evaluate<Seen & { at: number }>(`seen(${JSON.stringify(place)})`);
    return { ...seen, at: seen.at / 1000 };
  }

  /** Answers when. */
  async tap(place: string): Promise<number> {
    const { x, y } = await this.see(place);
    const finger = { x, y, button: 'left', clickCount: 1 };
    await this.send('Input.dispatchMouseEvent', { type: 'mousePressed', ...finger });
    await this.evaluate('new Promise(done => requestAnimationFrame(() => requestAnimationFrame(done)))');
    const at = await this.evaluate<number>('performance.now() / 1000');
    await this.send('Input.dispatchMouseEvent', { type: 'mouseReleased', ...finger });
    return at;
  }

  /** How long scripts have run. */
  async scriptSeconds(): Promise<number> {
    const { metrics } = await this.send<{ metrics: { name: string; value: number }[] }>(
      'Performance.getMetrics',
    );
    return metrics.find(({ name }) => name === 'ScriptDuration')!.value;
  }

  /** Bytes of all canvases that scripts still hold, beside the one on the page. */
  async canvasBytes(): Promise<number> {
    await this.send('HeapProfiler.collectGarbage');
    return this.evaluate('canvasBytes()');
  }

  async close(): Promise<void> {
    await this.driver.send('Target.disposeBrowserContext', { browserContextId: this.browserContextId });
    await this.driver.detach();
  }
}
