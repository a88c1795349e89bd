// npm run bench -- play [role …]: somebody who taps on whatever is there, and what is wrong afterwards.
import { parseArgs } from 'node:util';
import { test, vi } from 'vitest';
import { getModule } from '~/boot/packages';
import type MainCityNew from '~/city/MainCityNew';
import modelData from '~/data/modelData';
import { Component, Digits, director, findPrefab, Node, touch } from '~/engine';
import { seeded } from '~/engine/random';
import modules from '~/modules.generated.ts?raw';
import { buttonsIn, enter, lights, plainPanels } from '~/testing';
import gameContext from '~/ui/gameContext';
import { populate } from '../world/accounts/others';
import { control } from '../world/control';
import { morning } from '../world/testing';

const { values, positionals } = parseArgs({
  args: JSON.parse(process.env.PLAY ?? '[]'),
  allowPositionals: true,
  options: { seed: { type: 'string', default: '1' }, minutes: { type: 'string', default: '5' } },
});
const roles = positionals.length ? positionals : ['new', 'mid', 'max'];

/** Panels that are opened between two sign-ins, and taps in each. */
const PANELS = 8;
const TAPS = 12;
/** Taps that are told with a finding. */
const LAST = 12;
const LATE = [0, 0.2, 0.8, 2];

/** Tables, and what knows nothing of the player. */
const OTHERS = /^(modelData|.*(Loader|Engine|Proxy|Helper|Util|Player))$/;
const stores = [...modules.matchAll(/^ {2}(\w+): /gm)]
  .map(([, name]) => name!)
  .filter(name => !OTHERS.test(name));

type Known = Map<string, unknown>;

/** Lists may stand in another order. */
const named = (held: unknown, i: number): [string, unknown] => {
  const { id, userId } = (held ?? {}) as { id?: number; userId?: number };
  return [id || userId ? `#${id || userId}` : `${i}`, held];
};

/** What the stores hold, by the way that leads there. */
function known(): Known {
  const found: Known = new Map();
  const seen = new Set<object>();
  const rows = new Set<unknown>(Object.values(modelData.data ?? {}).flatMap(table => Object.values(table)));
  const look = (value: unknown, path: string): void => {
    if (typeof value !== 'object' || !value) {
      if (typeof value !== 'function') found.set(path, value);
      return;
    }
    // Of a table's row it is enough to know which one it is
    if (rows.has(value)) {
      found.set(path, `row ${(value as { id?: number }).id}`);
      return;
    }
    if (seen.has(value) || value instanceof Node || value instanceof Component || ArrayBuffer.isView(value))
      return;
    seen.add(value);
    const held =
      value instanceof Map ? [...value] : Array.isArray(value) ? value.map(named) : Object.entries(value);
    for (const [key, one] of held) look(one, `${path}.${key}`);
  };
  for (const name of stores) {
    const store = getModule<object>(name);
    if (store && Object.getPrototypeOf(store) !== Object.prototype) look(store, name);
  }
  return found;
}

/** Moments that both told a little apart are the same. */
const isSame = (a: unknown, b: unknown): boolean =>
  a === b || (typeof a === 'number' && typeof b === 'number' && a > 1e9 && Math.abs(a - b) < 1e6);
const plain = (path: string): string => path.replace(/\d+/g, '0');

/** All that can be read. */
function texts(node: Node = director.canvas): string {
  if (!node.live) return '';
  const own = node.components
    .map(part => (part instanceof Digits ? part.text : ((part as { string?: unknown }).string ?? '')))
    .join(' ');
  return [own, ...node.children.map(texts)].join(' ').replaceAll(',', '');
}

const told = (node: Node): string => texts(node).trim().slice(0, 20) || node.name;
const panelOf = (node: Node): string => node.resName ?? (node.parent ? panelOf(node.parent) : 'city');

