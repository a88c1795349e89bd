import type { BrowserContext, Page } from 'playwright-core';
import type { startWorld } from '../world/main';

/** A way through the game, told step by step; throws where the game doesn't follow. */
export type Flow = (play: Play, world: Awaited<ReturnType<typeof startWorld>>) => Promise<void>;

/** What the page's scripts see of a node. */
interface NodeLike {
  name: string;
  active: boolean;
  opacity: number;
  width: number;
  height: number;
  left: number;
  bottom: number;
  parent?: NodeLike;
  children: NodeLike[];
  components: { string?: unknown; text?: unknown }[];
  toWorld(x?: number, y?: number): { x: number; y: number };
}

/** Where a node's middle is on the page, how large it is, and what it says. */
export interface Seen {
  x: number;
  y: number;
  width: number;
  height: number;
  text: string;
  /** A touch there reaches it: nothing else lies above, not even a panel that is just fading. */
  isFree: boolean;
}

/**
 * Runs in the page. A place is a node's name or its text; "panel/确 定" looks below the panel. Of several the
 * one that is drawn last counts, and one that a list's edge hides only when there is no other. Blanks in texts don't.
 */
export function look(place: string): Seen | undefined {
  const { director, touch } = globalThis as unknown as {
    director?: { canvas: NodeLike };
    touch?: { at(x: number, y: number): NodeLike | undefined };
  };
  if (!director) return undefined;
  const plain = (text: unknown) => String(text ?? '').replace(/\s/g, '');
  const textOf = (node: NodeLike) =>
    plain(node.components.map(part => part.string ?? part.text ?? '').join(''));
  const steps = place.split('/').map(plain);
  const at = (node: NodeLike, x: number, y: number) =>
    node.toWorld(node.left + x * node.width, node.bottom + y * node.height);
  const isCutOff = (node: NodeLike): boolean => {
    const { x, y } = at(node, 0.5, 0.5);
    for (let holder = node.parent; holder; holder = holder.parent) {
      if (!holder.components.some(part => part.constructor.name === 'Mask')) continue;
      const [low, high] = [at(holder, 0, 0), at(holder, 1, 1)];
      if (x < low.x || x > high.x || y < low.y || y > high.y) return true;
    }
    return false;
  };
  let hidden: NodeLike | undefined;
  const search = (node: NodeLike, step: number): NodeLike | undefined => {
    if (!node.active || node.opacity < 100) return undefined;
    const fits = plain(node.name) === steps[step] || textOf(node) === steps[step];
    const next = fits ? step + 1 : step;
    if (next === steps.length) {
      if (!isCutOff(node)) return node;
      hidden ??= node;
      return undefined;
    }
    for (const child of node.children.slice().reverse()) {
      const found = search(child, next);
      if (found) return found;
    }
    return undefined;
  };
  const isIn = (node: NodeLike | undefined, holder: NodeLike | undefined): boolean =>
    !!node && (node === holder || isIn(node.parent, holder));
  const found = search(director.canvas, 0) ?? hidden;
  if (!found) return undefined;
  const { canvas } = director;
  const box = document.querySelector('canvas')!.getBoundingClientRect();
  const middle = at(found, 0.5, 0.5);
  const scale = box.width / canvas.width;
  const touched = touch?.at(middle.x, middle.y);
  return {
    x: box.left + box.width / 2 + middle.x * scale,
    y: box.top + box.height / 2 - middle.y * scale,
    width: found.width * scale,
    height: found.height * scale,
    text: textOf(found),
    isFree: isIn(found, touched) || isIn(touched, found),
  };
}

/**
 * Runs in the page each time that it draws: answers what has stood still for three of them, with `isFree` only once a
 * touch reaches it.
 */
export function stands(place: string, isFree = false): Seen | undefined {
  const page = globalThis as unknown as {
    look: typeof look;
    seen?: Record<string, Seen & { times: number }>;
  };
  const found = page.look(place);
  const now = isFree && !found?.isFree ? undefined : found;
  page.seen ??= {};
  const last = page.seen[place];
  const times = now && last && Math.hypot(now.x - last.x, now.y - last.y) < 0.5 ? last.times + 1 : 0;
  if (now && times < 2) page.seen[place] = { ...now, times };
  else delete page.seen[place];
  return times < 2 ? undefined : now;
}

