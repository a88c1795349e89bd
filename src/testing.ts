import { DOMAdapter } from 'pixi.js';
import { vi } from 'vitest';
import { signIn } from '~/dev/devPage';
import { remember } from '../tests/remember';
import { Line } from '../world/line';
import { answer } from '../world/requests';
import { tables } from '../world/tables';
import { morning } from '../world/testing';
import type { World } from '../world/world';
import { addPackage, loadPackage } from './boot/packages';
import type MainCityNew from './city/MainCityNew';
import gameRoleDataManager from './data/gameRoleDataManager';
import globalManager from './data/globalManager';
import { DAY } from './data/kit/days';
import modelData from './data/modelData';
import { useStores } from './data/stores';
import timeUtil from './data/timeUtil';
import testScene from './dev/testScene';
import {
  Button,
  type Component,
  type ComponentClass,
  Digits,
  director,
  findPrefab,
  loadLayout,
  type Node,
  STEP,
  timers,
  touch,
} from './engine';
import { readRequest, writeReply } from './net/frame';
import netEngine from './net/netEngine';
import gameContext from './ui/gameContext';
import type { PanelOf } from './ui/openerArgs';
import { type Opener, type OpenerName, openers } from './ui/openers';
import uicreator from './ui/uicreator';

/**
 * A connection to a world in the same process: the answer is there before `send` returns, or as many seconds of the
 * game later as `lag` says.
 */
const socketTo = (world: World, lag: { seconds: number }) =>
  class {
    onopen?: () => void;
    onclose?: () => void;
    onmessage?: (event: { data: ArrayBuffer }) => void;
    private readonly line = new Line(
      ({ cmd, result, body }) => this.come(writeReply(cmd, result, body).slice().buffer),
      () => this.onclose?.(),
    );
    /** Frames that are held back, and the step in which the last of them arrives. */
    private readonly held: ArrayBuffer[] = [];
    private due = 0;

    /** Frames arrive in their order, also once the line is quicker again. */
    private come(data: ArrayBuffer): void {
      this.due = Math.max(this.due, director.steps + Math.round(lag.seconds / STEP));
      const wait = (this.due - director.steps) * STEP;
      if (wait > 0 || this.held.length) {
        this.held.push(data);
        timers.scheduleOnce(this, () => this.onmessage?.({ data: this.held.shift()! }), wait);
      } else this.onmessage?.({ data });
    }

    constructor() {
      queueMicrotask(() => this.onopen?.());
    }
    send(frame: Uint8Array): void {
      const { cmd, body } = readRequest(frame)!;
      answer(world, this.line, cmd, body);
    }
    close(): void {
      timers.unscheduleAll(this);
    }
  };

/** The panel made from that prefab, the newest if there are several. */
export function named(path: string, below: Node): Node | undefined {
  if (below.resName === path) return below;
  for (const child of below.children.toReversed()) {
    const found = named(path, child);
    if (found) return found;
  }
  return undefined;
}

/** Panels that open without being told anything. */
export const plainPanels = Object.entries<Opener>(openers).flatMap(([name, { args, place, path }]) => {
  const show = () => (uicreator as unknown as Record<string, () => void>)[name]!();
  return !args && place.startsWith('stack') ? [{ name, path, show }] : [];
});

/** All that can be read on a node and below it. */
export function textsIn(node: Node): string {
  if (!node.live) return '';
  const own = node.components.map(part =>
    part instanceof Digits ? part.text : (part as { string?: string }).string,
  );
  return [...own, ...node.children.map(textsIn)].filter(Boolean).join(' ');
}

const middleOf = (node: Node) => node.toWorld(node.left + node.width / 2, node.bottom + node.height / 2);

/**
 * The buttons below a node that a finger reaches, and where. None hits a mere line; what has no size at all only lacks its
 * picture.
 */
export function buttonsIn(node: Node): { node: Node; x: number; y: number }[] {
  if (!node.live) return [];
  const { x, y } = middleOf(node);
  const isLine = !node.width !== !node.height;
  const own = !isLine && node.getComponent(Button) && touch.at(x, y) === node ? [{ node, x, y }] : [];
  return [...own, ...node.children.flatMap(buttonsIn)];
}

