// npm run bench -- play [role …]: somebody who taps on whatever is there, and what is wrong afterwards.
import { parseArgs } from 'node:util';
import { onTestFinished, test, vi } from 'vitest';
import type FightScene from '~/battle/FightScene';
import NewFightResult from '~/battle/NewFightResult';
import { getModule } from '~/boot/packages';
import type MainCityNew from '~/city/MainCityNew';
import { DailyCall } from '~/data/kit/dailyCall';
import { midnight } from '~/data/kit/days';
import modelData from '~/data/modelData';
import { askAll } from '~/data/server/information';
import activeData from '~/data/stores/activeData';
import instanceData from '~/data/stores/InstanceData';
import timeUtil from '~/data/timeUtil';
import { Component, director, HandClock, Node, touch, useClock } from '~/engine';
import { seeded, useRandom } from '~/engine/random';
import modules from '~/modules.generated.ts?raw';
import netEngine from '~/net/netEngine';
import serviceProxy from '~/net/serviceProxy';
import { buttonsIn, enter, enterCity, lights, plainPanels, textsIn } from '~/testing';
import gameContext from '~/ui/gameContext';
import { isWithin } from '~/ui/kit/Shade';
import { populate } from '../world/accounts/others';
import { control } from '../world/control';
import { spentIn, todayOf } from '../world/events/ledger';
import { turnsOf } from '../world/shared/runs';
import { morning } from '../world/testing';
import * as turns from '../world/turns';

const { values, positionals } = parseArgs({
  args: JSON.parse(process.env.PLAY ?? '[]'),
  allowPositionals: true,
  options: { seed: { type: 'string', default: '1' }, minutes: { type: 'string', default: '5' } },
});
const roles = positionals.length ? positionals : ['new', 'mid', 'max'];

/** Panels that are opened between two sign-ins, and taps in each. */
const PANELS = 8;
const TAPS = 12;
/** Taps that are told with what was found at once. */
const LAST = 12;
/** The most offers that wait for somebody who has nothing open. */
const OFFERS = 9;
const LATE = [0, 0.2, 0.8, 2];
/** Milliseconds until what a new day brings is told over the slowest line. */
const NEWS = 5000;
/** Seconds from the last look at the city until the next sign-in has led there. */
const SIGN_IN = 7;

/** The jump over the next stages follows only on a win that told where it leads. */
const panels = plainPanels.filter(({ name }) => name !== 'showJumpSureUI');

/** Tables, and what knows nothing of the player. */
const OTHERS = /^(modelData|.*(Loader|Engine|Proxy|Helper|Util|Player))$/;
const stores = [...modules.matchAll(/^ {2}(\w+): /gm)]
  .map(([, name]) => name!)
  .filter(name => !OTHERS.test(name));

/**
 * Other people; what comes by itself meanwhile; what is worked out when somebody looks; lights that burn until then.
 */
const UNTOLD = new RegExp(
  [
    'chatData|friendData|rankList|candidateVo|enemyList|mineData|forhelpdata|arenaRank|havePlayerSos|slaveHaveSos',
    'lottery.(logList|pool)|MergeServerActivityData.told.itemList|coalitionList|flowScore|BetOnNum|my\\w*Rank|allInfo.score',
    'peakStatus',
    'LimitActivities|timeLimitTask|broadcastManager|roleVo\\.(exp|money|generalExp) ',
    'empowermentList|statusList|changes |vipInfo|saveVip|isshowjiban|mysteriousCount|levyNum|lookForTimes|last[A-Z]\\w*Time',
    'fightBeastData.pets|#501\\d.(curValue|status)|InstanceData.prop|instanceGold|downTime|curHp|atkAddDamage|likeNum',
    'red_shop|zeroGift_btn|onlineGifts_btn|red_friend|red_Emain|jumpCopy_btn',
  ].join('|'),
);

type Known = Map<string, unknown>;

/** Lists may stand in another order. */
const listed = (list: unknown[]): [string, unknown][] =>
  (typeof list[0] === 'number' ? list.toSorted() : list).map((held, i) => {
    const { id, userId, taskId } = (held ?? {}) as Record<string, number>;
    return [id || userId || taskId ? `#${id || userId || taskId}` : `${i}`, held];
  });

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
      value instanceof Map ? [...value] : Array.isArray(value) ? listed(value) : Object.entries(value);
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

