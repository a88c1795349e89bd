/*
 * Checks how events, shops, contests and hero draws follow the age of a server, which differs from
 * role to role. The tests work through one desk and its world: begin makes a named role, wait and
 * state.ahead move the clock, and turn gives orders through control. What players would notice is
 * then read from the answers to their commands.
 */
import { expect, it, vi } from 'vitest';
import { DAY, midnight } from '~/data/kit/days';
import modelData from '~/data/modelData';
import { seeded } from '~/engine/random';
import { populate } from '../accounts/others';
import { control } from '../control';
import { desk, visit } from '../testing';
import { giveOne } from '../things';
import { openEvents, periodOf } from './schedule';

const HOUR = 3600;
/** A hero of the best star is in it. */
const HERO_CHEST = 20_806;
const here = desk('new');
/**
 * The clock's lead is in milliseconds while DAY is in seconds, hence the factor 1000. Fractions of
 * a day work, and negative numbers set the clock back.
 */
const wait = (days: number) => {
  here.world.state.ahead += 1000 * DAY * days;
};
const turn = (name: string, query: Record<string, string>) =>
  control(name, { world: here.world, query: new URLSearchParams(query), body: {} });
const begin = (login: string) => {
  const role = visit(here.world, login);
  role.ask('changeName', { name: login });
  return role;
};
const typesFor = (role: ReturnType<typeof visit>) =>
  openEvents(here.world, role.me()).map(({ type }) => type);
const OPENING = [16, 63, 102];

it('a server opens with the role that begins there, and with its days come its events and shops', () => {
  const { world } = here;
  const [young, old] = [begin('young'), visit(world, 'mid')];
  expect([world.day(young.me()), world.day(old.me())]).toEqual([1, 21]);
  expect(typesFor(young)).toEqual(expect.arrayContaining(OPENING));
  expect(typesFor(old)).not.toContain(16);
  // A gift of the first days, long gone for all others, and the altar
  const gift = Object.values(modelData.getAllZeroGift()!)[0]!;
  const buys = () => young.ask('buyZeroGift', { id: gift.id }).result;
  const altar = () => young.ask('getAltarInfo', {}).body.isOpen;
  // The day just after the gift's last one is tried first, so this refusal can't stem from an
  // earlier purchase. The next step goes back to the first day on which it is sold.
  turn('age', { login: 'young', day: String(gift.openDays + gift.lastDays) });
  expect(buys()).toBe(-3);
  turn('age', { login: 'young', day: String(gift.openDays) });
  expect([buys(), altar()]).toEqual([1, false]);
  turn('age', { login: 'young', day: '15' });
  // Only the young role's age was changed: the world's own day stays at 21.
  expect([world.day(young.me()), world.day(), altar()]).toEqual([15, 21, true]);
  expect(typesFor(young)).not.toContain(16);
});

it('newcomers of one day compete with the weakest of their server; each day is paid, also while all are away', () => {
  const { world } = here;
  populate(world);
  const older = begin('older');
  // In the evening the others have done something, too
  wait((midnight(world.seconds(), 2) - 4 * HOUR - world.seconds()) / DAY);
  const [one, other] = [begin('one'), begin('other')];
  one.ask('recruitSend', { type: 2, num: 1 });
  // The older role gets the same high figures as the other newcomer, so its absence from the list
  // can only come from the day on which it began.
  for (const { me } of [older, other])
    world.edit(me().userId, them => {
      them.own.ledger.at(-1)!.done[1] = 500;
      them.instanceVo!.instanceCityId = 400_500;
    });
  const { days, rankList } = one.ask('getOpenRank', {}).body;
  const rivals = rankList.flatMap(({ userId }) => world.state.players[userId]!);
  // Those without a login are the ones that populate made, not roles that a visit began.
  const folk = rivals.filter(({ own }) => !own.login);
  expect([days, rankList[0]!.name, rivals.some(({ userId }) => userId === older.me().userId)]).toEqual([
    1,
    'other',
    false,
  ]);
  expect(folk.length).toBeGreaterThan(0);
  expect(Math.max(...folk.map(({ level }) => level))).toBeLessThan(50);
  // The second day and the seventh go by what one has
  wait(20);
  const prizes = () => other.me().own.letters.filter(({ title }) => title.endsWith('##62')).length;
  one.ask('heart_beat', {});
  // One player's heartbeat pays the days that passed meanwhile, to a role that stayed away as
  // well. The second heartbeat must add nothing, which shows that no day is paid twice.
  expect(prizes()).toBe(4);
  one.ask('heart_beat', {});
  expect(prizes()).toBe(4);
});

it('nobody draws a hero before the day that his preview tells', () => {
  const { world, me } = here;
  // A seeded source makes the draws repeatable; it replaces Math.random until the mocks are
  // restored at the end.
  vi.spyOn(Math, 'random').mockImplementation(seeded(3));
  // Pairs each hero with the first number of the getList entry at the same place, which is the day
  // compared below.
  const coming = Object.values(modelData.data!.SeeGenerals!).flatMap(({ heroIds, getList }) =>
    heroIds.map((id, i) => [id, getList[i]![0]!] as const),
  );
  const drawn = () => {
    const found = new Set<number>();
    here.me.diamond = 1e9;
    // Up to 3000 draws, with the list of heroes cut back to one after each ten so that it doesn't
    // grow. A reply that is a number carries no rewards and is skipped.
    for (let i = 0; i < 300; i++) {
      const reply = here.ask('recruitSend', { type: 2, num: 10 });
      if (typeof reply !== 'number') for (const { itemId } of reply.rewardList) found.add(itemId);
      here.me.generalList.length = 1;
    }
    giveOne(here.me, HERO_CHEST, 50);
    const opened = here.ask('useItemSend', { itemId: HERO_CHEST, num: 50 });
    if (typeof opened !== 'number') for (const { itemId } of opened.itemVoList) found.add(itemId);
    return coming.filter(([id]) => found.has(id));
  };
  expect(drawn()).toEqual([]);
  // A server begun five days ago is on its sixth day, hence the limit of 6 below.
  here.me = { ...me, newServerTime: world.seconds() - 5 * DAY };
  const late = drawn();
  // The length is checked as well, because every is true for an empty list and would pass without
  // a single hero drawn.
  expect([late.length > 0, late.every(([, day]) => day <= 6)]).toEqual([true, true]);
  vi.restoreAllMocks();
});

it('what goes by the role can be closed by hand, and a clock set back finds the contests as planned', () => {
  const { world } = here;
  const role = begin('young');
  for (const type of OPENING) turn('event', { type: String(type), left: '60', days: '' });
  expect(typesFor(role)).toEqual(expect.arrayContaining(OPENING));
  // One second more than the 60 that were left to the events.
  world.state.ahead += 61_000;
  expect(typesFor(role).filter(type => OPENING.includes(type))).toEqual([]);
  wait(30);
  turn('event', { type: '16', days: '20' });
  // The contest counts its days from the new run, not from the role's beginning a month before.
  expect(role.ask('getOpenRank', {}).body.days).toBe(1);
  wait(16);
  expect(role.ask('getOpenRank', {}).result).toBe(-3);
  // The clock now stands at 30 + 16 - 20 = 26 days, four before the run was ordered, so no period
  // is found, yet the heartbeat must still succeed.
  wait(-20);
  expect([role.ask('heart_beat', {}).result, periodOf(world, 16, role.me())]).toEqual([1, undefined]);
  // The festival's shelves follow from its run
  turn('event', { type: '30', days: '3' });
  expect(periodOf(world, 30)!.param).toBeGreaterThan(0);
});