test.each(roles)('%s', async role => {
  const chance = seeded(Number(values.seed));
  vi.spyOn(Math, 'random').mockImplementation(chance);
  const one = <T>(of: readonly T[]): T => of[Math.floor(chance() * of.length)]!;
  const world = morning();
  const complaints: string[] = [];
  /** What the stores hold before anybody has signed in. */
  let blank: Known;
  const enterCity = async (prepare?: typeof populate) => {
    const game = await enter(
      role,
      world => {
        prepare?.(world);
        blank = known();
      },
      world,
    );
    vi.spyOn(console, 'error').mockImplementation((...what) => {
      const complaint = what.map(part => (part as Error)?.stack ?? part).join(' ');
      // Fields to write in need a page, and so does loading it anew
      if (!/document is not defined|'reload'/.test(complaint)) complaints.push(complaint);
    });
    director.setScene(findPrefab('scene/mainCityNew')!.instantiate());
    director.run(3);
    const city = gameContext.mainCity as unknown as MainCityNew;
    city.panels.leaveAll();
    director.run(1);
    return { ...game, city };
  };
  const end = Date.now() + 60_000 * Number(values.minutes);

  const { me } = await enterCity(populate);
  // The opening story would keep a new player from everything else
  world.edit(me().userId, player => {
    Object.assign(player, { userName: player.userName || '阿云', new: false, firstBattle: 0 });
  });
  await enterCity();
  const first = known();
  let game = await enterCity();
  /** What differs between two sign-ins anyway, and what was told already. */
  const reported = new Set<string>();
  for (const [path, value] of known()) if (!isSame(first.get(path), value)) reported.add(plain(path));

  for (let round = 1; Date.now() < end; round++) {
    const way: string[] = [];
    const report = (what: string, kind = plain(what)) => {
      if (reported.has(kind)) return;
      reported.add(kind);
      console.log(`${role}, round ${round}: ${what}\n    ${way.slice(-LAST).join(' > ')}`);
    };
    const turn = (name: string, fields: Record<string, string>) => {
      way.push(`[${name} ${Object.values(fields)}]`);
      const query = new URLSearchParams({ login: role, ...fields });
      const { error } = control(name, { world, query, body: {} }) as { error?: string };
      if (error) report(error);
    };
    for (let panel = 0; panel < PANELS; panel++) {
      game.late(one(LATE));
      const dice = chance();
      if (dice < 0.05) turn('level', { level: `${game.me().level + 1 + Math.floor(chance() * 5)}` });
      else if (dice < 0.08) {
        way.push('[midnight]');
        game.nextDay();
      } else if (dice < 0.12) {
        // Fewer than before would count as spent
        const num = game.me().diamond + Math.floor(chance() * 5000);
        turn('money', { id: '10002', num: `${num}` });
      }
      if (chance() < 0.5) {
        const { name, show } = one(plainPanels);
        way.push(`[${name}]`);
        try {
          show();
        } catch (error) {
          report(String((error as Error).stack));
        }
        director.run(0.5);
      }
      for (let tap = 0; tap < TAPS; tap++) {
        const button = one(buttonsIn(director.canvas));
        if (!button) break;
        const { node, x, y } = button;
        const before = { texts: texts(), diamond: game.me().diamond };
        way.push(`${panelOf(node).replace(/.*\//, '')}:${told(node)}`);
        complaints.length = 0;
        touch.begin(1, x, y);
        touch.end(1);
        const paid = before.diamond - game.me().diamond;
        if (paid > 0 && !before.texts.includes(`${paid}`))
          report(`${paid} diamonds were taken that nobody read`);
        director.run(one([0.05, 0.2, 0.5, 1, 3]));
        for (const complaint of complaints.splice(0)) report(complaint);
      }
    }
    game.late(0);
    director.run(4);
    gameContext.fight?.onFightOverHandler?.();
    game.city.panels.leaveAll();
    director.run(2);
    game.city.panels.leaveAll();
    // Where a sign-in leads, too
    game.city.refreshCountry(false);
    director.run(1);
    const [played, lit] = [known(), lights()];
    game = await enterCity();
    const [fresh, litNow] = [known(), lights()];
    for (const [path, value] of fresh) {
      // Some is only known once its panel was open
      const isKnown = played.has(path) && !isSame(value, blank!.get(path));
      if (isKnown && !isSame(played.get(path), value))
        report(`${path} was ${played.get(path)}, is ${value}`, plain(path));
    }
    for (const path of lit) if (!litNow.includes(path)) report(`light stayed on: ${path}`);
    for (const path of litNow) if (!lit.includes(path)) report(`light stayed off: ${path}`);
  }
});
