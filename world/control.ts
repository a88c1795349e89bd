import { infoOf } from '~/data/itemKinds';
import cmdConfig, { type CommandName } from '~/net/cmdConfig';
import { openEvents } from './events';
import type { Line } from './line';
import { playerOf } from './login';
import type { Player } from './player';
import { HOME } from './servers';
import { PRESTIGE } from './tables/kit';
import { currencies, giveOne } from './things';
import type { World } from './world';

/** Switches for development: `/control/<name>?login=max&zone=121&…`. */

export interface Wish {
  world: World;
  query: URLSearchParams;
  /** What was posted along. */
  body: object;
}

interface Switch {
  /** What it does, and its fields with an example. */
  says: string;
  fields: Record<string, string>;
  turn: (wish: Wish) => unknown;
}

const number = (query: URLSearchParams, name: string, other = 0): number => {
  const value = Number(query.get(name) ?? other);
  if (!Number.isFinite(value)) throw new Error(`${name} is no number`);
  return value;
};

const player = ({ world, query }: Wish): Player =>
  playerOf(world, query.get('login') || 'max', number(query, 'zone', HOME));
const lineOf = (wish: Wish): Line => {
  const line = wish.world.lines.get(player(wish).userId);
  if (!line) throw new Error('the player is not signed in');
  return line;
};

export const switches: Record<string, Switch> = {
  level: {
    says: 'Sets the level of the role, its officer title and VIP level.',
    fields: { level: '60', title: '', vip: '' },
    turn: wish =>
      wish.world.edit(player(wish).userId, me => {
        me.level = number(wish.query, 'level') || me.level;
        if (wish.query.get('title')) me.title = number(wish.query, 'title');
        if (wish.query.get('vip')) me.vipLv = number(wish.query, 'vip');
        me.exp = 0;
      }),
  },
  money: {
    says: 'Sets a currency (10001 coins, 10002 diamonds …), or gives so many of any other thing.',
    fields: { id: '10002', num: '5000' },
    turn: wish =>
      wish.world.edit(player(wish).userId, me => {
        const id = number(wish.query, 'id');
        const num = number(wish.query, 'num');
        const currency = currencies[id as keyof typeof currencies];
        if (currency) me[currency] = num;
        else if (infoOf(id) && num > 0) giveOne(me, id, num);
        else throw new Error(`there is no thing ${id}`);
        // Prestige that rises is not told otherwise
        if (id === PRESTIGE)
          wish.world.lines.get(me.userId)?.push('syncItemInfo', { propList: [{ itemId: id, num }] });
      }),
  },
  clock: {
    says: 'Moves the clock of the world by hours, or sets it right with 0.',
    fields: { hours: '1' },
    turn: ({ world, query }) => {
      const hours = number(query, 'hours');
      world.state.ahead = hours ? world.state.ahead + hours * 3_600_000 : 0;
      world.save();
      return new Date(world.now()).toString();
    },
  },
  day: {
    says: 'Says which day after the opening of the servers it is.',
    fields: { day: '8' },
    turn: ({ world, query }) => world.setDay(number(query, 'day', 1)),
  },
  event: {
    says: 'Opens an event for some days, for everybody; 0 days close it at the next login.',
    fields: { type: '51', days: '3', param: '0' },
    turn: ({ world, query }) => {
      const type = number(query, 'type');
      const days = number(query, 'days', 3);
      const now = world.seconds();
      const event = { type, beginTime: now, endTime: now + 86_400 * days, param: number(query, 'param') };
      world.state.events = [...world.state.events.filter(one => one.type !== type), event];
      world.save();
      if (days) for (const line of world.lines.values()) line.push('updateActiviytConfigInfo', event);
      return openEvents(world);
    },
  },
  phase: {
    says: 'Holds a timed mode in a phase; an empty phase lets it run by the clock again.',
    fields: { mode: 'worldBoss', phase: 'fight' },
    turn: ({ world, query }) => {
      const mode = query.get('mode') ?? '';
      const phase = query.get('phase');
      const others = Object.entries(world.state.phases).filter(([name]) => name !== mode);
      world.state.phases = Object.fromEntries(phase ? [...others, [mode, phase]] : others);
      world.save();
      return world.state.phases;
    },
  },
  push: {
    says: 'Sends any message unasked, with a body in JSON.',
    fields: { name: 'syncPlayerInfo', body: '{"level":60,"power":12345,"vipLv":3}' },
    turn: wish => {
      const name = wish.query.get('name') as CommandName;
      if (typeof cmdConfig[name] !== 'number') throw new Error(`there is no message ${name}`);
      lineOf(wish).push(name, { ...JSON.parse(wish.query.get('body') || '{}'), ...wish.body });
    },
  },
  line: {
    says: 'Cuts, delays (ms) or silences the connection: "all" or some commands. It lasts until the next connection.',
    fields: { cut: '', delay: '0', silent: '' },
    turn: wish => {
      const line = lineOf(wish);
      line.delay = number(wish.query, 'delay');
      line.silent = (wish.query.get('silent') ?? '').split(',').filter(Boolean);
      if (wish.query.get('cut')) line.cut();
    },
  },
  reset: {
    says: 'Forgets the roles of an account; the next login makes them anew.',
    fields: {},
    turn: ({ world, query }) => {
      const login = query.get('login') || 'max';
      for (const { userId, own } of world.players()) {
        if (own.login !== login) continue;
        world.lines.get(userId)?.cut();
        delete world.state.players[userId];
      }
      world.save();
    },
  },
};

export function control(name: string, wish: Wish): object {
  if (!Object.hasOwn(switches, name)) return { error: `there is no switch ${name}` };
  try {
    return { done: name, result: switches[name].turn(wish) };
  } catch (error) {
    return { error: error instanceof Error ? error.message : String(error) };
  }
}

const field = ([name, example]: [string, string]) =>
  `<label>${name} <input name="${name}" value="${example.replaceAll('"', '&quot;')}"></label>`;

/** The same switches to click. */
export const page = (): string => `<!doctype html>
<meta charset="utf-8">
<title>World</title>
<style>
  body { font: 15px system-ui; max-width: 760px; margin: 24px auto; padding: 0 12px; }
  form { border-top: 1px solid #ccc; padding: 10px 0; }
  p { margin: 0 0 6px; } input { width: 9em; } [name=body] { width: 26em; }
  output { position: sticky; bottom: 0; display: block; max-height: 30vh; overflow: auto; background: #eee; }
  output { padding: 8px; white-space: pre-wrap; }
</style>
<label>login <input id="login" value="max" list="logins"></label>
<label>zone <input id="zone" value="${HOME}"></label>
<datalist id="logins"><option>guide<option>new<option>mid<option>max</datalist>
${Object.entries(switches)
  .map(
    ([name, { says, fields }]) =>
      `<form data-name="${name}"><p>${says}</p>${Object.entries(fields).map(field).join(' ')} <button>${name}</button></form>`,
  )
  .join('\n')}
<output></output>
<script>
  document.onsubmit = async event => {
    event.preventDefault();
    const query = new URLSearchParams(new FormData(event.target));
    query.set('login', login.value);
    query.set('zone', zone.value);
    const answer = await fetch('/control/' + event.target.dataset.name + '?' + query, { method: 'POST' });
    document.querySelector('output').textContent = JSON.stringify(await answer.json(), null, 1);
  };
</script>
`;