const told = (node: Node): string => textsIn(node).slice(0, 20) || node.name;
const panelOf = (node: Node): string => node.resName ?? (node.parent ? panelOf(node.parent) : 'city');
const label = (node: Node): string => `${panelOf(node).replace(/.*\//, '')}:${told(node)}`;

/** Back to the city, past the offers that open by themselves there, one after the other. */
function leave({ panels }: MainCityNew): void {
  for (let left = OFFERS; left; left--) {
    panels.leaveAll();
    // Longer than the pause between two of them
    director.run(1.5);
    if (!panels.open.length) return;
  }
}

const stopwatch = performance.now.bind(performance);

/** Until the test has ended. A spy would keep each of millions of calls. */
function replace<T extends object, K extends keyof T>(owner: T, name: K, by: T[K]): void {
  const own = owner[name];
  owner[name] = by;
  onTestFinished(() => {
    owner[name] = own;
  });
}

test.each(roles)('%s', async role => {
  const end = stopwatch() + 60_000 * Number(values.minutes);
  const seed = Number(values.seed);
  const chance = seeded(seed);
  // The game's and the world's luck is their own, so that one more question doesn't lead the player elsewhere
  const luck = seeded(-seed);
  replace(Math, 'random', luck);
  useRandom(luck);
  // Game and world live by the game's steps: whatever the machine does, the same seed plays the same
  let clock = new HandClock(new Date().setHours(10, 0, 0, 0));
  for (const one of [Date, performance]) replace(one, 'now', () => clock.now());
  const tick = (seconds: number) => clock.advance(1000 * seconds);

  const one = <T>(of: readonly T[]): T => of[Math.floor(chance() * of.length)]!;
  /** How often each was taken: in all, and in each panel since that has opened. */
  const taken = new Map<string, number>();
  const stays = new WeakMap<Node, typeof taken>();
  let lately: typeof taken = new Map();
  /** One of those that were taken least. */
  const rarest = <T>(of: readonly T[], name: (one: T) => string): T | undefined => {
    const times = of.map(each => (taken.get(name(each)) ?? 0) + 1e6 * (lately.get(name(each)) ?? 0));
    const found = one(of.filter((_, i) => times[i] === Math.min(...times)));
    for (const counts of [taken, lately])
      if (found) counts.set(name(found), 1 + (counts.get(name(found)) ?? 0));
    return found;
  };
  const world = morning();
  world.state.ahead = -4 * 3_600_000;
  const complaints: string[] = [];
  /** What the stores hold before anybody has signed in. */
  let blank: Known;
  const play = async (prepare?: typeof populate) => {
    // What the last sign-in still waits for ends with it
    clock = new HandClock(clock.now());
    useClock(clock);
    const game = await enter(
      role,
      world => {
        prepare?.(world);
        blank = known();
      },
      world,
    );
    director.events.off('step', tick);
    director.events.on('step', tick);
    const city = enterCity();
    leave(city);
    /** The city's lights, also of buttons that are folded away. */
    const lit = () => {
      city.controlAllActive?.fold();
      city.controlAllActive?.unfold();
      return lights();
    };
    return { ...game, city, lit };
  };
  vi.spyOn(console, 'error').mockImplementation((...what) => {
    const complaint = what.map(part => (part as Error)?.stack ?? part).join(' ');
    // Fields to write in need a page, and so does loading it anew
    if (!/document is not defined|'reload'/.test(complaint)) complaints.push(complaint);
  });

  const { me } = await play(populate);
  // The opening story would keep a new player from everything else
  world.edit(me().userId, player => {
    Object.assign(player, { userName: player.userName || '阿云', new: false, firstBattle: 0 });
  });
  /** What changes by itself until ten in the morning, and what was told already. */
  const reported = new Set<string>();
  let game = await play();
  for (let last = known(), hours = 3; hours >= 0; hours--, last = known()) {
    world.state.ahead = -3_600_000 * hours;
    game = await play();
    for (const [path, value] of known()) if (!isSame(last.get(path), value)) reported.add(plain(path));
  }

  /** What was taken today: a prize may have come with it. */
  const spent = () => spentIn(game.me(), todayOf(game.me()));
  /** What the road and the clock change by themselves. */
  const stage = (now: number) => {
    const me = game.me();
    return [me.level, midnight(now), ...Object.values(turns).map(of => turnsOf(me, of(), now).count)].join();
  };
  let newDay = 0;
  let round = 0;
  let taps = 0;
  let findings = 0;
  while (stopwatch() < end) {
    round++;
    const way: string[] = [];
    const found: string[] = [];
    const report = (what: string, kind = plain(what)) => {
      if (reported.has(kind) || UNTOLD.test(what)) return;
      reported.add(kind);
      found.push(what);
    };
    /** Prints what was found, and the taps that led there. */
    const tell = (led = way.slice(-LAST)) => {
      for (const complaint of complaints.splice(0)) report(complaint);
      findings += found.length;
      if (found.length)
        console.log(
          `${[`${role}, round ${round}:`, ...found.splice(0)].join('\n  ')}\n    ${led.join(' > ')}`,
        );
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
        newDay = clock.now();
      } else if (dice < 0.12) {
        // Fewer than before would count as spent
        const num = game.me().diamond + Math.floor(chance() * 5000);
        turn('money', { id: '10002', num: `${num}` });
      }
      if (chance() < 0.5) {
        const { name, show } = rarest(panels, ({ name }) => name)!;
        way.push(`[${name}]`);
        try {
          show();
        } catch (error) {
          report(String((error as Error).stack));
        }
        director.run(0.5);
      }
      tell();
      for (let tap = 0; tap < TAPS; tap++) {
        const { open } = game.city.panels;
        // A tip has none
        const place = open.find(panel => buttonsIn(panel).length) ?? director.canvas;
        lately = stays.get(place) ?? new Map();
        stays.set(place, lately);
        const button = rarest(buttonsIn(place), ({ node }) => plain(label(node)));
        if (!button) {
          // A battle that still begins
          director.run(1);
          continue;
        }
        const { node, x, y } = button;
        const panel = open.find(each => isWithin(node, each)) ?? director.canvas;
        const [shown, before] = [textsIn(panel).replaceAll(',', ''), spent()];
        way.push(label(node));
        touch.begin(1, x, y);
        touch.end(1);
        taps++;
        const paid = spent() - before;
        // The world gives a new day's free draw before the game knows of it
        if (paid > 0 && clock.now() > newDay + NEWS && !new RegExp(`(?<!\\d)${paid}(?!\\d)`).test(shown))
          report(`${paid} diamonds were taken that nobody read`);
        director.run(one([0.05, 0.2, 0.5, 1, 3]));
        tell();
      }
    }
    game.late(0);
    director.run(4);
    const battle = gameContext.fight as FightScene | undefined;
    battle?.showFightResult();
    director.run(1);
    director.canvas.getComponentInChildren(NewFightResult)?.onClose();
    leave(game.city);
    // Where a sign-in leads, too, and what opens there
    game.city.refreshCountry(false);
    leave(game.city);
    // The next sign-in takes so long, and some lights come by the clock
    timeUtil.initServerTime(timeUtil.getCurTime() + SIGN_IN);
    // What calls with the first sign-in of a day, until somebody looks, doesn't with the next
    for (const name of stores)
      for (const call of Object.values(getModule<object>(name) ?? {}))
        if (call instanceof DailyCall) call.see();
    activeData.refreshEveryDayChargeRed();
    activeData.refresh_23();
    // As each minute does
    game.city.dots.refreshPassing();
    const lit = game.lit();
    // What others do is asked for anew by the panels that show it, and the next heartbeat brings the road's income
    await new Promise<void>(askAll);
    game.city.askModes();
    instanceData.claimOpenBox();
    serviceProxy.heartbeat();
    director.run(0.1);
    const played = known();
    const [since, seen] = [stage(world.seconds()), timeUtil.getCurTime()];
    // Nothing more happens there
    netEngine.close();
    game = await play();
    // The road brought a level meanwhile, midnight came or a turn came back: much is another
    if (stage(Math.max(seen, world.seconds())) !== since) continue;
    const [fresh, litNow] = [known(), game.lit()];
    for (const [path, value] of fresh) {
      // Some is only known once its panel was open
      const isKnown = played.has(path) && !isSame(value, blank!.get(path));
      if (isKnown && !isSame(played.get(path), value))
        report(`${path} was ${played.get(path)}, is ${value}`, plain(path));
    }
    for (const path of lit) if (!litNow.includes(path)) report(`light stayed on: ${path}`);
    for (const path of litNow) if (!lit.includes(path)) report(`light stayed off: ${path}`);
    // It may have been any of them
    tell(way);
  }
  console.log(`${role}: ${taps} taps in ${round} rounds, ${findings || 'nothing'} found`);
});