interface Running {
  director?: { paused: boolean };
  stands: typeof stands;
}

/** Runs in the page: the game stops with the frame in which it stands. */
function stopAt([place, isFree]: readonly [place: string, isFree: boolean]): Seen | undefined {
  const { director, stands } = globalThis as unknown as Running;
  const seen = stands(place, isFree);
  if (director) director.paused = !!seen;
  return seen;
}

/** Runs in the page: the game goes on for some frames, and stops again. */
async function goOn(frames: number): Promise<void> {
  const { director = { paused: false } } = globalThis as unknown as Partial<Running>;
  director.paused = false;
  while (frames-- > 0) await new Promise(requestAnimationFrame);
  director.paused = true;
}

/** Runs in the page: the game goes on for so many milliseconds, and stops again. */
async function rest(ms: number): Promise<void> {
  const { director = { paused: false } } = globalThis as unknown as Partial<Running>;
  const frame = () => new Promise(requestAnimationFrame);
  director.paused = false;
  for (const end = Number(await frame()) + ms; Number(await frame()) < end; );
  director.paused = true;
}

/** Runs in the page: closes all panels, and forgets offers that are still to come; answers whether none was open. */
function closeOffers(): boolean {
  interface City {
    moduleList: object[];
    removeAllModule(): void;
    offers: { waiting: Map<string, unknown> };
  }
  const { getModule } = globalThis as unknown as { getModule(name: string): { mainCity: City } };
  const { mainCity } = getModule('gameContext');
  const isFree = !mainCity.moduleList.length;
  mainCity.offers.waiting.clear();
  mainCity.removeAllModule();
  return isFree;
}

/** Runs in the page again and again: nothing opens by itself in the middle of a flow. */
function forgetOffers(): void {
  interface Context {
    mainCity?: { offers?: { waiting: Map<string, unknown> } };
  }
  const { getModule } = globalThis as unknown as { getModule?(name: string): Context | undefined };
  getModule?.('gameContext')?.mainCity?.offers?.waiting.clear();
}

const PATIENCE = 30_000;
/** Milliseconds until a person taps what he sees; what has only just come up takes no press. */
const REST = 400;
/** The first page takes long on a busy machine. */
const LOADING = 4 * PATIENCE;

/** The page of each browser that was played last. */
const fronts = new WeakMap<BrowserContext, Page>();

/**
 * Plays the game in a page as a person does: looks for things, taps them, writes. Between two steps the game stands
 * still: what closes by itself waits for a machine that is behind.
 */
export class Play {
  /** What the page complained about. */
  readonly errors: string[] = [];
  /** Offers open by themselves, as they do for players. */
  hasOffers = false;

  constructor(
    readonly page: Page,
    readonly address: string,
  ) {
    page.setDefaultTimeout(PATIENCE);
    page.on('pageerror', error => this.errors.push(String(error.stack ?? error)));
  }

  /** Opens the game; `query` names the player ("as=new"). */
  async open(query = ''): Promise<void> {
    // Functions that are sent to the page have been compiled to call this.
    await this.page.addInitScript(
      `globalThis.__name = made => made; globalThis.look = ${look}; globalThis.stands = ${stands}`,
    );
    if (!this.hasOffers) await this.page.addInitScript(`setInterval(${forgetOffers}, 200)`);
    await this.page.goto(`${this.address}?test&${query}`, { timeout: LOADING });
    await this.page.waitForFunction('globalThis.director', undefined, { timeout: LOADING });
  }

  /** Opens the game, agrees, reads the day's notice, which newcomers are spared, and enters as a player of that name. */
  async signIn(name: string, isNew = false): Promise<void> {
    await this.open(`as=${name}`);
    await this.see('notice/同意', LOADING);
    await this.tap('notice/同意');
    if (!isNew) await this.tap('notice/确定');
    await this.gone('notice');
    await this.tap('enterBtn');
  }

