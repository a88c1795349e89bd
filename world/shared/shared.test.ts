/*
 * Checks the modules of this folder from outside: requests go in through the test desk and
 * visiting players, control commands move the clock or force a phase, and the answers, pushed
 * messages and world state are compared. Letters, friendships and chat run against whole players,
 * while turns, moments and ladders are called directly with small numbers. Steps inside a test
 * build on one another, since the clock, the letters and the ladder keep what earlier lines did to
 * them.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import modelData from '~/data/modelData';
import { populate } from '../accounts/others';
import { worldBoss } from '../commands/worldBoss';
import { control } from '../control';
import { setEvent } from '../events/schedule';
import { groupPrices } from '../tables/ActivityElevens';
import { desk, visit } from '../testing';
import type { World } from '../world';
import { askToBeFriends, befriend, part } from './friends';
import { ladderOf, overtake, placeOn } from './ladders';
import { sendLetter } from './letters';
import { announce, channels, circles, say } from './messages';
import { moments } from './moments';
import { catchUp, type Mode, phaseOf, setPhase, sharedIn, startingAt } from './phases';
import { countRun, runsToday, spendTurns, turnsOf } from './runs';

const d = desk();
/**
 * Calls a control command as if it came with a query string, so numbers have to be passed as
 * strings. The cast leaves `result` untyped and lets a test look at `error` when a command is
 * turned down.
 */
const turn = (world: World, name: string, query: Record<string, string>) =>
  control(name, { world, query: new URLSearchParams(query), body: {} }) as {
    result: unknown;
    error?: string;
  };

