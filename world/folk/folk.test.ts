/*
 * Lets the world's own people live through a simulated week and checks what has come of it:
 * growth, ladders, talk, requests for friendship, raids and legions. Only Date is faked; week
 * builds a populated world and calls liveAmongPlayers at even steps up to the seventh day. The
 * tests share one such world, made by a single look, and those that need to go on from it work on
 * restarted copies. Many expectations are ranges, as they tell how lively the world should be, not
 * its exact events.
 */
import { afterAll, beforeAll, describe, expect, it, vi } from 'vitest';
import { DAY } from '~/data/kit/days';
import modelData from '~/data/modelData';
import { Call } from '~/data/talk';
import { populate } from '../accounts/others';
import { cardOf } from '../card';
import { playerOf } from '../login';
import type { Player } from '../player';
import { powerOf } from '../power';
import { HOME } from '../servers';
import { foundLegion, takeOut } from '../shared/legions';
import { channels, circles, heardBy } from '../shared/messages';
import { strongest } from '../shared/people';
import { tables } from '../tables';
import { teamOf } from '../team';
import { visit } from '../testing';
import { World } from '../world';
import { liveAmongPlayers } from '.';

/**
 * Without a zone this is local time, as are the days and hours that the tests below use.
 */
const START = new Date('2026-03-04T10:20:30').getTime();

/** A world on the evening of the seventh day, at which somebody has looked so many times. */
function week(looks: number): { world: World; before: Map<number, Player> } {
  // The clock must stand at the start before the world is built, so that every call begins with
  // the same people at the same time.
  vi.setSystemTime(START);
  const world = new World();
  populate(world);
  playerOf(world, 'mid');
  // Holds the records themselves, not copies. Growth puts a new record in the place of the old
  // one, so these still show the start.
  const before = new Map(world.players().map(one => [one.userId, one]));
  for (let i = 1; i <= looks; i++) {
    // The last look falls on exactly seven days whatever the number: one look jumps the whole
    // week, a hundred come 1.68 hours apart.
    vi.setSystemTime(START + Math.floor((7 * DAY * 1000 * i) / looks));
    liveAmongPlayers(world);
  }
  return { world, before };
}

