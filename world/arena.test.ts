/*
 * Checks the arena and the rankings by asking as a player does, then reading the answers, the
 * ladder and the player's own records. The world is populated before each test, so that there are
 * rivals to fight and to rank. A refusal comes as a negative number in place of the answer, which
 * is why the helpers cast what they get.
 */
import { beforeEach, expect, it } from 'vitest';
import type { arenaDareBack, getArenaInfoBack, getRankInfoBack } from '~/net/messages.generated';
import { populate } from './accounts/others';
import { modes } from './modes';
import { arenaLadder } from './shared/arena';
import { catchUp, setPhase } from './shared/phases';
import { desk, visit } from './testing';

const here = desk('max');
const state = () => here.ask('getArenaInfo') as getArenaInfoBack;
const rivals = () => state().arenaPlayerList.filter(({ userId }) => userId !== here.me.userId);
const dare = (hitUserId: number, more = {}) =>
  here.ask('arenaDare', { hitUserId, targetRank: 1, num: 1, ...more }) as arenaDareBack;
beforeEach(() => populate(here.world));

it('gives the place of whoever is beaten, and pays a record once', () => {
  const { rank, rankMax } = state();
  const [rival] = rivals().filter(({ canDare }) => canDare);
  const before = here.me.diamond;
  const won = dare(rival!.userId);
  // The answer counts the climb from the best rank so far, the log below from the rank held before
  // the fight. From rank 50 with a best of 40, beating rank 30 gives 10 here and 20 there.
  expect(won).toMatchObject({ rank: rival!.rank, maxRank: rival!.rank, rankChange: rankMax - rival!.rank });
  expect(won.fightData!.rewardItemList).toMatchObject([{ itemId: 10006 }, { itemId: 10001 }]);
  expect(here.me.diamond).toBe(before + won.extraRewardList[0]!.num);
  // The beaten rival gets the player's old place. indexOf counts from 0 and ranks from 1.
  expect(arenaLadder(here.world, 121).indexOf(rival!.userId)).toBe(rank - 1);
  expect(here.me.own.arena.log.at(-1)).toMatchObject({
    type: 1,
    rankChange: rank - won.rank,
    rank: won.rank,
  });
  expect(state().remainDareTimes).toBe(9);
});

it('refuses whoever is out of reach, and fights without turns', () => {
  const { rank, arenaPlayerList } = state();
  const [first] = arenaPlayerList;
  const below = arenaPlayerList.find(one => one.rank > rank)!;
  expect([first!.canDare, dare(first!.userId), dare(below.userId)]).toEqual([0, -2, -2]);
  here.me.playerLog!.arenaRemainDareTimes = 0;
  // The target is one within reach, so that the refusal can only be about the missing turns.
  expect(dare(rivals().find(({ canDare }) => canDare)!.userId)).toBe(-1);
});

it('wins a batch at the price of what is missing, and a first place by it', () => {
  const below = state().arenaPlayerList.at(-1)!;
  const { diamond } = here.me;
  here.me.playerLog!.arenaRemainDareTimes = 1;
  expect(dare(below.userId, { num: 3, action: 1 })).toMatchObject({ extraRewardList: [{ num: 60 }, {}] });
  // One turn is left for three fights, so two are bought. The 40 is the difference that remains
  // after all that the batch costs and pays.
  expect(diamond - here.me.diamond).toBe(40);
  expect(state()).toMatchObject({ remainDareTimes: 0, buyTimes: 2 });

  // With no best rank and the ladders emptied, the next win sets a first record, so rank and
  // maxRank agree.
  here.me.own.arena.best = 0;
  here.world.state.ladders = {};
  const [top] = arenaLadder(here.world, 121);
  expect(dare(top!, { num: 1, action: 1 })).toBe(-2);
  const chosen = rivals().at(2)!;
  expect(dare(chosen.userId, { num: 1, action: 1 })).toMatchObject({
    rank: chosen.rank,
    maxRank: chosen.rank,
  });
});

it('pays every night by letter, also who is away, after others have tried to take the place', () => {
  const { world } = here;
  const away = visit(world, 'late');
  away.ask('getArenaInfo', {});
  away.leave();
  const letters = () => away.me().own.letters.filter(({ title }) => title.startsWith('竞技场奖励'));
  // Settles what is due up to now, so that the two days added next account for exactly two
  // letters.
  catchUp(world, modes);
  world.state.ahead += 2 * 86_400_000;
  catchUp(world, modes);
  expect(letters()).toHaveLength(2);
  setPhase(world, modes.find(({ name }) => name === 'arena')!, 'open');
  const rank = arenaLadder(world, 121).indexOf(away.me().userId) + 1;
  expect(letters().at(-1)!.content).toBe(String(rank));
  // Fights that others begin are logged for a player who is away, too.
  expect(away.me().own.arena.log.length).toBeGreaterThan(3);
});

it('ranks everybody by what a ranking counts', () => {
  const ask = (type: number) => here.ask('getRankInfo', { type }) as getRankInfoBack;
  for (const type of [1, 2, 3, 5, 6, 14]) {
    const values = ask(type).rankList.map(({ rankValue }) => rankValue);
    // toSorted sorts a copy, so the values are compared in the order in which they came.
    expect(values).toEqual(values.toSorted((a, b) => b - a));
  }
  const { rankList, myRank } = ask(4);
  expect(myRank).toBe(state().rank);
  expect(rankList.map(({ userId }) => userId)).toEqual(arenaLadder(here.world, 121).slice(0, 50));
});

it('lets everybody honour the first of a ranking once a day', () => {
  const first = () => (here.ask('getRankInfo', { type: 2 }) as getRankInfoBack).rankList[0]!;
  const { userId, fame } = first();
  expect(here.ask('worship', { type: 2, message: '' })).toMatchObject({ addFame: 10, itemVoList: [{}] });
  expect(first()).toMatchObject({ userId, fame: fame + 10 });
  expect(here.ask('worship', { type: 2, message: '' })).toBe(-1);
  expect(here.ask('worship', { type: 13, message: '' })).toBe(-9999);
});
