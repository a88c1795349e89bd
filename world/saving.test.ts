/*
 * Checks what the world's file holds when writing fails, a second world is started, the process
 * ends suddenly or the save can't be read. Each test has a temporary folder of its own, removed
 * afterwards, and silenced spies on the console. Most tests start a world, change something and
 * then read the file itself or build a new World from it, which shows what a restart would find.
 */
import { mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import modelData from '~/data/modelData';
import { control } from './control';
import { startWorld } from './main';
import { sendLetter } from './shared/letters';
import { visit } from './testing';
import { World } from './world';

let folder: string;
let file: string;
const said = { error: vi.spyOn(console, 'error'), warn: vi.spyOn(console, 'warn') };
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'world-'));
  // The folder `kept` doesn't exist yet, so saving has to create it.
  file = join(folder, 'kept', 'state.json');
  for (const spy of Object.values(said)) spy.mockReset().mockImplementation(() => {});
});
afterEach(() => rmSync(folder, { recursive: true }));

it('plays on while the file cannot be written, says so once, and saves later', () => {
  vi.useFakeTimers();
  const world = new World(file);
  // A plain file where the folder should be makes each write fail until it is removed.
  writeFileSync(dirname(file), 'in the way');
  world.accountOf('somebody');
  // The fake clock lets a minute of saving pass at once. However many attempts that is, one error
  // may be logged.
  vi.advanceTimersByTime(60_000);
  expect(said.error).toHaveBeenCalledTimes(1);
  rmSync(dirname(file));
  vi.advanceTimersByTime(60_000);
  vi.useRealTimers();
  expect(readFileSync(file, 'utf8')).toContain('somebody');
});

it('touches no running game: one world a file, and a port of its own', async () => {
  const address = 'http://127.0.0.1:8100/';
  const game = await startWorld({ port: 0, file, address: () => address });
  game.world.accountOf('somebody');
  game.world.flush();
  const saved = readFileSync(file, 'utf8');
  // Even a reset is turned down while another world holds the file, and the message names where
  // that one runs.
  await expect(startWorld({ port: 0, file, reset: true })).rejects.toThrow(`runs already: ${address}`);
  const other = join(folder, 'state.json');
  writeFileSync(other, saved);
  // Here the file is free and only the port is taken. The start has to fail before the reset
  // touches the save.
  await expect(startWorld({ port: game.port, file: other, reset: true })).rejects.toThrow('EADDRINUSE');
  expect([file, other].map(path => readFileSync(path, 'utf8'))).toEqual([saved, saved]);
  await game.close();

  const next = await startWorld({ port: 0, file: other });
  expect(next.world.state.accounts).toHaveLength(1);
  await next.close();
});

it('a world that is killed has kept every order and payment that it has answered', async () => {
  const { world, close } = await startWorld({ port: 0, file });
  const { ask, me } = visit(world, 'mid');
  world.flush();
  const { id, price } = modelData.getChargesByType(1)[0]!;
  const { userId, own } = me();
  expect(ask('recharge', { id }).result).toBe(1);
  const { orderId } = ask('rechargeOrder', { id }).body;
  const paid = (order: string) => {
    // Reads the file as a restarted process would. The running world isn't flushed after the
    // recharge and the order, so they must have been written as they were answered.
    const left = new World(file);
    return control('paid', { world: left, query: new URLSearchParams({ order }), body: {} });
  };
  // An order is paid once, and a second try finds nothing ordered. A player's id joined with that
  // of the charge is paid without an order.
  expect([paid(orderId), paid(`${userId}|${id}`), paid(orderId)]).toEqual([
    expect.objectContaining({ done: 'paid' }),
    expect.objectContaining({ done: 'paid' }),
    { error: 'nothing is ordered' },
  ]);
  const kept = new World(file).state.players[userId]!;
  // One recharge and two paid orders make three times the price, and the repeated order adds
  // nothing.
  expect(kept.own.recharge.totalRecharge).toBe(own.recharge.totalRecharge + 3 * price);
  expect(kept.diamond).toBeGreaterThan(me().diamond);
  await close();
});

it('what is only tried stands in no file', async () => {
  const { world, close } = await startWorld({ port: 0, file });
  const [{ userId }, other] = [visit(world, 'max').me(), visit(world, 'mid').me()];
  world.flush();
  const saved = readFileSync(file, 'utf8');
  const letter = { title: 'tried', text: '' };
  // The letter goes to another player, so the trial mustn't leak through his record either.
  world.edit(userId, me => world.tryOut(me, (_, draft) => sendLetter(draft, other.userId, letter)));
  expect(readFileSync(file, 'utf8') === saved).toBe(true);
  await close();
});

it('keeps how long somebody was there today, however suddenly it ends', async () => {
  const { world, finish, close } = await startWorld({ port: 0, file });
  // Moves the world's clock to ten in the morning, so the minute added below can't cross midnight.
  world.state.ahead = new Date().setHours(10, 0, 0, 0) - Date.now();
  const { me } = visit(world, 'mid');
  world.state.ahead += 60_000;
  // The file is read before `close`, so the time has to be saved by `finish` alone.
  finish();
  const { todayOnlineTime } = JSON.parse(readFileSync(file, 'utf8')).players[me().userId];
  expect(todayOnlineTime).toBeGreaterThanOrEqual(60);
  await close();
});

it('a restart finds everybody where he stood', async () => {
  const cells = (world: World) =>
    world.players().map(({ userId, stanceList }) => [userId, ...stanceList.map(slot => slot.formation)]);
  const first = await startWorld({ port: 0, file });
  await first.close();
  const next = await startWorld({ port: 0, file });
  expect(cells(next.world)).toEqual(cells(first.world));
  await next.close();
});

it('writes each player as he is now, whenever he changed', async () => {
  const { world, close } = await startWorld({ port: 0, file });
  const people = world.players().slice(-2);
  // The first player comes up again after the second, so a copy kept from his first change would
  // show as out of date.
  for (const { userId } of [...people, people[0]!]) {
    world.edit(userId, me => {
      me.diamond++;
    });
    world.flush();
    // The state takes the same way through JSON, which drops undefined fields just as the file
    // does.
    expect(JSON.parse(readFileSync(file, 'utf8'))).toEqual(JSON.parse(JSON.stringify(world.state)));
  }
  await close();
});

it.each(['', '{"players":', '{"players":{"7":{}}}', 'null'])('keeps an unreadable save aside: %s', text => {
  file = join(folder, 'state.json');
  writeFileSync(file, text);
  expect(new World(file).players()).toEqual([]);
  const [aside, ...others] = readdirSync(folder);
  // Exactly one file is left and it isn't `state.json`: the save was moved, not copied, and no new
  // one is written yet.
  expect([aside === 'state.json', ...others]).toEqual([false]);
  expect(readFileSync(join(folder, aside!), 'utf8')).toBe(text);
  expect(said.warn.mock.lastCall![0]).toContain(aside);
});