describe('a week of the people of the world', () => {
  let once: ReturnType<typeof week>;
  const { data } = modelData;
  beforeAll(() => {
    vi.useFakeTimers({ toFake: ['Date'] });
    modelData.addData(structuredClone(tables));
    once = week(1);
  });
  afterAll(() => {
    vi.useRealTimers();
    // The model data is shared by whoever imports it, so the tables put in for these tests must
    // not stay.
    modelData.data = data;
  });

  it('is the same whether somebody looks once or a hundred times', () => {
    const seen = (world: World) => ({
      players: world.players().map(one => ({
        ...cardOf('RankVo', one, world),
        road: one.instanceVo,
        team: teamOf(one),
        asking: one.own.asking,
      })),
      ladders: world.state.ladders,
      messages: world.state.messages,
      legions: world.state.legions,
    });
    // This holds only while chance comes from names and moments. A roll that depended on when or
    // how often somebody looks would make the two worlds differ.
    expect(seen(week(100).world)).toEqual(seen(once.world));
  });

  it('lets them grow a little, and pass one another in strength, on the road and in the arena', () => {
    const { world, before } = once;
    const folk = strongest(world, { folk: true });
    const gained = folk.map(({ userId, level }) => level - before.get(userId)!.level);
    // Somebody gained no level at all, and nobody lost one.
    expect(Math.min(...gained)).toBe(0);
    expect(Math.max(...gained)).toBeLessThan(12);
    // What a card says and what a look at the team says agree
    expect(folk.filter(one => powerOf(one) !== one.capacity)).toEqual([]);
    expect(folk.every(({ userId, capacity }) => capacity >= before.get(userId)!.capacity)).toBe(true);

    // Counts people who were behind somebody at the start and are ahead of him now. Going from 90
    // to 120 past one who went from 100 to 110 counts, but only once, however many were passed.
    const passed = (value: (one: Player) => number) =>
      folk.filter(one =>
        folk.some(
          other =>
            value(one) > value(other) && value(before.get(one.userId)!) < value(before.get(other.userId)!),
        ),
      ).length;
    expect(passed(({ capacity }) => capacity)).toBeGreaterThan(10);
    expect(passed(({ instanceVo }) => instanceVo!.instanceCityId)).toBeGreaterThan(10);
    const ladder = world.state.ladders[`arena ${HOME}`]!;
    const first = [...before.values()].filter(({ own }) => own.zone === HOME && !own.login);
    first.sort((a, b) => b.capacity - a.capacity);
    // The order is no longer that of strength at the start, while the comparison of sets shows
    // that nobody has dropped out or come in.
    expect(ladder).not.toEqual(first.map(({ userId }) => userId));
    expect(new Set(ladder)).toEqual(new Set(first.map(({ userId }) => userId)));
  });

  it('brings talk and news each day, nothing twice on one day', () => {
    const messages = [circles.server(HOME), circles.everybody].flatMap(
      name => once.world.state.messages[name]!,
    );
    const dayOf = ({ time }: { time: number }) => new Date(1000 * time).getDate();
    // The week ends on the morning of the 11th, so that day is left out as barely begun.
    for (let day = 4; day <= 10; day++) {
      // The same words may return on another day; only within one day must they differ.
      const said = messages.filter(one => dayOf(one) === day).map(({ tpId, msg }) => `${tpId} ${msg}`);
      expect(said.length).toBeGreaterThan(5);
      expect(new Set(said).size).toBe(said.length);
    }
  });

  it('brings words from friends, and a few who would like to be one', () => {
    const me = once.world.players().find(({ own }) => own.login === 'mid')!;
    const words = heardBy(once.world, me, channels.private).filter(({ time }) => 1000 * time > START);
    expect(words.length).toBeGreaterThan(1);
    expect(words.length).toBeLessThan(6);
    // Requests come about every two days, so a week has room for three or four.
    const asked = me.own.asking.length - once.before.get(me.userId)!.own.asking.length;
    expect(asked).toBeGreaterThan(1);
    expect(asked).toBeLessThan(5);
  });

  /** A world that was begun anew, as after a restart. */
  const restarted = (world: World): World => {
    // Only the state is carried over, and as a copy: whatever else a World holds starts anew, and
    // the shared week stays as it was.
    const anew = new World();
    Object.assign(anew.state, structuredClone(world.state));
    return anew;
  };

  it('calls to five raids a day that can be joined, for whoever looks in three times', () => {
    let world = restarted(once.world);
    for (let day = 12; day < 16; day++) {
      let joined = 0;
      for (const hour of [9, 14, 20]) {
        vi.setSystemTime(new Date(2026, 2, day, hour));
        const me = visit(world, 'mid');
        for (const { type, param1, param2 } of heardBy(world, me.me(), channels.tasks)) {
          const raid = { targetUserId: Number(param1), id: Number(param2) };
          // A call whose party is already full or gone is refused and does not count.
          if (type === Call.Raid && me.ask('getLookForReward', raid).result === 1) joined++;
        }
        me.leave();
      }
      expect(joined).toBeGreaterThanOrEqual(5);
      world = restarted(world);
    }
  });

  it('fills a legion that a player founds in the third week, just after he has left another', () => {
    const founded = START + 16 * DAY * 1000;
    vi.setSystemTime(founded);
    const before = restarted(once.world);
    liveAmongPlayers(before);
    const { userId } = playerOf(before, 'mid');
    // He has to be out of his old legion before he can found one.
    takeOut(before, userId);
    const { id } = foundLegion(before, userId, { name: '新的家', icon: 1, iconTitle: '新' });
    const membersAfter = (days: readonly number[]): number[] => {
      let world = before;
      for (const day of days) {
        // Every step works on a copy, so the world before stays untouched and both calls below
        // start from the same founding.
        world = restarted(world);
        vi.setSystemTime(founded + day * DAY * 1000);
        liveAmongPlayers(world);
      }
      return world.state.legions.all[id]!.members.map(member => member.id);
    };
    const members = membersAfter([7]);
    expect(members.length).toBeGreaterThanOrEqual(5);
    // Seven daily looks with a restart before each must gather the same members, in the same
    // order, as one look after a week.
    expect(membersAfter([1, 2, 3, 4, 5, 6, 7])).toEqual(members);
  });
});
