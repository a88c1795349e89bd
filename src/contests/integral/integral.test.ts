/*
 * Checks the contest through its real panels against a simulated world: places and dans, offered
 * rivals, bouts, refusals, and the rewards sent by letter. Most cases enter through season, which
 * fills the world and sets the contest to its season. They then act on the hub and compare what
 * the client holds with what the world has stored. Several reorder the world's ladder directly,
 * where index 0 is place 1, to create situations that the client has not heard of yet.
 */
import { beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import ItemXmlId from '~/data/ItemXmlId';
import { readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import PartitionListUI from '~/legion/wars/PartitionListUI';
import { enter } from '~/testing';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import { populate } from '../../../world/accounts/others';
import { integralArena } from '../../../world/commands/integral';
import { setPhase } from '../../../world/shared/phases';
import { crossWar } from '../../../world/shared/wars';
import { visit } from '../../../world/testing';
import rankMainData from '../rankMainData';
import { canRise } from './dans';
import IntegralArenaChallengeSuccessUI from './IntegralArenaChallengeSuccessUI';
import IntegralArenaChallengeUI from './IntegralArenaChallengeUI';
import { seasonLeft } from './IntegralArenaUI';
import integralArenaData from './integralArenaData';

/**
 * Toasts, award layers and fight results are replaced by empty functions. Clearing the mocks
 * before each test drops the recorded calls but keeps these replacements, so a toast count covers
 * one test.
 */
const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
vi.spyOn(uicreator, 'showAwardLayer').mockImplementation(() => {});
vi.spyOn(uicreator, 'showFightResultUI').mockImplementation(() => {});

beforeEach(() => vi.clearAllMocks());

/**
 * Answers the entered game, with the phase already set; panels must be opened after this, as they
 * read the season's times when they draw.
 */
async function season(login: string) {
  const game = await enter(login, populate);
  // Clocks differ a little: it began a while ago
  setPhase(game.world, integralArena, 'season', 5 * 86_400);
  return game;
}

describe('places and dans', () => {
  // The table needs loaded game data but no season, so entering once is enough.
  beforeAll(async () => void (await enter('max')));

  // The columns are place, dan name, place within the dan, status, and whether a rise is possible.
  // The rows sit at the edges: 3 and 4 part the highest dan from the next, 62 is the last place
  // that counts, and 63 and 0 are below all. Place 21 is third in its dan, which therefore begins
  // at 19. Places 1 and 3 cannot rise because nothing is above them.
  it.each([
    [1, '王者', 1, 4, false],
    [3, '王者', 3, 4, false],
    [4, '钻石一阶', 1, 3, true],
    [9, '钻石二阶', 3, 3, false],
    [10, '铂金三星', 1, 2, true],
    [21, '黄金三星', 3, 2, false],
    [62, '青铜一星', 4, 1, false],
    [63, '青铜一星', '未上榜', 0, false],
    [0, '青铜一星', '未上榜', 0, false],
  ])('place %i is %s', (place, rankName, curRankNum, rankStatus, rises) => {
    expect(integralArenaData.getInfoByRank(place)).toMatchObject({ rankName, curRankNum, rankStatus });
    expect(canRise(place)).toBe(rises);
  });

  it('a minute that has begun counts', () => {
    // 61 seconds have begun a second minute; 86399 round up to 1440 minutes, a full day.
    expect([3599, 90_000, 61, 86_399].map(seasonLeft)).toEqual([
      '0天1时0分',
      '1天1时0分',
      '0天0时2分',
      '1天0时0分',
    ]);
  });
});

it.each(['late', 'max'])('whom %s finds below can be beaten', async login => {
  const game = await season(login);
  // Edited before the panel opens, since opening it requests the rivals.
  game.world.edit(game.me().userId, me => {
    me.own.contest.enters = 0;
  });
  const { rivals } = game.open('showIntegralArenaUI', undefined);
  const { capacity } = game.me();
  // At least four of the offered rivals must be weaker than the player.
  expect(rivals.filter(({ rival }) => rival && rival.capacity < capacity).length).toBeGreaterThan(3);
});

it('a won bout leads into the next dan, and all dans that are reached pay once', async () => {
  const game = await season('max');
  const hub = game.open('showIntegralArenaUI', undefined);
  // The starting point for the rest: place 23, with rewards waiting.
  expect([integralArenaData.rank, hub.awardRed.active]).toEqual([23, true]);
  expect(hub.rivals.filter(({ rival }) => rival)).toHaveLength(5);

  hub.rise();
  const bout = game.panel(IntegralArenaChallengeUI)!;
  const ranks = bout.rivals.map(({ rival }) => rival!.rank);
  expect(ranks).toEqual(ranks.toSorted((a, b) => b - a));
  // The first cell holds the nearest place, and winning takes exactly that place, as the next
  // comparison shows: one of ten turns is used.
  bout.fight(bout.rivals[0]!.rival!);
  expect(game.panel(IntegralArenaChallengeSuccessUI)).toBeTruthy();
  expect(game.panel(IntegralArenaChallengeUI)).toBeUndefined();
  expect([integralArenaData.rank, integralArenaData.count, integralArenaData.score]).toEqual([
    ranks[0],
    9,
    30,
  ]);
  expect(hub.place.string).toBe(String(integralArenaData.getCurRankSort(ranks[0]!)));

  const awards = game.open('showIntegralArenaAwardUI', hub);
  const { diamond } = game.me();
  const ready = integralArenaData.danRewards().filter(({ state }) => state === 1);
  // Reachable dans form an unbroken run up to 17, whose length depends on the place won: nine
  // ready ones must be 9 to 17. With none ready, slice(-0) would give the whole list and the test
  // would fail.
  expect(ready.map(({ id }) => id)).toEqual([7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17].slice(-ready.length));
  for (const dan of ready) awards.claim(1, dan);
  // A second claim of the same dan must leave the world's log at its length.
  awards.claim(1, ready[0]!);
  expect(game.me().own.contest.danlog).toHaveLength(ready.length);
  expect(game.me().diamond).toBeGreaterThan(diamond);
  // Closing the panel makes the hub draw its dot again.
  gameContext.closePanel(awards.node);
  expect(hub.awardRed.active).toBe(false);
  rankMainData.refresh(14);
  // With the dan rewards taken and no turns left, nothing remains to point out.
  integralArenaData.count = 0;
  rankMainData.refresh(14);
  expect(rankMainData.empowermentList[14]).toBe(false);
});

it('names the legions that fight between the servers', async () => {
  const game = await season('max');
  setPhase(game.world, crossWar.mode, 'fight');
  game.open('showIntegralArenaUI', undefined).showPartition();
  const rows = game.panel(PartitionListUI)!.tableView.getData().array;
  expect(rows.map(pair => pair.length)).toEqual([2, 2]);
});

it('a refused fight costs no turn, and without turns none is asked for', async () => {
  const game = await season('max');
  const hub = game.open('showIntegralArenaUI', undefined);
  // The first of the ladder is out of reach, so the world refuses, and all ten turns remain.
  hub.fight({ ...hub.rivals[0]!.rival!, userId: game.world.state.ladders.integralArena![0]! });
  expect([integralArenaData.turns().count, gameContext.mainCity?.isFighting ?? false]).toEqual([10, false]);
  // Now the client's own check stops the fight before a request, with a toast.
  integralArenaData.count = 0;
  hub.fight(hub.rivals[0]!.rival!);
  expect(toast).toHaveBeenLastCalledWith('挑战次数不足');
});

it('a rival who has risen out of reach makes room for others', async () => {
  const game = await season('max');
  const hub = game.open('showIntegralArenaUI', undefined);
  const { rival } = hub.rivals[0]!;
  const places = game.world.state.ladders.integralArena!;
  // Moves the rival to place 1 in the world while the hub still shows the old place.
  places.unshift(...places.splice(places.indexOf(rival!.userId), 1));
  hub.fight(rival!);
  const offered = hub.rivals.map(cell => cell.rival?.userId);
  expect([offered.includes(rival!.userId), offered.length, integralArenaData.turns().count]).toEqual([
    false,
    5,
    10,
  ]);
  // One toast in the whole test, although the refusal also reloads the hub.
  expect(toast.mock.calls).toEqual([['排名已变化，请重新选择对手']]);
});

it('who is pushed out of a dan gets by letter what he had not taken of it, once', async () => {
  const game = await season('max');
  const { world } = game;
  const other = visit(world, 'late');
  const { userId } = other.me();
  const hub = game.open('showIntegralArenaUI', undefined);
  const places = world.state.ladders.integralArena!;
  const rows = modelData.getAllScoreArenaDans()!;
  /** Puts the other one there, and beats somebody. Answers what the other one is sent. */
  const beat = (place: number, loser = place) => {
    if (places.includes(userId)) places.splice(places.indexOf(userId), 1);
    // Removing the other one first may leave the ladder one short of 62; he is then inserted,
    // otherwise he replaces whoever stands there.
    places.splice(place - 1, places.length < 62 ? 0 : 1, userId);
    const before = other.me().own.letters.length;
    hub.fight({ ...hub.rivals[0]!.rival!, userId: places[loser - 1]! });
    // Just the letters that this fight caused, each as its content and the amount of its first
    // reward.
    return other
      .me()
      .own.letters.slice(before)
      .map(({ content, rewards }) => [content, JSON.parse(rewards)[0].num]);
  };
  const first = (dan: number) => readItems(rows[dan]!.rewards)[0]!.num;
  // Index 22 is place 23, right behind the place where the other one is put next.
  expect(places.indexOf(game.me().userId)).toBe(22);
  expect(beat(22)).toEqual([[rows[7]!.name, first(7)]]);
  // The letter counts as a claim, so the dan cannot pay again.
  expect(other.me().own.contest.danlog).toEqual([7]);

  // Who comes in from outside moves down all behind him
  places.splice(places.indexOf(game.me().userId), 1);
  world.edit(game.me().userId, ({ own }) => {
    own.contest.enters = 0;
  });
  // The player, now off the ladder, beats place 60. The other one slides from 62 to 63, index 62,
  // and so out of the last dan.
  expect(beat(62, 60)).toEqual([[rows[17]!.name, first(17)]]);
  expect(places.indexOf(userId)).toBe(62);
});

it('the end of a season pays by letter, also what was not claimed, and who is away', async () => {
  const game = await season('max');
  const hub = game.open('showIntegralArenaUI', undefined);
  const before = game.me().own.letters.length;
  const dans = modelData.getAllScoreArenaDans()!;
  const scores = modelData.getAllScoreArenaScores()!;
  game.world.edit(game.me().userId, ({ own }) => {
    // Dan 8 and the first step of points count as taken, and the score just reaches the second
    // step. Still open are the dans after 8 and that step.
    Object.assign(own.contest, { danlog: [8], score: scores[2]!.needScore, scorelog: [1] });
  });
  setPhase(game.world, integralArena, 'settling', 600);
  // Two letters in a fixed order: the one for the final place, then the one for unclaimed rewards.
  const [place, rest] = game.me().own.letters.slice(before);
  expect(place!.content).toBe(`${dans[8]!.name}|23`);
  // Larger ids are lower dans, which a player at place 23 has passed as well.
  const left = [...Object.values(dans).filter(({ id }) => id > 8), scores[2]!];
  const diamonds = left.flatMap(({ rewards }) =>
    readItems(rewards).filter(({ id }) => id === ItemXmlId.GOLD),
  );
  // The letter joins equal items, so its first entry must carry the sum of all open diamonds.
  const num = diamonds.reduce((sum, one) => sum + one.num, 0);
  expect(JSON.parse(rest!.rewards)[0]).toMatchObject({ itemId: ItemXmlId.GOLD, num });
  // It is taken with that
  hub.reInit();
  expect([hub.over.active, hub.season.active, hub.awardRed.active]).toEqual([true, false, false]);
  // What the letter has paid must not be claimable a second time.
  expect(integralArenaData.scoreRewards().some(({ state }) => state === 1)).toBe(false);
});