describe('letters', () => {
  it('reach who is there and who is away, and pay their things once', () => {
    const reader = visit(d.world, 'max');
    const { coins } = reader.me();
    // Reads the player out of the world's state at each call, so the count is current and no
    // request of his own is needed to see the letter.
    const away = () => d.world.state.players[d.me.userId].own.letters.length;
    const before = away();
    // Emptied so that the next expectation sees just what the letter itself pushes.
    reader.received.length = 0;
    sendLetter(d.world, [reader.me().userId, d.me.userId], {
      mail: 2,
      values: [7],
      rewards: '10001_5,2_20016_3',
    });
    expect(reader.received.map(({ name }) => name)).toEqual(['getGameMessage']);
    const { messageList } = reader.ask('getGameMessage', {}).body;
    expect(messageList).toHaveLength(2);
    const letter = { id: messageList[1].id, title: '竞技场奖励##2', content: '7', status: 0 };
    expect(messageList[1]).toMatchObject(letter);
    expect(away()).toBe(before + 1);

    // A letter cannot be deleted while its things are still in it: -1 now, and 1 further down once
    // they have been taken.
    expect(reader.ask('deleteGameMessage', { ids: [letter.id] }).result).toBe(-1);
    const { itemVoList } = reader.ask('getGameRessageReward', { messageId: letter.id }).body;
    expect(itemVoList).toMatchObject([
      { itemId: 10001, num: 5 },
      { itemId: 20016, num: 3 },
    ]);
    // Item 10001 ends up in the coins, so the 5 from `10001_5` show there and the refused second
    // request below adds nothing.
    expect(reader.me().coins).toBe(coins + 5);
    expect(reader.ask('getGameRessageReward', { messageId: letter.id }).result).toBe(-3);
    // The id -1 takes whatever is left in the other letters at once. Asked again there is nothing
    // to take, which answers -3 just as a single emptied letter does.
    expect(reader.ask('getGameRessageReward', { messageId: -1 }).result).toBe(1);
    expect(reader.ask('getGameRessageReward', { messageId: -1 }).result).toBe(-3);
    expect(reader.ask('deleteGameMessage', { ids: [letter.id] }).result).toBe(1);
    turn(d.world, 'clock', { hours: String(8 * 24) });
    const ids = reader.ask('getGameMessage', {}).body.messageList.map(({ id }) => id);
    expect(ids).not.toContain(messageList[0]!.id);
  });

  it('wait longer than a week with what was paid for, until it is taken', () => {
    const { world } = d;
    setEvent(world, 82, { days: 3 });
    const [away, other] = ['late', 'max'].map(login => visit(world, login));
    for (const { id } of modelData.getChargesByType(82)) away.ask('recharge', { id });
    away.leave();
    const left = () => away.me().own.letters.filter(({ title }) => /##(68|69)$/.test(title)).length;
    // Somebody else's heart beat follows each change of the clock, so the letters have to arrive
    // without any request from `late`.
    const days = (count: number) => {
      turn(world, 'clock', { hours: String(24 * count) });
      other.ask('heart_beat', {});
    };
    // The event runs for 3 days, so after 4 it is over and what was bought but not taken has
    // become letters.
    days(4);
    expect(left()).toBe(groupPrices.length);
    days(10);
    const back = visit(world, 'late');
    expect(left()).toBe(groupPrices.length);
    back.ask('getGameRessageReward', { messageId: -1 });
    // Once emptied, the letters no longer outlast the week and are gone after the next day's heart
    // beat.
    days(1);
    back.ask('heart_beat', {});
    expect(left()).toBe(0);
  });
});

describe('friends and messages', () => {
  it('tells both of a friendship, and forgets roles that are gone', () => {
    const [one, other] = ['max', 'guide'].map(login => visit(d.world, login));
    const [id, otherId] = [one.me().userId, other.me().userId];
    askToBeFriends(d.world, otherId, id);
    expect(one.received.at(-1)).toMatchObject({
      name: 'syncFriendInfo',
      body: { syncFriendVoList: [{ type: 3 }] },
    });
    // Accepting sends two changes in one message: the new friend is added, and his request, shown
    // as type 3 before, is deleted.
    befriend(d.world, id, otherId);
    expect(one.received.at(-1)!.body).toMatchObject({
      syncFriendVoList: [
        { type: 1, friendVo: { userId: otherId, give: true } },
        { type: 4, deleteId: otherId },
      ],
    });
    expect(other.ask('getFriendInfo', {}).body.friendList).toMatchObject([{ userId: id, logoutTime: 0 }]);
    part(d.world, otherId, id);
    expect(other.ask('getFriendInfo', {}).body.friendList).toEqual([]);

    // Friends again, and with a message said, so that the reset has both a friendship and a chat
    // line to clear away.
    befriend(d.world, id, otherId);
    say(d.world, circles.everybody, { channel: channels.servers, userId: id, msg: 'hello' });
    turn(d.world, 'reset', { login: 'max' });
    expect(other.ask('getFriendInfo', {}).body.friendList).toEqual([]);
    expect(other.ask('getChatMessage', {}).body.msgList).toEqual([]);
  });

  it('lets a circle hear a message, but nobody who has blocked its writer', () => {
    const [one, other] = ['max', 'guide'].map(login => visit(d.world, login));
    const [id, otherId] = [one.me().userId, other.me().userId];
    const heard = (who: typeof one) => who.ask('getChatMessage', {}).body.msgList.map(({ msg }) => msg);
    say(d.world, circles.pair(id, otherId), { channel: channels.private, userId: id, msg: 'a' });
    // The writer gets no push for his own line; his last message is still the login. He finds it
    // only when he asks for the chat.
    expect(one.received.at(-1)?.name).toBe('login');
    expect(other.received.at(-1)).toMatchObject({
      name: 'updateChatInfo',
      body: { msgList: [{ name: '走遍天下' }] },
    });
    // `b` goes to the circle of server 3 and turns up in neither list, while the announcement to
    // the server of `one` reaches both.
    say(d.world, circles.server(3), { channel: channels.world, userId: id, msg: 'b' });
    announce(d.world, 10004, ['6|x', '2|3'], circles.server(one.me().own.zone));
    expect([heard(one), heard(other)]).toEqual([
      ['a', '6|x&2|3'],
      ['a', '6|x&2|3'],
    ]);
    d.world.edit(otherId, me => {
      me.own.blocked.push(id);
    });
    // Blocking works when messages are read: `a` was said before the block and still disappears,
    // while the announcement stays.
    expect(heard(other)).toEqual(['6|x&2|3']);
  });
});

describe('modes that begin by the clock', () => {
  const boss = worldBoss;
  const at = (time: string) => new Date(`2026-03-04T${time}`).getTime();
  beforeEach(() => {
    // Only `Date` is faked, so real timers and promises keep running.
    vi.useFakeTimers({ now: at('12:30:00'), toFake: ['Date'] });
  });
  afterEach(() => {
    vi.useRealTimers();
  });

  // A phase includes its first second and excludes its last: 12:45:00 is already `awards`. `begun`
  // belongs to the round, not the phase, so it stays 12:30:00 during the awards and the rest,
  // whereas `until` is the end of the current phase.
  it.each([
    ['12:29:59', 'rest', '20:00:00', '12:30:00'],
    ['12:30:00', 'fight', '12:30:00', '12:45:00'],
    ['12:45:00', 'awards', '12:30:00', '14:45:00'],
    ['19:59:59', 'rest', '12:30:00', '20:00:00'],
  ])('at %s: %s', (time, name, begun, until) => {
    vi.setSystemTime(at(time));
    const phase = phaseOf(d.world, boss);
    expect(phase.name).toBe(name);
    const clock = (seconds: number) => new Date(seconds * 1000).toTimeString().slice(0, 8);
    expect([phase.begun, phase.until].map(clock)).toEqual([begun, until]);
  });

  it('is put into a phase, goes on from there, and runs by the clock again', () => {
    vi.setSystemTime(at('16:00:00'));
    populate(d.world);
    const visitor = visit(d.world, 'max');
    const life = () => visitor.ask('getWorldBossInfo', {}).body;
    expect(turn(d.world, 'phase', { mode: 'worldBoss', phase: 'fight' }).result).toMatchObject({
      name: 'fight',
    });
    expect(life()).toMatchObject({ activityTime: at('16:00:00') / 1000, curHP: life().maxHP });
    vi.setSystemTime(at('16:05:00'));
    const { curHP, maxHP } = life();
    expect(curHP).toBeLessThan(maxHP);
    // Asking twice at the same moment must not let the others strike twice.
    expect(life().curHP).toBe(curHP);
    expect(curHP).toBeGreaterThan(0);
    const { round } = phaseOf(d.world, boss);
    // A length in seconds counts from now, 16:05:00. Moving on to the awards, or setting them
    // again, keeps the round; only going back to `fight` starts a new one.
    expect(setPhase(d.world, boss, 'awards', 60)).toMatchObject({ round, until: at('16:06:00') / 1000 });
    expect(setPhase(d.world, boss, 'awards', 30)).toMatchObject({ round, until: at('16:05:30') / 1000 });
    expect(setPhase(d.world, boss, 'fight').round).toBeGreaterThan(round);
    expect(setPhase(d.world, boss)).toMatchObject({ name: 'rest', until: at('20:00:00') / 1000 });
    expect(turn(d.world, 'phase', { mode: 'worldBoss', phase: 'lunch' }).error).toContain(
      'fight, awards, rest',
    );
  });

  it('brings the double hours of the golden road with the clock of the whole world', () => {
    vi.setSystemTime(at('16:00:00'));
    const timeIn = (phase: string, left = '') => {
      turn(d.world, 'phase', { mode: 'goldenRoad', phase, left });
      return new Date(d.world.now()).toTimeString().slice(0, 8);
    };
    // The order matters, as each call starts from the clock that the one before left. The double
    // hours end at 01:01:00, so with 90 seconds left it is 00:59:30, and `single` then moves on to
    // 01:01:00. An empty phase returns to the real 16:00:00.
    expect([timeIn('single'), timeIn('double'), timeIn('double', '90')]).toEqual([
      '16:00:00',
      '23:00:00',
      '00:59:30',
    ]);
    expect([timeIn('single'), timeIn('')]).toEqual(['01:01:00', '16:00:00']);
  });

  it('makes up for what began while nobody was there, once and in its order', () => {
    const begun: string[] = [];
    const note = (_: World, { name, since }: { name: string; since: number }) =>
      begun.push(`${name} ${new Date(since * 1000).getDate()}`);
    const mode: Mode = {
      name: 'season',
      round: startingAt(() => ['21:00'], 4),
      phases: () => ({ open: 86_400, closed: 0 }),
      begins: { open: note, closed: note },
    };
    // The first call notes nothing and only fixes the point from which later calls catch up.
    catchUp(d.world, [mode]);
    const share = () => sharedIn(d.world, phaseOf(d.world, mode), () => ({ hits: 0 }));
    share().hits++;
    expect(share().hits).toBe(1);
    vi.setSystemTime(at('12:30:00') + 4 * 86_400_000);
    // Three calls after four days still report each phase once: open on the 5th, closed 86,400
    // seconds later on the 6th.
    for (let i = 0; i < 3; i++) catchUp(d.world, [mode]);
    expect(begun).toEqual(['open 5', 'closed 6']);
    // The counter starts at 0 because a new round gets a fresh shared object. Setting the clock
    // back afterwards must not report a phase again.
    expect(share().hits).toBe(0);
    vi.setSystemTime(at('12:30:00'));
    catchUp(d.world, [mode]);
    expect(begun).toHaveLength(2);
  });
});

it('counts runs by the day, and brings turns back by the clock', () => {
  const turns = { mode: 'arena', most: 10, every: 600 };
  const { me, world } = d;
  // Marks the player as already seen today; otherwise the first heart beat could begin a new day
  // and clear the runs.
  me.own.day = world.day();
  countRun(me, 'arena', 2);
  expect(runsToday(me, 'arena')).toBe(2);
  d.ask('heart_beat');
  expect(runsToday(d.me, 'arena')).toBe(2);
  world.setDay(world.day() + 1);
  d.ask('heart_beat');
  expect(runsToday(d.me, 'arena')).toBe(0);

  spendTurns(me, turns, 1000, 3);
  // 7 turns are left at 1000. After 700 seconds one has come back, making 8; `since` moves on by a
  // whole 600 to 1600, and 100 of the next 600 have passed, leaving 500.
  expect(turnsOf(me, turns, 1700)).toEqual({ count: 8, since: 1600, left: 500 });
  expect(() => spendTurns(me, turns, 1700, 9)).toThrow();
  spendTurns(me, turns, 1700, -5);
  // 8 and 5 more make 13, above the limit of 10. Time neither adds to such a surplus nor cuts it
  // down.
  expect(turnsOf(me, turns, 99_999).count).toBe(13);
});

it('lets others do the same whenever somebody asks', () => {
  const all = moments('raid', 60, 1000, 5000).map(({ at, chance }) => [at, chance()]);
  // The cut at 2345 falls between two steps of 60. The siege depends on this: it plays on from
  // `seen` at each request, and the result must not depend on when people ask.
  const parts = [...moments('raid', 60, 1000, 2345), ...moments('raid', 60, 2345, 5000)];
  expect(parts.map(({ at, chance }) => [at, chance()])).toEqual(all);
  expect(all.length).toBeGreaterThan(60);
});

it('changes the places of a ladder', () => {
  const ladder = ladderOf(d.world, 'arena', () => [4, 3, 2, 1].map(userId => ({ ...d.me, userId })));
  // The two swap places: 1 moves up to second and 3 drops to last. Beating somebody who stands
  // lower changes nothing, as the next call shows.
  overtake(ladder, 1, 3);
  expect(ladder).toEqual([4, 1, 2, 3]);
  overtake(ladder, 4, 3);
  expect(ladder).toEqual([4, 1, 2, 3]);
  // Somebody not on the ladder takes the loser's place. `placeOn` counts from 1 and answers 0 for
  // who is missing, which `join` in the raid relies on to give newcomers the least points.
  overtake(ladder, 9, 1);
  expect([placeOn(ladder, 9), placeOn(ladder, 8)]).toEqual([2, 0]);
});