  /** In the city: has none of the offers that open by themselves. */
  async refuseOffers(): Promise<void> {
    await this.page.waitForFunction(closeOffers, undefined, { polling: 'raf' });
  }

  find(place: string): Promise<Seen | undefined> {
    return this.page.evaluate(look, place);
  }

  /** Waits until something is there, and stands still; with `isFree` also until nothing lies above it. */
  async see(place: string, timeout = PATIENCE, isFree = false): Promise<Seen> {
    await this.comeToFront();
    const options = { polling: 'raf', timeout } as const;
    const seen = await this.page
      .waitForFunction(stopAt, [place, isFree] as const, options)
      .catch(async () => {
        const isCovered = isFree && (await this.find(place));
        throw new Error(`${place} ${isCovered ? 'stayed covered' : 'did not appear'}`);
      });
    return (await seen.jsonValue())!;
  }

  /** Waits until something is gone. */
  async gone(place: string, patience = PATIENCE): Promise<void> {
    const end = Date.now() + patience;
    while (await this.find(place)) {
      if (Date.now() > end) throw new Error(`${place} did not go`);
      await this.goOn(3);
    }
  }

  /** Waits until something holds, in the page or in the world. */
  async until(what: string, holds: () => unknown, patience = PATIENCE): Promise<void> {
    const end = Date.now() + patience;
    while (!(await holds())) {
      if (Date.now() > end) throw new Error(`waited in vain: ${what}`);
      await this.goOn(3);
    }
  }

  /** A second page of the same browser: who has signed in on the first is not shown the notices again. */
  async another(): Promise<Play> {
    return new Play(await this.page.context().newPage(), this.address);
  }

  async tap(place: string): Promise<void> {
    await this.see(place, PATIENCE, true);
    await this.page.evaluate(rest, REST);
    const { x, y } = await this.see(place, PATIENCE, true);
    await this.page.mouse.move(x, y);
    await this.page.mouse.down();
    await this.goOn(2);
    await this.page.mouse.up();
    // The tap may have led away from the page
    await this.goOn(1).catch(() => {});
  }

  /** Writes into a field in place of what stands there. */
  async write(place: string, text: string): Promise<void> {
    await this.tap(place);
    await this.page.locator('#game input, #game textarea').fill(text);
    await this.page.keyboard.press('Enter');
  }

  /** A member of one of the game's modules: value("gameRoleDataManager", "roleVo.level"). */
  value(module: string, path: string): Promise<unknown> {
    return this.page.evaluate(
      ([name, keys]) => {
        const { getModule } = globalThis as unknown as { getModule(name: string): unknown };
        const at = (value: unknown, key: string) => (value as Record<string, unknown> | undefined)?.[key];
        return keys!.split('.').reduce(at, getModule(name!));
      },
      [module, path],
    );
  }

  /** Calls a member of one of the game's modules: call("uicreator", "showBuyCountUI", 2, 0). */
  async call(module: string, member: string, ...args: unknown[]): Promise<void> {
    await this.page.evaluate(
      ([name, key, values]) => {
        type Module = Record<string, (...args: unknown[]) => void>;
        const { getModule } = globalThis as unknown as { getModule(name: string): Module };
        getModule(name)[key]!(...values);
      },
      [module, member, args] as const,
    );
  }

  /** Lets the game's time run up to 20 times as fast. */
  async hurry(times: number): Promise<void> {
    await this.page.evaluate(`director.speed = ${times}`);
  }

  /** Lets the game go on for so many frames. */
  async goOn(frames: number): Promise<void> {
    await this.comeToFront();
    await this.page.evaluate(goOn, frames);
  }

  /** Browsers draw a page behind another one twice a second only. */
  private async comeToFront(): Promise<void> {
    const context = this.page.context();
    if (fronts.get(context) === this.page) return;
    fronts.set(context, this.page);
    await this.page.bringToFront();
  }
}