/** Taps a node's middle, as a finger does. */
export function tap(node: Node): void {
  const { x, y } = middleOf(node);
  if (touch.at(x, y) !== node) throw new Error(`no finger reaches ${node.name}`);
  touch.begin(1, x, y);
  touch.end(1);
}

/** The same again and again, so many seconds from one tap to the next. */
export function tapOn(node: Node, times: number, pause: number): void {
  for (; times > 0; times--) {
    tap(node);
    director.run(pause);
  }
}

/** Where the red dots are that can be seen. */
export function lights(): string[] {
  const found: string[] = [];
  const look = (node: Node, path: string): void => {
    if (!node.live) return;
    if (/^red|dot/i.test(node.name)) found.push(path);
    for (const child of node.children) look(child, `${path}/${child.name}`);
  };
  look(director.canvas, '');
  return found;
}

/** Empties all stores, once the game is loaded. Files that call `enter` run in one process and share it. */
let empty: (() => void) | undefined;

async function begin(): Promise<void> {
  // What the test before has still asked for comes into its own scene
  if (empty) director.run(0.1);
  netEngine.close();
  touch.cancel();
  touch.forget();
  touch.watchers.clear();
  useStores();
  empty?.();
  if (empty) return;
  await loadLayout();
  const { modules } = await import('./boot/modulePackage');
  addPackage('module', async () => ({ modules }));
  await new Promise<void>(done => loadPackage('module', done));
  modules.require(modules.moduleNames);
  empty = remember([...modules.required.values()].map(({ exports }) => exports));
}

/**
 * Signs a sample account in to a world of its own, with all stores and panels but without a browser: for tests that
 * follow a feature from the tap to the world and back. Who needs other players has them there first:
 * `enter('mid', populate)`. A world that stands already is entered anew.
 */
export async function enter(login = 'mid', prepare?: (world: World) => void, world = morning()) {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  // There are no pictures here
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const canvas = { getContext: () => ({ isContextLost: () => false }) };
  vi.spyOn(DOMAdapter.get(), 'createCanvas').mockReturnValue(canvas as never);
  await begin();
  modelData.addData(structuredClone(tables));

  prepare?.(world);
  const lag = { seconds: 0 };
  vi.stubGlobal('WebSocket', socketTo(world, lag));
  await signIn(world.accountOf(login).secret, 0);
  director.setScene(testScene.instantiate());

  return {
    world,
    /** From now on answers come so many seconds late, as `director.run` counts them: 0.8 is a bad line. */
    late(seconds: number): void {
      lag.seconds = seconds;
    },
    /** The world's record of the player. */
    me: () => world.state.players[gameRoleDataManager.roleVo.userId!]!,
    /** Opens a panel by its show function, and gives it once the game has run for a moment. */
    open<K extends OpenerName>(show: K, ...args: Parameters<(typeof uicreator)[K]>): PanelOf<K> {
      (uicreator[show] as (...args: unknown[]) => void)(...args);
      director.run(0.3);
      const { path, component } = openers[show];
      const panel = named(path, director.canvas)?.getComponent(component);
      if (!panel) throw new Error(`${show} opened no ${component}`);
      return panel as PanelOf<K>;
    },
    /** The next day begins while the game is open, and it signs in again. */
    nextDay(days = 1): void {
      world.state.ahead += days * 1000 * DAY;
      timeUtil.initServerTime(world.seconds());
      globalManager.reLogin();
      director.run(0.5);
    },
    /** The panel of that class that is open, once the game has run for a moment. */
    panel<C extends Component>(type: ComponentClass<C>): C | undefined {
      director.run(0.3);
      return director.canvas.getComponentInChildren(type);
    },
  };
}

/** The city of who has signed in, once the game has run there for so many seconds. */
export function enterCity(seconds = 3): MainCityNew {
  director.setScene(findPrefab('scene/mainCityNew')!.instantiate());
  director.run(seconds);
  return gameContext.mainCity as unknown as MainCityNew;
}
